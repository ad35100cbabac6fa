/*
 * Works out how well two members go together, as four partial scores with a total, and builds the
 * detailed record with texts and scales. Answers to list questions feed the hobby and lifestyle
 * scores, leanings on the character axes feed the character score, and the signs feed the last
 * one. Inside the scores -1 stands for unknown; the total leaves it out and the detailed record
 * shows it as 0. Texts come out in the viewer's language, also where the two members swap places.
 */
import type {
  HarmonyParagraph,
  HarmonyRecord,
  HarmonyScale,
  HarmonyTraits,
  ProfileHarmony,
  TraitItem,
} from '../../../src/api/records';
import { ageOf } from '../../world/facts/answers';
import { moonSignOf, type Sign, zodiacOf } from '../../world/facts/zodiac';
import { inLanguage, noText } from '../../world/language';
import { portraitUrl } from '../../world/members';
import type { CharacterAxis } from '../../world/questions/character';
import { findQuestion } from '../../world/questions/questions';
import type { Member } from '../../world/world';
import { characterTexts, zodiacTexts } from './harmonyTexts';
import { characterAxes, hasPersonalityReport, leaning } from './personality';

type TraitField = 'hobbies' | 'life_types' | 'character_general';

/**
 * An unanswered question, or an answer that is no list, counts as nothing chosen.
 */
const chosen = ({ answers }: Member, field: string): unknown[] => {
  const answer = answers[field];
  return Array.isArray(answer) ? answer : [];
};

/** What a member chose in a list, marked where the viewer chose it too. */
export function traitsOf(
  viewer: Member,
  member: Member,
  field: TraitField,
  language = viewer.language,
): TraitItem[] {
  const mine = chosen(viewer, field);
  const options = findQuestion(field)?.options ?? [];
  // Walking the options keeps the question's own order, whatever order the member chose in, and
  // drops values that are no longer options.
  return options
    .filter(({ value }) => chosen(member, field).includes(value))
    .map(({ value, text, icon }) => ({
      key: icon,
      value: inLanguage(language, text),
      is_mutual: mine.includes(value),
    }));
}

/**
 * Gives 48 to 98 for lists without duplicates, or -1 if either member chose nothing. With 3 and 5
 * choices of which 2 are shared, it is 48 + round(100 / 3) = 81. Dividing by the shorter list
 * means that a member with few choices is not marked down for the other's many.
 */
function sharedScore(viewer: Member, member: Member, fields: TraitField[]): number {
  // The field goes in front of the value so that equal values from two different lists don't count
  // as shared.
  const [mine, theirs] = [viewer, member].map((one) =>
    fields.flatMap((field) => chosen(one, field).map((value) => `${field} ${value}`)),
  );
  if (!mine?.length || !theirs?.length) return -1;
  const shared = theirs.filter((trait) => mine.includes(trait)).length;
  return 48 + Math.round((50 * shared) / Math.min(mine.length, theirs.length));
}

/** How far apart two stand on each axis on which both have a place, the closest first. */
function axisDistances(viewer: Member, member: Member) {
  return characterAxes
    .flatMap((axis) => {
      const [mine, theirs] = [leaning(viewer, axis), leaning(member, axis)];
      if (mine === undefined || theirs === undefined) return [];
      return [{ axis, distance: Math.abs(mine - theirs) }];
    })
    .sort((one, other) => one.distance - other.distance);
}

function characterScore(viewer: Member, member: Member): number {
  // Without this check, two members with no answers would have no distances, a sum of 0 and so the
  // best score, 98.
  if (!hasPersonalityReport(viewer) || !hasPersonalityReport(member)) return -1;
  const distance = axisDistances(viewer, member).reduce((sum, axis) => sum + axis.distance, 0);
  // Leanings run from 10 to 90, so an axis adds at most 80. Distances of 40, 0, 20 and 20 add up
  // to 80 and give 98 - 13 = 85; four times 80 gives the lowest score, 45.
  return 98 - Math.round(distance / 6);
}

function zodiacScore(viewer: Member, member: Member): number {
  // Sorting the keys makes the score the same whichever of the two is looking.
  const [mine, theirs] = [zodiacOf(viewer).key, zodiacOf(member).key].sort();
  const mixed = [...`${mine}${theirs}`].reduce((sum, letter) => sum * 7 + letter.charCodeAt(0), 3);
  // The remainder is 0 to 52, so the score is 45 to 97 and stays the same for a given pair of
  // signs.
  return 45 + (mixed % 53);
}

