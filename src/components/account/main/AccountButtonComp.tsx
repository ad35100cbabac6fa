/*
 * Turns one entry of the button list into a row, or into nothing. The entry's own functions decide
 * whether it shows and what a press does; this component hands them the record.
 */
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { AccountRow } from '../page/AccountRow';
import type { MeAccountRecord } from '../record/accountRecord';
import type { AccountButton } from './AccountButtonsList';

type Props = { button: AccountButton; settingsObject: MeAccountRecord | null };

/** One way from the account's main page; nothing while it isn't decided whether it is open. */
export function AccountButtonComp({ button, settingsObject }: Props) {
  const { icon: Icon, iconColor = Colors.FeedButtonText } = button;
  // With a record the entry's function decides; without one needsNoRecord decides alone. With
  // null, logout is shown, while email has no such flag and gives undefined, so no row.
  const isShown = settingsObject
    ? button.decisionMakingFunction(settingsObject)
    : button.needsNoRecord;
  if (!isShown) return null;
  return (
    <AccountRow
      testID={`generic_tabs_item_${button.key}`}
      icon={<Icon size={VVStyle.responsiveSize(24)} color={iconColor} />}
      title={Language(button.title)}
      extra={button.extraComponent}
      isFaint={button.halfOpacity}
      onPress={() => button.onPressFunction(settingsObject)}
    />
  );
}
