/*
 * Draws a row of tabs and marks the one whose name equals `active`. The choice lives with the
 * caller: a press reports the tab's name, and the mark moves when a new `active` comes back.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { panelColor } from './panelColor';

/**
 * `Tab` is inferred from the caller's own names, so `active` and `onChange` accept no others.
 */
type Props<Tab extends string> = {
  tabs: { tab: Tab; title: string }[];
  active: Tab;
  /**
   * Without it the tabs still show, but a press does nothing.
   */
  onChange?: (tab: Tab) => void;
};

/** The tabs at the head of the filters. */
export const PanelTabs = <Tab extends string>({ tabs, active, onChange }: Props<Tab>) => (
  <View role="tablist" style={styles.row}>
    {tabs.map(({ tab, title }) => {
      const isActive = tab === active;
      return (
        <VVButton
          key={tab}
          role="tab"
          aria-selected={isActive}
          testID={`search_panel_tab_${tab}`}
          onPress={() => onChange?.(tab)}
          style={[styles.tab, isActive && styles.activeTab]}
        >
          <Text numberOfLines={1} style={[styles.title, isActive && styles.activeTitle]}>
            {title}
          </Text>
        </VVButton>
      );
    })}
  </View>
);

/**
 * Each tab has the 3-wide bottom border, transparent until it is active, so the title doesn't jump
 * when the colour changes.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: Colors.GreyStroke,
  },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    height: VVStyle.responsiveSize(52),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(8),
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  activeTab: { borderBottomColor: panelColor },
  title: { ...textStyles.label, ...VVStyle.fontWeights.fontMedium },
  activeTitle: { color: panelColor },
});
