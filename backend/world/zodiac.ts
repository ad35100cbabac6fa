import type { Text } from './language';
import type { Member } from './world';

const zodiac: [until: number, key: string, text: Text][] = [
  [119, 'capricorn', ['Oğlak', 'Capricorn', 'Steinbock']],
  [218, 'aquarius', ['Kova', 'Aquarius', 'Wassermann']],
  [320, 'pisces', ['Balık', 'Pisces', 'Fische']],
  [419, 'aries', ['Koç', 'Aries', 'Widder']],
  [520, 'taurus', ['Boğa', 'Taurus', 'Stier']],
  [620, 'gemini', ['İkizler', 'Gemini', 'Zwillinge']],
  [722, 'cancer', ['Yengeç', 'Cancer', 'Krebs']],
  [822, 'leo', ['Aslan', 'Leo', 'Löwe']],
  [922, 'virgo', ['Başak', 'Virgo', 'Jungfrau']],
  [1022, 'libra', ['Terazi', 'Libra', 'Waage']],
  [1121, 'scorpio', ['Akrep', 'Scorpio', 'Skorpion']],
  [1221, 'sagittarius', ['Yay', 'Sagittarius', 'Schütze']],
  [1231, 'capricorn', ['Oğlak', 'Capricorn', 'Steinbock']],
];

export function zodiacOf({ answers }: Member): { key: string; text: Text } {
  const day = (Number(answers.birthday_month) + 1) * 100 + Number(answers.birthday_day);
  const sign = zodiac.find(([until]) => day <= until);
  return sign ? { key: sign[1], text: sign[2] } : { key: '', text: ['', '', ''] };
}
