/**
 * The server's records, typed once for the app and the stand-in backend.
 * A field that an answer may leave out is optional here, so reading it asks for a default.
 */

// ---------------------------------------------------------------------------------------------
// General

/** A yes or no that the server writes as a number. */
export type Flag = 0 | 1;

/**
 * `ProfileInteraction.status` and `MemberListItem` allow "" beside these three, while
 * `ConversationRow` and the feed records don't, so code shared between them has to accept the
 * empty text as a fourth case.
 */
export type OnlineStatus = 'online' | 'recently_online' | 'offline';

export type LanguageName = 'turkish' | 'english' | 'german';

/**
 * The empty text belongs to the union, so a switch over `active_ab_test` needs a branch for it
 * besides the three variants.
 */
export type AbTestName = 'swipe:noSwipe' | 'swipe:homeSwipe' | 'swipe:homeFeed' | '';

/**
 * `{}` fits this type, while an object literal with a field set does not compile. Reading a key
 * can still compile, with the type `never`, so the type guards those who write such an answer more
 * than those who read it.
 */
export type EmptyRecord = Record<string, never>;

/** What every call answers with. `result_code` 1 is success; `error_code` 0 means none. */
export type ResponseEnvelope<Data = EmptyRecord, Item = never> = {
  result_code: number;
  error_code: number;
  error_detail_message: string;
  data: Data;
  /**
   * With the default `Item = never` only an empty array fits. A call that returns rows has to name
   * both type arguments, as in `ResponseEnvelope<Thread, ThreadMessage>`, where `data` describes
   * the thread and `items` holds its messages.
   */
  items: Item[];
};

/** A page of a list; -1 and "" stand for "none". */
export type Pagination = {
  current_page: number;
  /**
   * The "none" of a page number is -1, which is truthy, so a bare truth test would ask for page
   * -1. The pointers below use "" instead, where a truth test does work.
   */
  next_page: number;
  previous_page: number;
  next_page_pointer: string;
  prev_page_pointer: string;
  button_text: string;
  show_pagination: boolean;
  show_next_page: boolean;
  show_previous_page: boolean;
  show_mark_seen_button: boolean;
};

/**
 * Made to be intersected with further fields of `data`, as `SwipeMatchesAnswer` does with its two
 * counts; `SwipeReceivedAnswer` is this same type under another name.
 */
export type PaginationAnswer = { pagination: Pagination };

// ---------------------------------------------------------------------------------------------
// Session, login, registration

export type SessionProfile = {
  user_id: number;
  name: string;
  /** In years, as text. */
  age: string;
  /** "0" man, "1" woman, "-1" unset. */
  gender: string;
  profile_picture_url_retina: string;
  /** 1 when the personality report is ready. */
  has_personality_report: number;
  profile_picture_url?: string;
  gender_text?: string;
  /**
   * The length can be read as it is, but an element is `unknown` and has to be narrowed before one
   * of its fields can be used.
   */
  incomplete_introduce_yourself_questions_array?: readonly unknown[];
  selected_search_array_json?: string;
};

/**
 * Yes and no come in two forms here: `show_add_picture_bar_on_left_menu` is a number,
 * `has_profile_picture` is optional text. Any non-empty text is truthy in JavaScript, "0"
 * included, so the second needs a comparison with "1" and not a truth test.
 */
export type SessionUserState = {
  language: LanguageName;
  pusher_channel: string;
  /** 0 to 100. */
  percent_fill_profile: number;
  /** 1 when the menus ask for a picture. */
  show_add_picture_bar_on_left_menu: number;
  profile_sound_type?: string;
  /** "1" when the member has a profile picture. */
  has_profile_picture?: string;
  profile_sound_status?: string;
  host_origin_market?: string;
  accepts_chat?: string;
  unique_login_count?: number;
};

/** Opaque handles that the server hands out and expects back; nobody else builds or changes them. */
export type SessionPointers = {
  /**
   * These first four handles are required and the ones below them are optional, so a list opened
   * by an optional handle needs a branch for a session that came without it. The client can't
   * build a handle, so there is no default to fall back on.
   */
  get_profile_pointer: string;
  get_matches_pointer: string;
  get_news_feed_pointer: string;
  block_user_auth_code: string;
  get_profile_visitors_pointer?: string;
  get_visited_profiles_pointer?: string;
  get_incoming_winks_pointer?: string;
  get_sent_winks_pointer?: string;
  get_favorites_pointer?: string;
  get_favored_by_pointer?: string;
  get_conversations_pointer?: string;
  get_sent_conversations_pointer?: string;
  get_archived_conversations_pointer?: string;
  get_blocked_profiles_pointer?: string;
  get_not_interested_matches_pointer?: string;
  self_auth_code?: string;
  get_search_result_pointer?: string;
  access_token_pointer?: string;
};

