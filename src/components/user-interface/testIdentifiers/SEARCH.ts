/** Identifiers by which interface tests find the search screen's elements. */
export const SEARCH = {
  BUTTONS: {
    CLEAR_FILTER: 'search_clear_filter',
    TAB_FILTERS: 'tab_filters',
    TAB_SORTING: 'tab_sorting',
  },
  CHECKBOX: {
    TAB_SORTING_AGE: 'tab_sorting_age',
    TAB_SORTING_NEW_USER: 'tab_sotring_new_user',
    TAB_SORTING_LAST_ACTIVITY: 'tab_sotring_last_activity',
  },
} as const;
