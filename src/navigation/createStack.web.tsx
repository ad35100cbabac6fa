import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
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

/** Layers one above the other: covered screens keep their state, and nothing in them can be reached. */
function Stack(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return (
    <NavigationContent>
      <View style={styles.stack}>
        {state.routes.map((route, index) => {
          const covered = index !== state.index;
          const descriptor = descriptors[route.key];
          const animated = index > 0 && descriptor?.options.animation !== 'none';
          return (
            <View
              key={route.key}
              {...{ inert: covered }}
              aria-hidden={covered}
              style={[styles.screen, animated && styles.entering, covered && styles.covered]}
            >
              {descriptor?.render()}
            </View>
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
      from: { opacity: 0, transform: 'translateX(24px)' },
      to: { opacity: 1, transform: 'translateX(0)' },
    },
  } as object,
});
