import { api } from '@/api/api';
import type { WasDone } from '@/api/services/onceOnly';
import { toldByCaller } from '@/api/services/serviceCall';
import { changeDraft, draftTo } from '@/components/chat/conversation/outgoing';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { GetNewsFeedPointer, GetUserId } from '@/store/session';
import { store } from '@/store/store';

const pauseBeforeReload = 1000;

/** The own posts with this text that the feed shows. */
async function ownPosts(text: string): Promise<number[]> {
  const { items } = await toldByCaller(() => api.newsFeeds.get.NewsFeed(GetNewsFeedPointer()));
  const own = items.filter((post) => post.user_id === GetUserId() && post.status_text === text);
  return own.map(({ news_feed_id }) => news_feed_id);
}

/** Says later whether the feed shows a post with this text that was not there before. */
function watchPosts(text: string): WasDone {
  const shown = store.getState().newsFeed.newsFeedList || [];
  const newest = Math.max(0, ...shown.map(({ news_feed_id }) => news_feed_id));
  return async () => (await ownPosts(text)).some((id) => id > newest);
}

/** Posts a text once. It leaves the box when the server has it; what was typed meanwhile stays. */
export function useSharing() {
  const { running, run } = useOneRequest<'share'>();
  const share = (text: string) =>
    run('share', async () => {
      const own = GetUserId();
      await api.newsFeeds.post.MeNewsFeed(text, 0, true, watchPosts(text));
      await new Promise((resolve) => setTimeout(resolve, pauseBeforeReload));
      if (GetUserId() !== own) return;
      const typed = draftTo(own);
      changeDraft(own, typed.startsWith(text) ? typed.slice(text.length).trimStart() : typed);
      store.getState().functions.refreshNewsFeed?.();
    });
  return { isPending: running === 'share', share };
}
