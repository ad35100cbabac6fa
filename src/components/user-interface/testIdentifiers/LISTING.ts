/** Identifiers by which interface tests find the elements of the member lists. */
export const LISTING = {
  LINKS: {
    FAVORITES: 'side_panel_favorites',
    FAVORED: 'favored_list',
    BLOCKED_USERS: 'blocked_users_list',
    NOT_INTERESTED_USERS: 'not_interested_users_list',
    UPDATE_PROFILE_NAME_FROM_ACCOUNT: 'update_profile_name_from_account',
    REFRESH_ELIGIBLE_MEMBERS: 'refresh_eligible_members',
    DISABLE_ACCOUNT: 'disable_account',
  },
  BUTTONS: {
    FAVORITES_MARK_SEEN: 'favorites_mark_seen',
    DELETE_NOT_INTERESTED_USER: 'delete_not_interested_user',
    REFRESH_ELIGIBLE_MEMBERS: 'refresh_eligible_members_button',
  },
} as const;
