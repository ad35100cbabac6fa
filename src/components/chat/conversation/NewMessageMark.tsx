/*
 * Draws a pressable pill that lies over the foot of the message list and fades in over 150 ms
 * after a wait of 100 ms. It holds no state: the list mounts it while its own `hasNews` is set,
 * and hands in what a press does.
 */
import { StyleSheet, Text } from 'react-native';
import { IconDownArrow } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { TransitionView } from '@/platform/screen/TransitionView';
import { keepFocus } from './keepFocus';

/** Tells who reads further up that the other member has written, and leads there. */
export function NewMessageMark({ onPress }: { onPress: () => void }) {
  return (
    <TransitionView
      {...keepFocus}
      pose={{ opacity: 1 }}
      from={{ opacity: 0 }}
      // The list may be on its way to its end.
      delay={100}
      duration={150}
      style={styles.place}
    >
      <VVButton testID="chat_new_message" onPress={onPress} style={styles.mark}>
        <IconDownArrow size={VVStyle.responsiveSize(20)} color={Colors.BrandColor} />
        <Text style={styles.text}>{Language('chat_new_message')}</Text>
      </VVButton>
    </TransitionView>
  );
}

/**
 * Used for the pill's height and, halved, for its corners, so a change here keeps the ends fully
 * round.
 */
const height = VVStyle.responsiveSize(44);

/**
 * Placed absolutely, the pill takes no room from the list, so its coming and going doesn't change
 * the list's layout.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: VVStyle.responsiveSize(12), alignSelf: 'center' },
  mark: {
    height,
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(6),
    paddingLeft: VVStyle.responsiveSize(14),
    paddingRight: VVStyle.responsiveSize(18),
    borderRadius: height / 2,
    backgroundColor: Colors.White,
    boxShadow: '0 2px 12px rgba(40, 41, 47, 0.2)',
  },
  text: textStyles.label,
});
