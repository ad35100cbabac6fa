import { GenerateSessionObjectWithMinimumValue } from '@/store/session';
import { store } from '@/store/store';
import { NavigateToHome } from './NavigationFunctions';
import { router } from './router';

let mockRoutes: { name: string; isDrawn: boolean }[] = [];
jest.mock('./router', () => ({
  router: { isReady: () => true, outerRoutes: () => mockRoutes, open: jest.fn(), reset: jest.fn() },
}));

test('Home opens the logged-in area at the end of a registration, for a member and nobody else', () => {
  const home = ['App', { screen: 'Home', params: { extraFunctions: [] } }];
  mockRoutes = [{ name: 'Register', isDrawn: true }];
  NavigateToHome();
  expect(router.reset).not.toHaveBeenCalled();

  store.dispatch({ type: 'SaveSession', object: GenerateSessionObjectWithMinimumValue(7) });
  NavigateToHome();
  expect(router.reset).toHaveBeenCalledWith(...home);

  mockRoutes = [{ name: 'App', isDrawn: true }];
  NavigateToHome();
  expect(router.reset).toHaveBeenCalledTimes(1);
  expect(router.open).toHaveBeenCalledWith(...home);
});
