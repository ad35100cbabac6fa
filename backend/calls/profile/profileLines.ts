import type {
  AboutDetailKey,
  PersonalInformationKey,
  ProfileRecord,
} from '../../../src/api/records';
import { ageOf, answerText, districtOf, isHidden } from '../../world/facts/answers';
import { zodiacOf } from '../../world/facts/zodiac';
import { inLanguage } from '../../world/language';
import type { Member } from '../../world/world';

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

/** `liked` names the lines that the viewer wrote to the member about. */
export function informationOf(
  viewer: Member,
  member: Member,
  liked: Set<unknown>,
): ProfileRecord['personal_information'] {
  const line = (key: PersonalInformationKey, value: string) => ({
    value,
    is_liked: liked.has(key),
  });
  const lines = Object.fromEntries(
    Object.entries(informationFields).map(([key, field]) => [
      key,
      line(
        key as PersonalInformationKey,
        isHidden(member, field) ? '' : answerText(viewer, member, field),
      ),
    ]),
  ) as Record<keyof typeof informationFields, ReturnType<typeof line>>;
  const { key, text } = zodiacOf(member);
  return {
    name: line('name', member.name),
    age: line('age', String(ageOf(member))),
    location: line('location', locationOf(member)),
    zodiac: line('zodiac', key && `${inLanguage(viewer.language, text)}_${key}`),
    ...lines,
  };
}

export function detailsOf(
  viewer: Member,
  member: Member,
  liked: Set<unknown>,
): ProfileRecord['about_detail'] {
  return Object.fromEntries(
    Object.entries(detailFields).map(([key, field]) => [
      key,
      {
        value: String(member.answers[field] ?? ''),
        // A quote names the long texts by their question, the others by their line.
        is_liked: liked.has(key) || liked.has(field),
        is_locked: field.startsWith('aboutdetail_') && viewer !== member && !viewer.answers[field],
      },
    ]),
  ) as ProfileRecord['about_detail'];
}
