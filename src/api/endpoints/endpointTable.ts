import type { LocalFile } from '@/platform/device/fileUpload';

type Id = number | string;
type Flag = boolean | number;

/**
 * What goes into a path, a query or a form, by name. The tuples keep the names, so that an editor
 * shows them at each call.
 */
interface Values {
  // Paths
  blockedUserId: [blockedUserId: Id];
  cityId: [cityId: Id];
  conversationMessageId: [conversationMessageId: Id];
  countryId: [countryId: Id];
  deletePicturePointer: [deletePicturePointer: string];
  event: [event: string];
  frontendNotificationLogId: [frontendNotificationLogId: Id];
  getProfilePointer: [getProfilePointer: string];
  getProfilePointerInput: [getProfilePointerInput: string];
  hashids: [hashids: Id];
  itemType: [itemType: string];
  matchedUserId: [matchedUserId: Id];
  newsFeedId: [newsFeedId: Id];
  otherUserId: [otherUserId: Id];
  pictureId: [pictureId: Id];
  pushNotificationTrackId: [pushNotificationTrackId: Id];
  receiverUserId: [receiverUserId: Id];
  searchRecordId: [searchRecordId: Id];
  socialNetwork2: [socialNetwork2: string];
  type: [type: string];
  userId: [userId: Id];
  viewedUserId: [viewedUserId: Id];
  winkId: [winkId: Id];

  // Queries and forms
  FileData: [fileData: LocalFile];
  access_token: [access_token: string];
  auth_code: [auth_code: string];
  cancel_my_search: [cancel_my_search: boolean];
  conversation_id: [conversation_id: Id];
  conversation_id_array_json: [conversation_id_array_json: string | readonly Id[]];
  conversation_message_id: [conversation_message_id: Id];
  current_field_name: [currentFieldName: string];
  delete_from_archive: [delete_from_archive: Flag];
  email_or_phone_number: [emailOrPhoneNumber: string];
  facebook_album_id: [facebookAlbumId: Id];
  facebook_user_id: [facebook_user_id: string];
  field_name: [field_name: string];
  fresh_start: [fresh_start: boolean];
  friend_name: [friend_name: string];
  get_archived_conversations_pointer: [get_archived_conversations_pointer: string];
  get_matches_pointer: [get_matches_pointer: string];
  get_news_feed_core_pointer: [getNewsFeedCorePointer: string];
  get_profile_pointer: [getProfilePointer: string];
  has_profile_picture: [has_profile_picture: Flag];
  ios_device_check_token: [ios_device_check_token: string];
  is_approved: [is_approved: Flag];
  label: [label: string];
  last_known_user_id: [last_known_user_id: Id];
  limit: [limit: number];
  mark_as_read: [mark_as_read: Flag];
  news_feed_like_pointer: [newsFeedLikePointer: string];
  newsfeed_id: [newsfeedId: Id];
  next: [next: string];
  notification_id: [notificationId: Id];
  notification_type_string: [notificationTypeString: string];
  only_approved: [only_approved: Flag];
  only_favored_user: [only_favored_user: Flag];
  only_not_answered_questions: [only_not_answered_questions: Flag];
  order_by_string: [order_by_string: string];
  other: [other: boolean];
  other_user_id: [other_user_id: Id];
  other_website: [other_website: string];
  page: [page: number];
  password: [password: string];
  pictures_in_message_id: [pictures_in_message_id: Id];
  platform: [platform: string];
  popup_id: [popup_id: Id];
  post_user_id: [post_user_id: Id];
  profile_picture: [profile_picture: Flag];
  query_source: [query_source: string];
  reason_text: [reason_text: string];
  receiver_user_id: [receiverUserId: Id];
  search_name: [search_name: string];
  selected_search_array_json: [selected_search_array_json: string];
  sha1_full_query: [sha1_full_query: string];
  slightly_user_invite: [slightly_user_invite: boolean];
  social_network: [socialNetwork: string];
  specific_field_name: [specific_field_name: string];
  start: [start: number];
  text: [text: string];
  togetherness_elsewhere: [togetherness_elsewhere: boolean];
  togetherness_find_here: [togetherness_find_here: boolean];
  togetherness_find_my_social: [togetherness_find_my_social: boolean];
  togetherness_find_other_site: [togetherness_find_other_site: boolean];
  too_much_get_email: [too_much_get_email: boolean];
  too_much_user_invite: [too_much_user_invite: boolean];
  unsubscribe_hash: [unsubscribe_hash: string];
  user_id: [user_id: Id];
  use_cache: [use_cache: Flag];
}

