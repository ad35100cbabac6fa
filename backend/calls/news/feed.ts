/*
 * Serves the news feed, the posts of a single profile, likes, and the sharing and removing of
 * status posts. commonParts gathers what a post looks like to one viewer, and flatItem and
 * nestedItem arrange it in the two shapes the feed and the profile use. Pointers link the calls:
 * an item carries the one needed to like it, and a feed page carries the one for the page after
 * it. Posts are read from and removed in the shared `world.posts`.
 */
import type {
  FeedImage,
  FeedItemFlat,
  FeedItemNested,
  Flag,
  NewsFeedAnswer,
} from '../../../src/api/records';
import { type Call, type Calls, pointerRefusal, Refusal } from '../../callTable';
import type { PointerKind } from '../../pointers';
import { findTalk, unreadFor } from '../../world/conversations';
import { othersFor } from '../../world/deck';
import { ageOf, answerText } from '../../world/facts/answers';
import { onlineStatusOf, prettyDate } from '../../world/facts/times';
import { inLanguage } from '../../world/language';
import { picturesFor, pictureUrl, portraitUrl } from '../../world/members';
import { addPost } from '../../world/posts';
import { labelOf } from '../../world/questions/labels';
import type { Member, Post, World } from '../../world/world';

const flag = (value: boolean): Flag => (value ? 1 : 0);

/**
 * Starts from the pictures this viewer gets to see of the author, so an id in the post without
 * such a picture is left out. The order is that of the author's pictures and not that of the post.
 */
function imagesOf(viewer: Member, author: Member, { pictureIds }: Post): FeedImage[] {
  return picturesFor(viewer, author)
    .filter(({ id }) => pictureIds.includes(id))
    .map(({ id, file }) => ({
      picture_id: id,
      regular_src: pictureUrl(viewer, file, 780),
      flex_x_large_src: pictureUrl(viewer, file, 780),
    }));
}

/** Photos that wait for their approval are no news to anybody but their owner. */
const isNews = (viewer: Member, author: Member, post: Post) =>
  post.type !== 9 || imagesOf(viewer, author, post).length > 0;

/** What both shapes of a post have in common. */
function commonParts(world: World, viewer: Member, author: Member, post: Post) {
  // These pointers stand for the author, while the one for liking stands for the post, which is
  // how likedPost can find it again.
  const pointer = (kind: PointerKind) => world.pointers.make(kind, viewer.id, author.id);
  // The first change is told, of others only that there were some.
  const [changed = '', ...others] = Object.keys(post.changes);
  const talk = findTalk(world, viewer, author);
  // Two members without a talk have nothing unread.
  const unread = talk ? unreadFor(viewer, talk) : [];
  return {
    base: {
      news_feed_id: post.id,
      news_type: post.type,
      image_links_detailed_array: imagesOf(viewer, author, post),
      user_id: author.id,
      updated_field_name: inLanguage(viewer.language, labelOf(changed)),
      multiple_fields: flag(others.length > 0),
      new_value: answerText(viewer, { answers: post.changes }, changed),
      is_boost: flag(post.isBoost),
    },
    pointers: {
      news_feed_like_pointer: world.pointers.make('like_post', viewer.id, post.id),
      add_wink_pointer: pointer('add_wink'),
      add_favorite_pointer: pointer('add_favorite'),
      get_message_pointer: pointer('get_message'),
      get_profile_pointer: pointer('get_profile'),
    },
    sendPointer: pointer('send_message'),
    statusText: post.text,
    picture: portraitUrl(viewer, author, 140),
    isLiked: post.likedBy.has(viewer.id),
    isFavorite: world.findLink('favorite', viewer.id, author.id) !== undefined,
    isSuperliked: world.findLink('like', viewer.id, author.id)?.isSuper === true,
    hasUnread: unread.some(({ senderId }) => senderId === author.id),
  };
}

/**
 * This shape gives its marks as 0 or 1, so the booleans of commonParts pass through flag.
 */
function flatItem(world: World, viewer: Member, author: Member, post: Post): FeedItemFlat {
  const parts = commonParts(world, viewer, author, post);
  return {
    ...parts.base,
    ...parts.pointers,
    send_message_pointer: parts.sendPointer,
    profile_picture_url: parts.picture,
    name: author.name,
    age: ageOf(author),
    status_text: parts.statusText,
    user_info: { online_status: onlineStatusOf(author) },
    news_feed_pretty_date: prettyDate(viewer, post.at),
    news_feed_like_count: post.likedBy.size,
    is_online: flag(onlineStatusOf(author) === 'online'),
    is_liked: flag(parts.isLiked),
    is_favorite: flag(parts.isFavorite),
    is_superliked: flag(parts.isSuperliked),
    unread_message_this_user: flag(parts.hasUnread),
  };
}

/**
 * Here the marks stay booleans, and the pointer for writing is named `sent_message_pointer`
 * instead of `send_message_pointer`. That difference is why commonParts hands it over apart from
 * the other pointers.
 */
