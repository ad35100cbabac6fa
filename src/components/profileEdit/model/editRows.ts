/*
 * Builds the rows of the edit sections from the server's list of answered questions. Fixed lists
 * of field names decide which rows there are and in what order, whatever the order of the entries.
 * `personalInformationRows` leaves out a question without an entry, except for the location, while
 * `aboutTextRows` gives a row for each of its names. Both rely on `editRow` to look up an entry
 * and shape it.
 */
import { fitted } from '@/api/fitted';
import type { GeneralInformationItem } from '@/api/records';
import { Language, type TextKey } from '@/localization/Language';

/** One row of an edit section. */
export type EditAreaItem = {
  /** What the question is asked for by. */
  fieldName: string;
  title: string;
  placeholder: string;
  value: string[];
  /** The question has no answer yet. */
  showPlaceholder: boolean;
  /** "notset" where an answer can't be hidden. */
  hiddenStatus?: 'notset' | 'visible' | 'hidden';
};

type Entries = readonly GeneralInformationItem[];

const entryOf = (entries: Entries, name: string) =>
  entries.find(({ field_name }) => field_name === name);

export function editRow(entries: Entries, fieldName: string, placeholder: TextKey): EditAreaItem {
  const entry = entryOf(entries, fieldName);
  // Wrapping and flattening lets one value and a list pass alike: "a" becomes ["a"], and ["a",
  // "b"] stays as it is. Without an entry the result is [undefined].
  const value = fitted<string[]>([''], [entry?.value_list].flat());
  return {
    fieldName,
    title: entry?.title_text ?? '',
    placeholder: Language(placeholder),
    value,
    showPlaceholder: !value[0],
  };
}

/**
 * Only these rows pass on `is_hidden`; the other rows say "notset" whatever the entry holds.
 */
const canBeHidden = ['income', 'numberofchildren', 'weight', 'liveswith', 'own_house'];

/**
 * The order here is the order of the rows. Two names aren't looked up as they stand: "location"
 * takes its text from the caller, and "zodiac" reads the entry "zodiac_sign".
 */
const personalInformation = [
  'maritalstatus',
  'location',
  'zodiac',
  'occupation_id',
  'income',
  'havechildren',
  'numberofchildren',
  'livewithchildren',
  'wantchildren',
  'height',
  'weight',
  'eyecolor',
  'haircolor',
  'weightdescription',
  'style',
  'educationlevel',
  'currently_studying',
  'last_school_name',
  'languages',
  'smoker',
  'alcohol',
  'liveswith',
  'work_status',
  'work_position',
  'own_house',
];

/** The facts that the server asks for; it leaves out the questions that don't concern the member. */
export function personalInformationRows(entries: Entries, location: string): EditAreaItem[] {
  return personalInformation.flatMap((fieldName): EditAreaItem[] => {
    // This comes before the lookup, so the location has its row even when the entries don't
    // mention it.
    if (fieldName === 'location')
      return [
        {
          fieldName,
          title: Language('edit_title_location'),
          placeholder: Language('edit_placeholder_location'),
          value: [location],
          showPlaceholder: false,
          hiddenStatus: 'notset',
        },
      ];
    const isZodiac = fieldName === 'zodiac';
    const entry = entryOf(entries, isZodiac ? 'zodiac_sign' : fieldName);
    if (!entry) return [];
    // The spread comes first so that the fields after it win: the row is called "zodiac" again and
    // has its own title, though its value was read from "zodiac_sign".
    if (isZodiac)
      return [
        {
          ...editRow(entries, 'zodiac_sign', 'edit_placeholder_zodiac'),
          fieldName,
          title: Language('edit_title_zodiac'),
          showPlaceholder: false,
          hiddenStatus: 'notset',
        },
      ];
    // Only an exact `true` hides, so a missing flag counts as visible. With `is_hidden` true,
    // "income" gives "hidden", but "height" gives "notset".
    const hiddenStatus = entry.is_hidden === true ? 'hidden' : 'visible';
    return [
      {
        ...editRow(entries, fieldName, 'edit_placeholder_generic'),
        hiddenStatus: canBeHidden.includes(fieldName) ? hiddenStatus : 'notset',
      },
    ];
  });
}

/**
 * `as const` keeps the names as literal types, so the placeholder key made from each is an exact
 * key for the type checker and not just a string.
 */
const aboutTexts = [
  'aboutdetail_wantthreethings',
  'aboutdetail_donotwantthreethings',
  'aboutdetail_keepthreethings',
  'aboutdetail_animals',
  'aboutdetail_tv',
  'aboutdetail_music',
  'aboutdetail_movie',
  'aboutdetail_book',
  'aboutdetail_sports',
  'aboutdetail_holiday',
  'aboutdetail_foreigncountries',
  'aboutdetail_cooking',
  'aboutdetail_boardgames',
  'aboutdetail_cartoon',
] as const;

export const aboutTextRows = (entries: Entries): EditAreaItem[] =>
  aboutTexts.map((fieldName) => editRow(entries, fieldName, `edit_placeholder_${fieldName}`));
