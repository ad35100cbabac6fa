import { Image } from 'expo-image';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import { Language } from '@/localization/Language';
import { useStore } from '@/store/store';
import { Colors } from '../Colors';
import { PhotoDots } from '../gallery/PhotoDots';
import { PhotoPager } from '../gallery/PhotoPager';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';
import { BlurredView } from './BlurredView';

type Props = {
  /** Addresses. */
  photos?: string[];
  /** The photo to start with, counted from 0. */
  index?: number;
  onClose?: () => void;
};

const noPhotos: string[] = [];
const bullet = 'rgba(238,238,238,0.8)';
const dotLook = { fill: bullet, border: bullet, restingBorder: 'rgba(238,238,238,0.5)' };

const renderPhoto = (uri: string) => (
  <View style={styles.page}>
    <Image
      source={{ uri }}
      contentFit="contain"
      transition={150}
      draggable={false}
      style={styles.photo}
    />
  </View>
);

/** Photos on a dark surface, turned sideways. */
export function GlobalModalLightbox({
  photos = noPhotos,
  index: firstIndex = 0,
  onClose = () => {},
}: Props) {
  const { top, bottom } = useStore(({ temporaryAppState }) => temporaryAppState.safeAreaInsets);
  const [index, setIndex] = useState(firstIndex);
  const showIndex = useCallback((next: number) => setIndex(next), []);
  const margin = VVStyle.responsiveSize(40);
  return (
    <BlurredView
      blurType="dark"
      style={[styles.background, { paddingTop: top + margin, paddingBottom: bottom + margin }]}
    >
      <PhotoPager
        photos={photos}
        firstIndex={firstIndex}
        onIndexChange={showIndex}
        renderPhoto={renderPhoto}
      />
      <VVButton
        onPress={onClose}
        accessibilityLabel={Language('ui_close')}
        style={[styles.close, { top }]}
      >
        <IconClose color={Colors.White} size={VVStyle.responsiveSize(30)} />
      </VVButton>
      <View pointerEvents="none" style={[styles.bullets, { bottom }]}>
        <PhotoDots
          count={photos.length}
          index={index}
          gap={VVStyle.responsiveSize(5)}
          look={dotLook}
        />
      </View>
    </BlurredView>
  );
}

const styles = StyleSheet.create({
  background: {
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  page: {
    width: '100%',
    height: '100%',
    padding: VVStyle.responsiveSize(16),
  },
  photo: { flex: 1 },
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
