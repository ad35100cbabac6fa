import { GenerateSessionObjectWithMinimumValue } from '@/store/session';
import { store } from '@/store/store';
import {
  NavigateToAccountSubPage,
  NavigateToHome,
  NavigateToProfile,
  NavigateToProfileSubPages,
} from './NavigationFunctions';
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

// Never called: each line is a mistake that the types have to refuse.
void function mistakes() {
  // @ts-expect-error a screen of another stack
  NavigateToProfileSubPages('AccountMain');
  // @ts-expect-error a parameter of another screen
  NavigateToAccountSubPage('AccountDelete', { startWithPhoneModalVisible: true });
  // @ts-expect-error the profile would not find the photo
  NavigateToProfile(7, 'pointer', false, { name: 'Ayşe', thumbnail: 'ayse.jpg' });
};
