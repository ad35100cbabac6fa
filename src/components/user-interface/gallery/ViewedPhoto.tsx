/*
 * Loads one photo and shows an activity indicator until it has come, or a retry button when it
 * fails. The image's own callbacks drive the state from loading to shown or failed, and the button
 * leads back to loading.
 */
import { Image, type ImageSource } from 'expo-image';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Language } from '@/localization/Language';
import { TransitionView } from '@/platform/screen/TransitionView';
import { Colors } from '../Colors';
import { textStyles } from '../textStyles';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';

type Props = {
  source: ImageSource;
  /** The photo that is looked at first doesn't share a weak connection with the others. */
  isFirst: boolean;
};

/** A whole photo on a dark surface, and what stands there until it has come. */
export function ViewedPhoto({ source, isFirst }: Props) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // This branch leaves out the Image, so it is unmounted on failure. Going back to loading mounts
  // a new one, and that is what requests the photo again.
  if (state === 'failed') {
    return (
      <View style={styles.place}>
        <VVButton onPress={() => setState('loading')} style={styles.retry}>
          <Text style={styles.retryText}>{Language('try_again')}</Text>
        </VVButton>
      </View>
    );
  }
  // The Image has to be mounted while loading, since its onLoad ends that state; it fills the
  // place and lies over the indicator. The indicator waits 300 milliseconds, so a photo that comes
  // sooner appears without a flicker of it.
  return (
    <View style={styles.place}>
      {state === 'loading' && (
        <TransitionView from={{ opacity: 0 }} pose={{ opacity: 1 }} duration={150} delay={300}>
          <ActivityIndicator size="large" color={Colors.White} />
        </TransitionView>
      )}
      <Image
        source={source}
        accessibilityLabel={Language('one_photo')}
        priority={isFirst ? 'high' : 'low'}
        contentFit="contain"
        transition={150}
        draggable={false}
        onLoad={() => setState('shown')}
        onError={() => setState('failed')}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/**
 * The place centres the indicator and the retry button, while the image is laid out absolutely and
 * isn't affected by that.
 */
const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  retry: {
    minHeight: VVStyle.responsiveSize(44),
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(24),
    borderWidth: 1,
    borderColor: Colors.White,
    borderRadius: VVStyle.responsiveSize(8),
  },
  retryText: { ...textStyles.label, color: Colors.White },
});
