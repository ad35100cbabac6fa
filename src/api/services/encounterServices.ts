/*
 * Gathers the calls about meeting other members, from blocks and favorites to searches, swipes and
 * winks, as plain objects grouped by HTTP verb. A method fills in defaults, puts its arguments in
 * the order the endpoint operation takes, and hands the call to a helper from serviceCall with a
 * service name and, where needed, options. The helper chosen sets the shape of the result: a
 * success, the data, the items, a member list or the whole envelope. The only things kept between
 * calls are the operation callers made on import.
 */
import {
  BlockApi,
  BoostApi,
  FavoritesApi,
  GamificationApi,
  MarkSeenApi,
  MatchApi,
  SearchApi,
  SuperlikeApi,
  SwipeApi,
  UserLikesOtherUserApi,
  VisitorApi,
  WinksApi,
} from '../endpoints/encounterEndpoints';
import {
  unknownCandidate,
  unknownFilters,
  unknownLike,
  unknownMember,
  unknownSearch,
} from '../examples';
import type {
  EmptyRecord,
  FilterForm,
  Flag,
  LikeItem,
  MemberListItem,
  ProfileRecord,
  SearchRecord,
  SwipeFilterAnswer,
  SwipeMatchesAnswer,
  SwipeReceivedAnswer,
  SwipeRightAnswer,
  UseSuperlikeAnswer,
} from '../records';
import {
  dataAndItemsOf,
  dataOf,
  envelopeOf,
  itemsOf,
  memberListOf,
  operationsOf,
  quiet,
  successOf,
} from './serviceCall';
import { spentOnce } from './spentOnce';

/**
 * Made once when the module loads and shared by the methods of `block`. A caller takes the
 * operation's name first and then that operation's own arguments in order. BoostApi, MarkSeenApi,
 * SuperlikeApi and UserLikesOtherUserApi serve a single method each and are wrapped in place
 * there.
 */
const blockApi = operationsOf(BlockApi);
const favoritesApi = operationsOf(FavoritesApi);
const gamificationApi = operationsOf(GamificationApi);
const matchApi = operationsOf(MatchApi);
const searchApi = operationsOf(SearchApi);
const swipeApi = operationsOf(SwipeApi);
const visitorApi = operationsOf(VisitorApi);
const winksApi = operationsOf(WinksApi);

/** A list that counts only with both of its parts. */
const wholeList = { needs: ['data', 'items'] } as const;

/**
 * A block is posted with a profile pointer, a mute with a numeric id. Both are lifted by the
 * member's id, so undoing a block takes a different value from making it.
 */
export const block = {
  get: {
    // The default applies only to undefined: MeBlocks() asks for page 1, while MeBlocks(0) goes
    // through as 0.
    MeBlocks: (page = 1) => memberListOf('ServiceGetMeBlocks', blockApi('MeBlocksGet', page)),
  },
  post: {
    MeBlocks: (get_profile_pointer = '') =>
      successOf('ServicePostMeBlocks', blockApi('MeBlocksPost', { get_profile_pointer })),
    MeMutes: (other_user_id = -1) =>
      successOf('ServicePostMeMutes', blockApi('MeMutesPost', { other_user_id })),
  },
  delete: {
    MeBlocks: (blockedUserId = -1) =>
      successOf('ServiceDeleteMeBlocks', blockApi('MeBlocksBlockedUserIdDelete', blockedUserId)),
    MeMutes: (otherUserId = -1) =>
      successOf('ServiceDeleteMeMutes', blockApi('MeMutesOtherUserIdDelete', otherUserId)),
  },
};

export const boost = {
  post: {
    // Uses something up, so it mustn't simply be sent again when the answer is lost. The options
    // from spentOnce are tied to the remaining_boosts count, the kind of check WasDone describes:
    // fewer boosts than before means that the server has done it.
    UseBoost: () =>
      successOf(
        'ServicePostUseBoost',
        operationsOf(BoostApi)('UseBoostPost'),
        spentOnce('remaining_boosts'),
      ),
  },
};

export const favorites = {
  get: {
    MeFavorites: (page = 1) =>
      memberListOf('ServiceGetMeFavorites', favoritesApi('MeFavoritesGet', page)),
    MeFavoritesByThem: (page = 1) =>
      memberListOf('ServiceGetMeFavoritesByThem', favoritesApi('MeFavoritesByThemGet', page)),
  },
  post: {
    // Adding goes by pointer and removing by the member's id, the same split as for blocks.
    MeFavorites: (add_favorite_pointer = '') =>
      successOf(
        'ServicePostMeFavorites',
        favoritesApi('MeFavoritesPost', { add_favorite_pointer }),
      ),
  },
  delete: {
    MeFavorites: (otherUserId = -1) =>
      successOf(
        'ServiceDeleteMeFavorites',
        favoritesApi('MeFavoritesOtherUserIdDelete', otherUserId),
      ),
  },
};