/**
 * For the two tokens a truth test is enough, since "" is falsy. The `_exists` and `_confirmation`
 * fields are optional numbers and the `show_..._badge_on_profile` fields optional text, so they
 * can't share one strict comparison: `"1" === 1` is false.
 */
export type SessionSocialMedia = {
  /** "" = not connected. */
  facebook_extended_accesstoken: string;
  /** "" = not connected. */
  instagram_extended_accesstoken: string;
  facebook_extended_accesstoken_exists?: number;
  instagram_extended_accesstoken_exists?: number;
  instagram_confirmation?: number;
  facebook_confirmation?: number;
  phone_confirmation?: number;
  show_facebook_badge_on_profile?: string;
  show_instagram_badge_on_profile?: string;
  show_phone_badge_on_profile?: string;
  sn_facebook_user_id?: string;
  google_analytics_object?: { google_analytics_ua_id: string; dimension_array: readonly unknown[] };
};

export type SessionObject = {
  profile: SessionProfile;
  user_state: SessionUserState;
  pointers: SessionPointers;
  social_media: SessionSocialMedia;
};

/** The four logins: here the session record is `data.session.session`. */
export type LoginAnswer = {
  access_token: string;
  refresh_token: string;
  jwt: string;
  user_id: number;
  active_ab_test: AbTestName;
  /**
   * Unwrap both levels before handing the record on. The outer object has just the one key, so
   * reading `profile` or `pointers` from it would give undefined.
   */
  session: { session: SessionObject };
};

/** `session` and `login/session`: here the session record is `data.session`. */
export type SessionAnswer = {
  session: SessionObject;
  active_ab_test: AbTestName;
};

/**
 * Brings the tokens but no session record, so the profile and the pointers have to come from
 * another answer, such as `SessionAnswer`. The Facebook token is spelled `access_token` here and
 * `accesstoken` in `SessionSocialMedia`.
 */
export type SignUpAnswer = {
  access_token: string;
  refresh_token: string;
  jwt: string;
  user_id: number;
  active_ab_test: AbTestName;
  facebook_extended_access_token: string;
};

export type PostLoginAnswer = {
  active_ab_test: AbTestName;
  messages_sent_count: number;
  profiles_visited_count: number;
  photo_upload_count: number;
  winks_sent_count: number;
  user_age: number;
  user_age_group: string;
  user_gender_text: string;
  user_city_text: string;
  ge: string;
  gp: string;
};

export type AppReleasesAnswer = {
  is_update_needed: boolean;
  is_there_an_update: boolean;
  /** A store link or a bare package name. */
  store_link_or_package_name: string;
};

/** Newest first. */
export type AppReleaseItem = {
  version_number: string;
  release_date: string;
  change_log: string[];
};

// ---------------------------------------------------------------------------------------------
// Questions

/** A pre-selected value equals its option's `value` in type too. */
export type AnswerValue = string | number;

/**
 * The union is checked while compiling, not against the JSON that arrives. A kind that the server
 * adds later still gets through at run time, so code that chooses a control by it needs a
 * fallback.
 */
export type QuestionFieldType =
  | 'text'
  | 'password'
  | 'radio-gender'
  | 'birthday'
  | 'select-district'
  | 'radio'
  | 'radio-full'
  | 'select'
  | 'multi-checkbox'
  | 'textarea'
  | 'single-checkbox';

export type QuestionAnswer = {
  value: AnswerValue;
  text_value: string;
  image_keyword: string;
};

export type CountryAnswer = { country_id: number; country_text: string };
export type CityAnswer = { city_id: number; city_text: string };
/**
 * `city_id` ties a district to its `CityAnswer`, so one flat list can serve many cities: for the
 * city with `city_id` 5 the choices are the districts whose `city_id` is 5. `CityAnswer` names no
 * country, so cities can't be filtered by country in the same way.
 */
export type DistrictAnswer = { district_id: number; district_text: string; city_id: number };

/**
 * One shape serves all field types. Its lists are required, so a question with no use for one
 * carries it empty instead of leaving it out. Countries, cities and districts have lists of their
 * own, with an id and a text under their own names, so code that reads `value` and `text_value`
 * works on `answers` alone.
 */
