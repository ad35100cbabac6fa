/*
 * Shows each summary card as a tile with a ring, a title and a strip in the card's colour. The
 * card itself carries the name of its analytics event and of the screen it opens, so no branch on
 * the type is needed here. A tile whose value is zero or less is shown but cannot be pressed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SendAnalyticalEvent } from '@/analytics/AnalyticsSenders';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { NavigateToProfileSubPages } from '@/navigation/NavigationFunctions';
import type { HarmonyObject } from '../../record/UserModels';
import { HarmonyRing } from '../HarmonyRing';

type Props = { harmony: HarmonyObject };

/** The four scores; a press tells what lies behind one. */
export function ProfileHarmonyProgressSummaryRow({ harmony }: Props) {
  return (
    <View style={styles.row}>
      {harmony.SummaryArray.map((card) => (
        <VVButton
          key={card.type}
          testID={`harmony_summary_${card.type}`}
          accessibilityLabel={`${card.title} ${card.valueText}`}
          disabled={card.value <= 0}
          onPress={() => {
            SendAnalyticalEvent[card.analyticalEvent]();
            // The record goes along as a parameter, so the opened screen is given the same data as
            // this row.
            NavigateToProfileSubPages(card.navigationScreenKey, { harmonyData: harmony });
          }}
          style={styles.tile}
        >
          <HarmonyRing card={card} />
          <Text numberOfLines={1} style={styles.title}>
            {card.title}
          </Text>
          <View style={[styles.strip, { backgroundColor: card.color }]} />
        </VVButton>
      ))}
    </View>
  );
}

/**
 * Tiles share the width equally whatever their titles, and their hidden overflow cuts the strip to
 * the rounded corners. Below a device width of 350 the gap drops from 10 to 4, which leaves more
 * of the row to the titles.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: VVStyle.responsiveSize(VVStyle.deviceWidth < 350 ? 4 : 10),
    paddingTop: VVStyle.responsiveSize(20),
    paddingHorizontal: VVStyle.responsiveSize(8),
  },
  tile: {
    flex: 1,
    minWidth: 0,
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    paddingTop: VVStyle.responsiveSize(12),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: VVStyle.responsiveSize(12),
  },
  // The longest title keeps clear of the edges on a small phone.
  title: {
    ...textStyles.badge,
    fontSize: VVStyle.responsiveSize(10),
    textTransform: 'capitalize',
  },
  strip: { width: '100%', height: VVStyle.responsiveSize(8) },
});
