/*
 * Shows photos to page through, with a close button in the top right corner and a row of dots at
 * the bottom. The pager gets the starting index and reports each change; the index kept here
 * serves the dots alone. Closing is up to the caller's `onClose`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import { Language } from '@/localization/Language';
import { useSafeArea } from '@/store/useSafeArea';
import { Colors } from '../Colors';
import { PhotoDots } from '../gallery/PhotoDots';
import { PhotoPager } from '../gallery/PhotoPager';
import { ViewedPhoto } from '../gallery/ViewedPhoto';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';
import { DarkSurface } from './DarkSurface';

type Props = {
  /** Addresses. */
  photos?: string[];
  /** The photo to start with, counted from 0. */
  index?: number;
  onClose?: () => void;
};

/**
 * One array for all renders; a `[]` among the defaults would be a new value for the pager each
 * time.
 */
const noPhotos: string[] = [];
const bullet = 'rgba(238,238,238,0.8)';
const dotLook = { fill: bullet, border: bullet, restingBorder: 'rgba(238,238,238,0.5)' };

/**
 * Stands outside the component so that the pager gets the same function in every render.
 */
const renderPhoto = (uri: string, isFirst: boolean) => (
  <View style={styles.page}>
    <ViewedPhoto source={{ uri }} isFirst={isFirst} />
  </View>
);

/** Photos on a dark surface, turned sideways. */
export function GlobalModalLightbox({
  photos = noPhotos,
  index: firstIndex = 0,
  onClose = () => {},
}: Props) {
  // The close button begins right below the top inset, and the margin of 40, equal to its height,
  // starts the photos beneath it. The dots keep at least 12 from the bottom: an inset of 34 puts
  // them at 34, none at 12.
  const { top, bottom } = useSafeArea();
  // `firstIndex` counts at the first render only; if the prop changes later, the dots don't follow
  // it.
  const [index, setIndex] = useState(firstIndex);
  return (
    <DarkSurface margin={VVStyle.responsiveSize(40)}>
      <PhotoPager
        photos={photos}
        firstIndex={firstIndex}
        onIndexChange={setIndex}
        renderPhoto={renderPhoto}
      />
      <VVButton
        onPress={onClose}
        accessibilityLabel={Language('ui_close')}
        style={[styles.close, { top }]}
      >
        <IconClose color={Colors.White} size={VVStyle.responsiveSize(30)} />
      </VVButton>
      <View pointerEvents="none" style={[styles.bullets, { bottom: Math.max(12, bottom) }]}>
        <PhotoDots
          count={photos.length}
          index={index}
          gap={VVStyle.responsiveSize(5)}
          look={dotLook}
        />
      </View>
    </DarkSurface>
  );
}

const styles = StyleSheet.create({
  page: {
    width: '100%',
    height: '100%',
    padding: VVStyle.responsiveSize(16),
  },
  close: {
    position: 'absolute',
    right: VVStyle.responsiveSize(6),
    width: VVStyle.responsiveSize(40),
    height: VVStyle.responsiveSize(40),
    alignItems: 'center',
    justifyContent: 'center',
  },
  bullets: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: VVStyle.responsiveSize(40),
    justifyContent: 'center',
  },
});
