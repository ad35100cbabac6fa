/*
 * Turns the written people into members with answers, pictures and activity, then adjusts a few
 * for special cases. Each person gets dice seeded from their id, so the rolled values are the same
 * at each start, while times hang on the clock and tokens are random. The fixed facts come from
 * the person, and the rolls fill in the rest. Other seeding code picks its members through
 * firstMembers and laterMembers, which work only once seedMembers has run.
 */
import { eyeColorAnswer, hairColorAnswer } from '../../drawing/looks';
import { districtNamed, findDistrict } from '../facts/places';
import { minute } from '../facts/times';
import { finishedMembers, newMember, serviceAccountId } from '../members';
import { firstPeople } from '../people/firstPeople';
import { laterPeople } from '../people/laterPeople';
import { people } from '../people/people';
import type { Person } from '../people/person';
import { aboutDetailQuestions } from '../questions/aboutDetail';
import { characterQuestions } from '../questions/character';
import { type Answers, type Member, now, secretText, type World } from '../world';
import { detailAnswers } from '../writings/detailAnswers';
import { dice } from './dice';

/** What the sign-up asks for. */
function signUpAnswers(person: Person, income: number): Answers {
  const [birthday_year, birthday_month, birthday_day] = person.born;
  // The district alone is looked up by name; city and country follow from it, or become 0 when it
  // isn't found.
  const district = districtNamed(person.district);
  return {
    birthday_day,
    birthday_month,
    birthday_year,
    district_id: district,
    city_id: findDistrict(district)?.city_id ?? 0,
    country_id: findDistrict(district)?.country_id ?? 0,
    maritalstatus: person.maritalStatus,
    havechildren: person.children > 0 ? 2 : 1,
    occupation_id: person.occupation,
    income,
    hobbies: person.hobbies,
    aboutyourself: person.about,
  };
}

function answersOf(person: Person): Answers {
  // The order of the rolls is part of the result: a roll added or removed in between changes the
  // values of those after it.
  const roll = dice(person.id);
  // Gives 2 to 5, so nobody here gets the first income option, which stands for no income.
  const signUp = signUpAnswers(person, 2 + roll(4));
  if (person.isBrief) return { ...signUp, lookingfor: person.lookingFor };
  const isMan = person.gender === 0;
  // Those of the eldest have moved out.
  const hasChildrenAtHome = person.children > 0 && person.born[0] > 1975;
  // The lists roll each entry from a range of its own, such as 1–3, 4–6 and 7–10 for life_types,
  // so no value can occur twice.
  const answers: Answers = {
    ...signUp,
    income_hidden: roll(3) === 0 ? 1 : 0,
    lookingfor: person.lookingFor,
    wantchildren: 1 + roll(3),
    height: (isMan ? 172 : 158) + roll(18),
    weight: (isMan ? 68 : 50) + roll(22),
    weight_hidden: 1,
    eyecolor: eyeColorAnswer(person.id),
    haircolor: hairColorAnswer(person.id),
    weightdescription: 1 + roll(4),
    style: 1 + roll(4),
    educationlevel: person.education,
    currently_studying: person.occupation === 20 ? 1 : 0,
    languages: person.education > 3 ? [1, 2] : [1],
    smoker: roll(4) === 0 ? 2 : 1,
    alcohol: 1 + roll(3),
    liveswith: hasChildrenAtHome ? 3 : 1 + roll(2),
    work_status: person.occupation === 19 ? 4 : 1,
    work_position: 1 + roll(3),
    own_house: roll(2),
    disabilities: 1,
    life_types: [1 + roll(3), 4 + roll(3), 7 + roll(4)],
    character_general: [1 + roll(2), 3 + roll(2), 5 + roll(3)],
  };
  // Members without children don't get these two fields at all, not even as 0.
  if (person.children > 0) {
    answers.numberofchildren = person.children;
    answers.livewithchildren = hasChildrenAtHome ? 1 : 0;
  }
  for (const { field } of aboutDetailQuestions) {
    // The roll has one side more than there are choices, and that side finds nothing: with three
    // choices, about one in four stays open. A field without choices stays open too.
    const choices = detailAnswers[field] ?? [];
    // Some stay open: a profile that is full to the last line looks made up.
    const choice = choices[roll(choices.length + 1)];
    if (choice) answers[field] = choice;
  }
  // Mehmet has the questions about his character still before him.
  if (person.id !== 1002) for (const { field } of characterQuestions) answers[field] = 1 + roll(2);
  return answers;
}

