/*
 * Holds the server's record of the logged-in member and swaps it as a whole. Saving puts the
 * received object in place without merging, and clearing builds a blank record with the same
 * function that fills the slice at the start. Whether somebody is logged in is not read from here:
 * temporaryAppState answers the same two actions and keeps that flag.
 */
import type { Reducer } from 'redux';
import type { SessionObject } from '@/api/records';
import type { Action } from '../actions';

/** The record that stands before a login and after a logout; a fresh one each time. */
export const defaultSession = (): SessionObject => ({
  profile: {
    profile_picture_url: '',
    name: '',
    gender: '-1',
    age: '-1',
    user_id: 0,
    gender_text: 'male',
    has_personality_report: -1,
    incomplete_introduce_yourself_questions_array: [],
    profile_picture_url_retina: '',
    selected_search_array_json: '',
  },
  user_state: {
    profile_sound_type: '-1',
    has_profile_picture: '-1',
    profile_sound_status: '-1',
    host_origin_market: 'turkey',
    language: 'turkish',
    accepts_chat: '-1',
    pusher_channel: '',
    percent_fill_profile: -1,
    unique_login_count: -1,
    show_add_picture_bar_on_left_menu: -1,
  },
  pointers: {
    get_profile_visitors_pointer: '',
    get_visited_profiles_pointer: '',
    get_incoming_winks_pointer: '',
    get_sent_winks_pointer: '',
    get_profile_pointer: '',
    get_favorites_pointer: '',
    get_favored_by_pointer: '',
    get_matches_pointer: '',
    get_conversations_pointer: '',
    get_sent_conversations_pointer: '',
    get_archived_conversations_pointer: '',
    get_blocked_profiles_pointer: '',
    get_not_interested_matches_pointer: '',
    self_auth_code: '',
    block_user_auth_code: '',
    get_news_feed_pointer: '',
    get_search_result_pointer: '',
    access_token_pointer: '',
  },
  social_media: {
    facebook_extended_accesstoken_exists: -1,
    facebook_extended_accesstoken: '',
    instagram_extended_accesstoken_exists: -1,
    instagram_extended_accesstoken: '',
    instagram_confirmation: -1,
    facebook_confirmation: -1,
    show_facebook_badge_on_profile: 'False',
    show_instagram_badge_on_profile: 'False',
    phone_confirmation: -1,
    show_phone_badge_on_profile: 'False',
    sn_facebook_user_id: '',
    google_analytics_object: { google_analytics_ua_id: '', dimension_array: [] },
  },
});

/**
 * The default is built when Redux passes undefined, as it does on its first action.
 */
export const session: Reducer<SessionObject, Action> = (state = defaultSession(), action) => {
  switch (action.type) {
    case 'SaveSession':
      // Nothing is filled in from the blank record, so the dispatched object has to be complete.
      return action.object;
    case 'ClearStorage':
      // A new object, so no later state shares nested records with an earlier one.
      return defaultSession();
    default:
      return state;
  }
};
