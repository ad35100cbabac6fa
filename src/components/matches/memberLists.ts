import { api } from '@/api/api';
import type { MemberListItem, PaginationAnswer } from '@/api/records';
import { pageOf } from '@/components/lists/pageOf';
import type { TextKey } from '@/localization/Language';
import type { Leaving } from '@/member/marks';
import {
  NavigateToFavorites,
  NavigateToVisits,
  NavigateToWinks,
} from '@/navigation/NavigationFunctions';
import { GetMatchesPointer } from '@/store/session';
import type { ListSource } from './ProfileListItemObject';

type Answer = { items: MemberListItem[]; data: PaginationAnswer };

type MemberTab = {
  title?: TextKey;
  load: (page: number) => Promise<Answer>;
  /** Said when nobody is in the list; the second text invites to do something about it. */
  empty: [text: TextKey, invitation?: TextKey];
  /** How somebody leaves the list from elsewhere. */
  leaving?: Leaving;
};

const ifBlocked = { blocked: true };

export type MemberList = {
  title: TextKey;
  /** By the names that routes and links give them; the first one opens by itself. */
  tabs: Record<string, MemberTab>;
  /** Opens another tab of the list; without it there are none to choose from. */
  openTab?: (tab: string) => void;
  row:
    | { kind: 'current'; source: ListSource }
    | { kind: 'legacy' | 'compact'; listingType: string };
  /** What "mark all seen" is called at the server. */
  seenType?: 'matches' | 'visits' | 'favorites' | 'winks';
  /** The tab bar counts what is new here. */
  isCounted?: boolean;
  /** Loads again when the member comes back, who may have unblocked somebody on a profile. */
  reloadsOnReturn?: boolean;
};

/** All that differs between the lists of members, by route. */
export const memberLists = {
  Match: {
    title: 'page_title_suitable_members',
    tabs: {
      matches: {
        title: 'mobile_match_title',
        load: (page) => api.search.get.SearchMatches(page, GetMatchesPointer()),
        empty: ['vv_functions_text_12'],
        leaving: { blocked: true, unmatched: true },
      },
    },
    row: { kind: 'legacy', listingType: 'match' },
    seenType: 'matches',
    isCounted: true,
  },
  Visits: {
    title: 'ui_left_menu_profile_visits',
    tabs: {
      byThem: {
        title: 'visit_visitor',
        load: (page) => api.visitor.get.MeVisitsByThem(page),
        empty: ['vv_functions_text_5', 'vv_functions_text_1_1'],
        leaving: ifBlocked,
      },
      byMe: {
        title: 'visit_visited',
        load: (page) => api.visitor.get.MeVisits(page),
        empty: ['vv_functions_text_6', 'vv_functions_text_1_2'],
        leaving: ifBlocked,
      },
    },
    openTab: (tab) => NavigateToVisits(tab),
    row: { kind: 'current', source: 'visits' },
    seenType: 'visits',
    isCounted: true,
  },
  Favorite: {
    title: 'ui_favorites',
    tabs: {
      myFavorites: {
        title: 'page_title_favorites',
        load: (page) => api.favorites.get.MeFavorites(page),
        empty: ['vv_functions_text_4', 'vv_functions_text_1_2'],
        leaving: { blocked: true, favorite: false },
      },
      favoriteBy: {
        title: 'ui_whom_fav_is_you',
        load: (page) => api.favorites.get.MeFavoritesByThem(page),
        empty: ['vv_functions_text_1', 'vv_functions_text_1_1'],
        leaving: ifBlocked,
      },
    },
    openTab: (tab) => NavigateToFavorites(tab),
    row: { kind: 'current', source: 'favorite' },
    seenType: 'favorites',
  },
  Wink: {
    title: 'ui_winks',
    tabs: {
      incomingWinks: {
        title: 'mobile_wink_winked_you',
        load: (page) => api.winks.get.MeWinksByThem(page),
        empty: ['vv_functions_text_7', 'vv_functions_text_1_1'],
        leaving: ifBlocked,
      },
      sentWinks: {
        title: 'mobile_wink_you_winked',
        load: (page) => api.winks.get.MeWinks(page),
        empty: ['vv_functions_text_8', 'vv_functions_text_1_2'],
        leaving: ifBlocked,
      },
    },
    openTab: (tab) => NavigateToWinks(tab),
    row: { kind: 'current', source: 'winks' },
    seenType: 'winks',
    isCounted: true,
  },
  NotInterested: {
    title: 'not_interested_users_page_title',
    tabs: {
      notinterested: {
        load: (page) => api.match.get.MeMatchesNotInterested(page),
        empty: ['not_interested_users_no_user'],
      },
    },
    row: { kind: 'compact', listingType: 'notinterested' },
  },
  Blocked: {
    title: 'blocked_users_page_title',
    tabs: {
      blocked: {
        load: (page) => api.block.get.MeBlocks(page),
        empty: ['blocked_users_no_user'],
      },
    },
    row: { kind: 'compact', listingType: 'blocked' },
    reloadsOnReturn: true,
  },
} satisfies Record<string, MemberList>;

export type MemberListRoute = keyof typeof memberLists;

/** The tab and page that a link or a button asks for; what makes no sense opens the first ones. */
export const memberPlaceOf =
  ({ tabs }: MemberList) =>
  (params: { tab?: unknown; page?: unknown } = {}) => {
    const names = Object.keys(tabs);
    return {
      tab: names.find((name) => name === params.tab) ?? names[0] ?? '',
      page: pageOf(params),
    };
  };
