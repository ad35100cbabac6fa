import { api } from '@/api/api';
import { UserEditObject } from './UserEditObject';

/** The member's own profile; nothing when it couldn't be loaded, which the call has told by itself. */
export const GetUserEditObject = (): Promise<UserEditObject | undefined> =>
  api.profile.get.Me().then(
    ({ data }) => new UserEditObject(data),
    () => undefined,
  );
