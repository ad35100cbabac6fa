import { api } from '@/api/api';
import { UserEditObject } from './UserEditObject';

/** The member's own profile; fails with its call. */
export const loadUserEditObject = async (): Promise<UserEditObject> =>
  new UserEditObject((await api.profile.get.Me()).data);

/** The same, or nothing when it couldn't be loaded, which the call has told by itself. */
export const GetUserEditObject = (): Promise<UserEditObject | undefined> =>
  loadUserEditObject().catch(() => undefined);
