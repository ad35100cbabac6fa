/*
 * Turns one score into a bar with its percentage as text above it. The summary card whose type
 * matches gives the text, the fill's length and the colour; where the record has no such card,
 * nothing is drawn. Fill and handle share one percentage string, so the icon stays at the end of
 * the coloured part.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { clamp } from '@/components/user-interface/clamp';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { HarmonyObject } from '../../record/UserModels';
import { type HarmonyType, harmonyIcons } from '../harmonyIcons';

type Props = { harmony: HarmonyObject; type: HarmonyType };

/** The score of one side as a bar. */
export function ProfileHarmonyDetailProgressRow({ harmony, type }: Props) {
  const card = harmony.SummaryArray.find((one) => one.type === type);
  if (!card) return null;
  const Icon = harmonyIcons[type];
  // Only the bar is held to 0 to 100, while the text shows valueText as it comes. A value of 60
  // gives '60%', which is both the fill's width and the handle's left. The const assertion keeps
  // the percent form in the type, which a style's width and left ask for.
  const width = `${clamp(card.value, 0, 100)}%` as const;
  return (
    <View style={styles.row}>
      <Text testID="harmony_percentage" style={styles.title}>
        {`${Language('match_percentage')} %${card.valueText}`}
      </Text>
      <View style={styles.track}>
        <View style={[styles.fill, { width, backgroundColor: card.color }]} />
        <View style={[styles.handle, { left: width, backgroundColor: card.color }]}>
          <Icon size={VVStyle.responsiveSize(16)} />
        </View>
      </View>
    </View>
  );
}

/**
 * Both sizes must stand above the styles, which read them as the module loads. With 30 and 10 the
 * handle's top is (10 - 30) / 2 = -10, so it sticks out equally above and below the track.
 */
const handleSize = VVStyle.responsiveSize(30);
const thickness = VVStyle.responsiveSize(10);

const styles = StyleSheet.create({
  row: {
    gap: VVStyle.responsiveSize(20),
    paddingTop: VVStyle.responsiveSize(20),
    paddingBottom: VVStyle.responsiveSize(28),
    // The handle reaches beyond the track's ends by half of its width.
    paddingHorizontal: VVStyle.responsiveSize(16) + handleSize / 2,
  },
  title: { ...textStyles.heading, textAlign: 'center' },
  track: {
    height: thickness,
    borderRadius: thickness / 2,
    backgroundColor: Colors.VVStroke1,
  },
  fill: { height: thickness, borderRadius: thickness / 2 },
  handle: {
    position: 'absolute',
    top: (thickness - handleSize) / 2,
    width: handleSize,
    height: handleSize,
    marginLeft: -handleSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.White,
    borderRadius: handleSize / 2,
  },
});
