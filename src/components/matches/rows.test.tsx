/*
 * Checks how three row components draw a member and which requests their gestures send. Each test
 * builds content with `member` or `fitted`, renders a row and reads the screen by text or test id.
 * The dialogs are mocks that draw nothing, so a test takes the sheet or alert out of the first
 * recorded call and invokes its callback itself, as `answerYes` does. That lookup by position is
 * why recorded calls have to be cleared before each test, and once more inside the loop of the
 * last one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { api } from '@/api/api';
import { QuillhavenError } from '@/api/errors';
import { unknownMember } from '@/api/examples';
import { fitted } from '@/api/fitted';
import type { ActionSheet, AlertDialog } from '@/platform/screen/dialogQueue';
import { showActionSheet, showAlert } from '@/platform/screen/dialogs';
import { EmptyIProfileListContent, type ProfileListContent } from './ProfileListContent';
import { GenerateListItemObjectForProfileListV3, type ListSource } from './ProfileListItemObject';
import { ProfileListingItem } from './ProfileListingItem';
import { ProfileListingItemV2 } from './ProfileListingItemV2';
import { ProfileListingItemV3 } from './ProfileListingItemV3';

// Jest lifts this call above the imports, so the rows get the mocks as well and the tests can read
// what they were asked to show.
jest.mock('@/platform/screen/dialogs', () => ({
  showActionSheet: jest.fn(),
  showAlert: jest.fn(),
}));
// This forgets recorded calls but keeps implementations, so a spy from an earlier test goes on
// answering until it is given another answer.
beforeEach(() => jest.clearAllMocks());

const refusal = new QuillhavenError({
  errorCode: 1,
  message: 'Olmadı.',
  status: 200,
  payloadFromBackend: null,
  rawError: null,
  errorObject: { title: '', error: new Error(), extra: null },
});
const { profile, interaction } = EmptyIProfileListContent;
/**
 * The later spreads replace only the named fields; the rest stays as in the empty content.
 * `is_notseen` is true throughout, which is why the tests expect "YENİ" on the rows.
 */
const member = (numberOfVisits: number, more: object = {}): ProfileListContent => ({
  ...EmptyIProfileListContent,
  user_id: 7,
  pointers: { ...EmptyIProfileListContent.pointers, remakematch_pointer: 'again' },
  profile: { ...profile, name: 'Mehmet', age: 37, city_text: 'İzmir', online_status: 'online' },
  interaction: { ...interaction, is_notseen: true, number_of_visits: numberOfVisits, ...more },
});
/**
 * `queryByText` gives null for no match but throws when several elements match, so the text must
 * occur once at most.
 */
const seen = (text: string | RegExp) => screen.queryByText(text) !== null;

test.each<[ListSource, number, string | undefined]>([
  ['visits', 0, undefined],
  ['visits', 3, '3 Ziyaret'],
  ['favorite', 3, undefined],
])('the row among %s after %i visits says %s', (source, visits, text) => {
  const listItem = GenerateListItemObjectForProfileListV3(member(visits), source);
  render(<ProfileListingItemV3 listItem={listItem} />);
  // With no match the optional chain turns null into undefined, the value the table holds for
  // "nothing said". For 3 visits in the list of visits the children must be exactly "3 Ziyaret".
  expect(screen.queryByText(/Ziyaret/)?.props.children).toBe(text);
  expect([seen('YENİ'), seen('İzmir')]).toEqual([true, true]);
});

test('a member of whom the server says little is drawn all the same', () => {
  const content = fitted(unknownMember, { user_id: 7 });
  const listItem = GenerateListItemObjectForProfileListV3(content, 'search');
  expect(listItem).toMatchObject({
    userId: 7,
    location: ', ',
    isOnline: false,
    isSuperLiked: false,
  });
  render(
    <>
      <ProfileListingItemV3 listItem={listItem} />
      <ProfileListingItem content={content} listingType="match" />
      <ProfileListingItemV2 content={content} listingType="blocked" />
    </>,
  );
  // The item's location is ", " here. Text is trimmed before it is compared, so searching for ","
  // would find that bare separator if a row drew it.
  expect(seen(',')).toBe(false);
  expect(screen.getAllByTestId('listing_item_button')).toHaveLength(3);
});

