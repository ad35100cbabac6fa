/*
 * Checks where links lead, with the navigation helpers mocked and the real store behind the
 * handler. Table tests run the decided action directly and compare helper calls; some also ask the
 * Android configuration whether it claims the path. The last two tests go through the handler,
 * where login and start-up decide whether a link runs or waits.
 */
import { store } from '@/store/store';
import { decideLink, HandleUrlCallbacksFromLinking, parseLink } from './deepLinks';
import * as helpers from './NavigationFunctions';

jest.mock('./NavigationFunctions');

const follow = (path: string) => {
  // Runs the action whatever `needsLogin` says, so links into the logged-in area can be tested
  // without a session.
  decideLink(parseLink(`https://www.example.com${path}`)).run();
  // Flattens the calls of all helpers into rows of name and arguments, such as
  // ['NavigateToSearch', 'search', 4], so an unexpected extra call shows up too.
  return Object.entries(helpers).flatMap(([name, helper]) =>
    jest.isMockFunction(helper) ? helper.mock.calls.map((call) => [name, ...call]) : [],
  );
};
// Clears recorded calls only; what a test puts into the store stays there.
beforeEach(() => jest.clearAllMocks());

/** Whether Android hands a link to the app instead of the browser. */
function opensTheApp(path: string): boolean {
  process.env.EXPO_PUBLIC_LINK_DOMAIN = 'www.example.com';
  const { android } = require('../../app.config.js')({ config: {} });
  const places: { path?: string; pathPrefix?: string }[] = android.intentFilters[0].data;
  // The query is cut off, since the filters compare paths alone.
  const page = path.replace(/\?.*/, '');
  return places.some((place) =>
    place.pathPrefix ? page.startsWith(place.pathPrefix) : page === place.path,
  );
}

test.each([
  ['/sifre-guncelle?auth_code=a%2Bb', ['NavigateToResetPassword', 'a+b']],
  ['/messages/new', ['NavigateToMessages', 'received', 1]],
  ['/messages/sent/2', ['NavigateToMessages', 'sent', 2]],
  ['/user/1001/a%2Fb%3D', ['NavigateToProfile', 1001, 'a/b=']],
  ['/search/4', ['NavigateToSearch', 'search', 4]],
  ['/visits/byMe', ['NavigateToVisits', 'byMe', 1]],
  ['/favorites/byThem', ['NavigateToFavorites', 'favoriteBy', 1]],
  ['/winks/sent/3', ['NavigateToWinks', 'sentWinks', 3]],
  ['/notifications', ['NavigateToNotifications']],
  ['/profile-edit', ['NavigateToProfileEdit']],
  ['/account', ['NavigateToAccount']],
  ['/matches/x', ['NavigateToMatches', 'matches', 1]],
])('%s opens its screen', (path, expected) => {
  expect(follow(path)).toEqual([expected]);
  expect(opensTheApp(path)).toBe(true);
});

test.each([
  '/user/1001/..',
  '/user/abc/p',
  '/user/123',
  '/user/1/%',
  '/sifre-guncelle',
  '/Messages',
])('%s opens nothing', (path) => {
  // A user link needs a number above 0 and a pointer other than '.' or '..'; '%' can't be decoded,
  // which leaves no segments, and form names are case-sensitive.
  expect(follow(path)).toEqual([]);
});

test.each([
  ['/gizlilik_sozlesmesi.php', true],
  ['/registration/instagram/?get_profile_pointer=x', false],
  ['/', false],
  ['/userx', false],
])('%s leaves the browser: %s', (path, isForTheApp) => {
  expect(opensTheApp(path)).toBe(isForTheApp);
});

test('a link into the logged-in area waits while nobody is logged in', () => {
  HandleUrlCallbacksFromLinking({ url: 'https://www.example.com/messages' });
  expect(helpers.NavigateToMessages).not.toHaveBeenCalled();
});

test('a link that comes before the first screen waits for it', () => {
  const url = 'https://www.example.com/sifre-guncelle?auth_code=1';
  HandleUrlCallbacksFromLinking({ url });
  expect(helpers.NavigateToResetPassword).not.toHaveBeenCalled();
  expect(store.getState().temporaryAppState.initialURLWaitingAction).toBeDefined();
  // From here on the same link runs at once.
  store.dispatch({ type: 'AppIsInitialized' });
  HandleUrlCallbacksFromLinking({ url });
  expect(helpers.NavigateToResetPassword).toHaveBeenCalledWith('1');
});
