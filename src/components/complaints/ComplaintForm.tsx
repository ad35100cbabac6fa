/*
 * Collects a complaint, checks it, sends it and then shows the outcome in place of the form. The
 * text is held as a draft outside the component, under a key made from the kind and the person or
 * post, while the reason, the blocking choice and the result are local state. Submitting joins
 * text and choices, lets missingIn refuse them, and otherwise calls the sender that kinds holds
 * for this kind. The result then decides what is drawn: none means the form, a success leads out
 * of the page, and a failure leads back to the form.
 */
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { reasonOf } from '@/components/lists/reasonOf';
import { Colors } from '@/components/user-interface/Colors';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { CoverableLayer } from '@/components/user-interface/modals/CoverableLayer';
import { DoubleTapShield } from '@/components/user-interface/modals/DoubleTapShield';
import { Photo } from '@/components/user-interface/Photo';
import { ActionSheetPicker } from '@/components/user-interface/selects/ActionSheetPicker';
import { TestIDs } from '@/components/user-interface/testIdentifiers/TestIDs';
import { textStyles } from '@/components/user-interface/textStyles';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { changeDraft, dropDraft, sendDraft, useDraft } from '@/member/drafts';
import { markLater } from '@/member/marks';
import { NavigateBack } from '@/navigation/NavigationFunctions';
import { useFocusEffect, useWayBack } from '@/navigation/router';
import { showAlert } from '@/platform/screen/dialogs';
import { KeyboardArea } from '@/platform/screen/KeyboardArea';
import { onSystemBack } from '@/platform/screen/systemBack';
import { ComplaintResult } from './ComplaintResult';
import { type Complained, type Complaint, kinds, missingIn, reasons } from './complaint';
import { SingleCheckBoxComponent } from './SingleCheckBoxComponent';

type Props = { kind: keyof typeof kinds; about: Complained };

