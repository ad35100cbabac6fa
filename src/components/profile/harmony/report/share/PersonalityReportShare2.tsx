/*
 * Draws the axis charts as wide as the window and then scales the whole column to the room in the
 * middle of the slide. Two layout measurements feed the scale; until both are there it is 0, and
 * ShareSlide is told that the slide isn't laid out yet.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import { ReportAxes } from '../ReportAxes';
import { fitting, type Size } from './canvas';
import { ShareSlide, type SlideProps } from './ShareSlide';
import { slideLooks } from './slideLooks';

/** Some air around the charts. */
const share = 0.9;

/**
 * Layout sizes leave transforms out, so scaling the column doesn't change what is measured and
 * can't set off another round.
 */
const measured =
  (keep: (size: Size) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    keep({ width: layout.width, height: layout.height });

/** The four axes, drawn as on the phone's screen and enlarged as a whole. */
export function PersonalityReportShare2(props: SlideProps) {
  const width = useWindowWidth();
  const [column, setColumn] = useState<Size>();
  const [area, setArea] = useState<Size>();
  // A column of 400 by 800 in an area of 840 by 1200 gives min(2.1, 1.5) * 0.9 = 1.35.
  const scale = column && area ? fitting(column, area) * share : 0;
  return (
    <ShareSlide {...props} look={slideLooks.axes} isLaidOut={scale > 0}>
      <View onLayout={measured(setArea)} style={styles.area}>
        <View
          onLayout={measured(setColumn)}
          style={[styles.column, { width, transform: [{ scale }] }]}
        >
          <ReportAxes report={props.personalityReport} />
        </View>
      </View>
    </ShareSlide>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  column: {
    flexShrink: 0,
    paddingTop: VVStyle.responsiveSize(16),
    paddingHorizontal: VVStyle.responsiveSize(16),
  },
});
