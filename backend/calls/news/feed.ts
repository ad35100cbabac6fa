import type {
  FeedImage,
  FeedItemFlat,
  FeedItemNested,
  NewsFeedAnswer,
} from '../../../src/api/records';
import { type Call, type Calls, pointerRefusal, Refusal } from '../../callTable';
import type { PointerKind } from '../../pointers';
import { ageOf } from '../../world/answers';
import { pictureUrl, portraitUrl } from '../../world/members';
import { onlineStatusOf, prettyDate } from '../../world/times';
import { type Member, now, type Post, type World } from '../../world/world';
import { othersFor } from '../encounters/deck';
import { findTalk, unreadFor } from '../messages/conversations';

/** Adds to the feed; the newest post stands first. */
export function addPost(world: World, member: Member, post: Pick<Post, 'type'> & Partial<Post>) {
  world.posts.unshift({
    id: world.nextId(),
    userId: member.id,
    at: now(),
    pictureIds: [],
    fieldName: '',
    value: '',
    isBoost: false,
    likedBy: new Set(),
    ...post,
  });
}

/** What both shapes of a post have in common. */
function commonParts(world: World, viewer: Member, author: Member, post: Post) {
  const pointer = (kind: PointerKind) => world.pointers.make(kind, viewer.id, author.id);
  const images = post.pictureIds.flatMap((id): FeedImage[] => {
    const picture = author.pictures.find((candidate) => candidate.id === id);
    if (!picture) return [];
    return [
      {
        picture_id: id,
        regular_src: pictureUrl(viewer, picture.file, 780),
        flex_x_large_src: pictureUrl(viewer, picture.file, 780),
      },
    ];
  });
  const talk = findTalk(world, viewer, author);
  const unread = talk ? unreadFor(viewer, talk) : [];
  return {
    base: {
      news_feed_id: post.id,
      news_type: post.type,
      image_links_detailed_array: images,
      user_id: author.id,
      updated_field_name: post.fieldName,
      multiple_fields: 0 as const,
      new_value: post.type === 10 ? post.value : '',
      is_boost: post.isBoost ? (1 as const) : (0 as const),
    },
    pointers: {
      news_feed_like_pointer: world.pointers.make('like_post', viewer.id, post.id),
      add_wink_pointer: pointer('add_wink'),
      add_favorite_pointer: pointer('add_favorite'),
      get_message_pointer: pointer('get_message'),
      get_profile_pointer: pointer('get_profile'),
    },
    sendPointer: pointer('send_message'),
    statusText: post.type === 11 ? post.value : '',
    picture: portraitUrl(viewer, author, 140),
    isLiked: post.likedBy.has(viewer.id),
    isFavorite: world.findLink('favorite', viewer.id, author.id) !== undefined,
    isSuperliked: world.findLink('like', viewer.id, author.id)?.isSuper === true,
    hasUnread: unread.some(({ senderId }) => senderId === author.id),
  };
}

const flag = (value: boolean) => (value ? 1 : 0);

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
  if (!post || post.id !== Number(params.id)) throw pointerRefusal();
  return post;
}

export function addFeed(calls: Calls) {
  calls.get('news_feed', ({ world, viewer, query }) => {
    // A pointer stands for the last post that was sent, 0 for the beginning.
    const pointer = query.get_news_feed_core_pointer;
    const last = world.pointers.read('news_feed', viewer.id, pointer);
    if (last === undefined) throw pointerRefusal();
    const authors = new Map([viewer, ...othersFor(world, viewer)].map((one) => [one.id, one]));
    const page = world.posts
      .filter(({ id, userId }) => (last === 0 || id < last) && authors.has(userId))
      .slice(0, world.settings.pageSize);
    const data: NewsFeedAnswer = {
      next_page_pointer: world.pointers.make('news_feed', viewer.id, page.at(-1)?.id ?? last),
    };
    const items = page.flatMap((post) => {
      const author = authors.get(post.userId);
      return author ? [flatItem(world, viewer, author, post)] : [];
    });
    return { data, items };
  });

  calls.get('users/:id/news_feed', ({ world, viewer, params, query }) => {
    const id = world.pointers.read('get_profile', viewer.id, query.get_profile_pointer);
    const author = world.members.get(id ?? 0);
    if (!author || author.id !== Number(params.id)) throw pointerRefusal();
    const posts = world.posts.filter(({ userId }) => userId === author.id);
    return { items: posts.map((post) => nestedItem(world, viewer, author, post)) };
  });

  calls.post('news_feed/:id/likes', (call) => {
    likedPost(call, call.body.news_feed_like_pointer).likedBy.add(call.viewer.id);
    return {};
  });
  calls.delete('news_feed/:id/likes', (call) => {
    likedPost(call, call.query.news_feed_like_pointer).likedBy.delete(call.viewer.id);
    return {};
  });

  calls.post('me/news_feed', ({ world, viewer, body }) => {
    const value = String(body.user_status_text ?? '').trim();
    if (!value)
      throw new Refusal([
        'Paylaşmak için bir şeyler yaz.',
        'Write something to share.',
        'Schreiben Sie, was Sie teilen möchten.',
      ]);
    addPost(world, viewer, { type: 11, value });
    return {};
  });
  calls.delete('me/news_feed/:id', ({ world, viewer, params }) => {
    const place = world.posts.findIndex(
      ({ id, userId }) => id === Number(params.id) && userId === viewer.id,
    );
    if (place < 0) throw pointerRefusal();
    world.posts.splice(place, 1);
    return {};
  });
}
