import { store } from '@/store/store';

/** From now on a start without a login opens the login screen, not the landing page. */
export const markAsLoggedInBefore = () =>
  store.dispatch({
    type: 'ChangePersistedValue',
    object: [{ key: 'loggedInBefore', value: true }],
  });
