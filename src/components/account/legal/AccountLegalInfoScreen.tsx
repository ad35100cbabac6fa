/*
 * Draws an account page from a fixed table: each entry becomes a heading and a button that opens
 * its document in a window, and the standing consent follows after the last one. The account
 * record is only handed on to the page frame; the sections themselves don't depend on it.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AgreementModal } from '@/components/entry/legal/AgreementModal';
import { KVKKModal } from '@/components/entry/legal/KVKKModal';
import {
  PersonalDataNoticeTitle,
  TermsAndPrivacyTitle,
  UserAgreementTitle,
} from '@/components/entry/legal/legalTitles';
import { PrivacyModal } from '@/components/entry/legal/PrivacyModal';
import { ShowLegalDocumentWindow } from '@/components/entry/legal/ShowLegalDocumentWindow';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import { AccountPage } from '../page/AccountPage';
import { useAccountRecord } from '../record/useAccountRecord';
import { StandingConsent } from './StandingConsent';

/**
 * The two keys are turned into words at render, while documentTitle goes to the window as it
 * stands. Document is the component itself and not a rendered element; it is passed on when the
 * button is pressed.
 */
type Section = {
  /**
   * Serves as the heading's text, the React key and the button's testID, so two sections must not
   * share one.
   */
  label: TextKey;
  button: TextKey;
  Document: ComponentType;
  documentTitle: string;
};

/**
 * The order here is the order on the page. The spelling of a key, as in
 * account_pak_user_agreemnet_title, is part of the lookup and has to stay the same as in TextKey.
 */
const sections: Section[] = [
  {
    label: 'account_pak_user_agreemnet_title',
    button: 'account_pak_user_agreemnet_subtitle',
    Document: AgreementModal,
    documentTitle: UserAgreementTitle,
  },
  {
    label: 'account_pak_privacy_title',
    button: 'account_pak_privacy_subtitle',
    Document: PrivacyModal,
    documentTitle: TermsAndPrivacyTitle,
  },
  {
    label: 'account_pak_kvkk_title',
    button: 'account_pak_kvkk_subtitle',
    Document: KVKKModal,
    documentTitle: PersonalDataNoticeTitle,
  },
];

/** The legal documents, and the consent that every member has given. */
export function AccountLegalInfoScreen() {
  const { record } = useAccountRecord();
  return (
    <AccountPage
      name="AccountLegalInfo"
      title={Language('account_privacy_agreement_kvkk')}
      record={record}
    >
      <View style={styles.page}>
        {sections.map(({ label, button, Document, documentTitle }) => (
          <View key={label} style={styles.section}>
            <Text role="heading" style={styles.label}>
              {Language(label)}
            </Text>
            <VVGenericButton
              testID={label}
              title={Language(button)}
              onPress={() => ShowLegalDocumentWindow(Document, documentTitle)}
            />
          </View>
        ))}
        <StandingConsent />
      </View>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: VVStyle.responsiveSize(28), padding: VVStyle.responsiveSize(20) },
  section: { gap: VVStyle.responsiveSize(8) },
  label: textStyles.strong,
});
