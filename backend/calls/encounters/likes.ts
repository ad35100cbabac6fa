import type { LikeItem, SwipeMatchesAnswer, SwipeReceivedAnswer } from '../../../src/api/records';
import type { Call, Calls } from '../../callTable';
import { pageOf } from '../../pages';
import { waitingLikes } from '../../world/deck';
import { ageOf } from '../../world/facts/answers';
import { favor, wink } from '../../world/life/acts';
import { badgesOf, isShown, portraitUrl } from '../../world/members';
import type { Link, Member, World } from '../../world/world';
import { harmonyOf } from '../profile/harmony';
import { target } from './target';

type LikeList = 'swipe/received' | 'swipe/matches';

function likeItem(
  world: World,
  viewer: Member,
  member: Member,
  link: Link,
  list: LikeList,
): LikeItem {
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
      get_profile_pointer: world.pointers.make('get_profile', viewer.id, member.id, list),
      get_message_pointer: world.pointers.make('get_message', viewer.id, member.id),
      swipe_pointer: world.pointers.make('swipe', viewer.id, member.id),
    },
  };
}

/** Sends a page of likes. Who asked for one has then seen them; the inbox's strip asks without. */
function answerLikes({ world, viewer, query }: Call, list: LikeList, links: Link[]) {
  const end = list === 'swipe/received' ? 'from' : 'to';
  const { items, pagination } = pageOf(world, viewer, links, query);
  const likes = items.flatMap((link) => {
    const member = world.members.get(link[end]);
    return member ? [likeItem(world, viewer, member, link, list)] : [];
  });
  viewer.lists.set(
    list,
    links.map((link) => link[end]),
  );
  if (query.page !== undefined) for (const link of items) link.isSeen = true;
  return { pagination, items: likes };
}

export function addLikes(calls: Calls) {
  calls.get('swipe/received', (call) => {
    const { pagination, items } = answerLikes(
      call,
      'swipe/received',
      waitingLikes(call.world, call.viewer),
    );
    const data: SwipeReceivedAnswer = { pagination };
    return { data, items };
  });
  calls.get('swipe/matches', (call) => {
    const { world, viewer } = call;
    const matches = world
      .linksFrom('match', viewer.id)
      .filter(({ to }) => isShown(world, viewer, to));
    const newMatches = matches.filter(({ isSeen }) => !isSeen).length;
    const { pagination, items } = answerLikes(call, 'swipe/matches', matches);
    const data: SwipeMatchesAnswer = {
      pagination,
      new_matches_count: newMatches,
      received_swipe_count: waitingLikes(world, viewer).length,
    };
    return { data, items };
  });

  calls.post('me/favorites', (call) => {
    const { world, viewer } = call;
    favor(world, viewer, target(call, 'add_favorite', 'add_favorite_pointer'));
    return {};
  });
  calls.delete('me/favorites/:id', ({ world, viewer, params }) => {
    world.unlink('favorite', viewer.id, Number(params.id));
    return {};
  });
  calls.post('me/winks', (call) => {
    const { world, viewer } = call;
    wink(world, viewer, target(call, 'add_wink', 'add_wink_pointer'));
    return {};
  });
}