export type QuestionRecord = {
  field_name: string;
  field_type: QuestionFieldType;
  question_text: string;
  question_detail: string;
  show_back_button: boolean;
  /**
   * A list even where one choice is allowed. Because the types agree, `===` is the right match: a
   * pre-selected 3 finds the option whose `value` is 3 and would not find "3".
   */
  pre_selected_answer: AnswerValue[];
  answers: QuestionAnswer[];
  /**
   * Sub-questions have the full shape and can hold sub-questions themselves; an empty list ends
   * the recursion.
   */
  sub_question: QuestionRecord[];
  answers_country: CountryAnswer[];
  answers_city: CityAnswer[];
  answers_district: DistrictAnswer[];
};

export type NextQuestionAnswer = { next_question: QuestionRecord; percent_complete: number };
export type PreviousQuestionAnswer = {
  previous_question: QuestionRecord;
  percent_complete: number;
};
export type SingleQuestionAnswer = { question: QuestionRecord };

/** While registering an answer leads to the next question, at the end to the picture upload. */
export type ProfileUpdateAnswer = Partial<NextQuestionAnswer> & {
  /**
   * `Partial` makes `next_question` and `percent_complete` optional one by one, and this flag is
   * optional too. The type therefore allows an answer with none of them, a third case to handle
   * besides the next question and the upload.
   */
  move_to_picture_upload?: boolean;
};

export type DistrictCityAnswer = {
  full_city_list: CityAnswer[];
  full_district_list: DistrictAnswer[];
};

/**
 * The text is in `answer_value` itself, and `field_type` is fixed to one literal. A
 * `QuestionRecord` keeps its answer in the `pre_selected_answer` list instead, so the two can't
 * share a reader.
 */
export type AboutDetailQuestion = {
  field_name: string;
  field_type: 'textarea';
  question_text: string;
  question_detail: string;
  answer_value: string;
};

/**
 * `answer_value` may be text as well as a number, so test for an open question with `=== 0`. With
 * `==` the text "0" would pass for open too.
 */
export type CharacterAnalysisQuestion = {
  field_name: string;
  question_text: string;
  answers: { value: AnswerValue; text_value: string }[];
  /** The number 0 while it is open. */
  answer_value: AnswerValue;
};

// ---------------------------------------------------------------------------------------------
// Counts and inventory

export type CountsRecord = {
  count_unread_messages: number;
  count_all_unseen_matches: number;
  count_new_profile_visitors: number;
  count_notseen_favoredby: number;
  count_unseen_winks: number;
  count_unseen_notifications: number;
  count_unseen_swipe_likes: number;
  count_swipe_candidates: number;
};

export type InventoryRecord = {
  remaining_superlikes: number;
  remaining_boosts: number;
  remaining_boost_seconds: number;
  is_extended_boost: boolean;
};

// ---------------------------------------------------------------------------------------------
// Profile of a member, deck, harmony

export type PersonalInformationKey =
  | 'name'
  | 'age'
  | 'marital_status'
  | 'location'
  | 'occupation'
  | 'income'
  | 'child'
  | 'number_of_child'
  | 'lives_with_child'
  | 'wants_child'
  | 'height'
  | 'weight'
  | 'eye_color'
  | 'hair_color'
  | 'physical_appearance'
  | 'dressing_style'
  | 'education'
  | 'is_studying'
  | 'last_school'
  | 'language'
  | 'smoking'
  | 'alcohol'
  | 'living_with'
  | 'working_status'
  | 'job_position'
  | 'owns_house'
  | 'disabilities'
  | 'zodiac';

/**
 * `ProfileRecord.about_detail` is a `Record` over these names, so a name added here becomes a
 * required entry of each complete profile, and objects typed as `ProfileRecord` stop compiling
 * until they have it. `PersonalInformationKey` works the same way for `personal_information`.
 */
export type AboutDetailKey =
  | 'me'
  | 'looking_for'
  | 'three_things_want'
  | 'three_things_dont_want'
  | 'three_things_keep_close'
  | 'animals'
  | 'television'
  | 'music'
  | 'theater'
  | 'books'
  | 'sport'
  | 'holiday'
  | 'abroad'
  | 'taste'
  | 'video_games'
  | 'cartoons'
  | 'astrology';

