/*
 * Declares the areas for meeting other members, each as a table from operation name to request
 * row, and has `endpointLayers` turn every table into a parameter creator, an Fp, a factory and a
 * class. The rows are built once, when the module loads, and nothing is sent until a generated
 * method is called. The area string and the destructured names must agree, since the exports are
 * looked up as that string plus `ApiParamCreator`, `ApiFp`, `ApiFactory` and `Api`. Paths without
 * a leading slash get the `/api/user/v10.2/` prefix.
 */
import { endpointLayers } from './endpointLayers';
import { get, inWireOrder, json, post, put, remove } from './endpointTable';

/**
 * Deleting takes the id from the path as first argument: 42 gives `DELETE
 * /api/user/v10.2/me/blocks/42`, and null is rejected with a `RequiredError` before a request goes
 * out.
 */
export const { BlockApiParamCreator, BlockApiFp, BlockApiFactory, BlockApi } = endpointLayers(
  'Block',
  {
    apiUserV102MeBlocksBlockedUserIdDelete: remove('me/blocks/{blockedUserId}'),
    apiUserV102MeBlocksGet: get('me/blocks', 'page?'),
    apiUserV102MeBlocksPost: post('me/blocks', json<{ get_profile_pointer: string }>()),
    apiUserV102MeMutesOtherUserIdDelete: remove('me/mutes/{otherUserId}'),
    apiUserV102MeMutesPost: post('me/mutes', json<{ other_user_id: number }>()),
  },
);

/**
 * With no arguments of its own, the operation reads its first argument as the options of the call.
 */
export const { BoostApiParamCreator, BoostApiFp, BoostApiFactory, BoostApi } = endpointLayers(
  'Boost',
  {
    apiUserV102UseBoostPost: post('use/boost'),
  },
);

/**
 * An absent or null `page` drops out of the query, so 2 gives `me/favorites?page=2` and undefined
 * gives plain `me/favorites`.
 */
export const { FavoritesApiParamCreator, FavoritesApiFp, FavoritesApiFactory, FavoritesApi } =
  endpointLayers('Favorites', {
    apiUserV102MeFavoritesByThemGet: get('me/favorites/by_them', 'page?'),
    apiUserV102MeFavoritesGet: get('me/favorites', 'page?'),
    apiUserV102MeFavoritesOtherUserIdDelete: remove('me/favorites/{otherUserId}'),
    apiUserV102MeFavoritesPost: post('me/favorites', json<{ add_favorite_pointer: string }>()),
  });

/**
 * The claim's body may be undefined but still fills the first slot; options passed there would be
 * sent as the body.
 */
export const {
  GamificationApiParamCreator,
  GamificationApiFp,
  GamificationApiFactory,
  GamificationApi,
} = endpointLayers('Gamification', {
  apiUserV102MeGamificationClaimPost: post(
    'me/gamification/claim',
    json<{ gamification_field: string }>(),
  ),
  apiUserV102MeGamificationGet: get('me/gamification'),
});

/**
 * `itemType` stays one path segment because it is percent-encoded: "a/b" becomes `me/a%2Fb/seen`.
 */
export const { MarkSeenApiParamCreator, MarkSeenApiFp, MarkSeenApiFactory, MarkSeenApi } =
  endpointLayers('MarkSeen', {
    apiUserV102MeItemTypeSeenPut: put('me/{itemType}/seen'),
  });

/**
 * The PUT takes the id, then the body. `page` is required for `notinterested`, so leaving it out
 * rejects the call; the two optional values follow it in call order.
 */
export const { MatchApiParamCreator, MatchApiFp, MatchApiFactory, MatchApi } = endpointLayers(
  'Match',
  {
    apiUserV102MeMatchesMatchedUserIdDelete: remove('me/matches/{matchedUserId}'),
    apiUserV102MeMatchesMatchedUserIdPut: put(
      'me/matches/{matchedUserId}',
      json<{ remakematch_pointer: string }>(),
    ),
    apiUserV102MeMatchesNotinterestedGet: get(
      'me/matches/notinterested',
      'page',
      'order_by_string?',
      'profile_picture?',
    ),
    apiUserV102MeMatchesResetPost: post('me/matches/reset'),
  },
);

/** The three member searches take the same criteria. */
const criteria = [
  'selected_search_array_json?',
  'order_by_string?',
  'sha1_full_query?',
  'page?',
  'query_source?',
] as const;

/**
 * `search/matches` takes the page first but sends the pointer first: (2, "abc") gives
 * `?get_matches_pointer=abc&page=2`. The three rows that spread `criteria` depend on its `as
 * const`, which keeps the literal names from which the argument types are derived. Filters travel
 * as a query value in the GET and inside the JSON body in the PUT, as a string both times.
 */
