/*
 * Places a label at each tip of the radar and the total below it. Zodiac is on top, hobby left,
 * character right and lifestyle at the bottom; extractCoordinates sends the scores in the same
 * directions, so the two must change together.
 */
import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useSafeArea } from '@/store/useSafeArea';
import type { HarmonyObject } from '../../record/UserModels';
import type { HarmonyType } from '../harmonyIcons';
import { HarmonyScores } from './HarmonyScores';
import { ProfileHarmonyScoreSmall } from './ProfileHarmonyScoreSmall';
import { TotalHarmony } from './TotalHarmony';

/** The radar between its four corners, and the score of the whole. */
export function ProfileHarmonyRadarArea({ harmony }: { harmony: HarmonyObject }) {
  const { bottom } = useSafeArea();
  // Gives an array with the label of the wanted type, or an empty one if the record has no such
  // card. The place then stays blank and the rest of the layout holds.
  const chip = (wanted: HarmonyType) =>
    harmony.SummaryArray.filter(({ type }) => type === wanted).map(
      ({ type, title, value, color }) => (
        <ProfileHarmonyScoreSmall
          key={type}
          icon={type}
          title={title}
          score={value}
          color={color}
        />
      ),
    );
  return (
    <View style={[styles.area, { paddingBottom: bottom + VVStyle.responsiveSize(16) }]}>
      <View style={styles.radar}>
        {chip('zodiac')}
        <View style={styles.middle}>
          <View style={styles.side}>{chip('hobby')}</View>
          <View style={styles.scores}>
            <HarmonyScores harmony={harmony} />
          </View>
          <View style={styles.side}>{chip('character')}</View>
        </View>
        {chip('lifestyle')}
      </View>
      <TotalHarmony harmony={harmony} />
    </View>
  );
}

/**
 * Both sides grow equally, so the radar stays centred even if one has no label. The row's padding
 * and the radar's negative margins cancel out, which leaves the sides the device width less the
 * radar. As the radar is at most that width less 173, each side gets 86.5 or more on a full-width
 * row.
 */
const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    justifyContent: 'space-evenly',
    gap: VVStyle.responsiveSize(16),
    paddingTop: VVStyle.responsiveSize(16),
  },
  radar: { gap: VVStyle.responsiveSize(16) },
  middle: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(8),
  },
  // The titles stand a little below the radar's tips, and may reach in beside them.
  scores: { marginHorizontal: VVStyle.responsiveSize(-8) },
  side: { flex: 1, minWidth: 0, top: VVStyle.responsiveSize(7) },
});