/**
 * `value` is text for all the keys, `age` and `height` included, so convert it before calculating.
 * `is_liked` belongs to this one entry and is separate from `ProfileInteraction.is_liked`.
 */
export type PersonalInformationItem = { value: string; is_liked: boolean };
/** Locked until the viewer has answered the same question. */
export type AboutDetailItem = {
  value: string;
  is_liked: boolean;
  is_locked: boolean;
  field_name_for_update?: string;
};
/** `is_mutual`: the viewer chose it too. */
export type TraitItem = { key: string; value: string; is_mutual: boolean };

/**
 * The `user_id` here is the only id of the member in a `ProfileRecord`. `DeckCandidate` makes the
 * whole block optional, so a candidate without it has neither an id nor a handle to act on. The
 * names lack the `_pointer` ending that list items use: `get_profile` here, `get_profile_pointer`
 * there.
 */
export type ProfilePointers = {
  user_id: number;
  add_favorite: string;
  block: string;
  delete_match: string;
  get_messages: string;
  get_profile: string;
  remake_match: string;
  swipe: string;
  send_message: string;
};

/**
 * Check at two levels before reading a neighbour: `adjacent_profiles` may be missing altogether,
 * and within it `prev` and `next` may each be null.
 */
export type AdjacentProfile = {
  user_id: number;
  pointer: string;
  name: string;
  age: string;
  profile_picture: { url: string };
};

export type ProfileInteraction = {
  is_winked: boolean;
  is_blocked: boolean;
  is_liked: boolean;
  /** They super-liked the viewer. */
  is_superliked?: boolean;
  is_favorite: boolean;
  /** "" when nothing is said of it. */
  status: OnlineStatus | '';
  last_activity: string;
  /** The neighbours in the list that was sent last. */
  adjacent_profiles?: { prev: AdjacentProfile | null; next: AdjacentProfile | null };
};

export type ProfilePicture = {
  picture_id: number;
  url: string;
  thumbnail: string;
  caption: string;
};

/** 0 to 100, or -1 for unknown. */
export type ProfileHarmony = {
  /**
   * Leave out -1 before calculating with these values: 80 and an unknown -1 would average 39.5,
   * which looks like a real score. It is also truthy, so a truth test doesn't catch it.
   */
  total: number;
  character: number;
  hobby: number;
  lifestyle: number;
  zodiac: number;
  is_perfect_match: boolean;
};

/**
 * `harmony` drops `total` with `Omit` before adding it back as nullable. Intersecting
 * `ProfileHarmony` directly would reduce `number & (number | null)` to `number` and lose the null.
 * That leaves three cases for a reader: null hides the total, -1 means unknown, and 0 to 100 is a
 * score. `DeckCandidate` makes only the top-level blocks optional; inside a block that did arrive,
 * the fields keep the types given here.
 */
export type ProfileRecord = {
  pointers: ProfilePointers;
  personal_information: Record<PersonalInformationKey, PersonalInformationItem>;
  about_detail: Record<AboutDetailKey, AboutDetailItem>;
  confirmations: { is_verified: boolean; facebook: boolean; instagram: boolean; phone: boolean };
  /** The total is null where none is to be shown. */
  harmony: Omit<ProfileHarmony, 'total'> & { total: number | null };
  interaction: ProfileInteraction;
  hobbies: TraitItem[];
  personality: TraitItem[];
  lifestyle: TraitItem[];
  pictures: ProfilePicture[];
  /** Only on the service's own account: JSON text of a `ServiceAccountContact`. */
  velvano_profile?: string;
  /** What they wrote with their super like; only in the deck. */
  superlike_message?: string;
};

/**
 * Reached by parsing the text in `velvano_profile`. `JSON.parse` throws on malformed text and
 * returns `any`, so the compiler can't tell whether the four fields are there. The capitals are
 * part of the keys.
 */
export type ServiceAccountContact = {
  WhatsApp: string;
  PhoneNumber: string;
  Email: string;
  AboutYourself: string;
};

/** A profile record in the deck; any block may be missing. */
export type DeckCandidate = Partial<ProfileRecord>;

export type HarmonyParagraph = { key: string; title: string; content: string };
export type HarmonyUser = { thumbnail: string; name: string; age: string };
export type HarmonyTraits = { shared: TraitItem[]; theirs: TraitItem[]; mine: TraitItem[] };
/** From -100 to 100; who has answered no questions about it has no place on an axis. */
export type HarmonyScale = { me?: number; them?: number };
export type HarmonyCharacterKey =
  'social_relations' | 'data_collection' | 'decision_making' | 'evaluation';

