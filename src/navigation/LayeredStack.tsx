import {
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { arrivalStyles } from './arrivalStyles';
import type { StackProps } from './router';

type LayerProps = {
  isCovered: boolean;
  isAbove: boolean;
  isAnimated: boolean;
  children: ReactNode;
};

/** Unit tests draw without a browser. */
const likesStillness = () =>
  globalThis.matchMedia?.('(prefers-reduced-motion: reduce)').matches ?? false;

const Layer = memo(function Layer({ isCovered, isAbove, isAnimated, children }: LayerProps) {
  const [wasCovered, setWasCovered] = useState(false);
  if (isCovered && !wasCovered) setWasCovered(true);
  const isNew = isAbove && !wasCovered;
  const glides = isNew && isAnimated && !likesStillness();
  const arrival = glides ? arrivalStyles.entering : (isNew || wasCovered) && arrivalStyles.arriving;
  return (
    <View
      {...{ inert: isCovered }}
      aria-hidden={isCovered}
      style={[styles.screen, isCovered ? styles.covered : arrival]}
    >
      {children}
    </View>
  );
});

/**
 * A browser's stack: layers one above the other. Covered screens keep their state, and nothing in them can be
 * reached.
 */
export function LayeredStack(props: StackProps) {
  const { state, descriptors, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    object,
    Record<string, () => void>,
    NonNullable<StackProps['screenOptions']>,
    Record<string, never>
  >(StackRouter, props);
  return render(
    <View style={styles.stack}>
      {state.routes.map(({ key }, index) => (
        <Layer
          key={key}
          isCovered={index < state.index}
          isAbove={index > 0}
          isAnimated={descriptors[key]?.options.animation !== 'none'}
        >
          {descriptors[key]?.render()}
        </Layer>
      ))}
    </View>,
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1, overflow: 'hidden' },
  screen: { position: 'absolute', inset: 0, backgroundColor: '#FFFFFF' },
  // Not drawn, but still laid out: lists keep their place. `contentVisibility` would save that work too, but
  // Chromium may leave every page white once something, like a form filler, has read a covered one's styles.
  covered: { visibility: 'hidden' } as object,
});
