import { unknownAnswer, unknownRange } from '@/api/examples';
import { fitted } from '@/api/fitted';
import type { FilterAnswer, FilterForm, FilterRangeAnswer, FilterVariable } from '@/api/records';
import { readJsonList } from '@/platform/readJson';

/** One criterion. Entries of other forms come from the server and go back as they are. */
export type SearchParameter = {
  field_name: string;
  value?: string | number;
  min_value?: string;
  max_value?: string;
  type?: string;
};

/** The server's form, and the criteria that belong to it. */
export type Filters = { searchFilter: FilterForm; filterParameters: SearchParameter[] };

export const filtersOf = (searchFilter: FilterForm): Filters => ({
  searchFilter,
  filterParameters: readJsonList(searchFilter.last_search_json),
});

const without = (parameters: SearchParameter[], ...names: string[]) =>
  parameters.filter(({ field_name }) => !names.includes(field_name));

/** Earlier forms of the main switches: they go with the first flip of any. */
const formerSwitches = [
  'profile_privacy',
  'hasprofilepicture',
  'showmatchespage_hasprofilepicture',
  'showmatchespage_isonline',
  'isonline',
];

/** Flips one of the main switches in the form and in the criteria. */
export function withSwitchFlipped(
  { searchFilter, filterParameters }: Filters,
  field_name: string,
): Filters {
  const [group, ...others] = searchFilter.main_checkboxes;
  const flipped = group?.variables.find(({ variable_name }) => variable_name === field_name);
  if (!group || !flipped) return { searchFilter, filterParameters };
  const preselected_value = flipped.preselected_value === 0 ? 1 : 0;
  const variables = group.variables.map((variable) =>
    variable.variable_name === field_name ? { ...variable, preselected_value } : variable,
  ) as typeof group.variables;
  return {
    searchFilter: { ...searchFilter, main_checkboxes: [{ ...group, variables }, ...others] },
    filterParameters: [
      ...without(filterParameters, field_name, ...formerSwitches),
      { field_name, value: String(preselected_value) },
    ],
  };
}

/** What the member is choosing for one filter. */
export type FilterDetailObject = { title: string; variableName: string } & (
  | { kind: 'range'; min: number; max: number; possible: number[] }
  | { kind: 'many' | 'one'; selected: number[]; answers: FilterAnswer[] }
  /** A filter of a later version, for which there is no control. */
  | { kind: 'unknown' }
);

const choices: Record<string, 'many' | 'one'> = {
  multicheckbox: 'many',
  radio: 'one',
  country_id: 'one',
  city_id: 'one',
  district_id: 'one',
};

export function detailOf(variable: FilterVariable): FilterDetailObject {
  const common = { title: variable.variable_name_text, variableName: variable.variable_name };
  if (variable.type === 'range') {
    const [range] = fitted<FilterRangeAnswer[]>([unknownRange], variable.answers);
    const { min_value: least, max_value: most } = range ?? unknownRange;
    return {
      ...common,
      kind: 'range',
      min: fitted(least, variable.preselected_min_value),
      max: fitted(most, variable.preselected_max_value),
      possible: Array.from({ length: Math.max(0, most - least + 1) }, (_, step) => least + step),
    };
  }
  const kind = choices[variable.type];
  if (!kind) return { ...common, kind: 'unknown' };
  const answers = fitted<FilterAnswer[]>([unknownAnswer], variable.answers);
  const selected = answers.filter(({ ispreselected }) => ispreselected === 1);
  return { ...common, kind, answers, selected: selected.map(({ value }) => value) };
}

/** Stands for any answer, and excludes the others. */
const any = -1;

/** The chosen answers after a tap on one. */
export function afterTap(kind: 'many' | 'one', selected: number[], value: number): number[] {
  if (kind === 'one' || value === any) return [value];
  if (!selected.includes(value)) return [...selected.filter((chosen) => chosen !== any), value];
  const rest = selected.filter((chosen) => chosen !== value);
  return rest.length > 0 ? rest : [any];
}

/** The criteria with what was chosen; nothing when that says nothing. */
export function withDetail(
  parameters: SearchParameter[],
  detail: FilterDetailObject,
): SearchParameter[] | undefined {
  const field_name = detail.variableName;
  const others = without(parameters, field_name);
  if (detail.kind === 'unknown') return undefined;
  if (detail.kind === 'range') {
    const [min_value, max_value] = [String(detail.min), String(detail.max)];
    return [...others, { field_name, min_value, max_value, type: 'range' }];
  }
  if (detail.selected.length === 0) return undefined;
  const entries = detail.selected.map((value) => ({
    field_name,
    value: String(value),
    type: 'static',
  }));
  return [...others, ...entries];
}

const keptInTextSearch = ['show_matches', 'show_users_with_pictures', 'show_online_users'];

/** The criteria of a search by name or word, which minds only the main switches. */
export const textSearchOf = (
  parameters: SearchParameter[],
  field: 'name' | 'text',
  typed: string,
): SearchParameter[] => [
  ...keptInTextSearch.map((field_name) => ({
    field_name,
    value: parameters.find((entry) => entry.field_name === field_name)?.value ?? 0,
  })),
  { field_name: field, value: typed },
];
