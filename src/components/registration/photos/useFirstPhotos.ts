import { useRef } from 'react';
import { toldByCaller } from '@/api/services/serviceCall';
import { loadUserEditObject } from '@/components/profileEdit/model/GetUserEditObject';
import { useEditedProfile } from '@/components/profileEdit/model/useEditedProfile';
import { GetSession } from '@/member/sessionActions';

/** The new member's profile with its photos, once the session that the logged-in area needs is there. */
export function useFirstPhotos() {
  const hasSession = useRef(false);
  return useEditedProfile('photos', async () => {
    if (hasSession.current) return loadUserEditObject();
    await GetSession();
    hasSession.current = true;
    return toldByCaller(loadUserEditObject);
  });
}
