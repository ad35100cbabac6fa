/*
 * Describes the search form and the rules that its criteria obey. Criteria travel as JSON text:
 * criteriaOf reads them, withFittingPlaces removes places that contradict each other, and
 * filterForm turns the viewer's stored search into a form with the current choices marked. The
 * search itself uses the same switches and ranges, so a change to them affects both what the form
 * offers and whom a search finds.
 */
import type { FilterAnswer, FilterForm, FilterVariable, Flag } from '../../../src/api/records';
import { citiesOf, countriesIn, districtsOf } from '../../world/facts/places';
import { onlineStatusOf } from '../../world/facts/times';
import { inLanguage, type Text } from '../../world/language';
import { findQuestion } from '../../world/questions/questions';
import { type Member, readList, type World } from '../../world/world';

/** One chosen filter, as the app writes it: numbers may come as texts. */
export type Criterion = {
  field_name: string;
  value?: unknown;
  min_value?: unknown;
  max_value?: unknown;
};

/**
 * Null entries and those without a textual field_name are dropped. Nothing else is checked, so the
 * values stay unknown and have to go through Number before they are compared.
 */
export const criteriaOf = (json: string | undefined) =>
  (readList(json) as Criterion[]).filter((entry) => typeof entry?.field_name === 'string');

/**
 * The form shows the name and text of each switch, the search runs its test. The suggestion link
 * is looked up from the viewer to the member, so the order of the two ids matters.
 */
export const switches: [
  name: string,
  text: Text,
  isFound: (member: Member, world: World, viewer: Member) => boolean,
][] = [
  [
    'show_matches',
    ['Yalnızca uygun üyeler', 'Only my matches', 'Nur Partnervorschläge'],
    ({ id }, world, viewer) => world.findLink('suggestion', viewer.id, id) !== undefined,
  ],
  [
    'show_users_with_pictures',
    ['Yalnızca fotoğraflı üyeler', 'Only members with photos', 'Nur Mitglieder mit Foto'],
    ({ pictures }) => pictures.length > 0,
  ],
  [
    'show_online_users',
    ['Yalnızca çevrimiçi üyeler', 'Only members who are online', 'Nur Mitglieder, die online sind'],
    (member) => onlineStatusOf(member) === 'online',
  ],
];

/**
 * The name ties several places together: it is the field_name of the criteria, the key in a
 * member's answers and, outside age and the places, the name by which findQuestion supplies the
 * options. Renaming it here alone would cut those ties.
 */
type Variable = { name: string; text: Text; type: FilterVariable['type'] };
type Category = { name: string; text: Text; variables: Variable[] };

const any: Text = ['Fark etmez', 'Any', 'Beliebig'];

/**
 * The form keeps this order. A variable of type range also needs an entry in ranges: without one
 * the form would show 0 to 100, and the search would compare single values instead of bounds.
 */
const categories: Category[] = [
  {
    name: 'basic_information',
    text: ['Temel bilgiler', 'Basics', 'Grunddaten'],
    variables: [
      { name: 'age', text: ['Yaş', 'Age', 'Alter'], type: 'range' },
      { name: 'country_id', text: ['Ülke', 'Country', 'Land'], type: 'country_id' },
      { name: 'city_id', text: ['Şehir', 'City', 'Stadt'], type: 'city_id' },
      { name: 'district_id', text: ['İlçe', 'District', 'Bezirk'], type: 'district_id' },
      {
        name: 'maritalstatus',
        text: ['Medeni durum', 'Marital Status', 'Familienstand'],
        type: 'multicheckbox',
      },
      { name: 'havechildren', text: ['Çocuk', 'Children', 'Kinder'], type: 'radio' },
    ],
  },
  {
    name: 'life_information',
    text: ['Yaşam', 'Lifestyle', 'Lebensstil'],
    variables: [
      {
        name: 'educationlevel',
        text: ['Eğitim', 'Education', 'Ausbildung'],
        type: 'multicheckbox',
      },
      { name: 'smoker', text: ['Sigara', 'Smoking', 'Rauchen'], type: 'radio' },
      { name: 'alcohol', text: ['Alkol', 'Alcohol', 'Alkohol'], type: 'radio' },
    ],
  },
  {
    name: 'appearance_information',
    text: ['Görünüm', 'Appearance', 'Aussehen'],
    variables: [
      { name: 'height', text: ['Boy', 'Height', 'Größe'], type: 'range' },
      { name: 'eyecolor', text: ['Göz rengi', 'Eye Color', 'Augenfarbe'], type: 'multicheckbox' },
    ],
  },
];

/**
 * Least and greatest value that the form offers. The keys also tell the search which fields to
 * compare by min_value and max_value.
 */
export const ranges: Record<string, [number, number]> = { age: [18, 99], height: [140, 210] };

/**
 * Gives -1 when nothing is chosen, and otherwise the field's first entry only. A value that isn't
 * numeric becomes NaN, which equals no id, so such a city counts as one outside the country.
 */
const chosenPlace = (criteria: Criterion[], field: string) =>
  Number(criteria.find(({ field_name }) => field_name === field)?.value ?? -1);

