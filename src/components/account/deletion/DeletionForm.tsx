/*
 * Lets a member pick at most one reason, add free text and confirm with the password. The chosen
 * reason and the text stay in local state until the button is pressed. `askForPassword` then
 * supplies the password, `generateDeleteMeParameters` turns all three into the request's fields,
 * and `deleteMembership` sends them. Stopping at the password prompt sends nothing and leaves the
 * choices as they were.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { DeleteReason } from '@/api/records';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { textStyles } from '@/components/user-interface/textStyles';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { InformationBox } from '../page/InformationBox';
import { SwitchRow } from '../page/SwitchRow';
import { askForPassword } from './askForPassword';
import { deleteMembership } from './deleteMembership';
import { generateDeleteMeParameters } from './generateDeleteMeParameters';

type Props = {
  /**
   * Expected to be loaded already: an empty list counts as having nothing to choose from, which
   * unlocks the button.
   */
  reasons: readonly DeleteReason[];
  /** The member begins to write at the form's end. */
  onWriting: () => void;
};

/** Why a member leaves, and the button with which they do. */
export function DeletionForm({ reasons, onWriting }: Props) {
  // Holds the `field_name` of the chosen reason, or an empty string for none. One string for all
  // the rows is what makes the choice exclusive.
  const [selectedReason, setSelectedReason] = useState('');
  // Named as the server names it, so it can be passed on in shorthand. Left empty, it is dropped
  // by `generateDeleteMeParameters` and not sent.
  const [reason_text, setReasonText] = useState('');
  const { running, run } = useOneRequest();
  // Reasons with a `condition_field_name` are not offered as rows. Of three reasons, one with that
  // field set, two are shown; if all three had it set, `choices` would be empty and `hasReason`
  // true from the start.
  const choices = reasons.filter(({ condition_field_name }) => condition_field_name === '');
  // Who has nothing to choose from may leave all the same.
  const hasReason = selectedReason !== '' || choices.length === 0;

  const deleteAccount = () => {
    // The button keeps its handler when it is drawn as disabled, so the rule is enforced here as
    // well.
    if (!hasReason) return;
    // The password prompt is inside the tracked request, so `running` covers the time of asking as
    // well as the time of sending.
    run('delete', async () => {
      const password = await askForPassword();
      // `undefined` is the answer of a member who cancelled the prompt.
      if (password === undefined) return;
      await deleteMembership(generateDeleteMeParameters(password, selectedReason, { reason_text }));
    });
  };

  return (
    <>
      <View style={styles.part}>
        <InformationBox
          texts={[Language('account_delete_intro_text_1'), Language('account_delete_intro_text_2')]}
        />
        <View style={styles.question}>
          <Text role="heading" style={styles.title}>
            {Language('account_delete_title')}
          </Text>
          <Text style={styles.description}>{Language('account_delete_description')}</Text>
        </View>
      </View>
      {choices.map(({ field_name, text }) => {
        // Pressing the selected row again clears the choice: with "cancel_my_search" selected, a
        // press on that row sets an empty string, while a press on another row moves the choice
        // there.
        const isSelected = field_name === selectedReason;
        return (
          <SwitchRow
            key={field_name}
            testID={`account_delete_reason_${field_name}`}
            title={text}
            isOn={isSelected}
            onPress={() => setSelectedReason(isSelected ? '' : field_name)}
          />
        );
      })}
      <View style={styles.part}>
        <VVCustomTextInput
          testID="account_delete_text"
          multiline
          onChangeText={setReasonText}
          onFocus={onWriting}
          placeholder={Language('account_delete_suggestions_question')}
          placeholderTextColor={Colors.VVText3}
          accessibilityLabel={Language('account_delete_suggestions_question')}
          style={styles.text}
        />
        {running ? (
          <LoadingIndicatorComp size="small" />
        ) : (
          <VVGenericButton
            testID="account_delete_button"
            title={Language(
              hasReason ? 'account_delete_final_button' : 'account_delete_final_button_disabled',
            )}
            style={hasReason ? EVVGenericButtonStyle.primary : EVVGenericButtonStyle.disabled}
            onPress={deleteAccount}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  part: { gap: VVStyle.responsiveSize(20), padding: VVStyle.responsiveSize(20) },
  question: { gap: VVStyle.responsiveSize(4) },
  title: textStyles.title,
  description: { ...textStyles.small, color: Colors.VVText2 },
  text: {
    width: '100%',
    minHeight: VVStyle.responsiveSize(112),
    padding: VVStyle.responsiveSize(16),
    paddingTop: VVStyle.responsiveSize(14),
    borderWidth: 1,
    borderColor: Colors.BorderBlackColor,
    borderRadius: VVStyle.responsiveSize(12),
    textAlignVertical: 'top',
    ...textStyles.body,
  },
});
