/*
 * Draws the writing row of the quoting sheet: a growing text field beside a round send button.
 * What is typed is held twice, in React state for drawing and in the note, which comes from the
 * caller and so outlives this component. A press goes through run, and while running is set the
 * field is locked and a spinner replaces the icon. When sendQuote comes back, its outcome and
 * whether the sheet is still there decide between doing nothing, reporting a failure, and moving
 * on to the chat.
 */
import { useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { SendAnalyticalEvent } from '@/analytics/AnalyticsSenders';
import { EAppErrorID } from '@/api/errorIds';
import { ErrorHandlerForQuillhaven } from '@/api/QuillhavenAPISetup';
import { GrowingInput } from '@/components/chat/conversation/GrowingInput';
import type { SheetNote } from '@/components/chat/conversation/sheetNote';
import { tellUnsent } from '@/components/chat/conversation/tellUnsent';
import type { QuotingModalState } from '@/components/chat/QuoteObject';
import { NewIconChatSend } from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { useIsThere } from '@/components/user-interface/useIsThere';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToChat } from '@/navigation/NavigationFunctions';
import { sendQuote } from './sendQuote';

type Props = {
  modalState: QuotingModalState;
  note: SheetNote;
  /**
   * This footer passes true only after the message has gone out, so the parent can tell that from
   * a plain close.
   */
  closeIt: (isSent?: boolean) => void;
};

/** From this length on it looks like a message; shorter ones can be sent all the same. */
const fewLetters = 3;

/** Where the member writes about what they quote. The sheet may be closed while the message is on its way. */
export function QuotingModalFooter({ modalState, note, closeIt }: Props) {
  // The note's text is read on the first render only, so a draft kept there fills the field when
  // the sheet opens. Later changes to the note from elsewhere would not show.
  const [text, setText] = useState(note.text);
  const { running, run } = useOneRequest();
  const isThere = useIsThere();

  // Runs only through run, which sets the running value that the row draws from. It uses the text
  // of the render in which the button was pressed.
  async function send() {
    const { userId, name, getProfilePointer, sendMessagePointer } = modalState.customPayload;
    Keyboard.dismiss();
    SendAnalyticalEvent.profile_like_send_message();
    const outcome = await sendQuote(modalState, note, text);
    // An abandoned attempt ends silently: nothing is reported, and the sheet and its text stay as
    // they are.
    if (outcome.name === 'abandoned') return;
    if (outcome.name === 'failed') {
      const { reason, isUnanswered } = outcome;
      // With the sheet gone there is no place left to keep the text in view, so the failure is
      // told by itself, with the name of the person it was meant for.
      if (!isThere()) {
        tellUnsent({ otherUserId: userId, name, reason });
        return;
      }
      // Refused it is only text again. Without an answer it may have arrived, which the chat finds out.
      if (reason) note.write(text);
      // Passed along with the error so that a missing answer can be told from a refusal.
      const facts = { isUnanswered };
      ErrorHandlerForQuillhaven('', new Error(reason), facts, EAppErrorID.GENERIC_ERROR);
      return;
    }
    // Whoever closed the sheet while the message was on its way has moved on, so they are not
    // pulled into the chat.
    if (!isThere()) return;
    NavigateToChat(userId, sendMessagePointer, getProfilePointer);
    closeIt(true);
  }

  const hint = Language('chat_start_write');
  return (
    <View style={styles.row}>
      <View style={styles.place}>
        <GrowingInput
          testID="quoting_modal_text_input"
          accessibilityLabel={hint}
          placeholder={hint}
          placeholderTextColor={Colors.VVText3}
          value={text}
          onChangeText={(typed) => {
            // The note is written on each change, not at closing, so it already holds the latest
            // text however the sheet goes away.
            note.write(typed);
            setText(typed);
          }}
          editable={running === undefined}
          fieldStyle={styles.field}
          style={styles.input}
        />
      </View>
      <VVButton
        testID="quoting_modal_send_button"
        accessibilityLabel={Language('chat_submit_text')}
        aria-busy={running !== undefined}
        onPress={() => run('send', send)}
        style={[styles.send, text.length > fewLetters && styles.ready]}
      >
        {running === undefined ? (
          <NewIconChatSend size={VVStyle.responsiveSize(35)} />
        ) : (
          <ActivityIndicator color={text.length > fewLetters ? Colors.White : Colors.BrandColor} />
        )}
      </VVButton>
    </View>
  );
}

/**
 * Side of the send button; half of it is the radius, which makes the button a circle.
 */
const touch = VVStyle.responsiveSize(44);
/**
 * The field's least and greatest height are both built from this: one line at 20 units, four lines
 * at 80, before scaling.
 */
const lineHeight = VVStyle.responsiveSize(20);

/**
 * The padding sits on the field and not on the input, so the input's height is made of lines
 * alone. A single line gives 12 + 20 + 12 = 44 units, the height of the button, and flex-end keeps
 * the button at the bottom as the field grows. The ready style comes after send in the list and so
 * wins: 3 letters leave the button white, 4 give it the brand colour.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: VVStyle.responsiveSize(8),
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingVertical: VVStyle.responsiveSize(12),
  },
  place: { flex: 1 },
  field: {
    paddingVertical: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(22),
    backgroundColor: Colors.GreyFill,
  },
  input: {
    ...textStyles.body,
    lineHeight,
    minHeight: lineHeight,
    // Whole lines, or the first one would be cut.
    maxHeight: 4 * lineHeight,
    paddingVertical: 0,
    paddingHorizontal: 0,
    textAlignVertical: 'top',
  },
  send: {
    width: touch,
    height: touch,
    borderRadius: touch / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
  ready: { backgroundColor: Colors.BrandColor },
});
