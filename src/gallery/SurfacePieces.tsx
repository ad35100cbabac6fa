/*
 * Shows progress rings at several values and three blurred covers over text. The rings need no
 * helper beyond a state label, while each blur is laid over the same long text by Beneath, so that
 * the covers differ only in their own settings.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { BlurredView } from '@/components/user-interface/modals/BlurredView';
import { BlurredViewV2 } from '@/components/user-interface/modals/BlurredViewV2';
import { ProgressCircle } from '@/components/user-interface/ProgressCircle';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { GalleryPiece } from './GalleryPiece';
import { GalleryState } from './GalleryState';
import { longText } from './longText';

/**
 * The children come after the text and are therefore drawn over it. A React Native View is the
 * reference for its absolutely positioned children, so the cover is measured against this box and
 * clipped to its rounded corners.
 */
const Beneath = ({ children }: { children: ReactNode }) => (
  <View style={styles.beneath}>
    <Text style={styles.sheetText}>{longText}</Text>
    {children}
  </View>
);

export function SurfacePieces() {
  // The values include both ends, 0 and 1, and -0.01 as the missing score, placed next to 0 so
  // that the two can be told apart. Each number is also the key, so none may occur twice.
  return (
    <>
      <GalleryPiece
        name="ProgressCircle"
        file="ProgressCircle.tsx"
        use="A ring over a part of its circumference; a missing score draws none."
      >
        <View style={styles.rings}>
          {[-0.01, 0, 0.15, 0.5, 0.9, 1].map((progress) => (
            <GalleryState key={progress} name={String(progress)}>
              <ProgressCircle
                size={58}
                thickness={5}
                progress={progress}
                color={Colors.BrandPink}
              />
            </GalleryState>
          ))}
        </View>
      </GalleryPiece>
      <GalleryPiece
        name="BlurredView, BlurredViewV2"
        file="modals/BlurredView.tsx, modals/BlurredViewV2.tsx"
        use="What modals stand on, and what hides a locked text."
      >
        <Beneath>
          <BlurredView blurType="dark" blurAmount={5} style={styles.cover} />
        </Beneath>
        <Beneath>
          <BlurredView blurType="light" style={styles.cover} />
        </Beneath>
        <Beneath>
          <BlurredViewV2 style={styles.cover} />
        </Beneath>
      </GalleryPiece>
    </>
  );
}

/**
 * The cover begins at half the width, which leaves the left half of the text sharp for comparison.
 */
const styles = StyleSheet.create({
  rings: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  beneath: { overflow: 'hidden', borderRadius: 12 },
  sheetText: {
    fontSize: 14,
    lineHeight: 22,
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontRegular,
  },
  cover: { position: 'absolute', left: '50%', right: 0, top: 0, bottom: 0 },
});
