import type { PersonalInformationKey } from '@/api/records';
import { Language } from '@/localization/Language';
import { personalInformationDrawings } from './drawings/personalInformation';
import { drawnTable, type FactDrawing, factTable } from './factTable';

const fieldKeys = [
  'location',
  'occupation',
  'income',
  'child',
  'number_of_child',
  'lives_with_child',
  'wants_child',
  'height',
  'weight',
  'eye_color',
  'hair_color',
  'physical_appearance',
  'dressing_style',
  'education',
  'is_studying',
  'last_school',
  'language',
  'smoking',
  'alcohol',
  'living_with',
  'working_status',
  'job_position',
  'owns_house',
  'disabilities',
] as const satisfies readonly PersonalInformationKey[];

/** What a profile shows, in its order. Name, age, marital status and sign stand elsewhere. */
export const PersonalInformationFields = fieldKeys.map((key) => ({
  key,
  /** In the member's language at the moment of reading. */
  get title() {
    return Language(`personal_information_${key}`);
  },
}));

/** The keys of profiles, then those that editing has for the same facts. */
const keysOfDrawing: Record<keyof typeof personalInformationDrawings, readonly string[]> = {
  location: ['location'],
  occupation: ['occupation', 'occupation_id'],
  income: ['income'],
  children: [
    'child',
    'number_of_child',
    'lives_with_child',
    'wants_child',
    'havechildren',
    'numberofchildren',
    'livewithchildren',
  ],
  wantsChildren: ['wantchildren'],
  height: ['height'],
  weight: ['weight'],
  eyeColor: ['eye_color', 'eyecolor'],
  hairColor: ['hair_color', 'haircolor'],
  physicalAppearance: ['physical_appearance', 'weightdescription'],
  dressingStyle: ['dressing_style', 'style'],
  education: ['education', 'educationlevel'],
  isStudying: ['is_studying', 'currently_studying'],
  lastSchool: ['last_school', 'last_school_name'],
  language: ['language', 'languages'],
  smoking: ['smoking', 'smoker'],
  alcohol: ['alcohol'],
  livingWith: ['living_with', 'liveswith'],
  workingStatus: ['working_status', 'work_status'],
  jobPosition: ['job_position', 'work_position'],
  ownsHouse: ['owns_house', 'own_house'],
  disabilities: ['disabilities'],
  maritalStatus: ['maritalstatus'],
  zodiac: ['zodiac'],
};

const drawings = drawnTable(personalInformationDrawings, { size: 20 });

export const PersonalInformationIcons = factTable(
  Object.fromEntries(
    Object.entries(keysOfDrawing).flatMap(([name, keys]) =>
      keys.map((key) => [key, drawings[name]]),
    ),
  ),
);

/** One field as a profile shows it. */
export type PersonalInformationItem = {
  fieldName: string;
  title: string;
  value: string | number;
  icon: FactDrawing | undefined;
  iconKeyword: string;
};

type Answers = Partial<Record<PersonalInformationKey, { value?: string | number | null } | null>>;

/** The answered fields in the profile's order, whatever the order of the record. */
export function GenerateArrayForPersonalInformation(
  personalInformation?: Answers | null,
): PersonalInformationItem[] {
  return PersonalInformationFields.flatMap(({ key, title }) => {
    const value = personalInformation?.[key]?.value ?? '';
    if (value === '') return [];
    return { fieldName: key, title, value, icon: PersonalInformationIcons[key], iconKeyword: key };
  });
}

/** Editing's names of the same facts have no title here. */
export function ReturnReadableStringForProfilePersonalInformationKey(key: string): string {
  return PersonalInformationFields.find((field) => field.key === key)?.title ?? '';
}
