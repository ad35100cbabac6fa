/*
 * Drives one small app through the router and checks which screens are drawn, from back to front,
 * and which gain or lose the front. The whole set runs twice, with the stack drawn as on phones
 * and as in browsers, and both have to give the same results. The pages write what happens to them
 * into a log and two records that all tests share; a look at the log empties it. The last function
 * is there for the type checker alone.
 */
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
// Jest lifts this call above the imports and lets its factory name outside variables only if they
// begin with `mock`. The router makes its stack once, while it is being imported, when no drawing
// is chosen yet, so Navigator reads `mockDrawing` at each draw instead.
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
/**
 * This record and the next are kept from test to test, so a test looks at single names or compares
 * with a copy taken before.
 */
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
  // The callback has to stay the same from draw to draw: a new one would run the effect again and
  // log a `-` and a `+` though no screen has moved.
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
    <StackScreen name="AccountChangeEmail" component={Page} />
    <StackScreen name="AccountChangePassword" component={Page} />
  </Stack>
);
function Inside() {
  const [hasDeck, setHasDeck] = useState(true);
  takeDeckAway = () => setHasDeck(false);
  // Swipe is listed first, but the stack starts at AccountMenu unless `params.screen` asks for
  // another one.
  return (
    <Stack initialRouteName="AccountMenu">
      {hasDeck && <StackScreen name="Swipe" component={Page} />}
      <StackScreen name="AccountMenu" component={Page} />
      <StackScreen name="Chat" component={Page} initialParams={{ getMessagePointer: 'list' }} />
      <StackScreen name="Account" component={Account} />
    </Stack>
  );
}
const App = () => (
  <Router onReady={note}>
    <Stack initialRouteName="Landing">
      <StackScreen name="Login" getComponent={() => Page} />
      <StackScreen name="Landing" component={Page} />
      <StackScreen name="App" component={Inside} />
    </Stack>
  </Router>
);

const steps = (...all: (() => void)[]) => {
  // One `act` for each step, so that its state and effects have settled before the next step asks
  // the router.
  for (const step of all) act(step);
};
const drawn = () =>
  screen.queryAllByText(/./, { includeHiddenElements: true }).map(({ props }) => props.children);
/** Which screens have come to the front and left it since the last question. */
const moves = () => log.splice(0).sort().join(' ');

