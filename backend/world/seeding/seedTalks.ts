/*
 * Seeds conversations out of written scripts. Women are paired with men of similar age, and one
 * pair gets a talk of a thousand messages that ends with special kinds. Both go through addTalk,
 * which dates the lines backwards from the age of the last one.
 */
import { addMessage, beginTalk } from '../conversations';
import { minute } from '../facts/times';
import { type Conversation, type Member, now, type World } from '../world';
import { longTalk, longTalkEnd } from '../writings/longTalk';
import { talks } from '../writings/talks';
import { dice } from './dice';
import { firstMembers } from './seedMembers';

const hour = 60 * minute;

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
  // Lands the last line exactly at the given age: three lines, 7 minutes apart and an hour old,
  // are 74, 67 and 60 minutes old.
  const start = now() - age - lines.length * step;
  lines.forEach((line, index) => {
    const [sender, receiver] = line.startsWith('>') ? [beginner, other] : [other, beginner];
    const at = start + (index + 1) * step;
    // Keeps members from having written after they were last active.
    sender.lastActiveAt = Math.max(sender.lastActiveAt, at);
    addMessage(world, talk, sender, receiver, { at, text: line.slice(1), isRead: true });
  });
  return talk;
}

/** Marks the last messages unread, those of one sender only. */
function leaveUnread(conversation: Conversation, count: number) {
  const last = conversation.messages.at(-1);
  // If the last two come from different senders, a count of 2 still leaves only one unread.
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

/** The inboxes of the first members. */
export function seedConversations(world: World) {
  const members = firstMembers(world);
  const women = members.filter(({ gender }) => gender === 1);
  const men = members.filter(({ gender }) => gender === 0);
  const roll = dice(5);
  // The pair 1001 and 1040 is left out here because seedLongTalk begins their conversation.
  women.forEach((woman, place) => {
    // The first woman has a full inbox, the others a few conversations.
    const suitors = men.filter(
      (man) =>
        Math.abs(Number(man.answers.birthday_year) - Number(woman.answers.birthday_year)) < 9 &&
        !(woman.id === 1001 && man.id === 1040),
    );
    // The set drops partners met twice: among five suitors, steps 0 and 5 pick the same man.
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

export function seedLongTalk(world: World) {
  const elif = world.members.get(1001);
  const ahmet = world.members.get(1040);
  if (!elif || !ahmet) return;
  const lines: string[] = [];
  const endsAt = 1_000 - longTalkEnd.length;
  // Ends only if longTalk has blocks with lines in them. The last block may overshoot, and the
  // splice below cuts that off, so the total is exactly 1,000.
  for (let index = 0; lines.length < endsAt; index += 1)
    lines.push(...(longTalk[(index * 7) % longTalk.length] ?? []));
  lines.splice(endsAt, lines.length, ...longTalkEnd);
  // At 130 minutes a line, the talk reaches back about 90 days.
  const talk = addTalk(world, elif, ahmet, lines, 25 * minute, 130 * minute);
  // What a conversation can hold besides plain texts, near its end.
  const [superlike, photo, quoting] = talk.messages.slice(endsAt);
  // Relies on the first three lines of longTalkEnd being written for a superlike, a photo and a
  // quote, in that order.
  if (superlike) superlike.isSuperlike = true;
  if (photo)
    Object.assign(photo, {
      type: 'photo',
      text: '',
      picture: { id: world.nextId(), file: `${photo.senderId}-2.svg`, isActive: true },
    });
  if (quoting) Object.assign(quoting, { type: 'quote', quote: JSON.stringify(quote) });
}
