/*
 * Shows a form for feedback and replaces it with thanks once the text has been sent. The text
 * lives outside the component, as a draft under one key: useDraft reads it, changeDraft takes each
 * edit and sendDraft wraps the request. While useOneRequest reports a running request, the input
 * is locked and the button shows its loading style.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { api } from '@/api/api';
import { Colors } from '@/components/user-interface/Colors';
import { VVGenericHeaderV2 } from '@/components/user-interface/header/VVGenericHeaderV2';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { textStyles } from '@/components/user-interface/textStyles';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { showNotice } from '@/localization/showNotice';
import { changeDraft, dropDraft, sendDraft, useDraft } from '@/member/drafts';
import { NavigateToHome } from '@/navigation/NavigationFunctions';
import { useWayBack } from '@/navigation/router';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { KeyboardArea } from '@/platform/screen/KeyboardArea';
import { GetUserId } from '@/store/session';

/**
 * All draft calls below have to share this key, or the input would show one text while another is
 * changed, sent or dropped.
 */
const place = 'feedback';

/** Members write here what they think of the app. */
export function GiveFeedbackComp() {
  // sendIt closes over the text of the latest render. Since the input can't be edited during a
  // request, the text on screen stays the one being sent.
  const inputHolder = useDraft(place);
  // Nothing here sets this back to false, so writing a second message takes a newly mounted
  // screen.
  const [isItSent, setIsItSent] = useState(false);
  const { running, run } = useOneRequest();
  useScreenInFront('GiveFeedback');
  // Going back gives up the text, whereas a failed request doesn't run this callback.
  useWayBack(() => dropDraft(place));

  // A failure has told the member by itself, and the text stays.
  const sendIt = () =>
    run('send', async () => {
      // Noted before the await, because the session can change while the request is under way.
      const memberId = GetUserId();
      // A rejection here skips all that follows, so the form stays and no thanks appear.
      await sendDraft(place, () => api.app.post.RateUsNegativeFeedback(inputHolder));
      // If 1001 sent the text and 1002 is logged in by now, the thanks would reach someone who
      // wrote nothing.
      if (GetUserId() !== memberId) return;
      setIsItSent(true);
      showNotice(
        Language('rate_us_feedback_success_title'),
        Language('rate_us_feedback_success_description'),
      );
    });

  // With keyboardShouldPersistTaps set to "handled", a tap on the send button counts while the
  // keyboard is open. By default the first tap would only close the keyboard.
  return (
    <KeyboardArea style={styles.screen}>
      <VVGenericHeaderV2
        title={Language('feedback_page_title')}
        preferredOptions={{ backButton: true }}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {isItSent ? (
          <>
            <Text style={[styles.text, styles.thanks]}>{Language('feedback_page_thanks')}</Text>
            <VVGenericButton
              testID="feedback_home_button"
              title={Language('feedback_page_home')}
              style={EVVGenericButtonStyle.primary}
              onPress={() => NavigateToHome()}
            />
          </>
        ) : (
          <>
            <Text style={styles.text}>{Language('feedback_page_text')}</Text>
            <VVCustomTextInput
              testID="feedback_input"
              multiline
              editable={running === undefined}
              value={inputHolder}
              onChangeText={(text) => changeDraft(place, text)}
              accessibilityLabel={Language('feedback_page_title')}
              style={styles.input}
            />
            <VVGenericButton
              testID="feedback_send_button"
              title={Language('chat_submit_text')}
              style={running ? EVVGenericButtonStyle.loading : EVVGenericButtonStyle.primary}
              onPress={sendIt}
            />
          </>
        )}
      </ScrollView>
    </KeyboardArea>
  );
}

/**
 * The thanks style is laid over the text style, so it lists only what differs. On Android a
 * multiline input centres its text vertically unless textAlignVertical is 'top'.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  content: {
    gap: VVStyle.responsiveSize(24),
    paddingHorizontal: VVStyle.responsiveSize(20),
    paddingVertical: VVStyle.responsiveSize(24),
  },
  text: { ...textStyles.body, textAlign: 'center', color: Colors.VVText2 },
  thanks: { ...textStyles.title, marginTop: VVStyle.responsiveSize(48) },
  input: {
    ...textStyles.body,
    height: VVStyle.responsiveSize(200),
    padding: VVStyle.responsiveSize(16),
    textAlignVertical: 'top',
    borderWidth: 1,
    borderColor: Colors.BorderBlackColor,
    borderRadius: VVStyle.responsiveSize(8),
  },
});
