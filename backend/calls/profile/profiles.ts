import type {
  AboutDetailKey,
  AdjacentProfile,
  PersonalInformationKey,
  ProfileRecord,
  ServiceAccountContact,
} from '../../../src/api/records';
import { type Call, type Calls, pointerRefusal } from '../../callTable';
import { ageOf, answerText, districtOf, isHidden } from '../../world/answers';
import { notify } from '../../world/events';
import { inLanguage } from '../../world/language';
import {
  badgesOf,
  isBlocked,
  picturesFor,
  pictureUrl,
  portraitUrl,
  serviceAccountId,
} from '../../world/members';
import { lastActivityText, minute, onlineStatusOf } from '../../world/times';
import { type Member, now, type World } from '../../world/world';
import { zodiacOf } from '../../world/zodiac';
import { harmonyOf, harmonyRecord, personalityReport, traitsOf } from './harmony';

/** The question behind each line of a profile; some lines come from elsewhere. */
const informationFields: Record<
  Exclude<PersonalInformationKey, 'name' | 'age' | 'location' | 'zodiac'>,
  string
> = {
  marital_status: 'maritalstatus',
  occupation: 'occupation_id',
  income: 'income',
  child: 'havechildren',
  number_of_child: 'numberofchildren',
  lives_with_child: 'livewithchildren',
  wants_child: 'wantchildren',
  height: 'height',
  weight: 'weight',
  eye_color: 'eyecolor',
  hair_color: 'haircolor',
  physical_appearance: 'weightdescription',
  dressing_style: 'style',
  education: 'educationlevel',
  is_studying: 'currently_studying',
  last_school: 'last_school_name',
  language: 'languages',
  smoking: 'smoker',
  alcohol: 'alcohol',
  living_with: 'liveswith',
  working_status: 'work_status',
  job_position: 'work_position',
  owns_house: 'own_house',
  disabilities: 'disabilities',
};

const detailFields: Record<AboutDetailKey, string> = {
  me: 'aboutyourself',
  looking_for: 'lookingfor',
  three_things_want: 'aboutdetail_wantthreethings',
  three_things_dont_want: 'aboutdetail_donotwantthreethings',
  three_things_keep_close: 'aboutdetail_keepthreethings',
  animals: 'aboutdetail_animals',
  television: 'aboutdetail_tv',
  music: 'aboutdetail_music',
  theater: 'aboutdetail_movie',
  books: 'aboutdetail_book',
  sport: 'aboutdetail_sports',
  holiday: 'aboutdetail_holiday',
  abroad: 'aboutdetail_foreigncountries',
  taste: 'aboutdetail_cooking',
  video_games: 'aboutdetail_boardgames',
  cartoons: 'aboutdetail_cartoon',
  astrology: 'aboutdetail_astrology',
};

function locationOf(member: Member): string {
  const district = districtOf(member);
  return district ? `${district.district_text} / ${district.city_text}` : '';
}

function informationOf(viewer: Member, member: Member): ProfileRecord['personal_information'] {
  const line = (value: string) => ({ value, is_liked: false });
  const lines = Object.fromEntries(
    Object.entries(informationFields).map(([key, field]) => [
      key,
      line(isHidden(member, field) ? '' : answerText(viewer, member, field)),
    ]),
  ) as Record<keyof typeof informationFields, ReturnType<typeof line>>;
  const { key, text } = zodiacOf(member);
  return {
    name: line(member.name),
    age: line(String(ageOf(member))),
    location: line(locationOf(member)),
    zodiac: line(key && `${inLanguage(viewer.language, text)}_${key}`),
    ...lines,
  };
}

function detailsOf(viewer: Member, member: Member): ProfileRecord['about_detail'] {
  return Object.fromEntries(
    Object.entries(detailFields).map(([key, field]) => [
      key,
      {
        value: String(member.answers[field] ?? ''),
        is_liked: false,
        is_locked: field.startsWith('aboutdetail_') && viewer !== member && !viewer.answers[field],
      },
    ]),
  ) as ProfileRecord['about_detail'];
}

const contact: ServiceAccountContact = {
  WhatsApp: '+90 555 000 00 01',
  PhoneNumber: '+90 555 000 00 02',
  Email: 'destek@example.test',
  AboutYourself:
    'Merhaba, biz Velvano ekibiyiz. Bir sorunun, önerin ya da güzel bir haberin olursa bize yaz.',
};

function adjacentProfile(world: World, viewer: Member, id?: number): AdjacentProfile | null {
  const member = world.members.get(id ?? 0);
  if (!member) return null;
  return {
    user_id: member.id,
    pointer: world.pointers.make('get_profile', viewer.id, member.id),
    name: member.name,
    age: String(ageOf(member)),
    profile_picture: { url: portraitUrl(viewer, member, 140) },
  };
}

export function profileOf(world: World, viewer: Member, member: Member): ProfileRecord {
  const pointer = (kind: Parameters<typeof world.pointers.make>[0]) =>
    world.pointers.make(kind, viewer.id, member.id);
  const did = (kind: 'wink' | 'like' | 'favorite') =>
    world.findLink(kind, viewer.id, member.id) !== undefined;
  const place = viewer.lastList.indexOf(member.id);
  return {
    pointers: {
      user_id: member.id,
      add_favorite: pointer('add_favorite'),
      block: pointer('block'),
      delete_match: pointer('delete_match'),
      get_messages: pointer('get_message'),
      get_profile: pointer('get_profile'),
      remake_match: pointer('remake_match'),
      swipe: pointer('swipe'),
      send_message: pointer('send_message'),
    },
    personal_information: informationOf(viewer, member),
    about_detail: detailsOf(viewer, member),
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
      ...(place >= 0 && {
        adjacent_profiles: {
          prev: adjacentProfile(world, viewer, viewer.lastList[place - 1]),
          next: adjacentProfile(world, viewer, viewer.lastList[place + 1]),
        },
      }),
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
    ...(member.id === serviceAccountId && { velvano_profile: JSON.stringify(contact) }),
  };
}

/** The member of a path that carries their id and the viewer's pointer to their profile. */
function profileOwner({ world, viewer, params }: Call): Member {
  const id = world.pointers.read('get_profile', viewer.id, params.pointer);
  const member = world.members.get(id ?? 0);
  if (!member || member.id !== Number(params.id)) throw pointerRefusal();
  return member;
}

function visit(world: World, viewer: Member, member: Member) {
  if (viewer === member) return;
  const last = world.findLink('visit', viewer.id, member.id);
  if (last && now() - last.at < minute) return;
  world.link('visit', viewer.id, member.id);
  viewer.profilesVisited += 1;
  notify(world, 'visit', viewer, member);
}

export function addProfiles(calls: Calls) {
  calls.get('users/:id/:pointer', (call) => {
    const { world, viewer } = call;
    const member = profileOwner(call);
    visit(world, viewer, member);
    return { data: profileOf(world, viewer, member) };
  });
  calls.get('users/:id/:pointer/harmony', (call) => ({
    data: harmonyRecord(call.viewer, profileOwner(call)),
  }));
  calls.get('me/report/personality', ({ viewer }) => ({ data: personalityReport(viewer) }));
}