/**
 * Both calls pass the name 'GENERIC_ERROR', so the service name alone doesn't tell reading from
 * claiming.
 */
export const gamification = {
  get: {
    MeGamification: () => itemsOf('GENERIC_ERROR', gamificationApi('MeGamificationGet'), quiet),
  },
  post: {
    MeGamificationClaim: (gamification_field?: string) =>
      successOf(
        'GENERIC_ERROR',
        gamificationApi('MeGamificationClaimPost', { gamification_field }),
        quiet,
      ),
  },
};

export const markSeen = {
  put: {
    // One operation serves the four kinds, and the kind is its sole argument. A new kind has to
    // join this union before callers can pass it.
    MeItemTypeSeen: (itemType: 'favorites' | 'matches' | 'visits' | 'winks' | '' = '') =>
      successOf(
        'ServicePutMeItemTypeSeen',
        operationsOf(MarkSeenApi)('MeItemTypeSeenPut', itemType),
      ),
  },
};

export const match = {
  get: {
    // The order and the picture flag have no default and reach the operation as undefined when
    // left out, each keeping its position after the page.
    MeMatchesNotInterested: (page = 1, order_by_string?: string, profile_picture?: Flag) =>
      memberListOf(
        'ServiceGetMeMatchesNotInterested',
        matchApi('MeMatchesNotinterestedGet', page, order_by_string, profile_picture),
      ),
  },
  post: {
    MeMatchesReset: () => successOf('ServicePostMeMatchesReset', matchApi('MeMatchesResetPost')),
  },
  put: {
    // Takes the id as a positional argument and the pointer in the body; deleting the match takes
    // the id alone.
    MeMatches: (matchedUserId = -1, remakematch_pointer = '') =>
      successOf(
        'ServicePutMeMatches',
        matchApi('MeMatchesMatchedUserIdPut', matchedUserId, { remakematch_pointer }),
      ),
  },
  delete: {
    MeMatches: (matchedUserId = -1) =>
      successOf('ServiceDeleteMeMatches', matchApi('MeMatchesMatchedUserIdDelete', matchedUserId)),
  },
};

/**
 * Ties a service name to its operation. As a union of pairs, and not two separate unions, it lets
 * 'ServiceGetSearchName' go with 'SearchNameGet' and rejects a mix with 'SearchGet' when
 * compiling. Another search with the same criteria starts with a new pair here.
 */
type CriteriaSearch =
  | ['ServiceGetSearch', 'SearchGet']
  | ['ServiceGetSearchName', 'SearchNameGet']
  | ['ServiceGetSearchWord', 'SearchWordGet'];

/** The three searches take the same criteria, written as JSON text. */
const searchBy =
  (...[name, operation]: CriteriaSearch) =>
  (
    selected_search_array_json?: string,
    order_by_string?: string,
    page = 1,
    sha1_full_query?: string,
    query_source?: string,
  ) =>
    memberListOf(
      name,
      searchApi(
        operation,
        selected_search_array_json,
        order_by_string,
        sha1_full_query,
        page,
        query_source,
      ),
      wholeList,
    );

/**
 * The methods made by searchBy take the page third but hand it to the operation fourth, after
 * sha1_full_query. Search('[]', 'x', 2, 'abc') thus calls SearchGet with '[]', 'x', 'abc', 2 and
 * an undefined query_source. Take care when adding a parameter: most are strings, and two swapped
 * strings still compile.
 */
