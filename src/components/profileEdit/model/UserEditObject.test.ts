/*
 * Checks how UserEditObject turns an own profile record into photo places and rows for editing.
 * The helpers build small records that name just what a test is about, and the expectations then
 * read the finished object. Covered are the order and number of photos, the effect of a refusal,
 * the state of the rows and a record with nothing in it.
 */
import { unknownOwnProfile } from '@/api/examples';
import { fitted } from '@/api/fitted';
import type { OwnPicture, OwnProfile } from '@/api/records';
import { logIn } from '@/store/testMember';
import { EPictureApprovalStatus } from './ProfileEditPhoto';
import { UserEditObject } from './UserEditObject';

beforeEach(() => logIn());

const profileOf = (known: object) => new UserEditObject(fitted(unknownOwnProfile, known));

const picture = (
  picture_id: number,
  approval_status_text: OwnPicture['approval_status_text'] = 'approved',
) => ({ picture_id, approval_status_text }) as OwnPicture;
/**
 * The arrangement is passed as text, as in the record, so a broken one can be tried too.
 */
const own = (ids: number[], arrangement_picture_ids?: string) =>
  profileOf({
    pictures: ids.map((id) => picture(id)),
    header: { arrangement_picture_ids },
  });
const range = (length: number) => Array.from({ length }, (_, index) => index + 1);

// Named photos come first and the rest follow: [-1,12,-1,7] skips the empty places and gives 12,
// 7, then 20. Of nine photos six are kept without an arrangement, but eight when it names eight. A
// repeated id counts once, and text that can't be parsed is treated as no arrangement. The table
// is built while the file loads, so these objects exist before logIn runs.
test.each([
  ['without an arrangement', own([7, 12, 20]), [7, 12, 20, -1, -1, -1], 3],
  ['with empty places', own([7, 12, 20], '[-1,12,-1,7]'), [12, 7, 20, -1, -1, -1], 3],
  ['more than there is room for', own(range(9)), [1, 2, 3, 4, 5, 6], 6],
  ['eight by arrangement', own(range(9), '[1,2,3,4,5,6,7,8]'), range(8), 8],
  ['named twice', own([7, 12], '[12,12]'), [12, 7, -1, -1, -1, -1], 2],
  ['an arrangement that is no list', own([7, 12], '{"a":'), [7, 12, -1, -1, -1, -1], 2],
])('photos: %s', (_, profile, ids, count) => {
  expect(profile.Pictures.map(({ Id }) => Id)).toEqual(ids);
  expect(profile.NumberOfPicturesSuitable).toBe(count);
  // Index 6 is the first beyond the usual places, so only the case with eight photos has extra
  // ones.
  expect(profile.Pictures.map(({ IsExtraPicture }) => IsExtraPicture)).toEqual(
    ids.map((__, index) => index > 5),
  );
});

test('a refused photo never fills a place, a waiting one does', () => {
  const pictures = [picture(7, 'not_approved'), picture(12, 'waiting_approval')];
  const { Pictures } = profileOf({
    pictures,
    header: { arrangement_picture_ids: '[7,12]' },
  });
  // Photo 7 is named first but refused, so 12 moves up into its place. The denied status after it
  // belongs to an empty place, not to photo 7.
  expect(Pictures.slice(0, 2).map(({ Id, Status }) => [Id, Status])).toEqual([
    [12, EPictureApprovalStatus.waiting],
    [-1, EPictureApprovalStatus.denied],
  ]);
});

test('rows say what is answered, what is missing and what is hidden', () => {
  const entry = (field_name: string, value_list?: unknown, is_hidden?: boolean) =>
    ({ field_name, title_text: `${field_name}?`, value_list, is_hidden }) as never;
  // The weight comes as plain text instead of a list, and the income as a list holding an empty
  // text.
  const general_information: OwnProfile['general_information'] = [
    entry('height', ['172 cm'], true),
    entry('income', [''], true),
    entry('weight', '60 kg'),
    entry('zodiac_sign', ['Terazi']),
    entry('aboutyourself'),
  ];
  const profile = profileOf({
    general_information,
    header: { city_text: 'İzmir', name: 'Elif' },
  });
  const short = profile.EditAreaPersonalInformation.map((row) => [
    row.fieldName,
    row.value[0],
    row.showPlaceholder,
    row.hiddenStatus,
  ]);
  // The rows keep an order of their own, not that of the record, and the city comes from the
  // header. An empty income counts as missing. Hiding shows on the income but not on the height,
  // which stays notset although its entry is marked hidden.
  expect(short).toEqual([
    ['location', 'İzmir', false, 'notset'],
    ['zodiac', 'Terazi', false, 'notset'],
    ['income', '', true, 'hidden'],
    ['height', '172 cm', false, 'notset'],
    ['weight', '60 kg', false, 'visible'],
  ]);
  expect(profile.EditAreaAbout.map(({ showPlaceholder }) => showPlaceholder)).toEqual([
    false,
    true,
    true,
  ]);
});

// Missing blocks must give empty lists and false badges rather than an error, while the fixed rows
// for editing are still there.
test('a record without any block is an empty profile', () => {
  const profile = profileOf({});
  expect(profile.NumberOfPicturesSuitable).toBe(0);
  expect(profile.EditAreaPersonalInformation).toHaveLength(1);
  expect(profile.EditAreaAboutTextsArea).toHaveLength(14);
  expect([profile.EditAreaHobbies, profile.EditInstagramPhotos]).toEqual([[], []]);
  expect(profile.ConfitmationBadges).toEqual({ facebook: false, instagram: false, phone: false });
});
