/*
 * Shows a line of text with a button to close it, and announces the text as well. It doesn't hide
 * itself: `onClose` has to make the parent take it away.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { announce } from '@/platform/screen/announce';
import { keepFocus } from './keepFocus';

type Props = { text: string; onClose: () => void };

/** Says above the composer that a message wasn't sent, while the member may be writing the next one. */
export function UnsentLine({ text, onClose }: Props) {
  // Runs on mounting and when the text changes. The same words set again while the line stands
  // aren't announced a second time.
  useEffect(() => announce(text), [text]);
  return (
    <View testID="chat_message_unsent" style={styles.line}>
      <Text style={styles.text}>{text}</Text>
      <View {...keepFocus}>
        <IconButton
          testID="chat_message_unsent_close"
          label={Language('ui_close')}
          onPress={onClose}
        >
          <IconClose size={VVStyle.responsiveSize(18)} color={Colors.VVText2} />
        </IconButton>
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the text the room beside the close button, so long words wrap instead of pushing
 * the button out of the line.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: VVStyle.responsiveSize(16),
    paddingRight: VVStyle.responsiveSize(5),
    backgroundColor: Colors.PinkFill,
  },
  text: { ...textStyles.small, flex: 1, paddingVertical: VVStyle.responsiveSize(8) },
});
