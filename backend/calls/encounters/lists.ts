import type { MemberListItem, PaginationAnswer } from '../../../src/api/records';
import { type Answer, type Call, type Calls, pointerRefusal } from '../../callTable';
import { pageOf } from '../../pages';
import { matchIfMutual } from '../../world/deck';
import { ageOf, answerText, districtOf } from '../../world/facts/answers';
import { onlineStatusOf } from '../../world/facts/times';
import { badgesOf, isShown, portraitUrl } from '../../world/members';
import type { Link, LinkKind, Member, World } from '../../world/world';

type Entry = { member: Member; link?: Link };

function memberListItem(
  world: World,
  viewer: Member,
  { member, link }: Entry,
  list: string,
): MemberListItem {
  const district = districtOf(member);
  return {
    user_id: member.id,
    pointers: {
      get_message_pointer: world.pointers.make('get_message', viewer.id, member.id),
      get_profile_pointer: world.pointers.make('get_profile', viewer.id, member.id, list),
      remakematch_pointer: world.pointers.make('remake_match', viewer.id, member.id),
    },
    badges: badgesOf(member),
    profile: {
      name: member.name,
      age: ageOf(member),
      city_text: district?.city_text ?? '',
      district_text: district?.district_text ?? '',
      occupation_text: answerText(viewer, member, 'occupation_id'),
      thumbnail_url_retina: portraitUrl(viewer, member, 140),
      online_status: onlineStatusOf(member),
    },
    interaction: {
      is_online: onlineStatusOf(member) === 'online',
      is_notseen: link ? !link.isSeen : false,
      number_of_visits: link?.count ?? 0,
    },
  };
}

/** A page of members, who are neighbours when their profiles are opened from this list. */
export function answerMembers(
  { world, viewer, query }: Call,
  list: string,
  entries: Entry[],
  hasNews = false,
): Answer {
  const { items, pagination } = pageOf(world, viewer, entries, query, hasNews);
  viewer.lists.set(
    list,
    entries.map(({ member }) => member.id),
  );
  const data: PaginationAnswer = { pagination };
  return {
    data,
    items: items.map((entry) => memberListItem(world, viewer, entry, list)),
  };
}

/** The members at the other end of the viewer's links, without those whom the viewer blocks. */
function linkedMembers(call: Call, kind: LinkKind, end: 'from' | 'to'): Entry[] {
  const { world, viewer } = call;
  const links = end === 'to' ? world.linksFrom(kind, viewer.id) : world.linksTo(kind, viewer.id);
  return links.flatMap((link) => {
    const member = world.members.get(link[end]);
    const isListed = member && (kind === 'block' || isShown(world, viewer, member.id));
    return isListed ? [{ member, link }] : [];
  });
}

/** `end` says who is listed; news are marked where the viewer is told of something. */
const lists: [path: string, kind: LinkKind, end: 'from' | 'to', hasNews: boolean][] = [
  ['search/matches', 'suggestion', 'to', true],
  ['me/visits', 'visit', 'to', false],
  ['me/visits/by_them', 'visit', 'from', true],
  ['me/winks', 'wink', 'to', false],
  ['me/winks/by_them', 'wink', 'from', true],
  ['me/favorites', 'favorite', 'to', false],
  ['me/favorites/by_them', 'favorite', 'from', true],
  ['me/matches/notinterested', 'notInterested', 'to', false],
  ['me/blocks', 'block', 'to', false],
];

export function addLists(calls: Calls) {
  for (const [path, kind, end, hasNews] of lists)
    calls.get(path, (call) => {
      const { world, viewer, query } = call;
      // The suggestions are asked for with the session's pointer to them.
      const pointer = query.get_matches_pointer;
      if (pointer !== undefined && !world.pointers.read('matches', viewer.id, pointer))
        throw pointerRefusal();
      const entries = linkedMembers(call, kind, end).map(({ member, link }) =>
        // Nothing is new to the one who did it.
        hasNews || !link ? { member, link } : { member, link: { ...link, isSeen: true } },
      );
      const isAnyNew = entries.some(({ link }) => link && !link.isSeen);
      return answerMembers(call, path, entries, isAnyNew);
    });

  const seen: [path: string, links: (world: World, id: number) => Link[]][] = [
    ['me/matches/seen', (world, id) => world.linksFrom('suggestion', id)],
    ['me/visits/seen', (world, id) => world.linksTo('visit', id)],
    ['me/favorites/seen', (world, id) => world.linksTo('favorite', id)],
    ['me/winks/seen', (world, id) => world.linksTo('wink', id)],
  ];
  for (const [path, links] of seen)
    calls.put(path, ({ world, viewer }) => {
      for (const link of links(world, viewer.id)) link.isSeen = true;
      return {};
    });

  calls.delete('me/matches/:id', ({ world, viewer, params }) => {
    const id = Number(params.id);
    if (!world.members.has(id)) throw pointerRefusal();
    world.unlink('suggestion', viewer.id, id);
    world.unlink('match', viewer.id, id);
    world.unlink('match', id, viewer.id);
    world.link('notInterested', viewer.id, id, { isSeen: true });
    return {};
  });
  calls.put('me/matches/:id', ({ world, viewer, params, body }) => {
    const id = Number(params.id);
    if (world.pointers.read('remake_match', viewer.id, body.remakematch_pointer) !== id)
      throw pointerRefusal();
    world.unlink('notInterested', viewer.id, id);
    world.link('suggestion', viewer.id, id, { isSeen: true });
    matchIfMutual(world, viewer.id, id);
    return {};
  });

  calls.post('me/blocks', ({ world, viewer, body }) => {
    const id = world.pointers.read('get_profile', viewer.id, body.get_profile_pointer);
    if (id === undefined || id === viewer.id) throw pointerRefusal();
    world.link('block', viewer.id, id, { isSeen: true });
    return {};
  });
  calls.delete('me/blocks/:id', ({ world, viewer, params }) => {
    world.unlink('block', viewer.id, Number(params.id));
    return {};
  });
}
