/*
 * Lays three layers over each other: a grey track, an arc for the score and the score's text in
 * the middle. The arc takes a share of the circle, so a value of 75 becomes 0.75.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { ProgressCircle } from '@/components/user-interface/ProgressCircle';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { HarmonyCard } from './harmonyIcons';

/**
 * Shared by the box, the arc and the track's radius, which have to agree for the layers to meet.
 */
const size = VVStyle.responsiveSize(58);

/** One of the four scores in a ring of its colour. */
export const HarmonyRing = ({ card }: { card: HarmonyCard }) => (
  <View style={styles.ring}>
    <View style={[StyleSheet.absoluteFill, styles.track]} />
    <ProgressCircle size={size} thickness={5} progress={card.value / 100} color={card.color} />
    <View style={[StyleSheet.absoluteFill, styles.centre]}>
      <Text style={styles.score}>{card.valueText}</Text>
    </View>
  </View>
);

/**
 * The track's border of 5 equals the arc's thickness, so the arc covers it exactly.
 */
const styles = StyleSheet.create({
  ring: { width: size, height: size },
  track: { borderWidth: 5, borderRadius: size / 2, borderColor: Colors.GreyFill },
  centre: { alignItems: 'center', justifyContent: 'center' },
  score: textStyles.heading,
});
