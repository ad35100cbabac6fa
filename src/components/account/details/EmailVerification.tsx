/*
 * Draws one of two information boxes, chosen by isMailSent: a lone note once the mail is sent,
 * else the reasons to verify with a button that calls onAsk. It holds no state of its own, so both
 * flags have to come from whoever renders it.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { Language } from '@/localization/Language';
import { InformationBox } from '../page/InformationBox';
import { ChangeButton } from './ChangeButton';

/**
 * isBusy matters only while isMailSent is false, because the button that shows it isn't rendered
 * afterwards.
 */
type Props = { isMailSent: boolean; isBusy: boolean; onAsk: () => void };

/** Why an address should be verified, and the way to it; or that the link is in the mail. */
export const EmailVerification = ({ isMailSent, isBusy, onAsk }: Props) =>
  isMailSent ? (
    <InformationBox texts={[Language('account_email_verify_mail_is_sent')]} />
  ) : (
    <InformationBox texts={[Language('account_email_verify_importance_1')]}>
      <Text style={styles.advice}>{Language('account_email_verify_importance_2')}</Text>
      <ChangeButton
        testID="account_email_verify_button"
        title={Language('account_social_links_do_confirmation')}
        isReady
        isBusy={isBusy}
        onPress={onAsk}
      />
    </InformationBox>
  );

const styles = StyleSheet.create({
  advice: { ...textStyles.note, color: Colors.VVText2 },
});