export const { SearchApiParamCreator, SearchApiFp, SearchApiFactory, SearchApi } = endpointLayers(
  'Search',
  {
    apiUserV102SearchFiltersGet: get('search/filters', 'selected_search_array_json?'),
    apiUserV102SearchFiltersPut: put(
      'search/filters',
      json<{ selected_search_array_json: string }>(),
    ),
    apiUserV102SearchFiltersResetGet: get('search/filters/reset'),
    apiUserV102SearchGet: get('search', ...criteria),
    apiUserV102SearchHomePageGet: get(
      'search/home_page',
      'sha1_full_query?',
      'user_id?',
      'platform?',
    ),
    apiUserV102SearchLastSearchGet: get('search/last_search'),
    apiUserV102SearchMatchesGet: inWireOrder(
      ['get_matches_pointer', 'page'],
      get('search/matches', 'page', 'get_matches_pointer?'),
    ),
    apiUserV102SearchNameGet: get('search/name', ...criteria),
    apiUserV102SearchRecommendedMatchesForInboxGet: get('search/recommended_matches_for_inbox'),
    apiUserV102SearchRecommendedMatchesForNewsFeedGet: get(
      'search/recommended_matches_for_news_feed',
    ),
    apiUserV102SearchRecordsGet: get('search/records'),
    apiUserV102SearchRecordsPost: post(
      'search/records',
      json<{ search_record_name: string; search_criteria_string: string }>(),
    ),
    apiUserV102SearchRecordsSearchRecordIdDelete: remove('search/records/{searchRecordId}'),
    apiUserV102SearchWordGet: get('search/word', ...criteria),
  },
);

/**
 * The id goes into the body rather than the path, and JSON keeps it a number:
 * `{"other_user_id":7}`.
 */
export const { SuperlikeApiParamCreator, SuperlikeApiFp, SuperlikeApiFactory, SuperlikeApi } =
  endpointLayers('Superlike', {
    apiUserV102UseSuperlikePost: post('use/superlike', json<{ other_user_id: number }>()),
  });

/**
 * `swipe/filter` accepts any value for `swipe_filter_json` and nests it in the body as it is,
 * while `swipe/filter_temp` wants a string, so a caller with an object must stringify it first.
 * `exclude_user_ids` travels as a real JSON array.
 */
export const { SwipeApiParamCreator, SwipeApiFp, SwipeApiFactory, SwipeApi } = endpointLayers(
  'Swipe',
  {
    apiUserV102DashboardSwipeCandidatesPost: post('dashboard/swipe/candidates', json()),
    apiUserV102SwipeCandidatesPost: post(
      'swipe/candidates',
      json<{ exclude_user_ids: readonly number[] }>(),
    ),
    apiUserV102SwipeFilterGet: get('swipe/filter'),
    apiUserV102SwipeFilterPut: put('swipe/filter', json<{ swipe_filter_json: unknown }>()),
    apiUserV102SwipeFilterTempGet: get('swipe/filter_temp'),
    apiUserV102SwipeFilterTempPut: put('swipe/filter_temp', json<{ swipe_filter_json: string }>()),
    apiUserV102SwipeLeftPost: post('swipe/left', json<{ swipe_pointer: string }>()),
    apiUserV102SwipeMatchesGet: get('swipe/matches', 'page?'),
    apiUserV102SwipeReceivedGet: get('swipe/received', 'page?'),
    apiUserV102SwipeRightPost: post('swipe/right', json<{ swipe_pointer: string }>()),
    apiUserV102SwipeScrollDownPost: post('swipe_scroll_down', json<{ viewed_user_id: number }>()),
    apiUserV102SwipeUndoPost: post('swipe/undo', json<{ swipe_pointer: string }>()),
  },
);

/**
 * `does_like` keeps its type in the body: true is sent as `true` and 1 as `1`.
 */
export const {
  UserLikesOtherUserApiParamCreator,
  UserLikesOtherUserApiFp,
  UserLikesOtherUserApiFactory,
  UserLikesOtherUserApi,
} = endpointLayers('UserLikesOtherUser', {
  apiUserV102MeLikeUsersPost: post(
    'me/like_users',
    json<{ receiver_id: number; auth_code: string; does_like: boolean | number }>(),
  ),
});

/**
 * To filter without a page, pass undefined first: (undefined, 0) gives `?has_profile_picture=0`.
 * Only null and undefined are left out, so 0 and false do reach the server.
 */
export const { VisitorApiParamCreator, VisitorApiFp, VisitorApiFactory, VisitorApi } =
  endpointLayers('Visitor', {
    apiUserV102MeVisitsByThemGet: get('me/visits/by_them', 'page?', 'has_profile_picture?'),
    apiUserV102MeVisitsGet: get('me/visits', 'page?'),
  });

/**
 * The two deletes of whole lists lie under `me/all`, so no `winkId` can produce their paths.
 */
export const { WinksApiParamCreator, WinksApiFp, WinksApiFactory, WinksApi } = endpointLayers(
  'Winks',
  {
    apiUserV102MeAllWinksIncomingDelete: remove('me/all/winks/incoming'),
    apiUserV102MeAllWinksSentDelete: remove('me/all/winks/sent'),
    apiUserV102MeWinksByThemGet: get('me/winks/by_them', 'page?'),
    apiUserV102MeWinksGet: get('me/winks', 'page?'),
    apiUserV102MeWinksPost: post('me/winks', json<{ add_wink_pointer: string }>()),
    apiUserV102MeWinksWinkIdDelete: remove('me/winks/{winkId}'),
  },
);
