/*
 * Answers member searches and keeps the filters and named searches that a viewer leaves behind. A
 * search reads its criteria, drops places that don't fit together, splits off the typed text,
 * narrows down the members from othersFor and passes the sorted rest to answerMembers. The filters
 * live in viewer.lastSearch as JSON text: the filter calls write it, while a search only falls
 * back on it and never stores its own criteria.
 */
import type { SearchRecord } from '../../../src/api/records';
import { type Call, type Calls, pointerRefusal } from '../../callTable';
import { othersFor } from '../../world/deck';
import { ageOf } from '../../world/facts/answers';
import type { Member, World } from '../../world/world';
import { answerMembers } from './lists';
import {
  type Criterion,
  criteriaOf,
  filterForm,
  ranges,
  switches,
  withFittingPlaces,
} from './searchForm';

/** One filter fits when any of its chosen values does; -1 means any. */
function fits(world: World, viewer: Member, member: Member, criteria: Criterion[]): boolean {
  // There is one criterion for each chosen value, so eyecolor 1 and eyecolor 3 are two entries of
  // one field. All the fields must fit, and with no criteria at all everybody passes.
  const fields = new Set(criteria.map(({ field_name }) => field_name));
  return [...fields].every((field) => {
    const chosen = criteria.filter(({ field_name }) => field_name === field);
    const toggle = switches.find(([name]) => name === field);
    // The last entry of a switch decides, and only a 1 turns it on. Any other value lets everybody
    // through instead of looking for the opposite.
    if (toggle) return Number(chosen.at(-1)?.value) !== 1 || toggle[2](member, world, viewer);
    const answer = field === 'age' ? ageOf(member) : member.answers[field];
    // A missing answer becomes NaN, which fails both comparisons: a member without a height drops
    // out as soon as a height range is chosen. Both bounds belong to the range.
    if (field in ranges)
      return chosen.every(
        ({ min_value, max_value }) =>
          Number(answer) >= Number(min_value) && Number(answer) <= Number(max_value),
      );
    // Without an answer a member fits only if each entry is -1, whereas below a single -1 among
    // other values is enough.
    if (answer === undefined) return chosen.every(({ value }) => Number(value) === -1);
    return chosen.some(({ value }) => Number(value) === -1 || Number(value) === answer);
  });
}

/**
 * A negative result puts the first member ahead: ages 25 and 30 give -5, so the younger comes
 * first. The other two orders subtract the other way round, for the highest id or the latest
 * activity first.
 */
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
  // Only an absent query value falls back on lastSearch; an empty text counts as given.
  const criteria = withFittingPlaces(
    viewer,
    criteriaOf(query.selected_search_array_json ?? viewer.lastSearch),
  );
  // If nothing was typed this is empty, and as each text includes the empty one, the name or word
  // search then finds everybody whom the filters allow.
  const typed = folded(criteria.find(({ field_name }) => field_name === textField)?.value);
  const isFound = ({ name, answers }: Member) => {
    if (!textField) return true;
    const texts = textField === 'name' ? [name] : [answers.aboutyourself, answers.lookingfor];
    return texts.some((text) => folded(text).includes(typed));
  };
  // Both text fields go, whichever search runs. Left in, they would make fits look for an answer
  // of that name and reject members who have none.
  const filters = criteria.filter(({ field_name }) => !['name', 'text'].includes(field_name));
  // Sorting is stable, so an unknown or missing order leaves the members as othersFor listed them.
  const found = othersFor(world, viewer)
    .filter((member) => isFound(member) && fits(world, viewer, member, filters))
    .sort(orders[query.order_by_string ?? ''] ?? (() => 0));
  return answerMembers(
    call,
    'search',
    found.map((member) => ({ member })),
  );
}

export function addSearch(calls: Calls) {
  calls.put('search/filters', ({ viewer, body }) => {
    // Without criteria in the body this call only reads the form. The fitted criteria must be
    // stored first, because filterForm takes its choices from lastSearch.
    if (typeof body.selected_search_array_json === 'string')
      viewer.lastSearch = JSON.stringify(
        withFittingPlaces(viewer, criteriaOf(body.selected_search_array_json)),
      );
    return { data: filterForm(viewer) };
  });
  calls.get('search/filters/reset', ({ viewer }) => {
    viewer.lastSearch = '[]';
    return { data: filterForm(viewer) };
  });
  calls.get('search', (call) => search(call, undefined));
  calls.get('search/name', (call) => search(call, 'name'));
  calls.get('search/word', (call) => search(call, 'text'));
  calls.get('search/home_page', (call) => {
    // The home page ignores the stored filters and takes the twelve members who were active last.
    const lately = othersFor(call.world, call.viewer)
      .sort((one, other) => other.lastActiveAt - one.lastActiveAt)
      .slice(0, 12);
    return answerMembers(
      call,
      'search/home_page',
      lately.map((member) => ({ member })),
    );
  });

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
    // Only the viewer's own records are looked through, so the id of somebody else's record is
    // refused like an unknown one.
    const place = viewer.searchRecords.findIndex(
      ({ search_record_id }) => search_record_id === Number(params.id),
    );
    // This has to come before the splice: with -1 it would remove the last record.
    if (place < 0) throw pointerRefusal();
    viewer.searchRecords.splice(place, 1);
    return {};
  });
}
