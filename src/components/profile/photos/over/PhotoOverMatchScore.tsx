/*
 * Draws the compatibility score as a ring with a labelled pill behind its right half, and adds an
 * icon for a perfect match. Nothing appears on the viewer's own profile, before the profile is
 * there, or when there is no score.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconMatch } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { isOwnProfile } from '../../record/isOwnProfile';
import type { UserObject } from '../../record/UserModels';
import { MatchScoreRing } from '../../sections/match/MatchScoreRing';

/** How well the viewer and the member fit, on the photo. */
export function PhotoOverMatchScore({ profile }: { profile: UserObject | null }) {
  if (!profile || isOwnProfile(profile)) return null;
  const { total, isPerfectMatch } = profile.Compare;
  // Only null means that there is no score; a total of 0 is still drawn.
  if (total === null) return null;
  return (
    <View style={styles.badge}>
      <View style={styles.ring}>
        <MatchScoreRing total={total} size={VVStyle.responsiveSize(50)} />
      </View>
      <View style={styles.pill}>
        <Text style={styles.text}>{Language('profile_harmony')}</Text>
        {isPerfectMatch && <IconMatch size={VVStyle.responsiveSize(18)} />}
      </View>
    </View>
  );
}

/**
 * The ring is 50 wide and the pill is pulled 25 to the left, so it begins under the ring's centre.
 * Its left padding of 31 covers those 25 and leaves 6 between ring and text. Without the zIndex
 * the pill, drawn later, would cover the ring.
 */
const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center' },
  ring: {
    zIndex: 1,
    borderRadius: VVStyle.responsiveSize(25),
    backgroundColor: Colors.White,
  },
  pill: {
    height: VVStyle.responsiveSize(30),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(4),
    marginLeft: -VVStyle.responsiveSize(25),
    paddingLeft: VVStyle.responsiveSize(31),
    paddingRight: VVStyle.responsiveSize(12),
    borderRadius: VVStyle.responsiveSize(15),
    backgroundColor: Colors.White,
  },
  text: { ...textStyles.note, ...VVStyle.fontWeights.fontSemiBold },
});
