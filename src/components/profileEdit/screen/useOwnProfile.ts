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

/** What the session holds of it, too, and every other screen shows from there: name, age, photo and the ring. */
const inSession = ({ rawData, Pictures, NumberOfPicturesSuitable }: UserEditObject) =>
  JSON.stringify([
    rawData.header,
    NumberOfPicturesSuitable > 0,
    Pictures.find(({ IsProfilePicture }) => IsProfilePicture)?.Id,
  ]);

/** The own profile for the screen that edits it, loaded anew each time the screen is opened. */
export function useOwnProfile() {
  const profile = useEditedProfile(useOpening(), load);
  const { answer } = profile;
  const known = useRef<string>(undefined);
  useEffect(() => {
    if (!answer) return;
    const before = known.current;
    known.current = inSession(answer);
    if (before !== undefined && known.current !== before) RefreshSession();
  }, [answer]);
  return profile;
}
