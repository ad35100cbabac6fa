/*
 * Draws the strip of tabs and reports presses, but keeps no selection of its own. The parent
 * passes selectedTab and changeTab, and the strip looks different only after the parent hands back
 * a new selectedTab. Without one, the about tab counts as selected.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SendAnalyticalEvent } from '@/analytics/AnalyticsSenders';
import { Colors } from '@/components/user-interface/Colors';
import { PROFILE } from '@/components/user-interface/testIdentifiers/PROFILE';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { joints } from '../joints';
import { EProfileTabs } from './EProfileTabs';

type Props = { selectedTab?: EProfileTabs; changeTab: (tab: EProfileTabs) => void };

/**
 * Worked out once when the module loads: a width of 349 is narrow, 350 is not. Narrow devices get
 * less padding in the tabs and a smaller label.
 */
const isNarrow = VVStyle.deviceWidth < 350;
/**
 * The order here is the order on screen. As const keeps labels and events as exact names, so the
 * compiler can check them where they are used as keys below.
 */
const tabs = [
  {
    tab: EProfileTabs.about,
    label: 'mobile_profile_about',
    event: 'profile_about_tab_click',
    testID: PROFILE.TABS.ABOUT,
  },
  {
    tab: EProfileTabs.photos,
    label: 'mobile_profile_photos',
    event: 'profile_photos_tab_click',
    testID: PROFILE.TABS.PHOTOS,
  },
  {
    tab: EProfileTabs.feed,
    label: 'profile_share_tab',
    event: 'profile_sharings_tab_click',
    testID: PROFILE.TABS.FEEDS,
  },
] as const;

/** Switches between what members say about themselves, their photos and their posts. */
export function ProfileTabs({ selectedTab = EProfileTabs.about, changeTab }: Props) {
  // The feed tab is offered only while joints.Post is set. This is looked up at each render and
  // not once at loading, so a value set later counts from the next render on.
  const offered = tabs.filter(({ tab }) => tab !== EProfileTabs.feed || joints.Post);
  return (
    <View role="tablist" style={styles.strip}>
      {offered.map(({ tab, label, event, testID }) => {
        const isSelected = tab === selectedTab;
        return (
          <VVButton
            key={tab}
            testID={testID || undefined}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => {
              // The event goes out before the tab changes. A press on the tab already selected
              // does both as well, so changeTab must bear being called with the current tab.
              SendAnalyticalEvent[event]();
              changeTab(tab);
            }}
            style={[styles.tab, isSelected && styles.selected]}
          >
            <Text numberOfLines={1} style={[styles.label, isSelected && styles.selectedLabel]}>
              {Language(label)}
            </Text>
          </VVButton>
        );
      })}
    </View>
  );
}

/**
 * Selected styles follow the plain ones in the lists above and win where they overlap: the label
 * changes colour and weight but keeps its narrow size. Where isNarrow is false, spreading it adds
 * nothing.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    marginTop: VVStyle.responsiveSize(16),
    marginHorizontal: VVStyle.responsiveSize(16),
    padding: VVStyle.responsiveSize(4),
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.GreyFill,
  },
  tab: {
    flex: 1,
    height: VVStyle.responsiveSize(40),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(isNarrow ? 2 : 4),
    borderRadius: VVStyle.responsiveSize(8),
  },
  selected: { backgroundColor: Colors.White, ...VVStyle.defaultSoftShadow },
  label: {
    ...textStyles.label,
    ...(isNarrow && { fontSize: VVStyle.responsiveSize(13) }),
    color: Colors.Black,
    ...VVStyle.fontWeights.fontMedium,
  },
  selectedLabel: { color: Colors.VVText1, ...VVStyle.fontWeights.fontSemiBold },
});