describe.each(['phones', 'browsers'] as const)('the navigation as %s draw it', (drawing) => {
  beforeEach(() => {
    mockDrawing = drawing;
    // The app of the test before logs its front screen's `-` when it is unmounted, which would
    // spoil the first look below.
    moves();
    render(<App />);
    expect(router.isReady()).toBe(true);
    expect(moves()).toBe('+Landing ready');
  });

  test('an open route comes back with its new parameters, and what lay above it is gone', () => {
    steps(
      () => router.open('Login', { isInputTypeMail: true }),
      () => router.open('OuterPages', {}),
    );
    expect(drawn()).toEqual(['Landing {}', 'Login {"isInputTypeMail":true}']);
    expect(moves()).toBe('+Login -Landing');
    steps(() => router.open('Landing', { params: {} }));
    expect(drawn()).toEqual(['Landing {"params":{}}']);
    expect(moves()).toBe('+Landing -Login');
    expect(router.canGoBack()).toBe(false);
  });

  test('a route inside another one is opened from anywhere', () => {
    steps(() => router.reset('App', { screen: 'Swipe', params: {} }));
    expect(drawn()).toEqual(['Swipe {}']);
    expect(router.outerRoutes()).toEqual([{ name: 'App', isDrawn: true }]);
    steps(() => router.open('App', { screen: 'Chat', params: { userId: 1 } }));
    expect(waysBack).toMatchObject({ Swipe: false, Chat: true });
    steps(() => router.open('Login', {}));
    moves();
    // Chat is in front inside App, but Login covers App. The request goes to the inner stack, and
    // the outer one still has to drop Login. `userId` turns from 1 to 2, while `getMessagePointer`
    // is filled in again from the initial parameters.
    steps(() => router.open('App', { screen: 'Chat', params: { userId: 2 } }));
    expect(drawn()).toEqual(['Swipe {}', 'Chat {"getMessagePointer":"list","userId":2}']);
    expect(moves()).toBe('+Chat -Login');
    steps(() => router.open('App', { screen: 'AccountMenu', params: {} }));
    expect(router.currentRoute()).toBe('AccountMenu');
    steps(() => router.open('App', { screen: 'Swipe', params: {} }));
    expect(drawn()).toEqual(['Swipe {}']);
  });

  test('a route is opened by its bare name from any screen that stands beside it or further in', () => {
    // Neither AccountChangePassword nor Chat is an outermost route, so the search starts at the
    // screen in front. The first is found in Account's own stack; that one has no Chat, so the
    // stack around it takes the second.
    steps(
      () => router.reset('App', { screen: 'Account', params: {} }),
      () => router.open('AccountChangePassword', {}),
      () => router.open('Chat', { userId: 1 }),
    );
    expect(drawn()).toEqual([
      'AccountChangeEmail {}',
      'AccountChangePassword {}',
      'Chat {"getMessagePointer":"list","userId":1}',
    ]);
    steps(() => router.open('Login', {}));
    expect(router.currentRoute()).toBe('Login');
  });

  test('a screen is drawn again for new parameters, and for nothing else', () => {
    steps(() => router.reset('App', { screen: 'Swipe', params: {} }));
    const before = { ...timesDrawn };
    steps(
      () => router.open('App', { screen: 'AccountMenu', params: {} }),
      () => router.open('Login', {}),
      router.goBack,
      router.goBack,
    );
    expect(timesDrawn.Swipe).toBe(before.Swipe);
    steps(() => router.open('App', { screen: 'Swipe', params: { forceRefresh: true } }));
    expect(timesDrawn.Swipe).toBe(Number(before.Swipe) + 1);
  });

  test('going back leaves the inner screens first; a reset leaves nothing behind', () => {
    // App without a wish starts at AccountMenu. The first way back takes Chat off the inner stack;
    // with one screen left in there, the next one takes App itself off the outer stack.
    steps(
      () => router.open('App', {}),
      () => router.open('App', { screen: 'Chat', params: {} }),
      router.goBack,
    );
    expect(drawn()).toEqual(['Landing {}', 'AccountMenu {}']);
    steps(router.goBack);
    expect(drawn()).toEqual(['Landing {}']);
    steps(
      () => router.open('App', {}),
      () => router.reset('Login', {}),
    );
    expect(drawn()).toEqual(['Login {}']);
    expect(router.canGoBack()).toBe(false);
  });

  test('a screen hears that the member leaves it by the way back, and of no other end', () => {
    steps(
      () => router.reset('App', { screen: 'AccountMenu', params: {} }),
      () => router.open('App', { screen: 'Chat', params: {} }),
    );
    moves();
    steps(router.goBack);
    expect(moves()).toBe('+AccountMenu -Chat back from Chat');
    // Chat goes twice here: once because AccountMenu beneath it comes back, once by the reset.
    // Neither action is a `GO_BACK` or a `POP`, so `useWayBack` stays silent.
    steps(
      () => router.open('App', { screen: 'Chat', params: {} }),
      () => router.open('App', { screen: 'AccountMenu', params: {} }),
      () => router.open('App', { screen: 'Chat', params: {} }),
      () => router.reset('Login', {}),
    );
    expect(moves()).not.toContain('back');
  });

  test('a route that is no longer offered goes', () => {
    steps(
      () => router.reset('App', { screen: 'Chat', params: {} }),
      () => router.open('App', { screen: 'Swipe', params: {} }),
    );
    steps(takeDeckAway);
    expect(drawn()).toEqual(['Chat {"getMessagePointer":"list"}']);
    // Swipe is now alone in its stack, which has to start anew at AccountMenu. The arrow around
    // `takeDeckAway` matters: the reset mounts a new `Inside` that replaces the variable, and the
    // bare name would hand over the old function.
    steps(
      () => router.reset('App', { screen: 'Swipe', params: {} }),
      () => takeDeckAway(),
    );
    expect(drawn()).toEqual(['AccountMenu {}']);
  });
});

// Never called: each line is a mistake that the types have to refuse.
void function Mistakes() {
  // @ts-expect-error no such route
  router.open('Chats', {});
  // @ts-expect-error a parameter of another route
  router.open('Login', { code: '1' });
  // @ts-expect-error the same further in
  router.open('App', { screen: 'User', params: { screen: 'Detail', params: { code: '1' } } });
  // @ts-expect-error text for a number
  router.open('App', { screen: 'Chat', params: { userId: '1' } });
  // @ts-expect-error only an outermost route can have nothing behind it
  router.reset('Chat', {});
  // @ts-expect-error a parameter of another route
  const { tab } = useRoute<'Chat'>().params ?? {};
  // @ts-expect-error a route without parameters
  const { page } = useRoute<'Notifications'>().params ?? {};
  // @ts-expect-error what a link has brought is checked first
  const userId: number = useRoute<'Chat'>().params?.userId;
  // An expected error that doesn't occur is itself an error to the type checker, so types that
  // become too loose show up there and not in a test run.
  return (
    // @ts-expect-error no such route
    <Stack initialRouteName="Chats">
      {/* @ts-expect-error no such route */}
      <StackScreen name="Chats" component={Page} />
      {/* @ts-expect-error a parameter of another route */}
      <StackScreen name="Chat" component={Page} initialParams={{ tab, page, userId }} />
    </Stack>
  );
};