export type HarmonyRecord = {
  /** 1 to 100; 0 or nothing = none. */
  summary: Partial<Record<'zodiac' | 'character' | 'hobby' | 'lifestyle' | 'total', number | null>>;
  users: { me: HarmonyUser; them: HarmonyUser };
  zodiac: {
    me: { sun: string; moon: string };
    /**
     * The other member is `others` in this block but `them` in `users` and on the character axes,
     * so one shared key can't read all three.
     */
    others: { sun: string; moon: string };
    /** Keys "heart_arrow", "tada" and "magnet". */
    paragraphs: HarmonyParagraph[];
  };
  life_style: HarmonyTraits;
  hobbies: HarmonyTraits;
  /**
   * The four axes and `paragraphs` sit side by side in one object, so a loop over its own keys
   * would also meet the paragraph list; loop over the `HarmonyCharacterKey` names instead. On an
   * axis 0 is a real place, halfway between -100 and 100, so test for undefined and not for a
   * falsy value.
   */
  character: Record<HarmonyCharacterKey, HarmonyScale> & { paragraphs: HarmonyParagraph[] };
};

export type PersonalityReportAnswer = {
  data_percentage_values: {
    e_percentage_value: number;
    s_percentage_value: number;
    t_percentage_value: number;
    j_percentage_value: number;
  };
  data_text_values: {
    your_detailed_personality_report_text: string;
    your_potential_match_personality_text: string;
    personality_in_brief: string[];
  };
};

// ---------------------------------------------------------------------------------------------
// Likes and member lists

export type LikeItem = {
  user_id: number;
  profile: { name: string; age: number; thumbnail_url_retina: string };
  badges: { phone: boolean; instagram: boolean };
  interaction: {
    is_notseen: boolean;
    /**
     * A number here, while `ThreadMessage.is_superlike` and `ProfileInteraction.is_superliked` are
     * booleans; `=== true` would not hold for this one.
     */
    is_superlike: Flag;
    /**
     * Four parts without a total, and the block as a whole may be missing. It can't be passed
     * where a `ProfileHarmony` is expected, as that type also requires `total` and
     * `is_perfect_match`.
     */
    harmony?: { character: number; hobby: number; lifestyle: number; zodiac: number };
  };
  pointers: { get_profile_pointer: string; get_message_pointer: string; swipe_pointer: string };
};

export type SwipeReceivedAnswer = PaginationAnswer;
export type SwipeMatchesAnswer = PaginationAnswer & {
  new_matches_count: number;
  received_swipe_count: number;
};

export type SwipeRightAnswer = { is_match: boolean };
export type SwipeFilterAnswer = { swipe_filter_json?: string };
/**
 * Optional, so a super like can be answered without a handle to send a message with; check for it
 * before offering to write one.
 */
export type UseSuperlikeAnswer = { send_message_pointer?: string };

export type MemberListItem = {
  user_id: number;
  pointers: {
    get_message_pointer: string;
    get_profile_pointer: string;
    remakematch_pointer: string;
  };
  badges: { facebook: boolean; instagram: boolean; phone: boolean };
  profile: {
    name: string;
    age: number;
    city_text: string;
    district_text: string;
    occupation_text: string;
    thumbnail_url_retina: string;
    online_status: OnlineStatus | '';
  };
  /**
   * `is_online` may be missing, which is not the same as false. `profile.online_status` is
   * required but may be "", so neither field by itself proves that a member is offline.
   */
  interaction: { is_online?: boolean; is_notseen: boolean; number_of_visits: number };
};

// ---------------------------------------------------------------------------------------------
// Messages

export type ConversationRow = {
  conversation_id: number;
  receiver_user: {
    user_id: number;
    name: string;
    age: number;
    profile_picture_url: string;
    profile_picture_url_retina: string;
    online_status: OnlineStatus;
    is_muted: boolean;
  };
  message_text_short: string;
  unread_message_count: number;
  is_superliked: boolean;
  formatted_label_timestamp_for_desktop: string;
  get_message_pointer: string;
  get_profile_pointer: string;
};

/**
 * Holds neither a member's id nor the conversation's. Both are on `ThreadMessage`, so a thread
 * whose `items` are empty gives no id, and the caller has to keep the one it opened the thread
 * with.
 */
