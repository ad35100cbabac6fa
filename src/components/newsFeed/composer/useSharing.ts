import { useSyncExternalStore } from 'react';
import { api } from '@/api/api';
import type { FeedItemFlat } from '@/api/records';
import type { WasDone } from '@/api/services/onceOnly';
import { toldByCaller } from '@/api/services/serviceCall';
import { changeDraft, draftTo } from '@/components/chat/conversation/outgoing';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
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

/** Says later whether the feed shows a post with this text that was not there before. */
async function watchPosts(text: string): Promise<WasDone> {
  const shown = store.getState().newsFeed.newsFeedList || (await newestPosts());
  const newest = Math.max(0, ...shown.map(({ news_feed_id }) => news_feed_id));
  const isIt = (post: FeedItemFlat) =>
    post.news_feed_id > newest &&
    post.user_id === GetUserId() &&
    post.status_text?.trim() === text.trim();
  return async () => (await newestPosts()).some(isIt);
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
        const wasPosted = await watchPosts(text);
        // Or it would be posted by whoever has logged in meanwhile.
        if (GetUserId() !== own) return;
        await api.newsFeeds.post.MeNewsFeed(text, 0, true, wasPosted);
        await new Promise((resolve) => setTimeout(resolve, pauseBeforeReload));
        if (GetUserId() !== own) return;
        const typed = draftTo(own);
        changeDraft(own, typed.startsWith(text) ? typed.slice(text.length).trimStart() : typed);
        store.getState().functions.refreshNewsFeed?.();
      } finally {
        setSharing(own, false);
      }
    });
  return { isPending, share };
}
