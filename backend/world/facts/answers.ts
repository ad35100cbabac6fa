/*
 * Turns a member's raw answers into what others read: age, district, texts in the reader's
 * language and how full the profile is. Answers are looked up by field name, and options come from
 * the question catalogue.
 */
import type { AnswerValue } from '../../../src/api/records';
import { inLanguage } from '../language';
import { findQuestion } from '../questions/questions';
import { otherOccupation } from '../questions/signUp';
import { type Member, now } from '../world';
import { findDistrict } from './places';

/**
 * Gives 0 when no birth year is known.
 */
export function ageOf({ answers }: Member): number {
  const { birthday_year, birthday_month, birthday_day } = answers;
  if (birthday_year === undefined) return 0;
  const today = new Date(now());
  // Months count from zero. Born on 15 June 1990 (month 5), a member is 2025 - 1990 - 1 = 34 on 14
  // June 2025 and 35 a day later.
  const hadBirthday =
    today >= new Date(today.getFullYear(), Number(birthday_month), Number(birthday_day));
  return today.getFullYear() - Number(birthday_year) - (hadBirthday ? 0 : 1);
}

/**
 * Without a district the id becomes NaN, which no entry has, so the result is undefined.
 */
export const districtOf = (member: Member) => findDistrict(Number(member.answers.district_id));

/** Behind numbers that are read; where one is chosen, they stand alone. */
const units: Record<string, string> = { height: ' cm', weight: ' kg' };

/** An answer in the reader's language when it was chosen, as it was typed otherwise. */
export function answerTexts(
  { language }: Member,
  { answers }: Pick<Member, 'answers'>,
  field: string,
): string[] {
  const answer = answers[field];
  if (answer === undefined || answer === '') return [];
  // The catch-all occupation has no text of its own worth showing, so what the member typed stands
  // in.
  if (field === 'occupation_id' && answer === otherOccupation)
    return [String(answers.occupation_detail ?? '')];
  const options = findQuestion(field)?.options ?? [];
  const values: AnswerValue[] = Array.isArray(answer) ? answer : [answer];
  // A single answer was wrapped in a list, so both forms run through here. A height of 170 that
  // matches no option becomes '170 cm'.
  return values.map((value) => {
    const option = options.find((entry) => entry.value === value);
    return `${option ? inLanguage(language, option.text) : value}${units[field] ?? ''}`;
  });
}

export const answerText = (viewer: Member, member: Pick<Member, 'answers'>, field: string) =>
  answerTexts(viewer, member, field).join(', ');

/**
 * Looks for a companion answer, such as income_hidden beside income; only the number 1 hides.
 */
export const isHidden = (member: Member, field: string) => member.answers[`${field}_hidden`] === 1;

const filledFields = [
  'aboutyourself',
  'lookingfor',
  'maritalstatus',
  'havechildren',
  'occupation_id',
  'educationlevel',
  'height',
  'weight',
  'eyecolor',
  'haircolor',
  'smoker',
  'alcohol',
  'languages',
  'hobbies',
  'life_types',
  'character_general',
  'aboutdetail_music',
  'aboutdetail_book',
  'aboutdetail_holiday',
];

/** How complete the profile is, 0 to 100. */
export function fillPercentage(member: Member): number {
  // An empty list or an empty string counts as unfilled, but a 0 counts as an answer.
  const filled = filledFields.filter((field) => {
    const answer = member.answers[field];
    return Array.isArray(answer) ? answer.length > 0 : answer !== undefined && answer !== '';
  }).length;
  // A picture weighs as much as one field. With 19 fields that makes 20 parts of 5 percent: seven
  // fields and a picture give 40.
  const withPicture = filled + (member.pictures.length > 0 ? 1 : 0);
  return Math.round((100 * withPicture) / (filledFields.length + 1));
}