export type Thread = {
  header_name: string;
  user_data: {
    age: number;
    profile_picture_url_retina: string;
    is_online: boolean;
    last_activity_datetime_text: string;
  };
  pointers: {
    send_message_pointer: string;
    get_profile_pointer: string;
    add_favorite_pointer: string;
  };
  /** The viewer blocks them. */
  is_blocked_by_user: boolean;
  is_favorite: boolean;
  is_muted: boolean;
  /** Not archived. */
  show_archive_button: boolean;
  show_profile_auth_code: string;
};

export type MessageType = 'message' | 'quote' | 'photo';

/**
 * All four fields are required, so the presence of `message_deleted_text` tells nothing about the
 * state of the picture; `isactive` is the field that holds a yes or no.
 */
export type PictureDetails = {
  isactive: Flag;
  picture_url: string;
  message_deleted_text: string;
  pictures_in_message_id: number;
};

/** `items` of a thread, oldest first. */
export type ThreadMessage = {
  conversation_message_id: number;
  conversation_id: number;
  /** The receiver. */
  user_id: number;
  /**
   * The two ids give the direction: a message from member 7 to member 9 has `user_id` 9 and
   * `sender_info.user_id` 7. To find a member's own messages compare the id in here, since the
   * outer one would pick those they received.
   */
  sender_info: { user_id: number; name: string; profile_picture_url_retina: string };
  /** In seconds. */
  timestamp: { label_unix_timestamp: number };
  /** Photos may come without. */
  message_text?: string;
  is_unread: boolean;
  is_superlike: boolean;
  /**
   * Not tied to the other fields by the type: after a test for 'photo', `picture_details` can
   * still be undefined and needs a check of its own.
   */
  type: MessageType;
  /** As the sender's app wrote it: JSON text, or "". */
  quote: string;
  picture_details?: PictureDetails;
};

// ---------------------------------------------------------------------------------------------
// Feed

/** 9 photo, 10 profile change, 11 text. */
export type NewsType = 9 | 10 | 11;

export type FeedImage = { picture_id: number; regular_src: string; flex_x_large_src: string };

/**
 * The part that both feed shapes share. `multiple_fields` can be 0, 1, true, false or missing, and
 * a truth test covers them all: `=== 1` would miss true, and `=== true` would miss 1. The image
 * list is `readonly`, so copy it before sorting.
 */
type FeedItemCommon = {
  news_feed_id: number;
  news_type: NewsType;
  image_links_detailed_array: readonly FeedImage[];
  user_id: number;
  updated_field_name: string;
  /** Older servers write it as true. */
  multiple_fields?: Flag | boolean;
  new_value: string;
  is_boost: Flag;
};

/** A post in the common feed (`news_feed`). */
export type FeedItemFlat = FeedItemCommon & {
  profile_picture_url: string;
  name: string;
  age: number;
  status_text: string;
  user_info: { online_status: OnlineStatus };
  news_feed_pretty_date: string;
  news_feed_like_count: number;
  is_online: Flag;
  is_liked: Flag;
  is_favorite: Flag;
  is_superliked: Flag;
  unread_message_this_user: Flag;
  news_feed_like_pointer: string;
  add_wink_pointer: string;
  add_favorite_pointer: string;
  get_message_pointer: string;
  send_message_pointer: string;
  get_profile_pointer: string;
};

/** A post in one member's feed (`users/{id}/news_feed`). */
export type FeedItemNested = FeedItemCommon & {
  /**
   * Carries much the same facts as `FeedItemFlat`, but grouped in blocks and with booleans in
   * place of flags, so turning one into the other means mapping field by field. The like count is
   * at `like_users.data.news_feed_like_count` and the date at `datetime_news_feed.pretty_date`.
   * There is no `is_superliked` to copy, and `is_boost` remains a number, since it comes from the
   * common part.
   */
  user_info: {
    profile_picture_url: string;
    online_status: OnlineStatus;
    name: string;
    age: number;
    status_text: string;
  };
  datetime_news_feed: { pretty_date: string };
  like_users: { data: { news_feed_like_count: number } };
  interaction: {
    is_online: boolean;
    is_liked: boolean;
    is_favorite: boolean;
    unread_message_this_user: boolean;
  };
  pointers: {
    news_feed_like_pointer: string;
    add_wink_pointer: string;
    add_favorite_pointer: string;
    get_message_pointer: string;
    /**
     * Spelled `sent_` here and `send_message_pointer` in `FeedItemFlat`; read under the flat name
     * it would be undefined.
     */
    sent_message_pointer: string;
    get_profile_pointer: string;
  };
};