function seedMember(world: World, person: Person, password: string) {
  const member = newMember(world, person.id);
  // A seed other than the one in answersOf, so that activity doesn't repeat the rolls behind the
  // answers.
  const roll = dice(person.id * 7);
  // Without a number of their own, people get 3 or 4 photos: 1001 gets 4, 1002 gets 3.
  const { photos = 3 + (person.id % 2), networks = [] } = person;
  const tokenFor = (network: 'facebook' | 'instagram') =>
    networks.includes(network) ? `extended-${secretText()}` : '';
  // A zero in any of the three rolls makes lastActiveAt the present moment, which happens to about
  // half; the longest absence is 2 * 3 * 11 * 20 minutes, or 22 hours. Seeded talks can move it
  // later.
  Object.assign(member, {
    email: `m${person.id}@example.test`,
    isEmailVerified: !person.isUnverified,
    phone: person.isUnverified ? '' : `+90555000${person.id}`,
    password,
    facebookUserId: `facebook-${person.id}`,
    appleUserId: `apple-${person.id}`,
    facebookToken: tokenFor('facebook'),
    instagramToken: tokenFor('instagram'),
    name: person.name,
    gender: person.gender,
    answers: answersOf(person),
    registration: 'done',
    lastActiveAt: now() - roll(3) * roll(4) * roll(12) * 20 * minute,
    messagesSent: 5 + roll(40),
    profilesVisited: 20 + roll(80),
    photosUploaded: photos,
    winksSent: roll(12),
  } satisfies Partial<Member>);
  // Picture ids come from the person's id: 1001 has 10011, 10012 and so on. Ten photos still fit;
  // an eleventh would get 10021, the first id of 1002.
  for (let number = 1; number <= photos; number += 1)
    member.pictures.push({
      id: person.id * 10 + number,
      file: `${person.id}-${number}.svg`,
      caption: '',
      approval: 'approved',
    });
  member.profilePictureId = member.pictures[0]?.id ?? 0;
}

/** The members with a special part. */
function castRoles(world: World) {
  // An id that isn't there changes a throwaway object, so a missing person does no harm.
  const role = (id: number, part: Partial<Member>) =>
    Object.assign(world.members.get(id) ?? {}, part);
  role(1003, { language: 'english' });
  role(1004, { language: 'german' });
  // Replaces the answers whole, leaving a sign-up that has come as far as the birthday and stands
  // before the district.
  role(1005, {
    registration: 'district_id',
    answers: { birthday_day: 2, birthday_month: 10, birthday_year: 1996 },
    pictures: [],
    profilePictureId: 0,
  });
  role(1006, { abTest: 'swipe:noSwipe' });
  role(1007, { abTest: 'swipe:homeFeed' });
  role(1008, { isDeveloper: true });
  // His only photo has just come in.
  for (const picture of world.members.get(1054)?.pictures ?? [])
    picture.approval = 'waiting_approval';
}

function seedServiceAccount(world: World) {
  const account = newMember(world, serviceAccountId);
  Object.assign(account, {
    email: 'destek@example.com',
    name: 'Velvano',
    registration: 'done',
    answers: {
      aboutyourself: 'Bir sorunun olursa buradayız.',
      birthday_day: 1,
      birthday_month: 0,
      birthday_year: 2000,
    },
    pictures: [{ id: 11, file: '1-1.svg', caption: '', approval: 'approved' }],
    profilePictureId: 11,
  } satisfies Partial<Member>);
}

/** Those who have answered the questions and whose stories are told in full. */
export const firstMembers = (world: World): Member[] =>
  finishedMembers(world).filter(({ id }) => firstPeople.some((person) => person.id === id));

export const laterMembers = (world: World): Member[] =>
  finishedMembers(world).filter(({ id }) => laterPeople.some((person) => person.id === id));

/**
 * Roles come last because they overwrite what seedMember has set.
 */
export function seedMembers(world: World, password: string) {
  seedServiceAccount(world);
  for (const person of people) seedMember(world, person, password);
  castRoles(world);
}
