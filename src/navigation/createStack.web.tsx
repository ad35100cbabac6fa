import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type Options = { animation?: string; gestureEnabled?: boolean; headerShown?: boolean };
type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  StackNavigationState<ParamListBase>,
  Options,
  // biome-ignore lint/complexity/noBannedTypes: the library's own way of saying "no events"
  {},
  unknown
> &
  StackRouterOptions;

type LayerProps = {
  isCovered: boolean;
  isAbove: boolean;
  isAnimated: boolean;
  children: ReactNode;
};

function Layer({ isCovered, isAbove, isAnimated, children }: LayerProps) {
  const [wasCovered, setWasCovered] = useState(false);
  if (isCovered && !wasCovered) setWasCovered(true);
  const isNew = isAbove && !wasCovered;
  const arrival = isNew && isAnimated ? styles.entering : (isNew || wasCovered) && styles.arriving;
  return (
    <View
      {...{ inert: isCovered }}
      aria-hidden={isCovered}
      style={[styles.screen, isCovered ? styles.covered : arrival]}
    >
      {children}
    </View>
  );
}

/** Layers one above the other: covered screens keep their state, and nothing in them can be reached. */
function Stack(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return (
    <NavigationContent>
      <View style={styles.stack}>
        {state.routes.map((route, index) => {
          const descriptor = descriptors[route.key];
          return (
            <Layer
              key={route.key}
              isCovered={index !== state.index}
              isAbove={index > 0}
              isAnimated={descriptor?.options.animation !== 'none'}
            >
              {descriptor?.render()}
            </Layer>
          );
        })}
      </View>
    </NavigationContent>
  );
}

const factory = createNavigatorFactory(Stack);

/** The same stack in a browser, without the weight of the phones' one. */
export const createStack = () => factory();
export const stackOptions = { headerShown: false } as const;

const styles = StyleSheet.create({
  stack: { flex: 1, overflow: 'hidden' },
  screen: { position: 'absolute', inset: 0, backgroundColor: '#FFFFFF' },
  // Not drawn, but still laid out: lists keep their place.
  covered: { contentVisibility: 'hidden' } as object,
  // Only browsers know these, and their types are the phones'.
  entering: {
    animationDuration: '180ms',
    animationTimingFunction: 'ease-out',
    animationKeyframes: {
      from: { opacity: 0, transform: 'translateX(24px)', pointerEvents: 'none' },
      '99%': { pointerEvents: 'none' },
      to: { opacity: 1, transform: 'translateX(0)' },
    },
  } as object,
  // The second tap of a double tap is not for what has just come to the front.
  arriving: {
    animationDuration: '200ms',
    animationKeyframes: { from: { pointerEvents: 'none' }, '99%': { pointerEvents: 'none' } },
  } as object,
});
