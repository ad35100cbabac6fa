import { type Example, needs } from './fitted';
import type {
  AboutDetailItem,
  AdjacentProfile,
  ConversationRow,
  FeedImage,
  FeedItemFlat,
  FeedItemNested,
  FilterAnswer,
  FilterForm,
  FilterRangeAnswer,
  FilterVariable,
  LikeItem,
  MemberListItem,
  NotificationItem,
  OwnProfile,
  Pagination,
  PersonalInformationItem,
  ProfileRecord,
  SearchRecord,
  Thread,
  ThreadMessage,
  TraitItem,
} from './records';

/** The server's records as they are when nothing is known; `fitted` completes what comes by them. */

export const unknownPagination: Example<Pagination> = {
  current_page: 1,
  next_page: 2,
  previous_page: -1,
  next_page_pointer: '',
  prev_page_pointer: '',
  button_text: '',
  show_pagination: false,
  show_next_page: false,
  show_previous_page: false,
  show_mark_seen_button: false,
};

/** Who has neither an id nor a name is nobody that a list could show. */
const isSomebody = ({ user_id, profile }: { user_id: number; profile: { name: string } }) =>
  user_id && profile.name;

export const unknownMember: Example<MemberListItem> = {
  [needs]: isSomebody,
  user_id: 0,
  pointers: { get_message_pointer: '', get_profile_pointer: '', remakematch_pointer: '' },
  badges: { facebook: false, instagram: false, phone: false },
  profile: {
    name: '',
    age: 0,
    city_text: '',
    district_text: '',
    occupation_text: '',
    thumbnail_url_retina: '',
    online_status: '',
  },
  interaction: { is_notseen: false, number_of_visits: 0 },
};

export const unknownLike: Example<LikeItem> = {
  [needs]: isSomebody,
  user_id: 0,
  profile: { name: '', age: 0, thumbnail_url_retina: '' },
  badges: { phone: false, instagram: false },
  interaction: { is_notseen: false, is_superlike: 0 },
  pointers: { get_profile_pointer: '', get_message_pointer: '', swipe_pointer: '' },
};

export const unknownConversation: Example<ConversationRow> = {
  [needs]: ({ conversation_id, receiver_user: { user_id, name } }) =>
    conversation_id && user_id && name,
  conversation_id: 0,
  receiver_user: {
    user_id: 0,
    name: '',
    age: 0,
    profile_picture_url: '',
    profile_picture_url_retina: '',
    online_status: '',
    is_muted: false,
  },
  message_text_short: '',
  unread_message_count: 0,
  is_superliked: false,
  formatted_label_timestamp_for_desktop: '',
  get_message_pointer: '',
  get_profile_pointer: '',
};

export const unknownThread: Example<Thread> = {
  header_name: '',
  user_data: {
    age: 0,
    profile_picture_url_retina: '',
    is_online: false,
    last_activity_datetime_text: '',
  },
  pointers: { send_message_pointer: '', get_profile_pointer: '', add_favorite_pointer: '' },
  is_blocked_by_user: false,
  is_favorite: false,
  is_muted: false,
  show_archive_button: true,
  show_profile_auth_code: '',
};

/** The chat itself reports messages that can't be read: nothing stands in for who wrote one, what and when. */
export const unknownMessage: Example<ThreadMessage> = {
  conversation_message_id: Number.NaN,
  conversation_id: 0,
  user_id: 0,
  sender_info: { user_id: Number.NaN, name: '', profile_picture_url_retina: '' },
  timestamp: { label_unix_timestamp: Number.NaN },
  is_unread: false,
  is_superlike: false,
  type: 'message',
  quote: '',
};

export const unknownNotification: Example<NotificationItem> = {
  [needs]: ({ notifications_id, sender_info: { user_id, name } }) =>
    notifications_id && user_id && name,
  notifications_id: 0,
  sender_info: { user_id: 0, name: '', age: 0, profile_picture: '', online_status: '' },
  notification_message_text: '',
  timestamp: { notification_pretty_date: '' },
  get_profile_pointer: '',
  get_message_pointer: '',
  notification_type: '',
  is_shown: false,
};

/** What both kinds of posts have. */
const unknownPost = {
  news_feed_id: 0,
  news_type: 0,
  image_links_detailed_array: [
    {
      [needs]: ({ regular_src }: FeedImage) => regular_src,
      picture_id: -1,
      regular_src: '',
      flex_x_large_src: '',
    },
  ],
  user_id: 0,
  updated_field_name: '',
  new_value: '',
  is_boost: 0,
};
const postPointers = {
  news_feed_like_pointer: '',
  add_wink_pointer: '',
  add_favorite_pointer: '',
  get_message_pointer: '',
  get_profile_pointer: '',
};

export const unknownFeedPost: Example<FeedItemFlat> = {
  [needs]: ({ news_feed_id, user_id, name }) => news_feed_id && user_id && name,
  ...unknownPost,
  ...postPointers,
  send_message_pointer: '',
  profile_picture_url: '',
  name: '',
  age: 0,
  status_text: '',
  user_info: { online_status: '' },
  news_feed_pretty_date: '',
  news_feed_like_count: 0,
  is_online: 0,
  is_liked: 0,
  is_favorite: 0,
  is_superliked: 0,
  unread_message_this_user: 0,
};

