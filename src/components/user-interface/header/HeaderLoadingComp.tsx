/*
 * Draws a thin line with a gradient sweeping below it while at least one loading key is pending.
 * The component creates the keys with its own state setter as their listener and hands them to the
 * store, so showing or hiding a key there comes back here as a new isLoading.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { store } from '@/store/store';
import { VVStyle } from '../VVStyle';
import { createLoadingKeys } from './loadingKeys';

/**
 * The drop is 160 wide, so at -200 it starts 40 beyond the left edge and it ends beyond the right
 * one; the strip's hidden overflow cuts it off at both.
 */
const sweeping: CSSStyle<ViewStyle> = {
  animationName: {
    from: { transform: [{ translateX: -200 }] },
    to: { transform: [{ translateX: VVStyle.deviceWidth + 200 }] },
  },
  animationDuration: 1600,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
};

/** The thin bar at the top of the logged-in screens while a request with a loading indicator runs. */
export function HeaderLoadingComp() {
  const [isLoading, setIsLoading] = useState(false);
  // React keeps the initialiser's first result, so later renders neither create new keys nor
  // dispatch again.
  const [keys] = useState(() => {
    const created = createLoadingKeys(setIsLoading);
    store.dispatch({ type: 'FunctionsHeaderLoading', object: created });
    return created;
  });
  // After unmounting, no timer left over may set the state.
  useEffect(() => keys.stop, [keys]);

  // The drop moves only while it can be seen.
  return (
    <View style={styles.holder}>
      {isLoading && (
        <View role="progressbar" testID="header_loading_bar" style={styles.strip}>
          <View style={styles.line} />
          <Animated.View style={[styles.drop, sweeping]}>
            <LinearGradient
              colors={['rgba(210,20,109,0)', '#d2146d', '#EA7FFA', 'rgba(234,127,250,0)']}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={styles.droplet}
            />
          </Animated.View>
        </View>
      )}
    </View>
  );
}

/**
 * With no height of its own the holder lets the bar lie over the content instead of pushing it
 * down.
 */
const styles = StyleSheet.create({
  holder: { width: '100%', height: 0, zIndex: 10_000 },
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: 5,
    overflow: 'hidden',
    flexDirection: 'row',
  },
  line: { width: '100%', height: 2, backgroundColor: '#d2146d' },
  drop: { position: 'absolute', left: 0, top: 2, width: 160, height: 3 },
  droplet: { flex: 1, borderRadius: 2 },
});
