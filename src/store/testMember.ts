import type { SessionObject } from '@/api/records';
import { defaultSession } from './slices/session';
import { store } from './store';

type Profile = SessionObject['profile'];

/** What the server says of a logged-in member, for tests: Elif, unless told otherwise. */
export function sessionOf(user_id = 1001, changes: Partial<Profile> = {}): SessionObject {
  const session = defaultSession();
  return { ...session, profile: { ...session.profile, user_id, name: 'Elif', ...changes } };
}

export const logIn = (userId?: number, changes?: Partial<Profile>) =>
  store.dispatch({ type: 'SaveSession', object: sessionOf(userId, changes) });
export const logOut = () => store.dispatch({ type: 'ClearStorage', object: false });