export const search = {
  get: {
    Search: searchBy('ServiceGetSearch', 'SearchGet'),
    SearchName: searchBy('ServiceGetSearchName', 'SearchNameGet'),
    SearchWord: searchBy('ServiceGetSearchWord', 'SearchWordGet'),
    // Gives the whole envelope and not a member list, yet holds it to the same rule about both
    // parts. The spread copies wholeList, so adding `item` leaves the shared constant as it was.
    SearchHomePage: (sha1_full_query?: string, user_id?: number, platform?: string) =>
      envelopeOf<EmptyRecord, MemberListItem>(
        'ServiceGetSearchHomePage',
        searchApi('SearchHomePageGet', sha1_full_query, user_id, platform),
        { ...wholeList, item: unknownMember },
      ),
    SearchMatches: (page = 1, get_matches_pointer?: string) =>
      memberListOf(
        'ServiceGetSearchMatches',
        searchApi('SearchMatchesGet', page, get_matches_pointer),
        wholeList,
      ),
    // Reading, resetting and putting the filters all give a FilterForm, so a caller gets the form
    // back from a change without a second request. The criteria are a positional argument here and
    // a body field in the put.
    SearchFilters: (selected_search_array_json?: string) =>
      dataOf<FilterForm>(
        'ServiceGetSearchFilters',
        searchApi('SearchFiltersGet', selected_search_array_json),
        { data: unknownFilters },
      ),
    // The argument isn't passed on, so the request is the same whatever criteria are handed in.
    SearchFiltersReset: (_presentCriteria?: string) =>
      dataOf<FilterForm>('ServiceGetSearchFiltersReset', searchApi('SearchFiltersResetGet'), {
        data: unknownFilters,
      }),
    SearchLastSearch: () => dataOf('ServiceGetSearchLastSearch', searchApi('SearchLastSearchGet')),
    // The inbox and the news feed have operations of their own with the same kind of entries.
    // Neither method takes a page.
    SearchRecommendedMatchesForInbox: () =>
      itemsOf<MemberListItem>(
        'ServiceGetSearchRecommendedMatchesForInbox',
        searchApi('SearchRecommendedMatchesForInboxGet'),
        { item: unknownMember },
      ),
    SearchRecommendedMatchesForNewsFeed: () =>
      itemsOf<MemberListItem>(
        'ServiceGetSearchRecommendedMatchesForNewsFeed',
        searchApi('SearchRecommendedMatchesForNewsFeedGet'),
        { item: unknownMember },
      ),
    SearchRecords: () =>
      itemsOf<SearchRecord>('ServiceGetSearchRecords', searchApi('SearchRecordsGet'), {
        item: unknownSearch,
      }),
  },
  post: {
    // Both values are required; they go out in the body and are repeated in `contents`.
    SearchRecords: (search_record_name: string, search_criteria_string: string) =>
      successOf(
        'ServicePostSearchRecords',
        searchApi('SearchRecordsPost', { search_record_name, search_criteria_string }),
        { contents: [search_record_name, search_criteria_string] },
      ),
  },
  put: {
    SearchFilters: (selected_search_array_json?: string) =>
      dataOf<FilterForm>(
        'ServicePutSearchFilters',
        searchApi('SearchFiltersPut', { selected_search_array_json }),
        { data: unknownFilters },
      ),
  },
  delete: {
    // The id has no -1 default, unlike the deletes for blocks and favorites, so a call without it
    // fails to compile.
    SearchRecordsRecordId: (searchRecordId: number) =>
      successOf(
        'ServiceDeleteSearchRecordsRecordId',
        searchApi('SearchRecordsSearchRecordIdDelete', searchRecordId),
      ),
  },
};

export const superlike = {
  post: {
    // An empty `needs` demands no part of the answer, which is why the result may be undefined and
    // callers have to allow for it. The spread comes last, so a `needs` among the options of
    // spentOnce would win. Unlike a boost, the check is also told which member the superlike is
    // for.
    UseSuperlike: (other_user_id: number) =>
      dataOf<UseSuperlikeAnswer | undefined>(
        'ServicePostUseSuperlike',
        operationsOf(SuperlikeApi)('UseSuperlikePost', { other_user_id }),
        { needs: [], ...spentOnce('remaining_superlikes', other_user_id) },
      ),
  },
};

