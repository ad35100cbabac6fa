import { profileVisited } from '@/analytics/milestones';
import { api } from '@/api/api';
import { followRecords, markLater } from '@/member/marks';
import { PostLoginDataChange } from '@/member/postLogin';
import { GetUserInventoryStatus } from '@/member/userInventory';
import { HarmonyObject, UserObject } from './record/UserModels';

/** What a button shows after its request; `refresh` says whether anything has changed on the server. */
type Toggled = { newStatus: boolean; refresh: boolean };

const toggled = async (request: Promise<true>, newStatus: boolean): Promise<Toggled> => {
  const isDone = await request.catch(() => false);
  return isDone ? { newStatus, refresh: true } : { newStatus: !newStatus, refresh: false };
};

/** Opens a member's profile. Fails with the server's `message`, which the member has been told. */
export async function GetUser(userId: number, getProfilePointer: string) {
  const note = followRecords();
  const { data } = await api.profile.get.UsersUserIdPointer(userId, getProfilePointer);
  profileVisited({ visitedUserId: userId, isListClick: false });
  const user = new UserObject(data);
  note('favorite', userId, user.Interactions.isFavored);
  note('blocked', userId, user.IsBlocked);
  return { user };
}

/** A member's own posts, as the server sends them; fails as `GetUser` does. */
export async function GetUserFeed(userId: number, getProfilePointer: string) {
  const note = followRecords();
  const answer = await api.newsFeeds.get.UsersUserIdNewsFeed(userId, getProfilePointer);
  const items = answer.items ?? [];
  for (const { news_feed_id, interaction } of items)
    note('like', news_feed_id, Boolean(interaction?.is_liked));
  return items;
}

/** How well the viewer and a member fit; fails as `GetUser` does. */
export async function GetUserHarmony(userId: number, getProfilePointer: string) {
  return new HarmonyObject(
    await api.getHarmonyWithAUser.get.UsersHarmony(userId, getProfilePointer),
  );
}

/** Adds a member to the favorites or takes them out, from the state that is shown now. Never fails. */
export async function SendFavorite(
  isFavorite = false,
  userId = 0,
  _pointer?: string,
  addFavoritePointer = '',
): Promise<Toggled> {
  const mark = markLater();
  const result = await toggled(
    isFavorite
      ? api.favorites.delete.MeFavorites(userId)
      : api.favorites.post.MeFavorites(addFavoritePointer),
    !isFavorite,
  );
  if (result.refresh) mark('favorite', userId, result.newStatus);
  return result;
}

/** Never fails. */
export async function SendWink(addWinkPointer = ''): Promise<Toggled> {
  const { newStatus } = await toggled(api.winks.post.MeWinks(addWinkPointer), true);
  if (newStatus) await PostLoginDataChange({ actionType: 'winkSent', actionCount: 1 });
  return { newStatus, refresh: false };
}

/** Starts a boost; fails with false, after the member has been told. */
export async function UseSingleBoost(): Promise<true> {
  const isStarted = await api.boost.post.UseBoost().catch(() => false);
  if (!isStarted) return Promise.reject(false);
  GetUserInventoryStatus();
  return true;
}

/** Spends a super like on a member; fails with false, after the member has been told. */
export async function UseSingleSuperLike(otherUserId: number) {
  const answer = await api.superlike.post
    .UseSuperlike(otherUserId)
    .catch(() => Promise.reject(false));
  GetUserInventoryStatus();
  const pointer: unknown = answer?.send_message_pointer;
  return { sendMessagePointer: typeof pointer === 'string' ? pointer : '' };
}