export const unknownMemberPost: Example<FeedItemNested> = {
  [needs]: ({ news_feed_id }) => news_feed_id,
  ...unknownPost,
  user_info: { profile_picture_url: '', online_status: '', name: '', age: 0, status_text: '' },
  datetime_news_feed: { pretty_date: '' },
  like_users: { data: { news_feed_like_count: 0 } },
  interaction: {
    is_online: false,
    is_liked: false,
    is_favorite: false,
    unread_message_this_user: false,
  },
  pointers: { ...postPointers, sent_message_pointer: '' },
};

export const unknownNeighbour: Example<AdjacentProfile> = {
  user_id: -1,
  pointer: '',
  name: '',
  age: '',
  profile_picture: { url: '' },
};

const unanswered: Example<AboutDetailItem> = { value: '', is_locked: false, is_liked: false };
const unsaid: Example<PersonalInformationItem> = { value: '', is_liked: false };
const trait: Example<TraitItem> = {
  [needs]: ({ value }) => value,
  key: '',
  value: '',
  is_mutual: false,
};

export const unknownProfile: Example<ProfileRecord> = {
  pointers: {
    add_favorite: '',
    block: '',
    delete_match: '',
    get_messages: '',
    get_profile: '',
    remake_match: '',
    swipe: '',
    send_message: '',
    user_id: -1,
  },
  personal_information: {
    name: unsaid,
    age: unsaid,
    marital_status: unsaid,
    location: unsaid,
    occupation: unsaid,
    income: unsaid,
    child: unsaid,
    number_of_child: unsaid,
    lives_with_child: unsaid,
    wants_child: unsaid,
    height: unsaid,
    weight: unsaid,
    eye_color: unsaid,
    hair_color: unsaid,
    physical_appearance: unsaid,
    dressing_style: unsaid,
    education: unsaid,
    is_studying: unsaid,
    last_school: unsaid,
    language: unsaid,
    smoking: unsaid,
    alcohol: unsaid,
    living_with: unsaid,
    working_status: unsaid,
    job_position: unsaid,
    owns_house: unsaid,
    disabilities: unsaid,
    zodiac: unsaid,
  },
  about_detail: {
    me: unanswered,
    looking_for: unanswered,
    three_things_want: unanswered,
    three_things_dont_want: unanswered,
    three_things_keep_close: unanswered,
    animals: unanswered,
    television: unanswered,
    music: unanswered,
    theater: unanswered,
    books: unanswered,
    sport: unanswered,
    holiday: unanswered,
    abroad: unanswered,
    taste: unanswered,
    video_games: unanswered,
    cartoons: unanswered,
    astrology: unanswered,
  },
  confirmations: { is_verified: false, facebook: false, instagram: false, phone: false },
  /** -1 stands for no score. */
  harmony: { character: -1, hobby: -1, lifestyle: -1, zodiac: -1, is_perfect_match: false },
  interaction: {
    is_winked: false,
    is_blocked: false,
    is_liked: false,
    is_favorite: false,
    status: '',
    last_activity: '',
  },
  hobbies: [trait],
  personality: [trait],
  lifestyle: [trait],
  pictures: [{ [needs]: ({ url }) => url, picture_id: -1, url: '', thumbnail: '', caption: '' }],
};

export const unknownCandidate: Example<ProfileRecord> = {
  ...unknownProfile,
  [needs]: ({ pointers, personal_information: { name } }) => pointers.user_id > 0 && name.value,
};

const option: Example<OwnProfile['hobbies'][number]> = {
  [needs]: ({ text_value }) => text_value,
  text_value: '',
  image_keyword: '',
};

export const unknownOwnProfile: Example<OwnProfile> = {
  header: { name: '', district_text: '', city_text: '' },
  pictures: [
    {
      [needs]: ({ picture_id }) => picture_id,
      picture_id: 0,
      approval_status_text: '',
      flex_xlarge: '',
      regular: '',
      is_profile_picture: false,
      delete_picture_pointer: '',
    },
  ],
  confirmation_badges: { facebook: false, instagram: false, phone_number: false },
  instagram_photos: [
    { [needs]: ({ photo_url }) => photo_url, instagram_media_id: '', photo_url: '' },
  ],
  general_information: [
    { [needs]: ({ field_name }) => field_name, field_name: '', title_text: '' },
  ],
  hobbies: [option],
  character_general: [option],
  life_types: [option],
};

/** The switches and the filters that open for a choice. */
const isNamed = (entry: Pick<FilterVariable, 'variable_name' | 'variable_name_text'>) =>
  entry.variable_name && entry.variable_name_text;

export const unknownFilters: Example<FilterForm> = {
  last_search_json: '[]',
  main_checkboxes: [
    {
      category_name_text: '',
      variables: [
        {
          [needs]: isNamed,
          variable_name: '',
          variable_name_text: '',
          preselected_value: 0,
        },
      ],
    },
  ],
  detailed_search: [
    {
      category_name: '',
      category_name_text: '',
      variables: [
        {
          [needs]: isNamed,
          variable_name: '',
          variable_name_text: '',
          preselected_snippet: '',
          type: '',
          // What they are depends on the type.
          answers: [],
        },
      ],
    },
  ],
};

export const unknownAnswer: Example<FilterAnswer> = {
  [needs]: ({ value, text }) => !Number.isNaN(value) && text,
  value: Number.NaN,
  text: '',
  ispreselected: 0,
};

export const unknownRange: Example<FilterRangeAnswer> = { min_value: 0, max_value: -1 };

export const unknownSearch: Example<SearchRecord> = {
  [needs]: ({ search_record_id }) => search_record_id,
  search_record_id: 0,
  search_record_name: '',
  search_criteria_string: '[]',
};
