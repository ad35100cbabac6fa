import { act, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useCallback, useState } from 'react';
import { Text } from 'react-native';
import {
  Router,
  router,
  Stack,
  StackScreen,
  useFocusEffect,
  useHasWayBack,
  useRoute,
  useWayBack,
} from './router';
import type * as phone from './stackNavigator';

let mockDrawing: 'phones' | 'browsers';
jest.mock('./stackNavigator', () => {
  const load = (path: string) => jest.requireActual<typeof phone>(path).createStackNavigator();
  const drawings = { phones: load('./stackNavigator'), browsers: load('./stackNavigator.web') };
  const Navigator = (props: ComponentProps<typeof drawings.phones.Navigator>) => {
    const Drawn = drawings[mockDrawing].Navigator;
    return <Drawn {...props} />;
  };
  return { createStackNavigator: () => ({ ...drawings.phones, Navigator }) };
});

let takeDeckAway = () => {};
const log: string[] = [];
const waysBack: Record<string, boolean> = {};
const timesDrawn: Record<string, number> = {};
const note = () => {
  log.push('ready');
};

function Page() {
  const { name, params } = useRoute();
  waysBack[name] = useHasWayBack();
  useWayBack(() => log.push(`back from ${name}`));
  timesDrawn[name] = (timesDrawn[name] ?? 0) + 1;
  useFocusEffect(
    useCallback(() => {
      log.push(`+${name}`);
      return () => {
        log.push(`-${name}`);
      };
    }, [name]),
  );
  return <Text>{`${name} ${JSON.stringify(params ?? {})}`}</Text>;
}
const Account = () => (
  <Stack>
    <StackScreen name="Email" component={Page} />
    <StackScreen name="Password" component={Page} />
  </Stack>
);
function Inside() {
  const [hasDeck, setHasDeck] = useState(true);
  takeDeckAway = () => setHasDeck(false);
  return (
    <Stack initialRouteName="Menu">
      {hasDeck && <StackScreen name="Deck" component={Page} />}
      <StackScreen name="Menu" component={Page} />
      <StackScreen name="Chat" component={Page} initialParams={{ from: 'list' }} />
      <StackScreen name="Account" component={Account} />
    </Stack>
  );
}
const App = () => (
  <Router onReady={note}>
    <Stack initialRouteName="Splash">
      <StackScreen name="Login" getComponent={() => Page} />
      <StackScreen name="Splash" component={Page} />
      <StackScreen name="App" component={Inside} />
    </Stack>
  </Router>
);

const steps = (...all: (() => void)[]) => {
  for (const step of all) act(step);
};
const drawn = () =>
  screen.queryAllByText(/./, { includeHiddenElements: true }).map(({ props }) => props.children);
/** Which screens have come to the front and left it since the last question. */
const moves = () => log.splice(0).sort().join(' ');

describe.each(['phones', 'browsers'] as const)('the navigation as %s draw it', (drawing) => {
  beforeEach(() => {
    mockDrawing = drawing;
    moves();
    render(<App />);
    expect(router.isReady()).toBe(true);
    expect(moves()).toBe('+Splash ready');
  });

  test('an open route comes back with its new parameters, and what lay above it is gone', () => {
    steps(
      () => router.open('Login', { mail: true }),
      () => router.open('Unknown', {}),
    );
    expect(drawn()).toEqual(['Splash {}', 'Login {"mail":true}']);
    expect(moves()).toBe('+Login -Splash');
    steps(() => router.open('Splash', { again: 1 }));
    expect(drawn()).toEqual(['Splash {"again":1}']);
    expect(moves()).toBe('+Splash -Login');
    expect(router.canGoBack()).toBe(false);
  });

  test('a route inside another one is opened from anywhere', () => {
    steps(() => router.reset('App', { screen: 'Deck', params: {} }));
    expect(drawn()).toEqual(['Deck {}']);
    expect(router.outerRoutes()).toEqual([{ name: 'App', isDrawn: true }]);
    steps(() => router.open('App', { screen: 'Chat', params: { id: 1 } }));
    expect(waysBack).toMatchObject({ Deck: false, Chat: true });
    steps(() => router.open('Login', {}));
    moves();
    steps(() => router.open('App', { screen: 'Chat', params: { id: 2 } }));
    expect(drawn()).toEqual(['Deck {}', 'Chat {"from":"list","id":2}']);
    expect(moves()).toBe('+Chat -Login');
    steps(() => router.open('App', { screen: 'Menu', params: {} }));
    expect(router.currentRoute()).toBe('Menu');
    steps(() => router.open('App', { screen: 'Deck', params: {} }));
    expect(drawn()).toEqual(['Deck {}']);
  });

  test('a route is opened by its bare name from any screen that stands beside it or further in', () => {
    steps(
      () => router.reset('App', { screen: 'Account', params: {} }),
      () => router.open('Password', {}),
      () => router.open('Chat', { id: 1 }),
    );
    expect(drawn()).toEqual(['Email {}', 'Password {}', 'Chat {"from":"list","id":1}']);
    steps(() => router.open('Login', {}));
    expect(router.currentRoute()).toBe('Login');
  });

  test('a screen is drawn again for new parameters, and for nothing else', () => {
    steps(() => router.reset('App', { screen: 'Deck', params: {} }));
    const before = { ...timesDrawn };
    steps(
      () => router.open('App', { screen: 'Menu', params: {} }),
      () => router.open('Login', {}),
      router.goBack,
      router.goBack,
    );
    expect(timesDrawn.Deck).toBe(before.Deck);
    steps(() => router.open('App', { screen: 'Deck', params: { again: 1 } }));
    expect(timesDrawn.Deck).toBe(Number(before.Deck) + 1);
  });

  test('going back leaves the inner screens first; a reset leaves nothing behind', () => {
    steps(
      () => router.open('App', {}),
      () => router.open('App', { screen: 'Chat', params: {} }),
      router.goBack,
    );
    expect(drawn()).toEqual(['Splash {}', 'Menu {}']);
    steps(router.goBack);
    expect(drawn()).toEqual(['Splash {}']);
    steps(
      () => router.open('App', {}),
      () => router.reset('Login', {}),
    );
    expect(drawn()).toEqual(['Login {}']);
    expect(router.canGoBack()).toBe(false);
  });

  test('a screen hears that the member leaves it by the way back, and of no other end', () => {
    steps(
      () => router.reset('App', { screen: 'Menu', params: {} }),
      () => router.open('App', { screen: 'Chat', params: {} }),
    );
    moves();
    steps(router.goBack);
    expect(moves()).toBe('+Menu -Chat back from Chat');
    steps(
      () => router.open('App', { screen: 'Chat', params: {} }),
      () => router.open('App', { screen: 'Menu', params: {} }),
      () => router.open('App', { screen: 'Chat', params: {} }),
      () => router.reset('Login', {}),
    );
    expect(moves()).not.toContain('back');
  });

  test('a route that is no longer offered goes', () => {
    steps(
      () => router.reset('App', { screen: 'Chat', params: {} }),
      () => router.open('App', { screen: 'Deck', params: {} }),
    );
    steps(takeDeckAway);
    expect(drawn()).toEqual(['Chat {"from":"list"}']);
    steps(
      () => router.reset('App', { screen: 'Deck', params: {} }),
      () => takeDeckAway(),
    );
    expect(drawn()).toEqual(['Menu {}']);
  });
});
