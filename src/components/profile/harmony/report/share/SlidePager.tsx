/*
 * Lays the slides side by side in a row that snaps from one to the next, with dots below. The
 * index belongs to the parent: scrolling reports a new one, which comes back as a prop and moves
 * the dots. All slides are mounted at once, so those out of view make their pictures too, and each
 * reports under its own position.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { PhotoDots } from '@/components/user-interface/gallery/PhotoDots';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { scrollByMouseAndKeys } from '@/platform/screen/desktopScrolling';
import { snappingPlace, snappingRow } from '@/platform/screen/snapping';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import type { PersonalityReport } from '../PersonalityReport';
import { PersonalityReportShare1 } from './PersonalityReportShare1';
import { PersonalityReportShare2 } from './PersonalityReportShare2';
import { PersonalityReportShare3 } from './PersonalityReportShare3';
import { PersonalityReportShareContainer } from './PersonalityReportShareContainer';
import { slideLooks } from './slideLooks';

type Props = {
  report: PersonalityReport;
  /** Of the slide in view; counts from 0. */
  index: number;
  /**
   * Called only when scrolling has reached another slide, not for each scroll event.
   */
  onIndexChange: (index: number) => void;
  /** The picture of a slide is there. */
  onImage: (index: number, address: string) => void;
};

/**
 * The order here is the order on the screen and gives the slides their numbers. The colours also
 * serve as React keys, so they have to differ.
 */
const slides = [
  { Slide: PersonalityReportShare1, color: slideLooks.detailed.accent },
  { Slide: PersonalityReportShare2, color: slideLooks.axes.accent },
  { Slide: PersonalityReportShare3, color: slideLooks.partner.accent },
];
/**
 * The row, the snapping and the scrolling by mouse and keys all need this same value, or the
 * slides would come to rest out of place.
 */
const gap = 10;
const dots = {
  fill: Colors.BrandBackgroundColor,
  border: Colors.BrandBackgroundColor,
  restingBorder: Colors.VVText4,
};

/** The slides side by side; the edges of their neighbours can be seen. */
export function SlidePager({ report, index, onIndexChange, onImage }: Props) {
  // The 52 is the row's padding of 26 on both sides. In a window 390 wide a slide gets 338, a step
  // is 348, and 26 - 10 = 16 of a neighbour stays visible.
  const width = useWindowWidth() - 52;
  const list = useRef<ScrollView>(null);
  // The step depends on the window's width, so the handling is set up anew when that changes; what
  // scrollByMouseAndKeys returns serves as the effect's cleanup.
  useEffect(
    () => (list.current ? scrollByMouseAndKeys(list.current, width + gap) : undefined),
    [width],
  );
  return (
    <>
      <ScrollView
        ref={list}
        testID="report_slides"
        horizontal
        bounces={false}
        snapToInterval={width + gap}
        decelerationRate="fast"
        disableIntervalMomentum
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
          // The visible width is a little more than a step, which the rounding takes up: in a
          // window 390 wide the last slide rests at 696, and 696 / 390 = 1.78 gives 2.
          const next = Math.round(contentOffset.x / layoutMeasurement.width);
          if (next !== index) onIndexChange(next);
        }}
        style={snappingRow}
        contentContainerStyle={styles.row}
      >
        {slides.map(({ Slide, color }, slide) => (
          <View key={color} style={[styles.column, { width }, snappingPlace]}>
            <PersonalityReportShareContainer borderColor={color}>
              <Slide personalityReport={report} writeImage={(address) => onImage(slide, address)} />
            </PersonalityReportShareContainer>
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        <PhotoDots count={slides.length} index={index} gap={14} look={dots} />
      </View>
    </>
  );
}

/**
 * The horizontal padding is part of the slide width worked out above; change both together.
 */
const styles = StyleSheet.create({
  row: { gap, paddingHorizontal: 26, paddingTop: 16, paddingBottom: 8 },
  column: { overflow: 'hidden' },
  dots: { height: VVStyle.responsiveSize(24), justifyContent: 'center' },
});