export const swipe = {
  get: {
    // Without a default, a page that is left out reaches the operation as undefined and not as 1.
    // The same holds for SwipeMatches.
    SwipeReceived: (page?: number) =>
      dataAndItemsOf<SwipeReceivedAnswer, LikeItem>(
        'ServiceGetSwipeReceived',
        swipeApi('SwipeReceivedGet', page),
        { needs: [], item: unknownLike },
      ),
    SwipeMatches: (page?: number) =>
      dataAndItemsOf<SwipeMatchesAnswer, LikeItem>(
        'ServiceGetSwipeMatches',
        swipeApi('SwipeMatchesGet', page),
        { needs: [], item: unknownLike },
      ),
    // A missing filter isn't a failure: nothing is needed, and the result type includes undefined.
    SwipeFilter: () =>
      dataOf<SwipeFilterAnswer | undefined>('ServiceGetSwipeFilter', swipeApi('SwipeFilterGet'), {
        needs: [],
      }),
    SwipeFilterTemp: () =>
      dataOf<SwipeFilterAnswer | undefined>(
        'ServiceGetSwipeFilterTemp',
        swipeApi('SwipeFilterTempGet'),
        { needs: [] },
      ),
  },
  post: {
    /** The deck tells a failure itself. */
    SwipeCandidates: (exclude_user_ids: readonly number[] = [], justNormalize = false) =>
      itemsOf<ProfileRecord>(
        'ServicePostSwipeCandidates',
        swipeApi('SwipeCandidatesPost', { exclude_user_ids }),
        { justNormalize, item: unknownCandidate },
      ),
    // Marked insistent like SwipeLeft and SwipeUndo; `insist` in onceOnly is meant for requests
    // that may arrive twice, so keep that true of a swipe. It gives data, which may be undefined,
    // where the left swipe gives only a success.
    SwipeRight: (swipe_pointer = '', hasLoading = false) =>
      dataOf<SwipeRightAnswer | undefined>(
        'ServicePostSwipeRight',
        swipeApi('SwipeRightPost', { swipe_pointer }),
        { hasLoading, needs: [], isInsistent: true },
      ),
    SwipeLeft: (swipe_pointer = '', hasLoading = false) =>
      successOf('ServicePostSwipeLeft', swipeApi('SwipeLeftPost', { swipe_pointer }), {
        hasLoading,
        isInsistent: true,
      }),
    // Fixes justNormalize to true, while SwipeCandidates leaves that to its caller.
    SwipeUndo: (swipe_pointer = '') =>
      successOf('ServicePostSwipeUndo', swipeApi('SwipeUndoPost', { swipe_pointer }), {
        justNormalize: true,
        isInsistent: true,
      }),
    SwipeScrollDown: (viewed_user_id = -1) =>
      successOf('ServicePostSwipeScrollDown', swipeApi('SwipeScrollDownPost', { viewed_user_id }), {
        hasLoading: false,
      }),
  },
  put: {
    // Takes text or an array and puts either into the body unchanged. SwipeFilterTemp takes text
    // only, so there the caller has to write the JSON first.
    SwipeFilter: (swipe_filter_json: string | readonly unknown[] = []) =>
      successOf('ServicePutSwipeFilter', swipeApi('SwipeFilterPut', { swipe_filter_json })),
    SwipeFilterTemp: (swipe_filter_json = '{}') =>
      successOf('ServicePutSwipeFilterTemp', swipeApi('SwipeFilterTempPut', { swipe_filter_json })),
  },
};

export const userLikesOtherUser = {
  post: {
    // does_like goes into the body unconverted: true stays true and doesn't become 1.
    MeLikeUsers: (receiver_id: number, auth_code: string, does_like: boolean | Flag) =>
      successOf(
        'ServicePostMeLikeUsers',
        operationsOf(UserLikesOtherUserApi)('MeLikeUsersPost', {
          receiver_id,
          auth_code,
          does_like,
        }),
      ),
  },
};

export const visitor = {
  get: {
    // Visits and winks pass wholeList, so a list lacking its data or its items doesn't count.
    // Blocks and favorites leave that option out.
    MeVisitsByThem: (page = 1, has_profile_picture?: Flag) =>
      memberListOf(
        'ServiceGetMeVisitsByThem',
        visitorApi('MeVisitsByThemGet', page, has_profile_picture),
        wholeList,
      ),
    MeVisits: (page = 1) =>
      memberListOf('ServiceGetMeVisits', visitorApi('MeVisitsGet', page), wholeList),
  },
};

export const winks = {
  get: {
    MeWinks: (page = 1) =>
      memberListOf('ServiceGetMeWinks', winksApi('MeWinksGet', page), wholeList),
    MeWinksByThem: (page = 1) =>
      memberListOf('ServiceGetMeWinksByThem', winksApi('MeWinksByThemGet', page), wholeList),
  },
  post: {
    MeWinks: (add_wink_pointer: string) =>
      successOf('ServicePostMeWinks', winksApi('MeWinksPost', { add_wink_pointer })),
  },
  delete: {
    // Takes the id of the wink and not of the member. Both are numbers, so a mix-up would compile.
    MeWinksWinkId: (winkId: number) =>
      successOf('ServiceDeleteMeWinksWinkId', winksApi('MeWinksWinkIdDelete', winkId)),
    // Clears one side in a single call; the sent winks need the method after it.
    MeAllWinksIncoming: () =>
      successOf('ServiceDeleteMeAllWinksIncoming', winksApi('MeAllWinksIncomingDelete')),
    MeAllWinksSent: () =>
      successOf('ServiceDeleteMeAllWinksSent', winksApi('MeAllWinksSentDelete')),
  },
};
