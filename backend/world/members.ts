import type { AnswerValue, OnlineStatus } from '../../src/api/records';
import { findDistrict } from './places';
import {
  findQuestion,
  inLanguage,
  otherOccupation,
  registrationQuestions,
  type Text,
} from './questions';
import { type Member, now, type Picture, readList, secretText, type World } from './world';

export const serviceAccountId = 1;

export const minute = 60_000;

export function newMember(world: World, id: number): Member {
  const member: Member = {
    id,
    email: '',
    isEmailVerified: false,
    phone: '',
    password: '',
    resetCode: '',
    facebookUserId: '',
    appleUserId: '',
    facebookToken: '',
    instagramToken: '',
    language: 'turkish',
    name: '',
    gender: 1,
    answers: {},
    pictures: [],
    profilePictureId: 0,
    arrangement: '',
    registration: registrationQuestions[0]?.field ?? 'done',
    abTest: '',
    popupName: '',
    isDeveloper: false,
    superlikes: 3,
    boosts: 2,
    boostEndsAt: 0,
    isExtendedBoost: false,
    channel: `member-${secretText()}`,
    lastActiveAt: now(),
    origin: '',
    messagesSent: 0,
    profilesVisited: 0,
    photosUploaded: 0,
    winksSent: 0,
    swipeFilter: JSON.stringify([
      { field_name: 'age', type: 'range', min_value: 18, max_value: 99 },
      { field_name: 'distance', type: 'radio', value: -1 },
    ]),
    undoneId: 0,
    lastSearch: '[]',
    searchRecords: [],
    notificationSettings: {},
    lastList: [],
  };
  world.members.set(id, member);
  return member;
}

/** Everybody who has answered the questions, without the service's own account. */
export const finishedMembers = (world: World): Member[] =>
  [...world.members.values()].filter(
    ({ id, registration }) => id !== serviceAccountId && registration === 'done',
  );

/** What a member has connected or confirmed. */
export const badgesOf = ({ facebookToken, instagramToken, phone }: Member) => ({
  facebook: facebookToken !== '',
  instagram: instagramToken !== '',
  phone: phone !== '',
});

export function ageOf({ answers }: Member): number {
  const { birthday_year, birthday_month, birthday_day } = answers;
  if (birthday_year === undefined) return 0;
  const today = new Date(now());
  const hadBirthday =
    today >= new Date(today.getFullYear(), Number(birthday_month), Number(birthday_day));
  return today.getFullYear() - Number(birthday_year) - (hadBirthday ? 0 : 1);
}

export function onlineStatusOf(member: Member): OnlineStatus {
  const idle = now() - member.lastActiveAt;
  if (idle < 5 * minute) return 'online';
  return idle < 60 * minute ? 'recently_online' : 'offline';
}

export const districtOf = (member: Member) => findDistrict(Number(member.answers.district_id));

/** The member's answer to a choice in the viewer's language, or as it was typed. */
export function answerText(viewer: Member, member: Member, field: string): string {
  return answerTexts(viewer, member, field).join(', ');
}

export function answerTexts(viewer: Member, member: Member, field: string): string[] {
  const answer = member.answers[field];
  if (answer === undefined || answer === '') return [];
  if (field === 'occupation_id' && answer === otherOccupation)
    return [String(member.answers.occupation_detail ?? '')];
  const options = findQuestion(field)?.options ?? [];
  const values: AnswerValue[] = Array.isArray(answer) ? answer : [answer];
  return values.map((value) => {
    const option = options.find((entry) => entry.value === value);
    return option ? inLanguage(viewer.language, option.text) : String(value);
  });
}

export const isHidden = (member: Member, field: string) => member.answers[`${field}_hidden`] === 1;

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

/** In the order that the member arranged them, the rest behind. */
export function arrangedPictures(member: Member): Picture[] {
  const order = readList(member.arrangement);
  const placeOf = ({ id }: Picture) => (order.includes(id) ? order.indexOf(id) : order.length);
  return [...member.pictures].sort((one, other) => placeOf(one) - placeOf(other));
}

/** A picture that waits for its approval is seen by its owner alone. */
export const picturesFor = (viewer: Member, member: Member): Picture[] =>
  arrangedPictures(member).filter(
    ({ approval }) =>
      approval === 'approved' || (approval === 'waiting_approval' && viewer === member),
  );

type PictureSize = 70 | 140 | 390 | 780;

export const pictureUrl = (viewer: Member, file: string, size: PictureSize) =>
  `${viewer.origin}/pictures/${size}/${file}`;

/** The member's main picture, or the silhouette. */
export function portraitUrl(viewer: Member, member: Member, size: PictureSize): string {
  const shown = picturesFor(viewer, member);
  const picture = shown.find(({ id }) => id === member.profilePictureId) ?? shown[0];
  if (picture) return pictureUrl(viewer, picture.file, size);
  return `${viewer.origin}/i/siluet/${member.gender === 0 ? 'male' : 'female'}_anonymous_70px.png`;
}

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
  const filled = filledFields.filter((field) => {
    const answer = member.answers[field];
    return Array.isArray(answer) ? answer.length > 0 : answer !== undefined && answer !== '';
  }).length;
  const withPicture = filled + (member.pictures.length > 0 ? 1 : 0);
  return Math.round((100 * withPicture) / (filledFields.length + 1));
}

/** Whether a member is still here and not blocked by the viewer. */
export const isShown = (world: World, viewer: Member, id: number) =>
  world.members.has(id) && !world.findLink('block', viewer.id, id);

export const isBlocked = (world: World, viewer: Member, other: Member) =>
  world.findLink('block', viewer.id, other.id) !== undefined;

/** "3 dk önce" and its like, for a moment in the past. */
export function prettyDate(viewer: Member, at: number): string {
  const minutes = Math.max(0, Math.floor((now() - at) / minute));
  if (minutes < 1) return inLanguage(viewer.language, ['az önce', 'just now', 'gerade eben']);
  const days = Math.floor(minutes / 60 / 24);
  const [count, unit]: [number, Text] =
    minutes < 60
      ? [minutes, ['dk önce', 'min ago', 'Min.']]
      : minutes < 24 * 60
        ? [Math.floor(minutes / 60), ['saat önce', 'h ago', 'Std.']]
        : [days, ['gün önce', 'd ago', days === 1 ? 'Tag' : 'Tagen']];
  const text = `${count} ${inLanguage(viewer.language, unit)}`;
  return viewer.language === 'german' ? `vor ${text}` : text;
}

const locales = { turkish: 'tr-TR', english: 'en-GB', german: 'de-DE' } as const;

/** The time today, else the day: how an inbox labels its rows. */
export function shortDate(viewer: Member, at: number): string {
  const moment = new Date(at);
  const locale = locales[viewer.language];
  if (moment.toDateString() === new Date(now()).toDateString())
    return moment.toLocaleTimeString(locale, { hour: '2-digit', minute: '2-digit' });
  return moment.toLocaleDateString(locale, { day: 'numeric', month: 'short' });
}

export function lastActivityText(viewer: Member, member: Member): string {
  if (onlineStatusOf(member) === 'online')
    return inLanguage(viewer.language, ['Çevrimiçi', 'Online', 'Online']);
  const ago = prettyDate(viewer, member.lastActiveAt);
  return inLanguage(viewer.language, [`${ago} aktifti`, `Active ${ago}`, `${ago} aktiv`]);
}
