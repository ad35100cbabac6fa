import { useRef } from 'react';
import { api } from '@/api/api';
import { toldByCaller } from '@/api/services/serviceCall';
import { UserEditObject } from '@/components/profileEdit/model/UserEditObject';
import { useEditedProfile } from '@/components/profileEdit/model/useEditedProfile';
import { GetSession } from '@/member/sessionActions';

const loadProfile = async () => new UserEditObject((await api.profile.get.Me()).data);

/** The new member's profile with its photos, once the session that the logged-in area needs is there. */
export function useFirstPhotos() {
  const hasSession = useRef(false);
  return useEditedProfile('photos', async () => {
    if (hasSession.current) return loadProfile();
    await GetSession(true);
    hasSession.current = true;
    return toldByCaller(loadProfile);
  });
}
