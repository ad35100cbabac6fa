/*
 * Draws the consent box beside a sentence, two parts of which open the membership agreement and
 * the personal data notice. The checked state belongs to the parent: a press only reports the
 * opposite value, and the tick appears once the parent passes it back. Opening a document leaves
 * the box as it is.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { AgreementModal } from '../legal/AgreementModal';
import { KVKKModal } from '../legal/KVKKModal';
import { MembershipAgreementTitle, PersonalDataNoticeTitle } from '../legal/legalTitles';
import { ShowLegalDocumentWindow } from '../legal/ShowLegalDocumentWindow';
import { CheckIcon } from '../look/entryIcons';

type Props = { isChecked: boolean; onChange: (isChecked: boolean) => void };

/**
 * Neither opener depends on the row's props, so both are created once for the module.
 */
const openAgreement = () =>
  ShowLegalDocumentWindow(
    AgreementModal,
    MembershipAgreementTitle,
    'landing_user_agreement_modal_close_button',
  );
const openNotice = () =>
  ShowLegalDocumentWindow(KVKKModal, PersonalDataNoticeTitle, 'landing_kvkk_modal_close_button');

/** Words in a sentence that act; browsers leave their Enter key to the page. */
const link = (open: () => void) => ({
  accessibilityRole: 'link' as const,
  onPress: open,
  // Other keys do nothing here, so Tab still moves the focus on.
  onKeyDown: ({ key }: { key: string }) => key === 'Enter' && open(),
  style: styles.link,
});

/** The box without which nobody signs up, and the two documents that it speaks of. */
export function ConsentRow({ isChecked, onChange }: Props) {
  // The sentence comes in four parts so that the first and the third can be links, and
  // translations have to fill the parts in this order. Nothing is put between them, neither on the
  // screen nor in the label, so the blanks must be in the texts themselves.
  const words = [
    Language('landing_kvkk_text_4'),
    Language('landing_kvkk_text_5'),
    Language('landing_kvkk_text_6'),
    Language('landing_kvkk_text_7'),
  ];
  // The box holds no text, so the joined sentence serves as its name for screen readers. The links
  // are texts nested within a text, which lets them wrap along with the rest of the sentence.
  return (
    <View style={styles.row}>
      <VVButton
        testID="landing_kvkk_checkbox"
        accessibilityRole="checkbox"
        accessibilityLabel={words.join('')}
        aria-checked={isChecked}
        onPress={() => onChange(!isChecked)}
        style={[styles.box, isChecked && styles.checkedBox]}
      >
        {isChecked && <CheckIcon size={20} />}
      </VVButton>
      <Text style={styles.sentence}>
        <Text testID="landing_user_agreement_modal_open_button" {...link(openAgreement)}>
          {words[0]}
        </Text>
        {words[1]}
        <Text testID="landing_kvkk_modal_open_button" {...link(openNotice)}>
          {words[2]}
        </Text>
        {words[3]}
      </Text>
    </View>
  );
}

/**
 * flex: 1 gives the sentence the width left beside the box, so it wraps instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
  },
  box: {
    width: VVStyle.responsiveSize(30),
    height: VVStyle.responsiveSize(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.BorderDarkGrey,
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.White,
  },
  checkedBox: { backgroundColor: Colors.BrandColor, borderColor: Colors.BrandColor },
  sentence: {
    flex: 1,
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
    // Browsers would underline the blank at a line's end, too.
    ...({ whiteSpace: 'normal' } as object),
  },
  link: {
    color: Colors.VVText1,
    textDecorationLine: 'underline',
    textDecorationColor: Colors.BorderDarkGrey,
    ...VVStyle.fontWeights.fontSemiBold,
  },
});
