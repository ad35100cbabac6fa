/*
 * Draws the composer's send button and passes the given text on, trimmed, when it is pressed.
 * Blanks alone go out as an empty string, so whoever takes `onSend` has to refuse that.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { NewIconChatSend } from '@/components/icons/NewIcons';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { keepFocus } from './keepFocus';

type Props = { text: string; containerStyle?: ViewStyle; onSend: (text: string) => void };

/** Hands over the composer's text without the blanks around it. */
export function Send({ text, containerStyle, onSend }: Props) {
  return (
    <View {...keepFocus}>
      <VVButton
        testID="chat_screen_footer_send_button"
        accessibilityLabel={Language('chat_submit_text')}
        onPress={() => onSend(text.trim())}
        style={[styles.button, containerStyle]}
      >
        <NewIconChatSend active size={VVStyle.responsiveSize(35)} />
      </VVButton>
    </View>
  );
}

/**
 * The 35-unit icon stands 5 units from the right and lower edges of a 44-unit square, which leaves
 * 44 - 35 - 5 = 4 units to press above it and to its left.
 */
const styles = StyleSheet.create({
  button: {
    width: VVStyle.responsiveSize(44),
    height: VVStyle.responsiveSize(44),
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingRight: VVStyle.responsiveSize(5),
    paddingBottom: VVStyle.responsiveSize(5),
  },
});
