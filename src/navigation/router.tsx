import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  NavigationContainer,
  type NavigationState,
  useFocusEffect,
  useRoute as useLibraryRoute,
  useNavigation,
  useNavigationState,
} from '@react-navigation/native';
import { type ComponentType, type ReactElement, type ReactNode, useEffect } from 'react';
import type { FoundParams, OuterRoutes, ParamsFor, RouteName } from './routes';
import { createStackNavigator } from './stackNavigator';

export type Params = Record<string, unknown>;
type StackOptions = { animation?: 'default' | 'none'; gestureEnabled?: boolean };
type RouterProps = { children: ReactNode; onReady: () => void };
export type StackProps = {
  initialRouteName?: RouteName;
  screenOptions?: StackOptions;
  /** Stands around each of its screens. */
  screenLayout?: (screen: { children: ReactElement }) => ReactElement;
  children: ReactNode;
};
type StackScreenProps<Name extends RouteName> = {
  name: Name;
  component?: ComponentType;
  /** For a screen whose code runs only when it opens. */
  getComponent?: () => ComponentType;
  initialParams?: FoundParams<Name>;
  options?: StackOptions;
};

const container = createNavigationContainerRef<Record<string, Params | undefined>>();

/**
 * Asks the innermost stack that is drawn on the way to a destination. New parameters for the routes around it
 * would draw every screen inside them again.
 */
function opening(name: string, params: Params, stack: NavigationState): NavigationAction {
  const inner = stack.routes.findLast((route) => route.name === name)?.state;
  return typeof params.screen === 'string' && inner?.stale === false
    ? opening(params.screen, (params.params as Params) ?? {}, inner)
    : { ...CommonActions.navigate(name, params, { pop: true }), target: stack.key };
}

/** The app's one navigation. Nothing but `isReady` is asked before that says yes. */
export const router = {
  isReady: () => container.isReady(),
  /** The name of the screen in front. */
  currentRoute: () => container.getCurrentRoute()?.name,
  /** The outermost routes, and whether the stack inside each is drawn. */
  outerRoutes: () =>
    (container.getRootState()?.routes ?? []).map(({ name, state }) => ({ name, isDrawn: !!state })),
  /**
   * Opens a route: an entry that the stack already holds comes back to the front with the new parameters,
   * without what lay above it. One that isn't an outermost route is looked for from the screen in front
   * outwards.
   */
  open<Name extends RouteName>(name: Name, params: ParamsFor<Name>) {
    const root = container.getRootState();
    container.dispatch(
      root?.routeNames.includes(name)
        ? opening(name, params, root)
        : CommonActions.navigate(name, params, { pop: true }),
    );
  },
  /** Opens a route with nothing behind it. */
  reset: <Name extends keyof OuterRoutes>(name: Name, params: ParamsFor<Name>) =>
    container.reset({ index: 0, routes: [{ name, params }] }),
  canGoBack: () => container.canGoBack(),
  goBack: () => container.goBack(),
};

const ignoreUnknownRoute = () => {};
// A browser's page keeps its own title.
const noTitle = { enabled: false };

/** Holds every screen; `onReady` is told when the first ones stand. */
export const Router = ({ children, onReady }: RouterProps) => (
  <NavigationContainer
    ref={container}
    onReady={onReady}
    onUnhandledAction={ignoreUnknownRoute}
    documentTitle={noTitle}
  >
    {children}
  </NavigationContainer>
);

const Library = createStackNavigator();

/** A stack of full screens without headers of its own. */
export const Stack = ({ screenOptions, ...rest }: StackProps) => (
  <Library.Navigator screenOptions={{ headerShown: false, ...screenOptions }} {...rest} />
);

/** Only tells its stack of a route. */
export const StackScreen = Library.Screen as <Name extends RouteName>(
  props: StackScreenProps<Name>,
) => null;

/** The route that a screen stands at: `useRoute<'Chat'>().params?.userId`. Without its name nothing is known of it. */
export const useRoute = useLibraryRoute as <Name extends RouteName>() => {
  name: Name;
  params?: FoundParams<Name>;
};

/**
 * Whether another screen of its stack lies behind the one that asks. `router.canGoBack` can't say that while a
 * screen is drawn for the first time: the state it reads follows later.
 */
export function useHasWayBack(): boolean {
  const { key } = useLibraryRoute();
  return useNavigationState(({ routes }) => routes[0]?.key !== key);
}

/** Runs when the member leaves the screen by the way back, and not when another page takes its place. */
export function useWayBack(leave: () => void): void {
  const navigation = useNavigation();
  useEffect(() =>
    navigation.addListener('beforeRemove', ({ data }) => {
      if (['GO_BACK', 'POP'].includes(data.action.type)) leave();
    }),
  );
}

/** Runs an effect while the screen is in front. */
export { useFocusEffect };