/**
 * Paging goes by handle alone here: there is no `Pagination` block, and so no page number and no
 * `show_next_page` to test.
 */
export type NewsFeedAnswer = { next_page_pointer: string };

// ---------------------------------------------------------------------------------------------
// Own profile, photos, networks

export type PictureApproval = 'approved' | 'waiting_approval' | 'not_approved';

export type OwnPicture = {
  picture_id: number;
  approval_status_text: PictureApproval;
  flex_xlarge: string;
  regular: string;
  is_profile_picture: boolean;
  delete_picture_pointer: string;
};

/**
 * Turn `value_list` into a list with `Array.isArray` before looping. A text has a length and can
 * be iterated too, so "tea" would pass for a list and come out as "t", "e", "a". It may also be
 * missing.
 */
export type GeneralInformationItem = {
  field_name: string;
  title_text: string;
  /** Older servers send a single text in place of a list. */
  value_list?: string[] | string;
  is_hidden?: boolean;
};

/**
 * `Omit` removes the required `value` and the intersection puts it back as optional. The text and
 * the image keyword remain required, so an answer can be shown even when it has no `value` to
 * match with an option.
 */
type ChosenAnswer = Omit<QuestionAnswer, 'value'> & { value?: AnswerValue };

/**
 * The order of the photos comes apart from the photos themselves: `arrangement_picture_ids` of
 * "[12,-1,40]" puts picture 12 in the first place, leaves the second empty and puts 40 in the
 * third. The field may be missing, and nothing in the types ensures that an id in it occurs in
 * `pictures`, so each lookup can fail.
 */
export type OwnProfile = {
  header: {
    name: string;
    district_text: string;
    city_text: string;
    percent_fill_profile?: number;
    /** JSON text of a list of picture ids, -1 for an empty place. */
    arrangement_picture_ids?: string;
  };
  pictures: OwnPicture[];
  /**
   * The key is `phone_number` here, but `phone` in `ProfileRecord.confirmations` and in the badges
   * of the lists.
   */
  confirmation_badges: { facebook: boolean; instagram: boolean; phone_number: boolean };
  instagram_photos: { instagram_media_id: string; photo_url: string }[];
  /** One for each question, answered or not. */
  general_information: GeneralInformationItem[];
  hobbies: ChosenAnswer[];
  character_general: ChosenAnswer[];
  life_types: ChosenAnswer[];
};

export type SettingsAnswer = { social_network_model: { instagram_extended_accesstoken: string } };

export type FacebookAlbum = {
  facebook_album_id: string;
  name: string;
  cover_photo_thumbnail_url: string;
};

export type FacebookPhoto = {
  facebook_photo_id: string;
  image_url: string;
  image_thumbnail_url: string;
};

export type InstagramPhoto = {
  instagram_media_id: string;
  photo_url: string;
  thumbnail_url: string;
};

export type InstagramPhotosAnswer = { next: string };

// ---------------------------------------------------------------------------------------------
// Search

/** `value` -1 = any. */
export type FilterAnswer = { value: number; text: string; ispreselected: Flag };
export type FilterRangeAnswer = { min_value: number; max_value: number };

type FilterVariableCommon = {
  variable_name: string;
  variable_name_text: string;
  preselected_snippet: string;
};

export type FilterChoiceVariable = FilterVariableCommon & {
  type: 'multicheckbox' | 'radio' | 'country_id' | 'city_id' | 'district_id';
  answers: FilterAnswer[];
};

/**
 * `answers` holds ranges in a list, so the limits are read from an element, which may not exist.
 * The two preselected numbers stand beside the list, not inside it as `ispreselected` does for a
 * choice.
 */
export type FilterRangeVariable = FilterVariableCommon & {
  type: 'range';
  answers: FilterRangeAnswer[];
  preselected_min_value: number;
  preselected_max_value: number;
};

/**
 * `type` tells the two apart. After a test for 'range' the compiler allows `preselected_min_value`
 * and reads `answers` as ranges; in the other branch they are choices with a `value` and a `text`.
 * A further kind of choice belongs in the union of `FilterChoiceVariable` and must not reuse
 * 'range', or the narrowing breaks.
 */
export type FilterVariable = FilterChoiceVariable | FilterRangeVariable;

export type FilterCategory = {
  category_name: string;
  category_name_text: string;
  variables: FilterVariable[];
};

