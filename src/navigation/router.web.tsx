/*
 * Keeps the open screens as one nested list outside React and draws it in layers. Opening,
 * resetting and going back each work out a new list and hand it to `show`, which tells the drawn
 * stacks; each of them reads its own part by the key of the route around it. In return a stack
 * registers what it offers and enters its first screen, so nothing can be opened before the
 * outermost one is drawn. The hooks learn of route, focus and way back through contexts that each
 * layer sets.
 */
import {
  Children,
  type ComponentType,
  createContext,
  isValidElement,
  memo,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { arrivalStyles } from './arrivalStyles';
import type * as phone from './router';
import {
  newEntry,
  type Offer,
  opened,
  type Route,
  type Stack as Screens,
  stackIn,
  wentBack,
  withStackIn,
} from './stacks';

let screens: Screens = [];
const listeners = new Set<() => void>();
/** What each drawn stack offers, by the key of the route around it. */
const offers = new Map<string | undefined, Offer>();

/**
 * The same list means that nothing has changed, as when a route isn't offered or no way back is
 * left; then nobody is told.
 */
function show(next: Screens): void {
  if (next === screens) return;
  screens = next;
  for (const tell of listeners) tell();
}

function follow(tell: () => void): () => void {
  listeners.add(tell);
  return () => listeners.delete(tell);
}

/** The same navigation in a browser, for a small part of the phones' weight. */
export const router: typeof phone.router = {
  isReady: () => screens.length > 0,
  currentRoute() {
    let front = screens.at(-1);
    while (front?.inner) front = front.inner.at(-1);
    return front?.route.name;
  },
  outerRoutes: () => screens.map(({ route, inner }) => ({ name: route.name, isDrawn: !!inner })),
  open: (name, params) => show(opened(screens, name, params, (key) => offers.get(key))),
  reset(name, params) {
    const offer = offers.get(undefined);
    if (offer?.has(name)) show([newEntry(offer, name, params)]);
  },
  canGoBack: () => wentBack(screens) !== undefined,
  goBack: () => show(wentBack(screens) ?? screens),
};

export const Router: typeof phone.Router = ({ children, onReady }) => {
  // Effects run after the layout effects, in which a stack drawn inside has entered its first
  // screen, so `isReady` already says yes by then.
  useEffect(() => {
    onReady();
  }, [onReady]);
  return <>{children}</>;
};

const RouteContext = createContext<Route | undefined>(undefined);
/**
 * True for the outermost stack. Each layer adds its own answer: Chat, in front inside an App that
 * Login covers, isn't focused.
 */
const FocusContext = createContext(true);
const WayBackContext = createContext(false);

export const useRoute: typeof phone.useRoute = () => useContext(RouteContext) as Route;

export const useHasWayBack: typeof phone.useHasWayBack = () => useContext(WayBackContext);

export const useFocusEffect: typeof phone.useFocusEffect = (effect) => {
  const isFocused = useContext(FocusContext);
  useEffect(() => (isFocused ? effect() : undefined), [isFocused, effect]);
};

type LayerProps = {
  route: Route;
  // biome-ignore lint/suspicious/noExplicitAny: every screen says itself which parameters it expects
  Screen: ComponentType<any>;
  isCovered: boolean;
  isAbove: boolean;
  isAnimated: boolean;
};

const Layer = memo(function Layer({ route, Screen, isCovered, isAbove, isAnimated }: LayerProps) {
  // Stays true once set, so a screen that is uncovered again doesn't play its entrance a second
  // time.
  const [wasCovered, setWasCovered] = useState(false);
  if (isCovered && !wasCovered) setWasCovered(true);
  const isNew = isAbove && !wasCovered;
  const arrival =
    isNew && isAnimated ? arrivalStyles.entering : (isNew || wasCovered) && arrivalStyles.arriving;
  const isFocused = useContext(FocusContext) && !isCovered;
  // Drawn again only for new parameters, not whenever another screen opens or closes.
  const screen = useMemo(() => <Screen route={route} />, [Screen, route]);
  return (
    <View
      {...{ inert: isCovered }}
      aria-hidden={isCovered}
      style={[styles.screen, isCovered ? styles.covered : arrival]}
    >
      <RouteContext value={route}>
        <WayBackContext value={isAbove}>
          <FocusContext value={isFocused}>{screen}</FocusContext>
        </WayBackContext>
      </RouteContext>
    </View>
  );
});

/** The route inside that the one around asks for, or else the stack's own first one. */
function firstEntry(offer: Offer, wish: phone.Params = {}, initial = [...offer.keys()][0]) {
  // After `reset('App', { screen: 'Swipe' })` the stack inside App starts at Swipe; a name that it
  // doesn't offer gives its initial route instead.
  const { screen, params } = wish as { screen?: string; params?: phone.Params };
  return screen && offer.has(screen)
    ? newEntry(offer, screen, params)
    : newEntry(offer, initial as string);
}

/**
 * `toArray` drops the `false` of a condition but doesn't open fragments, so screens have to be
 * direct children or stand in arrays.
 */
const propsOf = (children: ReactNode) =>
  Children.toArray(children)
    .filter((child) => isValidElement<phone.StackScreenProps>(child))
    .map(({ props }) => props);

/** Layers one above the other: covered screens keep their state, and nothing in them can be reached. */
export const Stack: typeof phone.Stack = ({ initialRouteName, screenOptions, children }) => {
  const around = useContext(RouteContext);
  const held = useSyncExternalStore(follow, () => stackIn(screens, around?.key)) ?? [];
  const offered = new Map(propsOf(children).map((props) => [props.name, props]));
  const offer = new Map([...offered].map(([name, { initialParams }]) => [name, initialParams]));
  // A route that is offered no more goes, and whatever it held.
  const left = held.filter(({ route }) => offer.has(route.name));
  const stack = left.length > 0 ? left : [firstEntry(offer, around?.params, initialRouteName)];

  // Runs after each draw, so that `offers` follows the children. The list is written only if the
  // stack is new or has lost a route: `left` is a new array at each draw, and showing it every
  // time would never end. A first entry is stored just as it was drawn, so its key stays and its
  // screen isn't mounted twice.
  useLayoutEffect(() => {
    offers.set(around?.key, offer);
    const isHeld = left.length > 0 && left.length === held.length;
    if (!isHeld) show(withStackIn(screens, around?.key, stack));
    return () => {
      offers.delete(around?.key);
    };
  });

  return (
    <View style={styles.stack}>
      {stack.map(({ route }, index) => {
        const props = offered.get(route.name);
        // `getComponent` is asked at each draw and has to give the same component: another one
        // would be mounted anew and lose its state.
        const Screen = props?.component ?? props?.getComponent?.();
        return (
          Screen && (
            <Layer
              key={route.key}
              route={route}
              Screen={Screen}
              isCovered={index < stack.length - 1}
              isAbove={index > 0}
              isAnimated={{ ...screenOptions, ...props?.options }.animation !== 'none'}
            />
          )
        );
      })}
    </View>
  );
};

export const StackScreen: typeof phone.StackScreen = () => null;

const styles = StyleSheet.create({
  stack: { flex: 1, overflow: 'hidden' },
  screen: { position: 'absolute', inset: 0, backgroundColor: '#FFFFFF' },
  // Not drawn, but still laid out: lists keep their place.
  covered: { contentVisibility: 'hidden' } as object,
});
