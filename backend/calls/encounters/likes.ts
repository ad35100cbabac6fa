import type {
  DeckCandidate,
  LikeItem,
  SwipeFilterAnswer,
  SwipeMatchesAnswer,
  SwipeReceivedAnswer,
  SwipeRightAnswer,
  UseSuperlikeAnswer,
} from '../../../src/api/records';
import { type Call, type Calls, pointerRefusal, Refusal } from '../../callTable';
import { pageOf } from '../../pages';
import type { PointerKind } from '../../pointers';
import { ageOf } from '../../world/answers';
import { notify } from '../../world/events';
import { badgesOf, isShown, portraitUrl } from '../../world/members';
import { kilometresBetween } from '../../world/places';
import { superlikeNotes } from '../../world/talks';
import { type Link, type Member, now, readList, type World } from '../../world/world';
import { harmonyOf } from '../profile/harmony';
import { profileOf } from '../profile/profiles';
import { deckOf, matchIfMutual, othersFor, waitingLikes } from './deck';

function likeItem(world: World, viewer: Member, member: Member, link: Link): LikeItem {
  const { character, hobby, lifestyle, zodiac } = harmonyOf(viewer, member);
  const { phone, instagram } = badgesOf(member);
  return {
    user_id: member.id,
    profile: {
      name: member.name,
      age: ageOf(member),
      thumbnail_url_retina: portraitUrl(viewer, member, 390),
    },
    badges: { phone, instagram },
    interaction: {
      is_notseen: !link.isSeen,
      is_superlike: link.isSuper ? 1 : 0,
      harmony: { character, hobby, lifestyle, zodiac },
    },
    pointers: {
      get_profile_pointer: world.pointers.make('get_profile', viewer.id, member.id),
      get_message_pointer: world.pointers.make('get_message', viewer.id, member.id),
      swipe_pointer: world.pointers.make('swipe', viewer.id, member.id),
    },
  };
}

/** Sends a page of likes, which the viewer has then seen. */
function answerLikes({ world, viewer, query }: Call, links: Link[], end: 'from' | 'to') {
  const { items, pagination } = pageOf(world, viewer, links, query);
  const likes = items.flatMap((link) => {
    const member = world.members.get(link[end]);
    return member ? [likeItem(world, viewer, member, link)] : [];
  });
  viewer.lastList = likes.map(({ user_id }) => user_id);
  for (const link of items) link.isSeen = true;
  return { pagination, items: likes };
}

/** The member whom a pointer in the body stands for. */
function target({ world, viewer, body }: Call, kind: PointerKind, name: string): Member {
  const member = world.members.get(world.pointers.read(kind, viewer.id, body[name]) ?? 0);
  if (!member || member === viewer) throw pointerRefusal();
  return member;
}

/** Likes a member, tells them, and makes it a match when they like the viewer too. */
function like(world: World, viewer: Member, member: Member, isSuper: boolean): boolean {
  const earlier = world.findLink('like', viewer.id, member.id);
  world.unlink('pass', viewer.id, member.id);
  world.link('like', viewer.id, member.id, { isSuper: isSuper || earlier?.isSuper === true });
  // A like and a super like of the same member are told once.
  if (!earlier) notify(world, 'like', viewer, member);
  return matchIfMutual(world, viewer.id, member.id);
}

type FilterEntry = {
  field_name?: string;
  min_value?: number;
  max_value?: number;
  /** Kilometres; -1 = any distance. */
  value?: number;
};

/** The deck in its order: an undone card first, then who super-liked the viewer. */
function deckFor(world: World, viewer: Member): Member[] {
  const entries = readList(viewer.swipeFilter) as FilterEntry[];
  const age = entries.findLast(({ field_name }) => field_name === 'age');
  const distance = entries.findLast(({ field_name }) => field_name === 'distance')?.value ?? -1;
  const cityOf = ({ answers }: Member) => Number(answers.city_id);
  const rank = ({ id }: Member) => {
    if (id === viewer.undoneId) return 0;
    return world.findLink('like', id, viewer.id)?.isSuper ? 1 : 2;
  };
  return deckOf(world, viewer)
    .filter((member) => {
      const years = ageOf(member);
      const isOfAge = years >= (age?.min_value ?? 0) && years <= (age?.max_value ?? 200);
      const isNear =
        distance === -1 || kilometresBetween(cityOf(viewer), cityOf(member)) <= distance;
      return isOfAge && isNear;
    })
    .sort((one, other) => rank(one) - rank(other));
}