/** A member's complaint: the reason, what happened, and whether to block at the same time. */
export function ComplaintForm({ kind, about }: Props) {
  // The post is part of the key, so complaints about two posts by one author have separate drafts:
  // user 5 and post 9 give "complaint post 5 9". Without a post the key ends in a space.
  const place = `complaint ${kind} ${about.userId} ${about.feedItemId ?? ''}`;
  const text = useDraft(place);
  useWayBack(() => dropDraft(place));
  // Reason 0 stands for nothing chosen yet; missingIn refuses it, and no entry in reasons uses it.
  const [choices, setChoices] = useState<Omit<Complaint, 'text'>>({ reason: 0, isBlocking: false });
  // Undefined as long as there is no outcome to show, which is also what brings the form back.
  const [result, setResult] = useState<{ isDone: boolean; text: string }>();
  const { running, run } = useOneRequest<'send'>();
  // Merges into the latest held choices, so changing the reason leaves isBlocking as it was, and
  // the other way round.
  const change = (part: Partial<typeof choices>) => setChoices((held) => ({ ...held, ...part }));

  const sendTheReport = () => {
    // One object is both checked and sent, so what goes out is what passed the check, even if the
    // state changes during the request.
    const complaint = { ...choices, text };
    // Gives the key of a text that names the first gap. With reason 4 and the text "a b", two
    // characters remain without the space, fewer than 3, so the alert appears and nothing is sent.
    const missing = missingIn(complaint);
    if (missing) {
      showAlert({
        title: Language('ui_error'),
        message: Language(missing),
        buttons: [{ text: Language('ui_ok'), style: 'cancel' }],
      });
      return;
    }
    run('send', async () => {
      const mark = markLater();
      try {
        // The answer is the text for the result page. It can be empty for a profile or a message,
        // and the page then leaves that line out.
        const answer = await sendDraft(place, () => kinds[kind].send(about, complaint));
        // Reached after a successful send, so a complaint that failed doesn't mark the member as
        // blocked.
        if (complaint.isBlocking) mark('blocked', about.userId, true);
        setResult({ isDone: true, text: answer });
      } catch (failure) {
        setResult({ isDone: false, text: reasonOf(failure) });
        // Thrown on after the result is set, because swallowing it here would make the send look
        // successful to run.
        throw failure;
      }
    });
  };

  // What didn't arrive is still in the form: the way back leads there, not out of it.
  const hasFailed = result?.isDone === false;
  // useCallback keeps the effect the same function until hasFailed changes, so typing or choosing
  // doesn't register the back handler anew.
  useFocusEffect(
    useCallback(() => {
      if (!hasFailed) return;
      return onSystemBack(() => {
        // Clearing the result draws the form again. The component has stayed mounted, so the
        // reason and the blocking choice are still there.
        setResult(undefined);
        return true;
      });
    }, [hasFailed]),
  );

  // The picker knows no 0: it is given null instead, and a cleared choice comes back through "??
  // 0".
  const { reason, isBlocking } = choices;
  // Form and result replace each other, so the check box is mounted afresh after a failure and
  // takes its tick from isBlocking. The differing key mounts a new DoubleTapShield at each such
  // swap.
  return (
    <View style={styles.screen}>
      {result ? (
        <ComplaintResult {...result} onOk={hasFailed ? () => setResult(undefined) : NavigateBack} />
      ) : (
        <KeyboardArea style={styles.screen}>
          <CoverableLayer isCovered={running !== undefined} style={styles.screen}>
            <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
              <View style={styles.member}>
                <Photo source={about.userPhoto} style={styles.photo} />
                <Text style={styles.name} numberOfLines={1}>
                  {about.userName}
                </Text>
              </View>
              <Text role="heading" style={styles.details}>
                {Language('ui_complain_details')}
              </Text>
              <ActionSheetPicker
                options={reasons.map(([value, title]) => ({ name: Language(title), value }))}
                selectedValue={reason || null}
                selectedTitle={Language('picker_title_report_reason')}
                placeholder={Language('mobile_profile_reason')}
                canCancel
                onChange={(chosen) => change({ reason: chosen ?? 0 })}
                testID={TestIDs.USER_ACTIONS.INPUTS.USER_REPORT_SELECT_REASON}
              />
              <VVCustomTextInput
                multiline
                numberOfLines={4}
                editable={running === undefined}
                value={text}
                onChangeText={(typed) => changeDraft(place, typed)}
                placeholder={Language('popup_report_textarea_placeholder')}
                placeholderTextColor={Colors.VVText3}
                accessibilityLabel={Language('ui_complain_details')}
                testID={kinds[kind].fieldId}
                style={styles.text}
              />
              <SingleCheckBoxComponent
                isItSelected={isBlocking}
                onChangeFunction={(isSelected) => change({ isBlocking: isSelected })}
                label={Language('ui_wanna_block_user')}
              />
            </ScrollView>
          </CoverableLayer>
          <View style={styles.bar}>
            <View style={styles.button}>
              <VVGenericButton title={Language('ui_close')} onPress={NavigateBack} />
            </View>
            <View style={styles.button}>
              <VVGenericButton
                title={Language('chat_submit_text')}
                style={running ? EVVGenericButtonStyle.loading : EVVGenericButtonStyle.primary}
                onPress={sendTheReport}
                testID={TestIDs.USER_ACTIONS.BUTTONS.SEND_REPORT_BUTTON}
              />
            </View>
          </View>
        </KeyboardArea>
      )}
      <DoubleTapShield key={result ? 'result' : 'form'} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  content: { gap: VVStyle.responsiveSize(20), padding: VVStyle.responsiveSize(16) },
  member: { alignItems: 'center', gap: VVStyle.responsiveSize(8) },
  photo: {
    width: VVStyle.responsiveSize(40),
    height: VVStyle.responsiveSize(40),
    borderRadius: VVStyle.responsiveSize(20),
    backgroundColor: Colors.GreyFill,
  },
  name: { ...textStyles.heading, maxWidth: '100%' },
  details: { ...textStyles.body, textAlign: 'center' },
  text: {
    ...textStyles.body,
    height: VVStyle.responsiveSize(120),
    padding: VVStyle.responsiveSize(12),
    textAlignVertical: 'top',
    borderWidth: 1,
    borderColor: '#DDDDDD',
    borderRadius: VVStyle.responsiveSize(5),
  },
  bar: {
    flexDirection: 'row',
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(16),
    borderTopWidth: 1,
    borderTopColor: Colors.VVStroke1,
  },
  button: { flex: 1 },
});
