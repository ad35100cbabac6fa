import type { MemberListItem } from '@/api/records';

/** One member in any of the server's lists. */
export type ProfileListContent = MemberListItem;

/** Every field of the record as it is when nothing is known; the lists read only some of them. */
export const EmptyIProfileListContent = {
  user_id: 0,
  pointers: {
    get_message_pointer: '',
    delete_match_pointer: '',
    get_profile_pointer: '',
    remakematch_pointer: '',
    swipe_pointer: '',
  },
  formatted_date: { short: '', mid: '', long: '', time: '' },
  badges: { facebook: false, twitter: false, instagram: false, phone: false },
  position: 0,
  unix_profilepicture_lastupdate_datetime: 0,
  closer_user: 0,
  conversation_id: 0,
  profile: {
    gender: 0,
    city_text: '',
    district_text: '',
    age: 0,
    name: '',
    occupation_text: '',
    zodiac_text: '',
    thumbnail_url: '',
    thumbnail_url_retina: '',
    hasprofilepicture: 0,
    slug: '',
    aboutyourself: '',
    online_status: '',
  },
  date_label: { mobile: '', desktop: '', timestamp_tr: '' },
  interaction: {
    unread_message_this_user: 0,
    is_favored: false,
    is_winked: false,
    is_online: false,
    is_notseen: false,
    number_of_visits: 0,
    last_visit_label: '',
    is_blocked_by_user: false,
    is_spotlight: 0,
  },
} as const;