function nestedItem(world: World, viewer: Member, author: Member, post: Post): FeedItemNested {
  const parts = commonParts(world, viewer, author, post);
  return {
    ...parts.base,
    user_info: {
      profile_picture_url: parts.picture,
      online_status: onlineStatusOf(author),
      name: author.name,
      age: ageOf(author),
      status_text: parts.statusText,
    },
    datetime_news_feed: { pretty_date: prettyDate(viewer, post.at) },
    like_users: { data: { news_feed_like_count: post.likedBy.size } },
    interaction: {
      is_online: onlineStatusOf(author) === 'online',
      is_liked: parts.isLiked,
      is_favorite: parts.isFavorite,
      unread_message_this_user: parts.hasUnread,
    },
    pointers: { ...parts.pointers, sent_message_pointer: parts.sendPointer },
  };
}

/** The post of a path, if the pointer was given out for it. */
function likedPost({ world, viewer, params }: Call, pointer: unknown): Post {
  const id = world.pointers.read('like_post', viewer.id, pointer);
  const post = world.posts.find((candidate) => candidate.id === id);
  // The pointer and the path must name the same post. A post deleted since the pointer was made
  // isn't found and is refused as well.
  if (!post || post.id !== Number(params.id)) throw pointerRefusal();
  return post;
}

export function addFeed(calls: Calls) {
  calls.get('news_feed', ({ world, viewer, query }) => {
    // A pointer stands for the last post that was sent, 0 for the beginning.
    const pointer = query.get_news_feed_core_pointer;
    const last = world.pointers.read('news_feed', viewer.id, pointer);
    // Compared with undefined because 0 is a valid value, the one that starts the feed; a test for
    // falsy values would refuse the first page.
    if (last === undefined) throw pointerRefusal();
    // Doubles as the list of permitted authors: a post whose author is neither the viewer nor
    // among othersFor finds no entry and is skipped.
    const authors = new Map([viewer, ...othersFor(world, viewer)].map((one) => [one.id, one]));
    const page = world.posts
      .flatMap((post) => {
        const author = authors.get(post.userId);
        // Paging counts on `world.posts` running from the highest id to the lowest. If the last
        // post sent was 40, the next page starts at the first one below 40, and posts added in the
        // meantime don't shift it.
        const isNext = last === 0 || post.id < last;
        return isNext && author && isNews(viewer, author, post) ? [{ post, author }] : [];
      })
      .slice(0, world.settings.pageSize);
    // An empty page hands back the same position. Falling back to 0 would send the reader to the
    // beginning again.
    const data: NewsFeedAnswer = {
      next_page_pointer: world.pointers.make('news_feed', viewer.id, page.at(-1)?.post.id ?? last),
    };
    return { data, items: page.map(({ post, author }) => flatItem(world, viewer, author, post)) };
  });

  calls.get('users/:id/news_feed', ({ world, viewer, params, query }) => {
    const id = world.pointers.read('get_profile', viewer.id, query.get_profile_pointer);
    const author = world.members.get(id ?? 0);
    // The pointer decides whose posts are read, and the id in the path has to agree with it.
    if (!author || author.id !== Number(params.id)) throw pointerRefusal();
    // The profile gets all its posts at once, without paging.
    const posts = world.posts.filter(
      (post) => post.userId === author.id && isNews(viewer, author, post),
    );
    return { items: posts.map((post) => nestedItem(world, viewer, author, post)) };
  });

  // `likedBy` holds member ids and counts each once, so liking twice changes nothing, nor does
  // taking back a like that isn't there. The pointer comes in the body here and in the query when
  // a like is removed.
  calls.post('news_feed/:id/likes', (call) => {
    likedPost(call, call.body.news_feed_like_pointer).likedBy.add(call.viewer.id);
    return {};
  });
  calls.delete('news_feed/:id/likes', (call) => {
    likedPost(call, call.query.news_feed_like_pointer).likedBy.delete(call.viewer.id);
    return {};
  });

  calls.post('me/news_feed', ({ world, viewer, body }) => {
    // Trimmed before the test, so a text of spaces is refused and a stored one has none around it.
    const text = String(body.user_status_text ?? '').trim();
    if (!text)
      throw new Refusal([
        'Paylaşmak için bir şeyler yaz.',
        'Write something to share.',
        'Schreiben Sie, was Sie teilen möchten.',
      ]);
    addPost(world, viewer, { type: 11, text });
    return {};
  });
  calls.delete('me/news_feed/:id', ({ world, viewer, params }) => {
    // Looks for the id among the viewer's own posts, so somebody else's post is refused just like
    // one that doesn't exist.
    const place = world.posts.findIndex(
      ({ id, userId }) => id === Number(params.id) && userId === viewer.id,
    );
    if (place < 0) throw pointerRefusal();
    world.posts.splice(place, 1);
    return {};
  });
}