export function harmonyOf(viewer: Member, member: Member): ProfileHarmony {
  const scores = {
    character: characterScore(viewer, member),
    hobby: sharedScore(viewer, member, ['hobbies']),
    lifestyle: sharedScore(viewer, member, ['life_types', 'character_general']),
    zodiac: zodiacScore(viewer, member),
  };
  // The zodiac score is never negative, so at least one score is left and the division below can't
  // be by zero. With -1, 81, 60 and 70 the total is round(211 / 3) = 70.
  const known = Object.values(scores).filter((score) => score >= 0);
  const total = Math.round(known.reduce((sum, score) => sum + score, 0) / known.length);
  return { total, ...scores, is_perfect_match: total >= 80 };
}

/**
 * Splits one list into three groups. Swapping the members gives the viewer's own choices, and the
 * language must then be passed along, as it would otherwise default to the other member's.
 */
function traitsOfBoth(viewer: Member, member: Member, field: TraitField): HarmonyTraits {
  const theirs = traitsOf(viewer, member, field);
  return {
    shared: theirs.filter((trait) => trait.is_mutual),
    theirs: theirs.filter((trait) => !trait.is_mutual),
    mine: traitsOf(member, viewer, field, viewer.language).filter((trait) => !trait.is_mutual),
  };
}

function zodiacParagraphs(viewer: Member, member: Member): HarmonyParagraph[] {
  // The distance serves as the index into a paragraph's texts: elements 0 and 3 pick the fourth
  // text.
  const apart = (mine: Sign, theirs: Sign) => Math.abs(mine.element - theirs.element);
  // For `both`, the sun of one is held against the moon of the other, both ways round, and the
  // closer pair counts.
  const distances = {
    sun: apart(zodiacOf(viewer), zodiacOf(member)),
    moon: apart(moonSignOf(viewer), moonSignOf(member)),
    both: Math.min(
      apart(zodiacOf(viewer), moonSignOf(member)),
      apart(zodiacOf(member), moonSignOf(viewer)),
    ),
  };
  return zodiacTexts.map(({ key, title, by, texts }) => ({
    key,
    title: inLanguage(viewer.language, title),
    content: inLanguage(viewer.language, texts[distances[by]] ?? noText),
  }));
}

function characterParagraphs(viewer: Member, member: Member): HarmonyParagraph[] {
  const distances = axisDistances(viewer, member);
  // With one known axis, both are that axis and both paragraphs are about it. Equal distances keep
  // the order of the axes: for e 20, s 40, t 0 and j 40, the closest is t and the furthest j.
  const [closest, furthest] = [distances[0], distances.at(-1)];
  if (!closest || !furthest) return [];
  return [
    { key: 'together', axis: closest.axis, ...characterTexts.together },
    { key: 'care', axis: furthest.axis, ...characterTexts.care },
  ].map(({ key, axis, title, texts }) => ({
    key,
    title: inLanguage(viewer.language, title),
    content: inLanguage(viewer.language, texts[axis]),
  }));
}

const atLeastNone = (score: number) => Math.max(score, 0);

export function harmonyRecord(viewer: Member, member: Member): HarmonyRecord {
  const { total, character, hobby, lifestyle, zodiac } = harmonyOf(viewer, member);
  const user = (one: Member) => ({
    thumbnail: portraitUrl(viewer, one, 140),
    name: one.name,
    age: String(ageOf(one)),
  });
  const signs = (one: Member) => ({
    sun: inLanguage(viewer.language, zodiacOf(one).text),
    moon: inLanguage(viewer.language, moonSignOf(one).text),
  });
  // Moves 10 to 90 onto a scale from -80 to 80 with 0 in the middle, so 70 becomes 40. Unknown
  // stays undefined, since 0 would claim a balanced member.
  const position = (one: Member, axis: CharacterAxis) => {
    const percentage = leaning(one, axis);
    return percentage === undefined ? undefined : (percentage - 50) * 2;
  };
  const scale = (axis: CharacterAxis): HarmonyScale => ({
    me: position(viewer, axis),
    them: position(member, axis),
  });
  return {
    summary: {
      zodiac: atLeastNone(zodiac),
      character: atLeastNone(character),
      hobby: atLeastNone(hobby),
      lifestyle: atLeastNone(lifestyle),
      total: atLeastNone(total),
    },
    users: { me: user(viewer), them: user(member) },
    zodiac: {
      me: signs(viewer),
      others: signs(member),
      paragraphs: zodiacParagraphs(viewer, member),
    },
    life_style: traitsOfBoth(viewer, member, 'character_general'),
    hobbies: traitsOfBoth(viewer, member, 'hobbies'),
    character: {
      social_relations: scale('e'),
      data_collection: scale('s'),
      decision_making: scale('t'),
      evaluation: scale('j'),
      paragraphs: characterParagraphs(viewer, member),
    },
  };
}