/** The places that a search can name: without a country, those of the viewer's own. */
function placesFor(viewer: Member, criteria: Criterion[]) {
  // A country of -1 means no choice, just like a missing one, so both lead to the viewer's own
  // country. The districts are narrowed to the chosen city and so depend on both choices above
  // them.
  const chosen = chosenPlace(criteria, 'country_id');
  const country = chosen === -1 ? Number(viewer.answers.country_id) : chosen;
  const city = chosenPlace(criteria, 'city_id');
  return {
    cities: citiesOf(country),
    districts: districtsOf(country).filter(({ city_id }) => city_id === city),
  };
}

/** A changed country drops a city outside it, a changed city its former district. */
export function withFittingPlaces(viewer: Member, criteria: Criterion[]): Criterion[] {
  // Removes each entry of the field and builds a new list, so the caller's criteria stay as they
  // were.
  const without = (field: string) => criteria.filter(({ field_name }) => field_name !== field);
  const { cities, districts } = placesFor(viewer, criteria);
  const city = chosenPlace(criteria, 'city_id');
  // The city must go before the district is judged, as the districts were picked by that city.
  // Take country 2 with city 7 of country 1: the first pass drops the city, and the second checks
  // the district with no city chosen. It can't recurse again, because the city is then -1.
  if (city !== -1 && !cities.some(({ city_id }) => city_id === city))
    return withFittingPlaces(viewer, without('city_id'));
  const district = chosenPlace(criteria, 'district_id');
  const isFitting =
    district === -1 || districts.some(({ district_id }) => district_id === district);
  return isFitting ? criteria : without('district_id');
}

/** Everything a choice offers, in the viewer's language; places depend on the place above them. */
function offered(viewer: Member, name: string, criteria: Criterion[]): [number, string][] {
  // Countries depend on no other choice and are answered before any places are gathered.
  if (name === 'country_id')
    return countriesIn(viewer.language).map(({ country_id, country_text }) => [
      country_id,
      country_text,
    ]);
  // The form takes its places from the same function that withFittingPlaces checks against, so a
  // city or district offered here also passes that check.
  const { cities, districts } = placesFor(viewer, criteria);
  if (name === 'city_id') return cities.map(({ city_id, city_text }) => [city_id, city_text]);
  if (name === 'district_id')
    return districts.map(({ district_id, district_text }) => [district_id, district_text]);
  // A name without a question offers nothing of its own, which leaves just the answer for any.
  const options = findQuestion(name)?.options ?? [];
  return options.map(({ value, text }) => [Number(value), inLanguage(viewer.language, text)]);
}

/**
 * The type decides the shape of the result: a range carries one pair of bounds and the two chosen
 * ends, a choice carries a list of answers that are each marked or not.
 */
function filterVariable(viewer: Member, variable: Variable, criteria: Criterion[]): FilterVariable {
  const { name, text, type } = variable;
  const chosen = criteria.filter(({ field_name }) => field_name === name);
  const common = {
    variable_name: name,
    variable_name_text: inLanguage(viewer.language, text),
  };
  if (type === 'range') {
    const [least, most] = ranges[name] ?? [0, 100];
    // Each end falls back separately: for age, a min_value of 30 without a max_value gives "30 -
    // 99".
    const from = Number(chosen[0]?.min_value ?? least);
    const to = Number(chosen[0]?.max_value ?? most);
    return {
      ...common,
      type,
      preselected_snippet: `${from} - ${to}`,
      answers: [{ min_value: least, max_value: most }],
      preselected_min_value: from,
      preselected_max_value: to,
    };
  }
  // Dropping -1 makes an explicit any and no choice at all look alike: the list is empty and the
  // answer -1 is marked. With 2 and 3 chosen those two are marked and -1 is not.
  const values = chosen.map(({ value }) => Number(value)).filter((value) => value !== -1);
  const isChosen = (value: number): Flag =>
    (value === -1 ? values.length === 0 : values.includes(value)) ? 1 : 0;
  const answers: FilterAnswer[] = [
    [-1, inLanguage(viewer.language, any)] as const,
    ...offered(viewer, name, criteria),
  ].map(([value, label]) => ({ value, text: label, ispreselected: isChosen(value) }));
  // The summary is read from the marked answers, so it shows the label for any when nothing is
  // chosen, and stays empty when the chosen value is no longer offered.
  const snippet = answers.filter(({ ispreselected }) => ispreselected === 1);
  return {
    ...common,
    type,
    preselected_snippet: snippet.map((answer) => answer.text).join(', '),
    answers,
  };
}

/**
 * The choices come from lastSearch alone, so whoever changes the search has to store it before
 * asking for the form.
 */
export function filterForm(viewer: Member): FilterForm {
  const criteria = criteriaOf(viewer.lastSearch);
  const isOn = (name: string): Flag =>
    criteria.some(({ field_name, value }) => field_name === name && Number(value) === 1) ? 1 : 0;
  return {
    last_search_json: viewer.lastSearch,
    main_checkboxes: [
      {
        category_name_text: inLanguage(viewer.language, ['Göster', 'Show', 'Anzeigen']),
        variables: switches.map(([name, text]) => ({
          variable_name: name,
          variable_name_text: inLanguage(viewer.language, text),
          preselected_value: isOn(name),
        })),
      },
    ],
    detailed_search: categories.map(({ name, text, variables }) => ({
      category_name: name,
      category_name_text: inLanguage(viewer.language, text),
      variables: variables.map((variable) => filterVariable(viewer, variable, criteria)),
    })),
  };
}
