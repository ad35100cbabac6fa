/*
 * Shows one score as a label: the number on top, and under it a pill with icon and title. A score
 * of zero or less counts as unknown and is shown as '--' with a dotted border, while 80 gives
 * '%80' and a solid one. The radar's edges use the same limit for their dashes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { type HarmonyType, harmonyIcons } from '../harmonyIcons';

type Props = { icon: HarmonyType; title: string; score: number; color: string };

/** A corner of the radar: what it stands for, and its score. */
export function ProfileHarmonyScoreSmall({ icon, title, score, color }: Props) {
  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for this
  // variable.
  const Icon = harmonyIcons[icon];
  return (
    <View style={styles.chip}>
      <Text testID={`harmony_score_${icon}`} style={styles.score}>
        {score > 0 ? `%${score}` : '--'}
      </Text>
      <View
        style={[styles.pill, { borderColor: color, borderStyle: score > 0 ? 'solid' : 'dotted' }]}
      >
        <View style={[styles.spot, { backgroundColor: color }]}>
          <Icon size={VVStyle.responsiveSize(12)} />
        </View>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
    </View>
  );
}

/**
 * The radii are half the heights, 12 of 24 and 8 of 16, which makes round ends and a round spot. A
 * long title shrinks and is cut, because the pill may not be wider than its column.
 */
const styles = StyleSheet.create({
  chip: { alignItems: 'center', gap: VVStyle.responsiveSize(4) },
  score: textStyles.label,
  pill: {
    maxWidth: '100%',
    height: VVStyle.responsiveSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(3),
    paddingLeft: VVStyle.responsiveSize(3),
    paddingRight: VVStyle.responsiveSize(6),
    borderWidth: 1,
    backgroundColor: Colors.White,
    borderRadius: VVStyle.responsiveSize(12),
  },
  spot: {
    width: VVStyle.responsiveSize(16),
    height: VVStyle.responsiveSize(16),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: VVStyle.responsiveSize(8),
  },
  title: { ...textStyles.badge, flexShrink: 1 },
});
