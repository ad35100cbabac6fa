/*
 * Declares the areas for profiles, pictures, places, questions and complaints as tables for
 * `endpointLayers`. Rows made with `get`, `post`, `put` and `remove` send the configured API key
 * as `Authorization`, when there is one; a row made through `open` leaves it out. Some rows list
 * their path names as columns to fix an argument order other than that of the path.
 */
import { endpointLayers } from './endpointLayers';
import { file, get, json, open, post, put, remove } from './endpointTable';

/**
 * Both values belong to the path and are given in its order: (7, "abc") requests
 * `users/7/abc/harmony`.
 */
export const {
  GetHarmonyWithAUserApiParamCreator,
  GetHarmonyWithAUserApiFp,
  GetHarmonyWithAUserApiFactory,
  GetHarmonyWithAUserApi,
} = endpointLayers('GetHarmonyWithAUser', {
  apiUserV102UsersUserIdGetProfilePointerInputHarmonyGet: get(
    'users/{userId}/{getProfilePointerInput}/harmony',
  ),
});

/**
 * The country codes come through `open.get`, so the API key is not even looked up for them. The
 * text of `auto_complete` is encoded as a query, where a space becomes a plus: "new york" gives
 * `?text=new+york`.
 */
export const { LocationApiParamCreator, LocationApiFp, LocationApiFactory, LocationApi } =
  endpointLayers('Location', {
    apiUserV102CountriesCitiesCityIdDistrictsGet: get('countries/cities/{cityId}/districts'),
    apiUserV102CountriesCountryIdDistrictCityGet: get('countries/{countryId}/district_city'),
    apiUserV102CountriesGet: get('countries'),
    apiUserV102LocationGetCountryCodesWithFlagsGet: open.get(
      'location/get_country_codes_with_flags',
    ),
    apiUserV102LocationsAutoCompleteGet: get('locations/auto_complete', 'text?'),
  });

export const {
  PersonalityReportApiParamCreator,
  PersonalityReportApiFp,
  PersonalityReportApiFactory,
  PersonalityReportApi,
} = endpointLayers('PersonalityReport', {
  apiUserV102MeReportPersonalityGet: get('me/report/personality'),
});

/**
 * The DELETE with a pointer takes the pointer before the id, against the path: ("abc", 5) gives
 * `me/photos/5/abc`. Uploading sends a multipart form whose file is required; without it the error
 * names `fileData`. `picture_ids_json` is a string, so the caller must serialize the list of ids
 * first.
 */
export const { PicturesApiParamCreator, PicturesApiFp, PicturesApiFactory, PicturesApi } =
  endpointLayers('Pictures', {
    apiUserV102MePhotosPictureIdDelete: remove('me/photos/{pictureId}'),
    apiUserV102MePhotosPictureIdDeletePicturePointerDelete: remove(
      'me/photos/{pictureId}/{deletePicturePointer}',
      'deletePicturePointer',
      'pictureId',
    ),
    apiUserV102MePhotosPictureIdGet: get('me/photos/{pictureId}', 'is_approved?'),
    apiUserV102MePhotosPost: post('me/photos', file('FileData')),
    apiUserV102MePhotosUrlPost: post(
      'me/photos/url',
      json<{ picture_url: string; picture_source: string }>(),
    ),
    apiUserV102MePictureArrangementPut: put(
      'me/picture_arrangement',
      json<{ picture_ids_json: string }>(),
    ),
    apiUserV102MeProfilePhotoPut: put('me/profile_photo', json<{ picture_id: number }>()),
    apiUserV102UsersOtherUserIdPhotosGet: get(
      'users/{otherUserId}/photos',
      'only_approved?',
      'use_cache?',
      'auth_code?',
    ),
  });

/**
 * The two ways to read a profile take their arguments in opposite order: ("abc", 7) gives
 * `users/7?get_profile_pointer=abc`, while (7, "abc") gives `users/7/abc` in the row that has both
 * in the path.
 */
export const { ProfileApiParamCreator, ProfileApiFp, ProfileApiFactory, ProfileApi } =
  endpointLayers('Profile', {
    apiUserV102MeGet: get('me'),
    apiUserV102UsersOtherUserIdRecommendsGet: get('users/{otherUserId}/recommends'),
    apiUserV102UsersUserIdGetProfilePointerInputSummaryHarmonyGet: get(
      'users/{userId}/{getProfilePointerInput}/summary_harmony',
    ),
    apiUserV102UsersViewedUserIdGet: get(
      'users/{viewedUserId}',
      'get_profile_pointer',
      'viewedUserId',
    ),
    apiUserV102UsersViewedUserIdGetProfilePointerGet: get(
      'users/{viewedUserId}/{getProfilePointer}',
    ),
    apiUserV10UsersHarmonyGet: get('/api/user/v10/users/harmony', 'other_user_id?'),
  });

/**
 * `registration/previous` can't be called without a field name; the error then speaks of
 * `currentFieldName`, the camel-case form of the query name.
 */
export const { QuestionsApiParamCreator, QuestionsApiFp, QuestionsApiFactory, QuestionsApi } =
  endpointLayers('Questions', {
    apiUserV102QuestionsAboutDetailGet: get('questions/about_detail'),
    apiUserV102QuestionsCharacterAnalysisGet: get('questions/character_analysis'),
    apiUserV102QuestionsRegistrationFirstGet: get('questions/registration/first'),
    apiUserV102QuestionsRegistrationGet: get(
      'questions/registration',
      'only_not_answered_questions?',
      'specific_field_name?',
    ),
    apiUserV102QuestionsRegistrationPreviousGet: get(
      'questions/registration/previous',
      'current_field_name',
    ),
    apiUserV102QuestionsRegistrationSingleGet: get('questions/registration/single', 'field_name?'),
  });

export const { ReportApiParamCreator, ReportApiFp, ReportApiFactory, ReportApi } = endpointLayers(
  'Report',
  {
    apiUserV102ComplaintOptionsGet: get('complaint_options'),
    apiUserV102MeCatchPrintScreenButtonPost: post(
      'me/catch_print_screen_button',
      json<{ viewed_user_id: number; info_text: string }>(),
    ),
    apiUserV102MeComplaintsPost: post(
      'me/complaints',
      json<{
        textbox_input: string;
        complained_user_id: number;
        complaint_type: string;
        conversation_id: number;
        complaint_type_id: number;
        block_user: number;
        /**
         * Null and undefined differ on the wire: null is sent as `null`, undefined removes the
         * member from the JSON text.
         */
        block_user_auth_code: string | null;
      }>(),
    ),
    apiUserV102MeRequestCompletePersonalityReportPost: post(
      'me/request_complete_personality_report',
      json<{ other_user_id: number; auth_code: string }>(),
    ),
  },
);