/** An argument: where its value goes, under which name, and its slot in the call. */
export interface Argument<Slot extends unknown[] = unknown[]> {
  place: 'path' | 'query' | 'form' | 'json';
  name: string;
  isRequired: boolean;
  slot?: Slot;
}

/** One operation; `call` holds its arguments in call order, the options of the call left out. */
export interface Operation<Call extends unknown[] = unknown[]> {
  method: 'GET' | 'POST' | 'PUT' | 'DELETE';
  path: string;
  isSecured: boolean;
  call: readonly Argument[];
  /** Names of the query or the form, where they travel in another order than they are given. */
  wireOrder?: readonly string[];
  callType?: Call;
}

/** A value by its name: `{name}` in the path, else in the query. "page?" may be left out. */
type Column = keyof Values | `${keyof Values}?` | Argument;

type OptionalSlot<Slot extends unknown[]> = { [Place in keyof Slot]?: Slot[Place] | null };
type SlotOf<Given> =
  Given extends Argument<infer Slot>
    ? Slot
    : Given extends keyof Values
      ? Values[Given]
      : Given extends `${infer Name extends keyof Values}?`
        ? OptionalSlot<Values[Name]>
        : never;
type CallOf<Columns> = Columns extends readonly [infer First, ...infer Rest]
  ? [...SlotOf<First>, ...CallOf<Rest>]
  : [];

/** The path's names that no column places elsewhere in the call. */
type LeadingNames<Path, Placed> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name extends Placed
    ? LeadingNames<Rest, Placed>
    : [Name, ...LeadingNames<Rest, Placed>]
  : [];

function argumentsOf(path: string, columns: readonly Column[]): Argument[] {
  const inPath = Array.from(path.matchAll(/{(\w+)}/g), ([, name = '']) => name);
  const leading = inPath.filter((name) => !columns.some((column) => column === name));
  return [...leading, ...columns].map((column) => {
    if (typeof column !== 'string') return column;
    const name = column.replace('?', '');
    const place = inPath.includes(name) ? 'path' : 'query';
    return { place, name, isRequired: name === column };
  });
}

function operations(isSecured: boolean) {
  /** A call takes the path's values first, unless `columns` names them, then the columns. */
  const row =
    (method: Operation['method']) =>
    <const Path extends string, const Columns extends readonly Column[]>(
      path: Path,
      ...columns: Columns
    ): Operation<CallOf<[...LeadingNames<Path, Columns[number]>, ...Columns]>> => ({
      method,
      path: path.startsWith('/') ? path : `/api/user/v10.2/${path}`,
      isSecured,
      call: argumentsOf(path, columns),
    });
  return { get: row('GET'), post: row('POST'), put: row('PUT'), delete: row('DELETE') };
}

/** Operations send the configuration's API key, when it has one, unless they are `open`. */
export const { get, post, put, delete: remove } = operations(true);
export const open = operations(false);

/**
 * The JSON body. A call names every member, so that none is forgotten; one that holds undefined is
 * left out of the text. An undefined body is sent as "{}".
 */
export const json = <Body = Record<string, unknown>>(): Argument<
  [body: { [Name in keyof Body]: Body[Name] | undefined } | undefined]
> => ({ place: 'json', name: 'body', isRequired: false });

/** A form's file. */
export const file = (name: 'FileData'): Argument<Values['FileData']> => ({
  place: 'form',
  name,
  isRequired: true,
});

/** A form's text, left out when it is absent or null. */
export const field = <Name extends keyof Values>(
  name: Name,
): Argument<OptionalSlot<Values[Name]>> => ({ place: 'form', name, isRequired: false });

export const inWireOrder = <Row extends Operation>(
  wireOrder: readonly string[],
  row: Row,
): Row => ({
  ...row,
  wireOrder,
});
