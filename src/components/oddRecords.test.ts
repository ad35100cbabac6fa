/*
 * Feeds damaged server records to four views, a member's profile, the own profile, the search
 * filter and a chat, and checks that none of them then says something unreadable. Each row of the
 * table pairs a whole record with a function that reads it through the app's own code, while a
 * mock in place of the network answers with whatever record is current. The whole record is read
 * first, and its unreadable places become the baseline. Then the records from `withFaults` are
 * read one after another, and only places that the baseline lacks count as faults.
 */
import { api } from '@/api/api';
import {
  unknownAnswer,
  unknownNeighbour,
  unknownOwnProfile,
  unknownProfile,
  unknownThread,
} from '@/api/examples';
import { fitted } from '@/api/fitted';
import { network } from '@/api/httpClient';
import type { FilterForm, OwnProfile, ProfileRecord, Thread } from '@/api/records';
import { withFaults } from '@/api/testFaults';
import { logIn } from '@/store/testMember';
import { createConversation } from './chat/conversation/conversation';
import { threadMessage } from './chat/conversation/testMessages';
import { GetUser } from './profile/UserActions';
import { GetUserEditObject } from './profileEdit/model/GetUserEditObject';
import {
  afterTap,
  detailOf,
  filtersOf,
  withDetail,
  withSwitchFlipped,
} from './search/searchParameters';

