import { useMemo } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors } from '../Colors';
import { textStyles } from '../textStyles';
import { VVStyle } from '../VVStyle';
import { rowHeight, useWheel } from './useWheel';
import { snapping } from './wheelBrowser';

type Props = {
  rows: string[];
  /** The row it starts on. When this changes, the wheel turns there and tells nobody. */
  startIndex?: number;
  /** Shows its row and can't be turned. */
  isLocked?: boolean;
  /** The row on which the member left the wheel. */
  onSettle?: (index: number) => void;
  /** The row under the band, also while the wheel still turns. */
  onPass?: (index: number) => void;
  /** How many rows show on each side of the band. */
  visibleRest?: number;
  /** Marks the band with a line above and below. */
  lineColor?: string;
  /** What the wheel chooses, for screen readers. */
  accessibilityLabel?: string;
  testID?: string;
};

/** Opacity of a row that many rows away from the band, by how many rows show on each side of it. */
function wheelOpacity(visibleRest: number, distance: number): number {
  const base = visibleRest === 3 ? 0.5 : visibleRest === 4 ? 10 / 17 : 1 / 3;
  return base ** distance;
}

/**
 * A wheel of rows that comes to rest with one of them under the band. Stands on white: the rows fade
 * under panes of that colour, so that nothing has to be drawn anew while it turns.
 */
export function WheelPicker({
  rows,
  startIndex = 0,
  isLocked = false,
  onSettle,
  onPass,
  visibleRest = 2,
  lineColor,
  accessibilityLabel,
  testID,
}: Props) {
  const { frame, list, settled, turnBy, scrolling } = useWheel({
    count: rows.length,
    startIndex,
    isLocked,
    onSettle,
    onPass,
  });

  const drawnRows = useMemo(
    () =>
      rows.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows may repeat and never move
        <View key={index} style={[styles.row, snapping.row]}>
          <Text style={styles.text} numberOfLines={1}>
            {text}
          </Text>
        </View>
      )),
    [rows],
  );
  const distances = Array.from({ length: visibleRest }, (_, index) => index + 1);

  return (
    <View
      ref={frame}
      style={[styles.frame, { height: (2 * visibleRest + 1) * rowHeight }]}
      testID={testID}
      accessible
      tabIndex={isLocked ? -1 : 0}
      aria-disabled={isLocked}
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={Math.max(0, rows.length - 1)}
      aria-valuenow={settled}
      aria-valuetext={rows[settled]}
      accessibilityActions={isLocked ? [] : [{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        turnBy(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
    >
      <View
        style={[
          styles.band,
          { top: visibleRest * rowHeight },
          lineColor && [styles.lines, { borderColor: lineColor }],
        ]}
      />
      <ScrollView
        ref={list}
        scrollEnabled={!isLocked}
        style={snapping.list}
        contentContainerStyle={{ paddingVertical: visibleRest * rowHeight }}
        contentOffset={{ x: 0, y: startIndex * rowHeight }}
        {...scrolling}
        scrollEventThrottle={16}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
      >
        {drawnRows}
      </ScrollView>
      {distances.map((distance) => {
        const fade = { opacity: 1 - wheelOpacity(visibleRest, distance) };
        return [-distance, distance].map((place) => (
          <View
            key={place}
            style={[styles.pane, { top: (visibleRest + place) * rowHeight }, fade]}
          />
        ));
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(8),
  },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: rowHeight,
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.GreyFill,
  },
  lines: { borderRadius: 0, borderTopWidth: 1, borderBottomWidth: 1 },
  row: {
    height: rowHeight,
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(12),
  },
  text: { ...textStyles.strong, textAlign: 'center' },
  pane: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: rowHeight,
    backgroundColor: Colors.White,
    pointerEvents: 'none',
  },
});
