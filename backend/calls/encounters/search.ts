import type {
  FilterAnswer,
  FilterForm,
  FilterVariable,
  Flag,
  SearchRecord,
} from '../../../src/api/records';
import { type Call, type Calls, pointerRefusal } from '../../callTable';
import { ageOf } from '../../world/answers';
import { inLanguage, type Text } from '../../world/language';
import { citiesOf, countries, districtsOf } from '../../world/places';
import { findQuestion } from '../../world/questions/questions';
import { onlineStatusOf } from '../../world/times';
import { type Member, readList, type World } from '../../world/world';
import { othersFor } from './deck';
import { answerMembers, memberListItem } from './lists';

/** One chosen filter, as the app writes it: numbers may come as texts. */
type Criterion = {
  field_name: string;
  value?: unknown;
  min_value?: unknown;
  max_value?: unknown;
};

const criteriaOf = (json: string | undefined) =>
  (readList(json) as Criterion[]).filter((entry) => typeof entry?.field_name === 'string');

const switches: [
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

type Variable = { name: string; text: Text; type: FilterVariable['type'] };
type Category = { name: string; text: Text; variables: Variable[] };

const any: Text = ['Fark etmez', 'Any', 'Beliebig'];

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
        text: ['Medeni durum', 'Marital status', 'Familienstand'],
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
      { name: 'eyecolor', text: ['Göz rengi', 'Eye color', 'Augenfarbe'], type: 'multicheckbox' },
    ],
  },
];

const ranges: Record<string, [number, number]> = { age: [18, 99], height: [140, 210] };

/** Everything a choice offers, in the viewer's language; places depend on the place above them. */
function offered(viewer: Member, name: string, criteria: Criterion[]): [number, string][] {
  const chosenIn = (field: string) =>
    Number(criteria.find(({ field_name }) => field_name === field)?.value ?? -1);
  if (name === 'country_id')
    return countries.map(({ country_id, country_text }) => [country_id, country_text]);
  if (name === 'city_id')
    return citiesOf(chosenIn('country_id')).map(({ city_id, city_text }) => [city_id, city_text]);
  if (name === 'district_id')
    return districtsOf(chosenIn('country_id'))
      .filter(({ city_id }) => city_id === chosenIn('city_id'))
      .map(({ district_id, district_text }) => [district_id, district_text]);
  const options = findQuestion(name)?.options ?? [];
  return options.map(({ value, text }) => [Number(value), inLanguage(viewer.language, text)]);
}

function filterVariable(viewer: Member, variable: Variable, criteria: Criterion[]): FilterVariable {
  const { name, text, type } = variable;
  const chosen = criteria.filter(({ field_name }) => field_name === name);
  const common = {
    variable_name: name,
    variable_name_text: inLanguage(viewer.language, text),
  };
  if (type === 'range') {
    const [least, most] = ranges[name] ?? [0, 100];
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
  const values = chosen.map(({ value }) => Number(value)).filter((value) => value !== -1);
  const isChosen = (value: number): Flag =>
    (value === -1 ? values.length === 0 : values.includes(value)) ? 1 : 0;
  const answers: FilterAnswer[] = [
    [-1, inLanguage(viewer.language, any)] as const,
    ...offered(viewer, name, criteria),
  ].map(([value, label]) => ({ value, text: label, ispreselected: isChosen(value) }));
  const snippet = answers.filter(({ ispreselected }) => ispreselected === 1);
  return {
    ...common,
    type,
    preselected_snippet: snippet.map((answer) => answer.text).join(', '),
    answers,
  };
}

function filterForm(viewer: Member): FilterForm {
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

/** One filter fits when any of its chosen values does; -1 means any. */
function fits(world: World, viewer: Member, member: Member, criteria: Criterion[]): boolean {
  const fields = new Set(criteria.map(({ field_name }) => field_name));
  return [...fields].every((field) => {
    const chosen = criteria.filter(({ field_name }) => field_name === field);
    const toggle = switches.find(([name]) => name === field);
    if (toggle) return Number(chosen.at(-1)?.value) !== 1 || toggle[2](member, world, viewer);
    const answer = field === 'age' ? ageOf(member) : member.answers[field];
    if (field in ranges)
      return chosen.every(
        ({ min_value, max_value }) =>
          Number(answer) >= Number(min_value) && Number(answer) <= Number(max_value),
      );
    if (answer === undefined) return chosen.every(({ value }) => Number(value) === -1);
    return chosen.some(({ value }) => Number(value) === -1 || Number(value) === answer);
  });
}

const orders: Record<string, (one: Member, other: Member) => number> = {
  age: (one, other) => ageOf(one) - ageOf(other),
  new_user: (one, other) => other.id - one.id,
  activity_date: (one, other) => other.lastActiveAt - one.lastActiveAt,
};

const folded = (text: unknown) =>
  String(text ?? '')
    .toLocaleLowerCase('tr-TR')
    .trim();

/** Takes the typed text out of the criteria: it isn't a filter like the others. */
function search(call: Call, textField: 'name' | 'text' | undefined) {
  const { world, viewer, query } = call;
  const criteria = criteriaOf(query.selected_search_array_json ?? viewer.lastSearch);
  const typed = folded(criteria.find(({ field_name }) => field_name === textField)?.value);
  const isFound = ({ name, answers }: Member) => {
    if (!textField) return true;
    const texts = textField === 'name' ? [name] : [answers.aboutyourself, answers.lookingfor];
    return texts.some((text) => folded(text).includes(typed));
  };
  const filters = criteria.filter(({ field_name }) => !['name', 'text'].includes(field_name));
  const found = othersFor(world, viewer)
    .filter((member) => isFound(member) && fits(world, viewer, member, filters))
    .sort(orders[query.order_by_string ?? ''] ?? (() => 0));
  return answerMembers(
    call,
    found.map((member) => ({ member })),
  );
}

export function addSearch(calls: Calls) {
  calls.put('search/filters', ({ viewer, body }) => {
    if (typeof body.selected_search_array_json === 'string')
      viewer.lastSearch = JSON.stringify(criteriaOf(body.selected_search_array_json));
    return { data: filterForm(viewer) };
  });
  calls.get('search/filters/reset', ({ viewer }) => {
    viewer.lastSearch = '[]';
    return { data: filterForm(viewer) };
  });
  calls.get('search', (call) => search(call, undefined));
  calls.get('search/name', (call) => search(call, 'name'));
  calls.get('search/word', (call) => search(call, 'text'));
  calls.get('search/home_page', ({ world, viewer }) => ({
    items: othersFor(world, viewer)
      .sort((one, other) => other.lastActiveAt - one.lastActiveAt)
      .slice(0, 12)
      .map((member) => memberListItem(world, viewer, member)),
  }));

  calls.get('search/records', ({ viewer }) => ({ items: viewer.searchRecords }));
  calls.post('search/records', ({ world, viewer, body }) => {
    const record: SearchRecord = {
      search_record_id: world.nextId(),
      search_record_name: String(body.search_record_name ?? ''),
      search_criteria_string: String(body.search_criteria_string ?? '[]'),
    };
    viewer.searchRecords.push(record);
    return {};
  });
  calls.delete('search/records/:id', ({ viewer, params }) => {
    const place = viewer.searchRecords.findIndex(
      ({ search_record_id }) => search_record_id === Number(params.id),
    );
    if (place < 0) throw pointerRefusal();
    viewer.searchRecords.splice(place, 1);
    return {};
  });
}
