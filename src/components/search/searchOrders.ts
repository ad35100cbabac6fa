/*
 * Holds the sort orders on offer, with the label and test identifier for each. The `order` strings
 * are sent to the server as `order_by_string`, so renaming one changes the request, while the
 * array's sequence is what the member sees.
 */
import { SEARCH } from '@/components/user-interface/testIdentifiers/SEARCH';
import type { TextKey } from '@/localization/Language';

const { TAB_SORTING_AGE, TAB_SORTING_NEW_USER, TAB_SORTING_LAST_ACTIVITY } = SEARCH.CHECKBOX;

export type SearchOrder = 'notmatter' | 'age' | 'new_user' | 'activity_date';

export const searchOrders: { order: SearchOrder; label: TextKey; testID?: string }[] = [
  { order: 'notmatter', label: 'search_doesnt_matter' },
  { order: 'age', label: 'search_age', testID: TAB_SORTING_AGE },
  { order: 'new_user', label: 'search_newest', testID: TAB_SORTING_NEW_USER },
  { order: 'activity_date', label: 'search_activity', testID: TAB_SORTING_LAST_ACTIVITY },
];
