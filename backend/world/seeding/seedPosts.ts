/*
 * Writes 64 posts by the first members, from the oldest to the newest, so that ids can rise with
 * time. Type 11 carries a text, 9 photos and 10 changed answers.
 */
import { minute } from '../facts/times';
import { addPost } from '../posts';
import { type Answers, type Member, now, type World } from '../world';
import { statuses } from '../writings/notes';
import { dice } from './dice';
import { firstMembers } from './seedMembers';

/** Pieces of a profile that members changed lately; some changed several at once. */
const changedFields = [
  ['aboutyourself'],
  ['occupation_id'],
  ['lookingfor', 'hobbies'],
  ['eyecolor'],
  ['height', 'weightdescription', 'style'],
];

function changesOf({ answers }: Member, turn: number): Answers {
  // Type 10 comes at index 2, 6, 10 and so on; dropping two bits makes that 0, 1, 2, which walks
  // through the field groups in turn.
  const fields = changedFields[(turn >> 2) % changedFields.length] ?? [];
  return Object.fromEntries(fields.map((field) => [field, answers[field] ?? '']));
}

export function seedPosts(world: World) {
  const members = firstMembers(world);
  const roll = dice(23);
  for (let index = 63; index >= 0; index -= 1) {
    const member = members[(index * 11) % members.length];
    const type = ([11, 9, 10, 9] as const)[index % 4];
    if (!member || !type) continue;
    // Every third time several photos at once.
    const pictures = member.pictures.slice(1, index % 3 === 0 ? 4 : 2);
    // Posts lie 95 minutes apart and the roll adds at most 59, so their order in time holds.
    addPost(world, member, {
      type,
      at: now() - (index * 95 + roll(60)) * minute,
      pictureIds: type === 9 ? pictures.map(({ id }) => id) : [],
      text: type === 11 ? (statuses[index % statuses.length] ?? '') : '',
      changes: type === 10 ? changesOf(member, index) : {},
      isBoost: index % 17 === 5,
      likedBy: new Set(members.filter(() => roll(9) === 0).map(({ id }) => id)),
    });
  }
}
