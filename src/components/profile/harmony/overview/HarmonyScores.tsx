/*
 * Draws the scores as a four-cornered shape in three layers: the grid, the shape with its edges,
 * and a picture in the middle. Corners and edge styles come from the radar helpers, which count in
 * a 200 by 200 box; the viewBox scales that to the real size. The whole drawing is hidden from
 * screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Path, Svg } from '@/platform/svg';
import type { HarmonyObject } from '../../record/UserModels';
import type { HarmonyType } from '../harmonyIcons';
import { HarmonyMiddlePicture } from '../pictures/HarmonyMiddlePicture';
import { HarmonyRadar } from '../pictures/HarmonyRadar';
import { extractCoordinates, extractPropsForPath } from './radar';

/** The titles beside it need the room on a small phone. */
const size = Math.min(VVStyle.responsiveSize(185), VVStyle.deviceWidth - 173);
/**
 * The pairs must form a closed round, each starting where the one before ended. The outline takes
 * only the first of each pair, so with all scores at 100 it reads 'M100 0L200 100L100 200L0 100Z'.
 * Another order would make the shape cross itself.
 */
const edges: [HarmonyType, HarmonyType][] = [
  ['zodiac', 'character'],
  ['character', 'lifestyle'],
  ['lifestyle', 'hobby'],
  ['hobby', 'zodiac'],
];

/** The four scores drawn as one shape. */
export function HarmonyScores({ harmony }: { harmony: HarmonyObject }) {
  const corners = extractCoordinates(harmony);
  const outline = edges.map(([from]) => `${corners[from].x} ${corners[from].y}`).join('L');
  return (
    <View aria-hidden style={styles.radar}>
      <HarmonyRadar size={size} />
      <View style={StyleSheet.absoluteFill}>
        <Svg width={size} height={size} viewBox="0 0 200 200" fill="none">
          <Path d={`M${outline}Z`} fill="rgb(254, 246, 249)" fillOpacity={0.5} />
          {edges.map(([from, to]) => (
            <Path key={from} {...extractPropsForPath(harmony, from, to, corners)} />
          ))}
        </Svg>
      </View>
      <View style={styles.middle}>
        <HarmonyMiddlePicture />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  radar: { width: size, height: size },
  middle: {
    position: 'absolute',
    left: size / 2 - VVStyle.responsiveSize(26),
    top: size / 2 - VVStyle.responsiveSize(27),
  },
});
