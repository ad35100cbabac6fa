import { useEffect, useRef } from 'react';
import { api } from '@/api/api';
import { RefreshSession } from '@/member/sessionActions';
import { useRoute } from '@/navigation/router';
import { UserEditObject } from '../model/UserEditObject';
import { useEditedProfile } from '../model/useEditedProfile';

/** Counts how often the route was opened, also while its screen stands. */
function useOpening(): number {
  const { params } = useRoute();
  const opening = useRef({ params, count: 1 });
  if (opening.current.params !== params)
    opening.current = { params, count: opening.current.count + 1 };
  return opening.current.count;
}

const load = async () => new UserEditObject((await api.profile.get.Me()).data);

/** The own profile for the screen that edits it, loaded anew each time the screen is opened. */
export function useOwnProfile() {
  const profile = useEditedProfile(useOpening(), load);
  const { answer } = profile;
  const shown = useRef<UserEditObject>(undefined);
  useEffect(() => {
    if (!answer) return;
    const hadNoPhoto = shown.current?.NumberOfPicturesSuitable === 0;
    shown.current = answer;
    // The session names the photo that stands for the member everywhere.
    if (hadNoPhoto && answer.NumberOfPicturesSuitable > 0) RefreshSession();
  }, [answer]);
  return profile;
}
