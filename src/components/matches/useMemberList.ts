/*
 * Loads the pages of a member list for the tab in the route and leaves out members who have gone
 * from it. One place function serves both the loading and the check whether a reopened page is the
 * one on show. The answer of the list also decides whether the button for unseen news is there,
 * and pressing that button tells the server, hides it and loads the list again.
 */
import { useState } from 'react';
import { api } from '@/api/api';
import { isSamePlace } from '@/components/lists/loader';
import { useReopened } from '@/components/lists/useReopened';
import { useReturn } from '@/components/lists/useReturn';
import { useRoutedList } from '@/components/lists/useRoutedList';
import { useWithoutLeft } from '@/components/lists/useWithoutLeft';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { loadMembers } from '@/member/marks';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';
import { type MemberList, memberPlaceOf } from './memberLists';

const nobodyLeaves = {};

/** The rows of a list of members, and the button that marks its news as seen. */
export function useMemberList(settings: MemberList) {
  const { tabs, seenType, isCounted, reloadsOnReturn } = settings;
  const placeOf = memberPlaceOf(settings);
  const leavingFrom = (tab: string) => tabs[tab]?.leaving ?? nobodyLeaves;
  const loaded = useRoutedList(placeOf, async ({ tab, page }) => {
    const shown = tabs[tab];
    if (!shown) throw new Error(`There is no list "${tab}".`);
    return loadMembers(leavingFrom(tab), () => shown.load(page));
  });
  const list = useWithoutLeft(loaded, leavingFrom(loaded.place.tab));
  const { answer, reload } = list;
  useReturn(() => reloadsOnReturn && reload());

  useReopened((asked) => {
    // A list that is loading already, or a reopening that asks for another place, needs no second
    // request.
    if (list.phase !== 'loading' && isSamePlace(placeOf(asked), list.place)) void reload();
  });

  // The button stays as it is while another page is on its way.
  const [news, setNews] = useState({ answer, isThere: false });
  // Setting state while rendering is allowed because the comparison with the stored answer ends it
  // after one extra pass. An undefined answer changes nothing.
  if (answer && answer !== news.answer)
    setNews({ answer, isThere: answer.data?.pagination?.show_mark_seen_button === true });

  const { run } = useOneRequest();
  const markSeen = () =>
    run('mark seen', async () => {
      // Another member may have logged in by the time the server answers; their button, counts and
      // list must then stay untouched.
      const member = GetUserId();
      await api.markSeen.put.MeItemTypeSeen(seenType);
      if (member !== GetUserId()) return;
      setNews((shown) => ({ ...shown, isThere: false }));
      if (isCounted) store.getState().functions.refreshCounts?.(true);
      await reload();
    });
  return { list, hasNews: seenType !== undefined && news.isThere, markSeen };
}
