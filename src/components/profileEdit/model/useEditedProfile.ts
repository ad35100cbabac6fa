import { useEffect, useEffectEvent, useRef } from 'react';
import { useRecord } from '@/components/lists/useRecord';
import { useIsThere } from '@/components/user-interface/useIsThere';
import { showSuccess } from '@/member/showSuccess';
import { createListeners } from '@/platform/listeners';
import { pause } from '@/platform/pause';
import type { UserEditObject } from './UserEditObject';

const firstPause = 5_000;
/** The pages that stand: what ends after its own page was left shows on these. */
const pages = createListeners();

/**
 * The own profile for a page that changes it. A change that is saved but can't be loaded on a bad line is no
 * failure, and nobody should make it again: `refresh(true)` says that it is saved, and tries until it shows.
 */
export function useEditedProfile(key: string | number, load: () => Promise<UserEditObject>) {
  const answers = useRef(0);
  const { reload, ...profile } = useRecord(key, async () => {
    const answer = await load();
    answers.current += 1;
    return answer;
  });
  const isThere = useIsThere();

  async function hasComeAnew() {
    const before = answers.current;
    await reload();
    return answers.current > before;
  }
  async function tryUntilItShows() {
    for (let wait = firstPause; isThere(); wait *= 2) {
      await pause(wait);
      if (isThere() && (await hasComeAnew())) return;
    }
  }
  const follow = useEffectEvent(async () => {
    if (!(await hasComeAnew())) void tryUntilItShows();
  });
  useEffect(() => pages.add(() => void follow()), []);
  return {
    ...profile,
    async refresh(hasChanged = false): Promise<void> {
      if (!isThere()) return pages.tell();
      if ((await hasComeAnew()) || !hasChanged || !isThere()) return;
      showSuccess('profile_change_shows_later');
      void tryUntilItShows();
    },
  };
}
