/*
 * Lays out the tabs that `tabBarTabs` picks from the settings and counts, and lights those whose
 * routes include the current one. If no tab lists that route, none is lit.
 */
import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { GetTemporaryAppSettings } from '@/store/appSettingsInForce';
import type { BadgeCounts } from './badgeCounts';
import { TabBarNavigationItem } from './TabBarNavigationItem';
import { tabBarTabs } from './tabBarTabs';

type Props = { currentRoute: string; counts: BadgeCounts };

/** Below this width the longest name fits only in smaller letters. */
const narrowTab = 66;

/** The buttons at the foot of the logged-in area. */
export function TabBarNavigation({ currentRoute, counts }: Props) {
  const tabs = tabBarTabs(GetTemporaryAppSettings(), counts);
  // The width is shared out evenly: 390 over six tabs gives 65, below 66, so the letters shrink;
  // over five it gives 78, and they stay.
  const isNarrow = VVStyle.deviceWidth / tabs.length < narrowTab;
  return (
    <View role="tablist" style={styles.bar}>
      {tabs.map(({ routes, ...tab }) => (
        <TabBarNavigationItem
          key={tab.tabKey}
          {...tab}
          isActive={routes.includes(currentRoute)}
          isNarrow={isNarrow}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row' },
});
