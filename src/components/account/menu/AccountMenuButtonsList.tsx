/*
 * Draws the account menu's rows from the table in accountMenuRows, leaving out those whose test
 * refuses the current settings. The rest keep the table's order, and a press calls the row's own
 * function.
 */
import { StyleSheet, Text, View } from 'react-native';
import { NewIconRightAngle } from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { GetTemporaryAppSettings } from '@/store/appSettingsInForce';
import { accountRowStyles } from '../page/accountRowStyles';
import { accountMenuRows } from './accountMenuRows';

/** The rows that lead to the app's areas. */
export function AccountMenuButtonsList() {
  const settings = GetTemporaryAppSettings();
  // A refused row is left out and not greyed, so the next one moves up: with search off,
  // preferences is followed by swipe, or by matches if swipe is refused too.
  const rows = accountMenuRows.filter(({ showDecision }) => showDecision(settings));
  return (
    <View>
      {rows.map(({ key, title, Icon, clickFunction }) => (
        <VVButton
          key={key}
          testID={`account_menu_row_${key}`}
          onPress={clickFunction}
          style={styles.row}
        >
          <View style={accountRowStyles.icon}>
            <Icon size={VVStyle.responsiveSize(24)} color={Colors.Black} />
          </View>
          <Text numberOfLines={2} style={styles.title}>
            {Language(title)}
          </Text>
          <NewIconRightAngle size={VVStyle.responsiveSize(20)} color={Colors.VVText4} />
        </VVButton>
      ))}
    </View>
  );
}

/**
 * Starts from the look shared with the account pages' rows. The border colour stands after the
 * spread so that it wins over a shared one. The title takes all the free width, which keeps the
 * arrow at the far edge.
 */
const styles = StyleSheet.create({
  row: { ...accountRowStyles.row, borderBottomColor: '#F9F9F9' },
  title: { ...textStyles.strong, flex: 1, color: Colors.Black },
});
