/*
 * Shows the match between the viewer and a member: a card for each category, then a band with the
 * total score, the member's name and a button to the full analysis. All scores come from the
 * Compare block of the record, and nothing is calculated here. The cards lead to their own pages
 * by themselves, while the button in the band leads to the page for the whole match.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SendAnalyticalEvent } from '@/analytics/AnalyticsSenders';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToProfileHarmonyPage } from '@/navigation/NavigationFunctions';
import { isOwnProfile } from '../../record/isOwnProfile';
import type { UserObject } from '../../record/UserModels';
import { ProfileSpacer } from '../ProfileSpacer';
import { SectionTitle } from '../SectionTitle';
import { MatchCategoryCard, matchCategories } from './MatchCategoryCard';
import { MatchScoreRing } from './MatchScoreRing';

/** How well the viewer and the member fit, by its four sides and as a whole. */
export function ProfileMatchArea({ user }: { user: UserObject }) {
  // There is no one to compare with on one's own profile, so the section leaves nothing behind,
  // not even its spacer.
  if (isOwnProfile(user)) return null;
  // The event is sent before the navigation starts. The page gets the id and the profile pointer,
  // not the record itself.
  function viewDetails() {
    SendAnalyticalEvent.profile_detailed_review();
    NavigateToProfileHarmonyPage(user.UserId, user.Pointers.getProfile);
  }
  // A missing total becomes -1, which the ring shows as --. Because ?? replaces only null and
  // undefined, a total of 0 stays 0. In the line with the name only the name may shrink: a long
  // one is cut to a single line, and the word after it stays whole.
  return (
    <View>
      <SectionTitle title={Language('profile_match_analysis')} />
      <View style={styles.cards}>
        {matchCategories.map((category) => (
          <MatchCategoryCard key={category.id} category={category} user={user} />
        ))}
      </View>
      <View style={styles.total}>
        <View style={styles.result}>
          <MatchScoreRing
            total={user.Compare.total ?? -1}
            size={VVStyle.responsiveSize(48)}
            testID="profile_match_total_score_text"
          />
          <View style={styles.texts}>
            <View style={styles.who}>
              <Text numberOfLines={1} style={styles.name}>
                {user.Name}
              </Text>
              <Text style={styles.with}>{` ${Language('ui_with')}`}</Text>
            </View>
            <Text style={styles.ready}>{Language('prfile_match_ready')}</Text>
          </View>
        </View>
        <VVButton
          testID="profile_match_view_details_button"
          onPress={viewDetails}
          style={styles.details}
        >
          <Text style={styles.detailsText}>{Language('profile_match_view_mode')}</Text>
        </VVButton>
      </View>
      <ProfileSpacer />
    </View>
  );
}

/**
 * The growth of 1000 against 1 decides who gets the spare width. While both share a line, 100
 * spare units give the words about 99.9 and the button 0.1, so the button keeps its natural size.
 * Once it has wrapped onto a line of its own, the same growth of 1 lets it fill that line.
 */
const styles = StyleSheet.create({
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: VVStyle.responsiveSize(12),
    marginHorizontal: VVStyle.responsiveSize(16),
  },
  // Where the words need the whole line, the button goes below them.
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    marginTop: VVStyle.responsiveSize(16),
    paddingVertical: VVStyle.responsiveSize(16),
    paddingHorizontal: VVStyle.responsiveSize(16),
    backgroundColor: Colors.GreyFill,
  },
  result: {
    flexGrow: 1000,
    flexShrink: 1,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
  },
  texts: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  who: { flexDirection: 'row' },
  name: { ...textStyles.small, flexShrink: 1 },
  with: { ...textStyles.small, flexShrink: 0 },
  ready: textStyles.label,
  details: {
    flexGrow: 1,
    minHeight: VVStyle.responsiveSize(44),
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: '#4DC987',
  },
  detailsText: { ...textStyles.label, textAlign: 'center', color: Colors.VVText1 },
});
