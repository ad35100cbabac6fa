import type {
  AdjacentProfile,
  ProfileRecord,
  ServiceAccountContact,
} from '../../../src/api/records';
import { Operator } from '../../../src/localization/operator';
import { type Call, type Calls, pointerRefusal } from '../../callTable';
import { quotedLines } from '../../world/conversations';
import { ageOf } from '../../world/facts/answers';
import { lastActivityText, onlineStatusOf } from '../../world/facts/times';
import { inLanguage } from '../../world/language';
import { visit } from '../../world/life/acts';
import {
  badgesOf,
  isBlocked,
  isShown,
  picturesFor,
  pictureUrl,
  portraitUrl,
  serviceAccountId,
} from '../../world/members';
import type { Member, World } from '../../world/world';
import { harmonyOf, harmonyRecord, traitsOf } from './harmony';
import { personalityReport } from './personality';
import { detailsOf, informationOf } from './profileLines';

const contactFor = ({ language }: Member): ServiceAccountContact => ({
  WhatsApp: Operator.whatsApp.international,
  PhoneNumber: Operator.supportPhone.international,
  Email: Operator.supportEmail,
  AboutYourself: inLanguage(language, [
    'Merhaba, biz Velvano ekibiyiz. Bir sorunun, önerin ya da güzel bir haberin olursa bize yaz.',
    'Hello, we are the Velvano team. If you have a question, an idea or good news, write to us.',
    'Hallo, wir sind das Velvano-Team. Bei Fragen, Ideen oder guten Nachrichten schreiben Sie uns gern.',
  ]),
});

function neighbour(world: World, viewer: Member, list: string, id = 0): AdjacentProfile | null {
  const member = world.members.get(id);
  if (!member) return null;
  return {
    user_id: member.id,
    pointer: world.pointers.make('get_profile', viewer.id, member.id, list),
    name: member.name,
    age: String(ageOf(member)),
    profile_picture: { url: portraitUrl(viewer, member, 140) },
  };
}

/** Who stands before and after a member in a list; from elsewhere there is nobody. */
function neighboursOf(world: World, viewer: Member, member: Member, list: string) {
  const ids = (viewer.lists.get(list) ?? []).filter((id) => isShown(world, viewer, id));
  const place = ids.indexOf(member.id);
  if (place < 0) return {};
  const [prev, next] = [ids[place - 1], ids[place + 1]].map((id) =>
    neighbour(world, viewer, list, id),
  );
  return { adjacent_profiles: { prev: prev ?? null, next: next ?? null } };
}

/** `list` names the list that the profile is opened from. */
export function profileOf(world: World, viewer: Member, member: Member, list = ''): ProfileRecord {
  const pointer = (kind: Parameters<typeof world.pointers.make>[0]) =>
    world.pointers.make(kind, viewer.id, member.id);
  const liked = quotedLines(world, viewer, member);
  const did = (kind: 'wink' | 'like' | 'favorite') =>
    world.findLink(kind, viewer.id, member.id) !== undefined;
  return {
    pointers: {
      user_id: member.id,
      add_favorite: pointer('add_favorite'),
      block: pointer('block'),
      delete_match: pointer('delete_match'),
      get_messages: pointer('get_message'),
      get_profile: world.pointers.make('get_profile', viewer.id, member.id, list),
      remake_match: pointer('remake_match'),
      swipe: pointer('swipe'),
      send_message: pointer('send_message'),
    },
    personal_information: informationOf(viewer, member, liked),
    about_detail: detailsOf(viewer, member, liked),
    confirmations: { is_verified: member.isEmailVerified, ...badgesOf(member) },
    harmony: harmonyOf(viewer, member),
    interaction: {
      is_winked: did('wink'),
      is_blocked: isBlocked(world, viewer, member),
      is_liked: did('like'),
      is_superliked: world.findLink('like', member.id, viewer.id)?.isSuper === true,
      is_favorite: did('favorite'),
      status: onlineStatusOf(member),
      last_activity: lastActivityText(viewer, member),
      ...neighboursOf(world, viewer, member, list),
    },
    hobbies: traitsOf(viewer, member, 'hobbies'),
    personality: traitsOf(viewer, member, 'life_types'),
    lifestyle: traitsOf(viewer, member, 'character_general'),
    pictures: picturesFor(viewer, member).map(({ id, file, caption }) => ({
      picture_id: id,
      url: pictureUrl(viewer, file, 780),
      thumbnail: pictureUrl(viewer, file, 140),
      caption,
    })),
    ...(member.id === serviceAccountId && { velvano_profile: JSON.stringify(contactFor(viewer)) }),
  };
}

/** The member of a path that carries their id and the viewer's pointer to their profile. */
function profileOwner({ world, viewer, params }: Call): Member {
  const id = world.pointers.read('get_profile', viewer.id, params.pointer);
  const member = world.members.get(id ?? 0);
  if (!member || member.id !== Number(params.id)) throw pointerRefusal();
  return member;
}

export function addProfiles(calls: Calls) {
  calls.get('users/:id/:pointer', (call) => {
    const { world, viewer } = call;
    const member = profileOwner(call);
    visit(world, viewer, member);
    const list = world.pointers.listOf(call.params.pointer);
    return { data: profileOf(world, viewer, member, list) };
  });
  calls.get('users/:id/:pointer/harmony', (call) => ({
    data: harmonyRecord(call.viewer, profileOwner(call)),
  }));
  calls.get('me/report/personality', ({ viewer }) => ({ data: personalityReport(viewer) }));
}
