/*
 * Builds the account's main page from the record hook and the button list. The same record goes to
 * the page frame and to each row, so the rows that depend on it appear once it is there. Until
 * then a notice about the missing record stands above the rows that need none.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToHome } from '@/navigation/NavigationFunctions';
import { useStore } from '@/store/store';
import { AccountPage } from '../page/AccountPage';
import { AccountRecordMissing } from '../record/AccountRecordMissing';
import { useAccountRecord } from '../record/useAccountRecord';
import { AccountButtonComp } from './AccountButtonComp';
import { AccountButtonsList } from './AccountButtonsList';

/** Everything about one's account: the ways to its pages, and the way out. */
export function AccountMainScreen() {
  // Kept whole because AccountRecordMissing gets everything the hook returns, while the frame and
  // the rows take just the record.
  const account = useAccountRecord();
  // getVersion is read as a value and not called. The footer puts a v before it, so 3.1 would read
  // v3.1.
  const version = useStore(({ persisted }) => persisted.deviceInfo.getVersion);
  const { record } = account;
  return (
    <AccountPage
      name="Account"
      subName="AccountMain"
      title={Language('account_main_page_title')}
      record={record}
      onBack={() => NavigateToHome()}
    >
      {!record && <AccountRecordMissing {...account} />}
      {AccountButtonsList.map((button) => (
        <AccountButtonComp key={button.key} button={button} settingsObject={record} />
      ))}
      <View style={styles.footer}>
        <Text style={styles.product}>Velvano</Text>
        <Text style={styles.product}>{`v${version}`}</Text>
      </View>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', paddingVertical: VVStyle.responsiveSize(24) },
  product: { ...textStyles.note, color: Colors.VVText3, textAlign: 'center' },
});