export function addLikes(calls: Calls) {
  calls.post('swipe/candidates', ({ world, viewer }) => {
    const items: DeckCandidate[] = deckFor(world, viewer)
      .slice(0, world.settings.deckSize)
      .map((member) => {
        const isSuper = world.findLink('like', member.id, viewer.id)?.isSuper;
        return {
          ...profileOf(world, viewer, member),
          superlike_message: isSuper
            ? (superlikeNotes[member.id % superlikeNotes.length] ?? '')
            : '',
        };
      });
    return { items };
  });
  calls.post('swipe/right', (call) => {
    const member = target(call, 'swipe', 'swipe_pointer');
    const data: SwipeRightAnswer = { is_match: like(call.world, call.viewer, member, false) };
    return { data };
  });
  calls.post('swipe/left', (call) => {
    const { world, viewer } = call;
    const member = target(call, 'swipe', 'swipe_pointer');
    world.unlink('like', viewer.id, member.id);
    world.link('pass', viewer.id, member.id);
    return {};
  });
  calls.post('swipe/undo', (call) => {
    const { world, viewer } = call;
    const { id } = target(call, 'swipe', 'swipe_pointer');
    world.unlink('pass', viewer.id, id);
    world.unlink('like', viewer.id, id);
    world.unlink('match', viewer.id, id);
    world.unlink('match', id, viewer.id);
    viewer.undoneId = id;
    return {};
  });

  calls.get('swipe/filter_temp', ({ viewer }) => {
    const data: SwipeFilterAnswer = { swipe_filter_json: viewer.swipeFilter };
    return { data };
  });
  calls.put('swipe/filter_temp', ({ viewer, body }) => {
    viewer.swipeFilter = String(body.swipe_filter_json ?? '');
    const data: SwipeFilterAnswer = { swipe_filter_json: viewer.swipeFilter };
    return { data };
  });

  calls.get('swipe/received', (call) => {
    const { pagination, items } = answerLikes(call, waitingLikes(call.world, call.viewer), 'from');
    const data: SwipeReceivedAnswer = { pagination };
    return { data, items };
  });
  calls.get('swipe/matches', (call) => {
    const { world, viewer } = call;
    const matches = world
      .linksFrom('match', viewer.id)
      .filter(({ to }) => isShown(world, viewer, to));
    const newMatches = matches.filter(({ isSeen }) => !isSeen).length;
    const { pagination, items } = answerLikes(call, matches, 'to');
    const data: SwipeMatchesAnswer = {
      pagination,
      new_matches_count: newMatches,
      received_swipe_count: waitingLikes(world, viewer).length,
    };
    return { data, items };
  });

  calls.post('use/boost', ({ viewer }) => {
    if (viewer.boosts < 1)
      throw new Refusal([
        'Öne Çık hakkın kalmadı.',
        'You have no boosts left.',
        'Sie haben keine Boosts mehr.',
      ]);
    viewer.boosts -= 1;
    viewer.boostEndsAt = Math.max(viewer.boostEndsAt, now()) + 30 * 60_000;
    return {};
  });
  calls.post('use/superlike', ({ world, viewer, body }) => {
    const member = othersFor(world, viewer).find(({ id }) => id === Number(body.other_user_id));
    if (!member) throw pointerRefusal();
    if (viewer.superlikes < 1)
      throw new Refusal([
        'Süper beğeni hakkın kalmadı.',
        'You have no super likes left.',
        'Sie haben keine Super-Likes mehr.',
      ]);
    viewer.superlikes -= 1;
    like(world, viewer, member, true);
    const data: UseSuperlikeAnswer = {
      send_message_pointer: world.pointers.make('send_message', viewer.id, member.id),
    };
    return { data };
  });

  calls.post('me/favorites', (call) => {
    const { world, viewer } = call;
    const member = target(call, 'add_favorite', 'add_favorite_pointer');
    if (world.findLink('favorite', viewer.id, member.id)) return {};
    world.link('favorite', viewer.id, member.id);
    notify(world, 'favorite', viewer, member);
    return {};
  });
  calls.delete('me/favorites/:id', ({ world, viewer, params }) => {
    world.unlink('favorite', viewer.id, Number(params.id));
    return {};
  });
  calls.post('me/winks', (call) => {
    const { world, viewer } = call;
    const member = target(call, 'add_wink', 'add_wink_pointer');
    world.link('wink', viewer.id, member.id);
    viewer.winksSent += 1;
    notify(world, 'wink', viewer, member);
    return {};
  });
}
