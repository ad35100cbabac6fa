import type { Text } from '../language';
import type { Member } from '../world';

export type Sign = {
  key: string;
  text: Text /** Fire, earth, air, water: 0 to 3. */;
  element: number;
};

/** From the beginning of spring on, with the last day of each sign as month and day. */
const signs: (Sign & { until: number })[] = (
  [
    [419, 'aries', 'Koç', 'Aries', 'Widder'],
    [520, 'taurus', 'Boğa', 'Taurus', 'Stier'],
    [620, 'gemini', 'İkizler', 'Gemini', 'Zwillinge'],
    [722, 'cancer', 'Yengeç', 'Cancer', 'Krebs'],
    [822, 'leo', 'Aslan', 'Leo', 'Löwe'],
    [922, 'virgo', 'Başak', 'Virgo', 'Jungfrau'],
    [1022, 'libra', 'Terazi', 'Libra', 'Waage'],
    [1121, 'scorpio', 'Akrep', 'Scorpio', 'Skorpion'],
    [1221, 'sagittarius', 'Yay', 'Sagittarius', 'Schütze'],
    [119, 'capricorn', 'Oğlak', 'Capricorn', 'Steinbock'],
    [218, 'aquarius', 'Kova', 'Aquarius', 'Wassermann'],
    [320, 'pisces', 'Balık', 'Pisces', 'Fische'],
  ] as const
).map(([until, key, ...text], index) => ({ until, key, text, element: index % 4 }));

const unknown: Sign = { key: '', text: ['', '', ''], element: 0 };

/** The sign that a member is born under. */
export function zodiacOf({ answers }: Member): Sign {
  if (answers.birthday_day === undefined) return unknown;
  const day = (Number(answers.birthday_month) + 1) * 100 + Number(answers.birthday_day);
  const byDate = signs.toSorted((one, other) => one.until - other.until);
  // After the last one ends, the year closes with the one that the next year begins with.
  return byDate.find(({ until }) => day <= until) ?? byDate[0] ?? unknown;
}

/** The sign that the moon stood in on a member's day of birth, near enough by its mean motion. */
export function moonSignOf({ answers }: Member): Sign {
  if (answers.birthday_day === undefined) return unknown;
  const [year, month, day] = [
    answers.birthday_year,
    answers.birthday_month,
    answers.birthday_day,
  ].map(Number);
  const days = (Date.UTC(year ?? 0, month, day, 12) - Date.UTC(2000, 0, 1, 12)) / 86_400_000;
  const degrees = (((218.316 + 13.176396 * days) % 360) + 360) % 360;
  return signs[Math.floor(degrees / 30)] ?? unknown;
}
