import { useSyncExternalStore } from 'react';
import { api } from '@/api/api';
import type { FeedItemFlat } from '@/api/records';
import type { WasDone } from '@/api/services/onceOnly';
import { toldByCaller } from '@/api/services/serviceCall';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { changeDraft, draftTo } from '@/member/drafts';
import { createListeners } from '@/platform/listeners';
import { GetNewsFeedPointer, GetUserId } from '@/store/session';
import { store } from '@/store/store';

const pauseBeforeReload = 1000;

/** Members whose post is on its way. It outlives the page: who comes back to it can't send the same twice. */
const sharing = new Set<number>();
const listeners = createListeners();

function setSharing(member: number, isSharing: boolean) {
  if (isSharing) sharing.add(member);
  else sharing.delete(member);
  listeners.tell();
}

async function newestPosts(): Promise<readonly FeedItemFlat[]> {
  const { items } = await toldByCaller(() => api.newsFeeds.get.NewsFeed(GetNewsFeedPointer()));
  return items;
}

/** Where a post waits until it is sent. */
export const postPlace = 'post';

/**
 * Where the phone notes a post that is on its way, behind the number of the newest one before it: the app may end
 * before the answer comes.
 */
const onItsWay = 'post on its way';

/** The newest post when this text was sent before, if nobody has heard since what became of it. */
function newestBefore(text: string): number | undefined {
  const [newest = '', ...words] = draftTo(onItsWay).split(' ');
  return newest !== '' && words.join(' ') === text ? Number(newest) : undefined;
}

/** Says later whether the feed shows a post with this text that is newer than `newest`. */
function watchPosts(text: string, newest: number): WasDone {
  const isIt = (post: FeedItemFlat) =>
    post.news_feed_id > newest &&
    post.user_id === GetUserId() &&
    post.status_text?.trim() === text.trim();
  return async () => (await newestPosts()).some(isIt);
}

/** Posts a text, unless an earlier attempt has arrived after all. */
async function post(own: number, text: string) {
  const earlier = newestBefore(text);
  const shown = store.getState().newsFeed.newsFeedList || (await newestPosts());
  const newest = earlier ?? Math.max(0, ...shown.map(({ news_feed_id }) => news_feed_id));
  const wasPosted = watchPosts(text, newest);
  const isThere = earlier !== undefined && (await wasPosted());
  // Or it would be posted by whoever has logged in meanwhile.
  if (isThere || GetUserId() !== own) return;
  changeDraft(onItsWay, `${newest} ${text}`);
  await api.newsFeeds.post.MeNewsFeed(text, 0, true, wasPosted);
}

/** Posts a text once. It leaves the box when the server has it; what was typed meanwhile stays. */
export function useSharing() {
  const own = GetUserId();
  const isPending = useSyncExternalStore(listeners.add, () => sharing.has(own));
  const { run } = useOneRequest<'share'>();
  const share = (text: string) =>
    run('share', async () => {
      if (sharing.has(own)) return;
      setSharing(own, true);
      try {
        await post(own, text);
        await new Promise((resolve) => setTimeout(resolve, pauseBeforeReload));
        if (GetUserId() !== own) return;
        changeDraft(onItsWay, '');
        const typed = draftTo(postPlace);
        changeDraft(
          postPlace,
          typed.startsWith(text) ? typed.slice(text.length).trimStart() : typed,
        );
        store.getState().functions.refreshNewsFeed?.();
      } finally {
        setSharing(own, false);
      }
    });
  return { isPending, share };
}
