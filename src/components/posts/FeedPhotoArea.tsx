/*
 * Shows the photos of a post in a pager, with a row of dots laid over its lower edge. The pager
 * reports each page change, which moves the local index behind the dots and is passed on to the
 * parent. A press on a photo goes another way: it hands the whole list to the full-screen gallery
 * kept in the store.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FeedImage } from '@/api/records';
import { Colors } from '@/components/user-interface/Colors';
import { PhotoDots } from '@/components/user-interface/gallery/PhotoDots';
import { PhotoPager } from '@/components/user-interface/gallery/PhotoPager';
import { Photo } from '@/components/user-interface/Photo';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import { store } from '@/store/store';
import type { FeedObject } from './FeedObject';

type Props = { feedItem: FeedObject; setCurrentImageScrollIndex?: (index: number) => void };

/**
 * Kept outside the component, so `PhotoDots` gets the same object on each render.
 */
const dots = {
  fill: Colors.BrandPink,
  border: Colors.BrandPink,
  restingFill: 'rgba(255,255,255,0.6)',
  // They show on a white photo, too.
  restingBorder: 'rgba(0,0,0,0.15)',
};

/** The photos of a post, one in view; a press shows them large. */
export function FeedPhotoArea({ feedItem, setCurrentImageScrollIndex = () => {} }: Props) {
  const width = useWindowWidth();
  const [index, setIndex] = useState(0);
  const photos = feedItem.image_links_detailed_array;
  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (feedItem.news_type !== 9 || photos.length === 0) return null;

  // The gallery counts from 1 here while `indexOf` counts from 0: pressing the third photo finds 2
  // and sends 3. The lookup goes by object identity, so `pressed` must come from `photos` itself,
  // not from a copy.
  const openGallery = (pressed: FeedImage) =>
    store.getState().functions.openFullScreenImageGallery?.({
      type: 'regularImageGallery',
      imageList: photos.map(({ regular_src: url, picture_id }) => ({
        url,
        id: Number(picture_id),
      })),
      currentImage: photos.indexOf(pressed) + 1,
    });
  // The dots cover part of the pager, so their layer takes no touches and presses there reach the
  // photo.
  return (
    <View style={styles.area}>
      <PhotoPager
        photos={photos}
        firstIndex={0}
        width={width}
        onIndexChange={(next) => {
          setIndex(next);
          setCurrentImageScrollIndex(next);
        }}
        renderPhoto={(photo) => (
          <VVButton
            accessibilityLabel={Language('one_photo')}
            onPress={() => openGallery(photo)}
            style={styles.area}
          >
            <Photo source={photo.flex_x_large_src} transition={150} style={styles.area} />
          </VVButton>
        )}
      />
      <View pointerEvents="none" style={styles.dots}>
        <PhotoDots
          count={photos.length}
          index={index}
          gap={VVStyle.responsiveSize(8)}
          look={dots}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: '100%', height: '100%' },
  dots: { position: 'absolute', left: 0, right: 0, bottom: VVStyle.responsiveSize(12) },
});