// `shows` lists the visible parts in the order of the `parts` object below, joined by spaces.
// `longPress` names the request expected after a long press; where it is left out, no request may
// be sent.
test.each([
  { listingType: 'match', shows: 'new chat', longPress: 'matches' },
  { listingType: 'favorite', shows: 'new chat' },
  { listingType: 'favorite', tab: 'myFavorites', shows: 'new chat', longPress: 'favorites' },
  { listingType: 'visits', shows: 'new visits chat' },
  { listingType: 'wink', shows: 'new chat' },
  { listingType: 'profile', shows: 'chat' },
  { listingType: 'notinterested', shows: 'remove' },
  { listingType: 'blocked', shows: 'remove' },
])('the large row as $listingType $tab', async ({ listingType, tab, shows, longPress }) => {
  const refreshList = jest.fn();
  const matches = jest.spyOn(api.match.delete, 'MeMatches').mockResolvedValue(true);
  const favorites = jest.spyOn(api.favorites.delete, 'MeFavorites').mockResolvedValue(true);
  render(
    <ProfileListingItem
      content={member(0)}
      listingType={listingType}
      listingTabType={tab}
      refreshList={refreshList}
    />,
  );
  // The order of the keys matters, since it makes the string compared with `shows`: a row with the
  // badge, the visits and the chat button gives "new visits chat".
  const parts = {
    new: seen('YENİ'),
    visits: seen('0 Ziyaret'),
    chat: screen.queryByTestId('listing_chat_button') !== null,
    remove: screen.queryByTestId('delete_not_interested_user') !== null,
  };
  expect(
    Object.entries(parts)
      .filter(([, isSeen]) => isSeen)
      .map(([name]) => name)
      .join(' '),
  ).toBe(shows);

  fireEvent(screen.getByTestId('listing_item_button'), 'longPress');
  // Without a sheet this is undefined, the optional calls do nothing, and the empty lists of
  // requests are then compared as they are.
  const sheet = jest.mocked(showActionSheet).mock.calls[0]?.[0] as ActionSheet | undefined;
  await act(async () => sheet?.onSelect(0));
  await answerYes();
  const asked = { matches: matches.mock.calls, favorites: favorites.mock.calls };
  // The spread comes last to replace one empty list: "matches" gives { matches: [[7]], favorites:
  // [] }, one call with the member's id 7.
  expect(asked).toEqual({ matches: [], favorites: [], ...(longPress && { [longPress]: [[7]] }) });
  expect(refreshList).toHaveBeenCalledTimes(longPress ? 1 : 0);
});

async function answerYes() {
  // The last button counts as the yes. Its result is awaited inside `act`, so the state changes it
  // causes are done before the test goes on. With no alert nothing happens.
  const [dialog] = jest.mocked(showAlert).mock.calls[0] ?? [];
  await act(async () => (dialog as AlertDialog | undefined)?.buttons.at(-1)?.onPress?.());
}

test.each([
  { Row: ProfileListingItem, button: 'delete_not_interested_user', asksFirst: false },
  { Row: ProfileListingItemV2, button: 'listing_approve_button', asksFirst: true },
])('$button takes back once, and only a success refreshes the list', async (row) => {
  const { Row, button, asksFirst } = row;
  const refreshList = jest.fn();
  const rematch = jest.spyOn(api.match.put, 'MeMatches').mockResolvedValue(true);
  // A refused request must not refresh the list. Of the three turns below only "notinterested"
  // succeeds, hence one refresh in all.
  const unblock = jest.spyOn(api.block.delete, 'MeBlocks').mockRejectedValue(refusal);
  for (const listingType of ['notinterested', 'blocked', 'profile']) {
    // `answerYes` reads the first alert, so without this a later turn would press the yes of an
    // earlier one.
    jest.mocked(showAlert).mockClear();
    render(<Row content={member(0)} listingType={listingType} refreshList={refreshList} />);
    const taps = screen.queryAllByTestId(button);
    // Each button is pressed twice before anything is awaited, so the second press meets a request
    // or question still open. "profile" has to send nothing, whether or not it finds a button.
    for (const tap of [...taps, ...taps]) fireEvent.press(tap);
    await act(async () => {});
    if (asksFirst) await answerYes();
    screen.unmount();
  }
  expect(rematch.mock.calls).toEqual([[7, 'again']]);
  expect(unblock.mock.calls).toEqual([[7]]);
  expect(refreshList).toHaveBeenCalledTimes(1);
});
