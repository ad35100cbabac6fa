import { memo, type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { scrollByMouseAndKeys } from '@/platform/screen/desktopScrolling';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';

type Props<Photo> = {
  /** Keep the list and the two functions the same between drawings: then turning pages redraws nothing. */
  photos: readonly Photo[];
  /** Counts from 0, as everywhere here. */
  firstIndex: number;
  onIndexChange: (index: number) => void;
  renderPhoto: (photo: Photo, isFirst: boolean) => ReactElement;
  /** Of a page; the window's when absent. */
  width?: number;
};

/** So many photos on each side of the one in view are drawn: a profile may have forty. */
const reach = 2;

type PageProps<Photo> = Pick<Props<Photo>, 'renderPhoto'> & { photo: Photo; isFirst: boolean };
function Page<Photo>({ renderPhoto, photo, isFirst }: PageProps<Photo>) {
  return renderPhoto(photo, isFirst);
}
const KeptPage = memo(Page) as typeof Page;

/** Photos side by side, each as wide as the window, of which one is in view. */
function Pager<Photo>({
  photos,
  firstIndex,
  onIndexChange,
  renderPhoto,
  width: givenWidth,
}: Props<Photo>) {
  const windowWidth = useWindowWidth();
  const width = givenWidth ?? windowWidth;
  const list = useRef<ScrollView>(null);
  const [index, setIndex] = useState(firstIndex);
  const latestIndex = useRef(firstIndex);
  const [contentOffset] = useState({ x: firstIndex * width, y: 0 });

  useEffect(() => {
    if (!list.current) return;
    list.current.scrollTo({ x: latestIndex.current * width, animated: false });
    return scrollByMouseAndKeys(list.current, width);
  }, [width]);

  const beginAgain = useEffectEvent(() => {
    if (latestIndex.current === firstIndex) return;
    latestIndex.current = firstIndex;
    setIndex(firstIndex);
    onIndexChange(firstIndex);
    list.current?.scrollTo({ x: firstIndex * width, animated: false });
  });
  // A list that is loaded anew mostly brings the same photos: then the one in view stays.
  const contents = JSON.stringify(photos);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other photos begin with the first one
  useEffect(() => beginAgain(), [contents]);

  return (
    <ScrollView
      ref={list}
      horizontal
      pagingEnabled
      bounces={photos.length > 1}
      showsHorizontalScrollIndicator={false}
      contentOffset={contentOffset}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset: offset, layoutMeasurement } }) => {
        const next = Math.round(offset.x / (layoutMeasurement.width || width));
        if (next === latestIndex.current) return;
        latestIndex.current = next;
        setIndex(next);
        onIndexChange(next);
      }}
      style={styles.list}
    >
      {photos.map((photo, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the photos of an open gallery never change places
        <View key={place} style={[styles.page, { width }]}>
          {Math.abs(place - index) <= reach && (
            <KeptPage renderPhoto={renderPhoto} photo={photo} isFirst={place === firstIndex} />
          )}
        </View>
      ))}
    </ScrollView>
  );
}
export const PhotoPager = memo(Pager) as typeof Pager;

const styles = StyleSheet.create({
  list: { flex: 1, width: '100%' },
  page: { height: '100%', overflow: 'hidden' },
});
