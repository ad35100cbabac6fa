/*
 * Lays artwork over the member's photo on a canvas of fixed size, then scales the whole, so that
 * photo and art keep their places relative to each other.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Photo } from '@/components/user-interface/Photo';

type Props = {
  /** The member's own photo. */
  image: string;
  /**
   * The drawn width: 186 on a canvas of 372 gives a scale of 0.5.
   */
  sizeWidth: number;
  /** Lies over the photo. */
  art: ReactNode;
};

const canvas = { width: 372, height: 206 };

/** The member's photo in the picture of an announcement. */
export const SuperLikeTryThisIcon = ({ image, sizeWidth, art }: Props) => (
  <View style={styles.box}>
    <View style={[styles.canvas, { transform: [{ scale: sizeWidth / canvas.width }] }]}>
      <Photo source={image} style={styles.photo} />
      <View style={StyleSheet.absoluteFill}>{art}</View>
    </View>
  </View>
);

/**
 * A transform doesn't change the layout size, so the box reserves half the canvas, 186 by 103, and
 * centres it. Without `flexShrink: 0` the canvas could be squeezed before it is scaled.
 */
const styles = StyleSheet.create({
  box: {
    width: canvas.width / 2,
    height: canvas.height / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  canvas: { ...canvas, flexShrink: 0, overflow: 'hidden' },
  photo: { position: 'absolute', left: 56, top: 30, width: 120, height: 120 },
});
