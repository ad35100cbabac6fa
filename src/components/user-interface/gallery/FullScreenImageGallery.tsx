/*
 * Shows the photos of an opened gallery on a dark screen, with dots for the place and a button
 * that closes it. PhotoPager owns the scrolling and reports each change of page; the index kept
 * here merely feeds the dots. Closing is left to the caller through onClose.
 */
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { IconClose } from '@/components/icons/Icons';
import { Language } from '@/localization/Language';
import type { GalleryPhoto } from '@/store/slices/functions';
import { useSafeArea } from '@/store/useSafeArea';
import { Colors } from '../Colors';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';
import { FullScreenImageGalleryItem } from './FullScreenImageGalleryItem';
import type { OpenedGallery } from './openedGallery';
import { PhotoDots } from './PhotoDots';
import { PhotoPager } from './PhotoPager';

/**
 * There is no restingFill, so the dots of the other photos are drawn as outlines.
 */
const dotLook = {
  fill: 'rgba(255,255,255,0.8)',
  border: Colors.White,
  restingBorder: 'rgba(255,255,255,0.5)',
};
/**
 * Defined outside the component so that it stays the same function. With setIndex and the photos
 * unchanged as well, the memoised pager isn't drawn again by its parent when the index changes.
 */
const renderPhoto = ({ url }: GalleryPhoto, isFirst: boolean) => (
  <FullScreenImageGalleryItem source={{ uri: url }} isFirst={isFirst} />
);

/** The photos of one member or feed item, one at a time on the whole screen. */
export function FullScreenImageGallery({
  photos,
  firstIndex,
  onClose,
}: OpenedGallery & { onClose: () => void }) {
  const { top, bottom } = useSafeArea();
  // The pager reports changes but not its starting page, so both have to begin with the same
  // firstIndex.
  const [index, setIndex] = useState(firstIndex);
  // Gestures in the photos need the handler root around them. Dots and button come after the pager
  // and so lie on top of it; the dots let touches through to the photo. They stand at least 20
  // above the edge: an inset of 34 gives 34, an inset of 0 gives 20.
  return (
    <GestureHandlerRootView style={styles.screen}>
      <StatusBar hidden barStyle="light-content" />
      <PhotoPager
        photos={photos}
        firstIndex={firstIndex}
        onIndexChange={setIndex}
        renderPhoto={renderPhoto}
      />
      <View pointerEvents="none" style={[styles.dots, { bottom: Math.max(20, bottom) }]}>
        <PhotoDots count={photos.length} index={index} gap={4} look={dotLook} />
      </View>
      <VVButton
        onPress={onClose}
        accessibilityLabel={Language('ui_close')}
        style={[styles.close, { top: top + VVStyle.responsiveSize(5) }]}
      >
        <IconClose color={Colors.White} size={VVStyle.responsiveSize(20)} />
      </VVButton>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  screen: {
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    // Black at 90 per cent on white: nothing of the page shows through.
    backgroundColor: '#191919',
  },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
  },
  close: {
    position: 'absolute',
    right: VVStyle.responsiveSize(5),
    width: VVStyle.responsiveSize(40),
    height: VVStyle.responsiveSize(40),
    borderRadius: VVStyle.responsiveSize(20),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
});
