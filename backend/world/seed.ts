import { addMessage, beginTalk } from '../calls/messages/conversations';
import { addPost } from '../calls/news/feed';
import { hairColorAnswer } from '../drawing/portraits';
import { inLanguage } from './language';
import { finishedMembers, newMember, serviceAccountId } from './members';
import { type Person, people } from './people';
import { districtNamed, findDistrict } from './places';
import { aboutDetailQuestions } from './questions/aboutDetail';
import { characterQuestions } from './questions/character';
import { detailAnswers, longTalk, longTalkEnd, statuses, talks } from './talks';
import { minute } from './times';
import {
  type Answers,
  type Conversation,
  type LinkKind,
  type Member,
  now,
  type Publish,
  World,
} from './world';

/** Every seeded member logs in with it. */
export const seedPassword = 'velvano123';

const hour = 60 * minute;

/** The same "random" numbers each time, so that every start shows the same members. */
function dice(seed: number) {
  let state = seed;
  return (sides: number) => {
    state = (state * 1_103_515_245 + 12_345) % 2_147_483_648;
    return Math.floor((state / 2_147_483_648) * sides);
  };
}

function answersOf(person: Person): Answers {
  const roll = dice(person.id);
  const [year, month, date] = person.born;
  const isMan = person.gender === 0;
  const district = districtNamed(person.district);
  // Those of the eldest have moved out.
  const hasChildrenAtHome = person.children > 0 && year > 1975;
  const answers: Answers = {
    birthday_day: date,
    birthday_month: month,
    birthday_year: year,
    district_id: district,
    city_id: findDistrict(district)?.city_id ?? 0,
    country_id: findDistrict(district)?.country_id ?? 0,
    maritalstatus: person.maritalStatus,
    havechildren: person.children > 0 ? 2 : 1,
    occupation_id: person.occupation,
    income: 2 + roll(4),
    income_hidden: roll(3) === 0 ? 1 : 0,
    hobbies: person.hobbies,
    aboutyourself: person.about,
    lookingfor: person.lookingFor,
    wantchildren: 1 + roll(3),
    height: (isMan ? 172 : 158) + roll(18),
    weight: (isMan ? 68 : 50) + roll(22),
    weight_hidden: 1,
    eyecolor: 1,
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
  if (person.children > 0) {
    answers.numberofchildren = person.children;
    answers.livewithchildren = hasChildrenAtHome ? 1 : 0;
  }
  for (const { field } of aboutDetailQuestions) {
    const choices = detailAnswers[field] ?? [];
    // Some stay open: a profile that is full to the last line looks made up.
    const choice = choices[roll(choices.length + 1)];
    if (choice) answers[field] = choice;
  }
  // Mehmet has the questions about his character still before him.
  if (person.id !== 1002) for (const { field } of characterQuestions) answers[field] = 1 + roll(2);
  return answers;
}

function addPerson(world: World, person: Person) {
  const member = newMember(world, person.id);
  const roll = dice(person.id * 7);
  Object.assign(member, {
    email: `m${person.id}@example.test`,
    isEmailVerified: true,
    phone: `+90555000${person.id}`,
    password: seedPassword,
    facebookUserId: `facebook-${person.id}`,
    appleUserId: `apple-${person.id}`,
    name: person.name,
    gender: person.gender,
    answers: answersOf(person),
    registration: 'done',
    lastActiveAt: now() - roll(3) * roll(4) * roll(12) * 20 * minute,
    messagesSent: 5 + roll(40),
    profilesVisited: 20 + roll(80),
    photosUploaded: 3,
    winksSent: roll(12),
  } satisfies Partial<Member>);
  for (let number = 1; number <= 3 + (person.id % 2); number += 1)
    member.pictures.push({
      id: person.id * 10 + number,
      file: `${person.id}-${number}.svg`,
      caption: '',
      approval: 'approved',
    });
  member.profilePictureId = person.id * 10 + 1;
}

/** The members with a special part, who come first. */
function castRoles(world: World) {
  const role = (id: number, part: Partial<Member>) =>
    Object.assign(world.members.get(id) ?? {}, part);
  role(1003, { language: 'english' });
  role(1004, { language: 'german' });
  role(1005, {
    registration: 'district_id',
    answers: { birthday_day: 2, birthday_month: 10, birthday_year: 1996 },
    pictures: [],
    profilePictureId: 0,
  });
  role(1006, { abTest: 'swipe:noSwipe' });
  role(1007, { abTest: 'swipe:homeFeed' });
  role(1008, { isDeveloper: true });
}

function addServiceAccount(world: World) {
  const account = newMember(world, serviceAccountId);
  Object.assign(account, {
    email: 'destek@example.test',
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

/** Adds a thread whose last message is `age` old; lines begin with ">" or "<". */
function addTalk(
  world: World,
  beginner: Member,
  other: Member,
  lines: string[],
  age: number,
  step = 7 * minute,
): Conversation {
  const talk = beginTalk(world, beginner, other);
  const start = now() - age - lines.length * step;
  lines.forEach((line, index) => {
    const [sender, receiver] = line.startsWith('>') ? [beginner, other] : [other, beginner];
    const at = start + (index + 1) * step;
    sender.lastActiveAt = Math.max(sender.lastActiveAt, at);
    addMessage(world, talk, sender, receiver, { at, text: line.slice(1), isRead: true });
  });
  return talk;
}

/** Marks the last messages unread, those of one sender only. */
function leaveUnread(conversation: Conversation, count: number) {
  const last = conversation.messages.at(-1);
  for (const message of conversation.messages.slice(-count))
    if (message.senderId === last?.senderId) message.isRead = false;
}

/** As the app writes it when a member answers something on a profile. */
const quote = {
  quoteVersion: 2,
  quoteType: 'profileHobbies',
  avatarUrl: '',
  quotedImageUrl: '',
  quotedText: 'Kitap okumak',
  quotedTitleKeyword: 'hobbies',
  quotedIconKeyword: 'hobby_book_reading',
  quotedIconBackgroundColors: [],
};

function addConversations(world: World) {
  const members = finishedMembers(world);
  const women = members.filter(({ gender }) => gender === 1);
  const men = members.filter(({ gender }) => gender === 0);
  const roll = dice(5);
  women.forEach((woman, place) => {
    // The first woman has a full inbox, the others a few conversations.
    const suitors = men.filter(
      (man) =>
        Math.abs(Number(man.answers.birthday_year) - Number(woman.answers.birthday_year)) < 9 &&
        !(woman.id === 1001 && man.id === 1040),
    );
    const partners =
      place === 0
        ? suitors.slice(0, 14)
        : new Set([0, 5, 11].map((step) => suitors[(place + step) % suitors.length]));
    [...partners].forEach((man, index) => {
      if (!man) return;
      const talk = talks[(place + index) % talks.length] ?? [];
      const [beginner, other] = (place + index) % 3 === 0 ? [woman, man] : [man, woman];
      const age = index * (9 + roll(9)) * hour + roll(50) * minute;
      const conversation = addTalk(world, beginner, other, talk, age);
      if (index < 3 && conversation.messages.length > 1) leaveUnread(conversation, 1 + roll(2));
      if (place === 0 && index === 12) conversation.archivedBy.add(woman.id);
    });
  });
}

function addLongTalk(world: World) {
  const elif = world.members.get(1001);
  const ahmet = world.members.get(1040);
  if (!elif || !ahmet) return;
  const lines: string[] = [];
  const endsAt = 1_000 - longTalkEnd.length;
  for (let index = 0; lines.length < endsAt; index += 1)
    lines.push(...(longTalk[(index * 7) % longTalk.length] ?? []));
  lines.splice(endsAt, lines.length, ...longTalkEnd);
  const talk = addTalk(world, elif, ahmet, lines, 25 * minute, 130 * minute);
  // What a conversation can hold besides plain texts, near its end.
  const [superlike, photo, quoting] = talk.messages.slice(endsAt);
  if (superlike) superlike.isSuperlike = true;
  if (photo)
    Object.assign(photo, {
      type: 'photo',
      text: '',
      picture: { id: world.nextId(), file: `${photo.senderId}-2.svg`, isActive: true },
    });
  if (quoting) Object.assign(quoting, { type: 'quote', quote: JSON.stringify(quote) });
}

/** Every member has a letter from the service. */
function addWelcomes(world: World) {
  const account = world.members.get(serviceAccountId);
  for (const member of finishedMembers(world))
    if (account)
      addTalk(
        world,
        account,
        member,
        [
          `>${inLanguage(member.language, [
            `Merhaba ${member.name}, Velvano’ya hoş geldin! Profiline kendini anlatan birkaç cümle eklersen doğru kişiler seni daha kolay bulur. Bir sorunun olursa bize buradan yazabilirsin.`,
            `Hello ${member.name}, welcome to Velvano! A few honest sentences in your profile help the right people find you. If you have a question, just write to us here.`,
            `Hallo ${member.name}, willkommen bei Velvano! Mit ein paar ehrlichen Sätzen in Ihrem Profil werden Sie leichter von den richtigen Menschen gefunden. Wenn Sie eine Frage haben, schreiben Sie uns einfach hier.`,
          ])}`,
        ],
        (12 * 24 + (member.id % 9)) * hour,
      );
}

function addLinks(world: World) {
  const members = finishedMembers(world);
  const roll = dice(11);
  const shares: [kind: LinkKind, share: number][] = [
    ['visit', 9],
    ['wink', 4],
    ['favorite', 4],
    ['like', 6],
  ];
  for (const to of members) {
    const others = members.filter(({ gender }) => gender !== to.gender);
    for (const [kind, share] of shares) {
      const start = roll(others.length);
      for (let index = 0; index < share; index += 1) {
        const from = others[(start + index * 5) % others.length];
        if (!from) continue;
        const age = index * (2 + roll(10)) * hour + roll(55) * minute;
        world.link(kind, from.id, to.id, {
          at: now() - age,
          isSeen: index > 1,
          count: 1 + roll(3),
          isSuper: kind === 'like' && index === 1,
        });
      }
    }
    const year = Number(to.answers.birthday_year);
    others
      .filter(({ answers }) => Math.abs(Number(answers.birthday_year) - year) < 9)
      .slice(0, 14)
      .forEach((other, index) => {
        const at = now() - (index + 1) * 5 * hour;
        world.link('suggestion', to.id, other.id, { at, isSeen: index > 2 });
      });
  }
  // Who liked each other is a match.
  for (const one of members)
    for (const { from } of world.linksTo('like', one.id))
      if (one.id < from && world.findLink('like', one.id, from)) {
        const at = now() - roll(90) * hour;
        world.link('match', one.id, from, { at, isSeen: roll(2) === 0 });
        world.link('match', from, one.id, { at, isSeen: roll(2) === 0 });
      }
}

function addNotifications(world: World) {
  const types: [kind: LinkKind, type: string][] = [
    ['visit', 'ntf_new_visit'],
    ['wink', 'ntf_new_wink'],
    ['favorite', 'ntf_new_favorite'],
    ['like', 'ntf_new_like'],
  ];
  for (const { id } of world.members.values())
    for (const [kind, type] of types)
      for (const { from, at, isSeen } of world.linksTo(kind, id))
        world.notifications.push({
          id: 0,
          userId: id,
          senderId: from,
          type,
          at,
          isShown: isSeen,
        });
  world.notifications.sort((one, other) => one.at - other.at);
  for (const notification of world.notifications) notification.id = world.nextId();
}

function addPosts(world: World) {
  const members = finishedMembers(world);
  const roll = dice(23);
  for (let index = 63; index >= 0; index -= 1) {
    const member = members[(index * 11) % members.length];
    const type = ([11, 9, 10, 9] as const)[index % 4];
    if (!member || !type) continue;
    const texts = {
      9: '',
      10: String(member.answers.aboutyourself),
      11: statuses[index % statuses.length] ?? '',
    };
    const picture = member.pictures[1 + (index % 2)];
    addPost(world, member, {
      type,
      at: now() - (index * 95 + roll(60)) * minute,
      pictureIds: type === 9 && picture ? [picture.id] : [],
      fieldName: type === 10 ? 'aboutyourself' : '',
      value: texts[type],
      isBoost: index % 17 === 5,
      likedBy: new Set(members.filter(() => roll(9) === 0).map(({ id }) => id)),
    });
  }
}

export function createWorld(publish: Publish): World {
  const world = new World(publish);
  addServiceAccount(world);
  for (const person of people) addPerson(world, person);
  castRoles(world);
  addConversations(world);
  addLongTalk(world);
  addWelcomes(world);
  addLinks(world);
  addNotifications(world);
  addPosts(world);
  return world;
}
