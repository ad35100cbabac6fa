/*
 * Draws one square photo with rounded corners, optionally darkened while busy and with a one-line
 * label along its bottom edge. The strip of selected photos and the strip of an upload run both
 * build on it, and TileStrip uses its size to work out how wide a row is.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = {
  picture: string;
  label?: string;
  isFailure?: boolean;
  isBusy?: boolean;
  children?: ReactNode;
};

/**
 * Side of the square in layout units, not passed through responsiveSize. TileStrip calculates with
 * the same number, and the placeholder in SelectedPhotos repeats it as 130, so a change here has
 * to be made there too.
 */
export const photoTileSize = 130;

/**
 * Children are placed beside the clipped tile, not inside it, so a button may stick out over the
 * corner without being cut off. The busy layer comes after the photo and before the label, which
 * leaves the label at full brightness.
 */
export function PhotoTile({ picture, label, isFailure = false, isBusy = false, children }: Props) {
  return (
    <View style={styles.place}>
      <View style={styles.tile}>
        <Photo source={picture} style={StyleSheet.absoluteFill} />
        {isBusy && <View style={styles.busy} />}
        {label && (
          <Text numberOfLines={1} style={[styles.label, isFailure && styles.failure]}>
            {label}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: photoTileSize, height: photoTileSize },
  tile: {
    flex: 1,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(14),
    backgroundColor: Colors.White,
  },
  busy: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(23,24,28,0.45)' },
  label: {
    ...textStyles.note,
    paddingVertical: VVStyle.responsiveSize(4),
    textAlign: 'center',
    color: Colors.White,
    backgroundColor: '#1B8A5A',
  },
  failure: { backgroundColor: '#D92D37' },
});