/**
 * These variables have neither `type` nor `answers`, so they are no `FilterVariable` and need
 * handling of their own. Their state is the single flag `preselected_value`.
 */
export type FilterMainCheckboxes = {
  category_name_text: string;
  variables: { variable_name: string; variable_name_text: string; preselected_value: Flag }[];
};

/**
 * Since `last_search_json` is valid JSON even at its least, it can be parsed without a test for
 * empty text. The optional `swipe_filter_json` of `SwipeFilterAnswer` has no such promise and may
 * be undefined.
 */
export type FilterForm = {
  /** JSON text, "[]" at least. */
  last_search_json: string;
  main_checkboxes: FilterMainCheckboxes[];
  detailed_search: FilterCategory[];
};

export type SearchRecord = {
  search_record_id: number;
  search_record_name: string;
  /** JSON text. */
  search_criteria_string: string;
};

// ---------------------------------------------------------------------------------------------
// Notifications, account

export type NotificationItem = {
  notifications_id: number;
  sender_info: {
    user_id: number;
    name: string;
    age: number;
    profile_picture: string;
    online_status: OnlineStatus;
  };
  notification_message_text: string;
  timestamp: { notification_pretty_date: string };
  get_profile_pointer: string;
  get_message_pointer: string;
  /** "ntf_new_message" and its like. */
  notification_type: string;
  is_shown: boolean;
};

/**
 * Found by kind in `NotificationSettings`, which accepts any string as key. Unless the compiler is
 * set to check index access, a lookup has this type even for a kind the server didn't send, so
 * guard against undefined.
 */
export type NotificationSetting = {
  allow_app_open: Flag;
  allow_app_closed: Flag;
  allow_email: Flag;
};

/** By the kind of notification. */
export type NotificationSettings = Record<string, NotificationSetting>;

export type PopupName =
  | 'profile_picture'
  | 'introduce_yourself_questions'
  | 'personality_questions'
  | 'phone_confirmation'
  | 'promote_special_livestream'
  | 'rate_us'
  | '';

export type ShowPopupAnswer = { popup_name: PopupName };

export type AccountAnswer = {
  name: string;
  email: string;
  email_verify: boolean;
  phone_number: string;
  social_connections: { facebook_confirmation: boolean; instagram_confirmation: boolean };
};

export type DeleteReason = { field_name: string; text: string; condition_field_name: string };

export type DevStatusAnswer = { is_this_user_authorized: boolean };

// ---------------------------------------------------------------------------------------------
// Live channel

/** A message, visit, like, favourite or wink: what the banner and the badges need. */
export type LiveVisitorEvent = {
  menu_count_unread_message_count: number;
  menu_count_unseen_notifications_count: number;
  sender_user_id: number;
  other_user_name: string;
  image: string;
  message_text_short: string;
  get_profile_pointer: string;
};

export type LiveNewMessageEvent = LiveVisitorEvent & { get_message_pointer: string };
/** `read_user_id` is the reader. */
export type LiveReadMessageEvent = { read_user_id: number };
export type LivePictureEvent = { sender_user_id: number };
/** Both are the typing member. */
export type LiveTypingEvent = { typing_user_id: number; sender_user_id: number };
export type LiveMatchCompletedEvent = { receiver_user_id: number };
export type LiveLogoutEvent = { user_id: number };

/**
 * Maps each event name to its payload, so that code typed with `LiveEvents[Name]` gets the
 * matching one. Visits, likes, favourites and winks share a payload type, so only the event name
 * tells them apart. The id has a different field name from payload to payload, such as
 * `read_user_id`, `receiver_user_id` or plain `user_id`, so a common handler can't read it from
 * one place.
 */
export type LiveEvents = {
  wsm_new_message: LiveNewMessageEvent;
  wsm_new_visit: LiveVisitorEvent;
  wsm_new_like: LiveVisitorEvent;
  wsm_new_favorite: LiveVisitorEvent;
  wsm_new_wink: LiveVisitorEvent;
  wsm_read_message: LiveReadMessageEvent;
  wsm_new_picture_in_message: LivePictureEvent;
  wsm_deleted_picture_in_message: LivePictureEvent;
  wsm_user_is_typing: LiveTypingEvent;
  wsm_match_completed: LiveMatchCompletedEvent;
  wsm_logout: LiveLogoutEvent;
};

/**
 * Taken from the keys of the map, so a new event needs an entry there and no change here.
 */
export type LiveEventName = keyof LiveEvents;
