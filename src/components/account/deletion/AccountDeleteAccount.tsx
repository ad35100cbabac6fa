import { useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { LoadingArea } from '@/components/lists/LoadingArea';
import { useRecord } from '@/components/lists/useRecord';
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
import { AccountPage } from '../page/AccountPage';
import { InformationBox } from '../page/InformationBox';
import { SwitchRow } from '../page/SwitchRow';
import { askForPassword } from './askForPassword';
import { deleteMembership } from './deleteMembership';
import { type ExtraAnswers, generateDeleteMeParameters } from './generateDeleteMeParameters';

/** Milliseconds until the on-screen keyboard stands. */
const keyboardRise = 500;

/** Ends the membership, after a reason and the password. */
export function AccountDeleteAccount() {
  const account = useRecord('account', () => api.settings.get.MeAccount());
  const reasons = useRecord('reasons', () => api.user.get.UserDeleteReasons());
  const [selectedReason, setSelectedReason] = useState('');
  const [extraAnswers, setExtraAnswers] = useState<ExtraAnswers>({});
  const { running, run } = useOneRequest();
  const scrollArea = useRef<ScrollView>(null);
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(scrolling.current), []);

  const showWhatIsTyped = () => {
    clearTimeout(scrolling.current);
    scrolling.current = setTimeout(() => scrollArea.current?.scrollToEnd(), keyboardRise);
  };

  const deleteAccount = () => {
    if (selectedReason === '') return;
    run('delete', async () => {
      const password = await askForPassword();
      if (password === undefined) return;
      await deleteMembership(generateDeleteMeParameters(password, selectedReason, extraAnswers));
    });
  };

  return (
    <AccountPage
      name="AccountDelete"
      title={Language('acc_membership_cancel')}
      record={account.answer ?? null}
      scrollRef={scrollArea}
    >
      {reasons.phase === 'loading' && <LoadingArea testID="account_delete_loading_area" />}
      {reasons.phase === 'failed' && (
        <LoadFailed
          testID="account_delete_load_failed"
          error={reasons.error}
          onTryAgain={reasons.reload}
        />
      )}
      {reasons.phase === 'loaded' && (
        <>
          <View style={styles.part}>
            <InformationBox
              texts={[
                Language('account_delete_intro_text_1'),
                Language('account_delete_intro_text_2'),
              ]}
            />
            <View style={styles.question}>
              <Text role="heading" style={styles.title}>
                {Language('account_delete_title')}
              </Text>
              <Text style={styles.description}>{Language('account_delete_description')}</Text>
            </View>
          </View>
          {reasons.answer
            .filter(({ condition_field_name }) => condition_field_name === '')
            .map(({ field_name, text }) => {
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
              defaultValue={extraAnswers.reason_text ?? ''}
              onChangeText={(reason_text) =>
                setExtraAnswers((answers) => ({ ...answers, reason_text }))
              }
              onFocus={showWhatIsTyped}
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
                  selectedReason === ''
                    ? 'account_delete_final_button_disabled'
                    : 'account_delete_final_button',
                )}
                style={
                  selectedReason === ''
                    ? EVVGenericButtonStyle.disabled
                    : EVVGenericButtonStyle.primary
                }
                onPress={deleteAccount}
              />
            )}
          </View>
        </>
      )}
    </AccountPage>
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