/** Where a screen would find nothing, or something that it can't write. Not everything has a drawing or a photo. */
function unreadable(value: unknown, at = ''): string[] {
  // Null has the type 'object' too; kept out here, it falls through to the text check and is
  // reported.
  if (typeof value === 'object' && value !== null) {
    // Lists pass through here as well, with the index as key, so a place reads like
    // `.hobbies.0.value`.
    return Object.entries(value).flatMap(([key, part]) =>
      ['icon', 'picture'].includes(key) ? [] : unreadable(part, `${at}.${key}`),
    );
  }
  // The words are looked for anywhere in the text: 'NaN km' is caught like a bare NaN, and
  // `[object` betrays an object written into a text.
  const isReadable = typeof value === 'boolean' || !/undefined|null|NaN|\[object/.test(`${value}`);
  return isReadable ? [] : [`${at}: ${value}`];
}

/** What all getters of a view say. */
const saidBy = (view: object) =>
  Object.fromEntries(
    Object.entries(Object.getOwnPropertyDescriptors(Object.getPrototypeOf(view))).flatMap(
      ([name, { get }]) => (get ? [[name, get.call(view)]] : []),
    ),
  );

const neighbour = { ...unknownNeighbour, user_id: 1003, name: 'Ali', age: '31' };
const trait = { key: 'hobby_chess', value: 'Satranç', is_mutual: true };
const blank = fitted<ProfileRecord>(unknownProfile, {});
/**
 * Each list holds an entry, since an empty one would give `unreadable` nothing to look at.
 */
const profile = {
  ...blank,
  interaction: { ...blank.interaction, adjacent_profiles: { prev: neighbour, next: neighbour } },
  hobbies: [trait],
  personality: [trait],
  lifestyle: [trait],
  pictures: [{ picture_id: 1, url: '1.jpg', thumbnail: '1s.jpg', caption: '' }],
};

const option = { value: 3, text_value: 'Satranç', image_keyword: 'hobby_chess' };
const ownProfile = {
  ...fitted<OwnProfile>(unknownOwnProfile, {}),
  pictures: [{ picture_id: 1, approval_status_text: 'approved', regular: '1.jpg' }],
  instagram_photos: [{ instagram_media_id: '1', photo_url: '1.jpg' }],
  general_information: [
    { field_name: 'income', title_text: 'Gelir', value_list: ['Çok'], is_hidden: true },
  ],
  hobbies: [option],
  character_general: [option],
  life_types: [option],
};

/**
 * The name 'x' has to match the switch that `panelOf` flips.
 */
const variable = { variable_name: 'x', variable_name_text: 'X' };
const range = { answers: [{ min_value: 18, max_value: 21 }], type: 'range' };
const bounds = { preselected_min_value: 18, preselected_max_value: 20, preselected_snippet: '' };
const filters = {
  last_search_json: '[]',
  main_checkboxes: [
    { category_name_text: 'A', variables: [{ ...variable, preselected_value: 1 }] },
  ],
  detailed_search: [
    {
      category_name: 'a',
      category_name_text: 'A',
      variables: [{ ...variable, ...range, ...bounds }],
    },
    {
      category_name: 'b',
      category_name_text: 'B',
      variables: [
        {
          ...variable,
          preselected_snippet: '',
          type: 'radio',
          answers: [{ ...unknownAnswer, value: 1, text: 'Bir' }],
        },
      ],
    },
  ],
};

/** All that the filters' panel shows and sends. */
function panelOf(form: FilterForm) {
  const current = filtersOf(form);
  const { filterParameters } = withSwitchFlipped(current, 'x');
  const sections = form.detailed_search.map(({ variables, ...section }) => ({
    ...section,
    rows: variables.map((one) => {
      const detail = detailOf(one);
      // A single choice gets a tap on the value 1 with nothing selected before, so that writing a
      // selection is covered too.
      const chosen =
        detail.kind === 'one' ? { ...detail, selected: afterTap('one', [], 1) } : detail;
      const { answers, type, preselected_snippet, variable_name_text } = one;
      const row = { isList: Array.isArray(answers), type, preselected_snippet, variable_name_text };
      // Having nothing to write is allowed, but a bare null or undefined would be reported; an
      // empty list isn't.
      return { row, detail, written: withDetail(filterParameters, chosen) ?? [] };
    }),
  }));
  return { sections, filterParameters, switches: form.main_checkboxes };
}

async function conversationWith(id: number) {
  const conversation = createConversation(id, '');
  conversation.open();
  // The timer fires only after the promise callbacks already queued, which gives the mocked answer
  // time to arrive.
  await new Promise((resolve) => setTimeout(resolve));
  // Without a failure `failed` is undefined, which would be reported as unreadable, so it is
  // turned into a yes or no below.
  const { failed, msgList, ...state } = conversation.getState();
  conversation.close();
  return { ...state, hasFailed: failed !== undefined, messages: msgList.length };
}

/**
 * Raised before each read, so that no two reads share a chat; the first is 2001.
 */
let chats = 2000;
test.each<[string, object, () => Promise<object>]>([
  ["a member's profile", profile, async () => saidBy((await GetUser(1002, 'pointer')).user)],
  ['the own profile', ownProfile, async () => saidBy((await GetUserEditObject()) ?? {})],
  ['the search filter', filters, async () => panelOf(await api.search.put.SearchFilters())],
  [
    'a chat',
    fitted<Thread>(unknownThread, { header_name: 'Mehmet' }),
    async () => {
      const state = await conversationWith(++chats);
      // This runs for the damaged threads as well: they too must load, and still show their one
      // message.
      expect(state).toMatchObject({ isLoaded: true, hasFailed: false, messages: 1 });
      return state;
    },
  ],
])('%s can be read whatever a field holds', async (_name, whole, read) => {
  logIn(1001);
  // The mock looks at this variable on each request, so assigning it changes the next answer; the
  // reads must therefore wait for one another.
  let data = whole;
  jest.spyOn(network, 'send').mockImplementation(async (config) => ({
    status: 200,
    data: { result_code: 1, data, items: [threadMessage(1)] },
    headers: {},
    config,
  }));
  const usual = unreadable(await read());
  const faults: string[] = [];
  for (const { fault, record } of withFaults(whole)) {
    data = record;
    const said = await read();
    // Place and value are compared together: where the baseline has `.age: null`, a later `.age:
    // NaN` still counts.
    const odd = unreadable(said).filter((place) => !usual.includes(place));
    faults.push(...odd.map((place) => `${fault} → ${place}`));
  }
  expect(faults).toEqual([]);
});
