/*
 * Wraps the endpoints around profiles: harmony with another member, locations, pictures,
 * registration questions and complaints. Methods hand an endpoint call to a serviceCall helper and
 * give back its data, items, envelope or success. Where a read is strict about its answer, the
 * options say so, either by parts with `needs` or by a test with `accepts`. Picture uploads take a
 * wasDone check from the caller, as a repeated upload would leave a second photo.
 */
import type { LocalFile } from '@/platform/device/fileUpload';
import {
  GetHarmonyWithAUserApi,
  LocationApi,
  PersonalityReportApi,
  PicturesApi,
  ProfileApi,
  QuestionsApi,
  ReportApi,
} from '../endpoints/profileEndpoints';
import { unknownMember, unknownOwnProfile, unknownProfile } from '../examples';
import type {
  AboutDetailQuestion,
  CharacterAnalysisQuestion,
  CountryAnswer,
  DistrictAnswer,
  DistrictCityAnswer,
  EmptyRecord,
  Flag,
  HarmonyRecord,
  MemberListItem,
  NextQuestionAnswer,
  OwnProfile,
  PersonalityReportAnswer,
  PreviousQuestionAnswer,
  ProfileHarmony,
  ProfilePicture,
  ProfileRecord,
  QuestionRecord,
  ResponseEnvelope,
  SingleQuestionAnswer,
} from '../records';
import type { WasDone } from './onceOnly';
import { dataOf, envelopeOf, itemsOf, operationsOf, quiet, successOf } from './serviceCall';

/**
 * Made once on import. The harmony and personality report groups have a single method each and
 * make their caller inside it, on each call.
 */
const locationApi = operationsOf(LocationApi);
const picturesApi = operationsOf(PicturesApi);
const profileApi = operationsOf(ProfileApi);
const questionsApi = operationsOf(QuestionsApi);
const reportApi = operationsOf(ReportApi);

export const getHarmonyWithAUser = {
  get: {
    UsersHarmony: (userId = -1, profilePointer = '') =>
      dataOf<HarmonyRecord>(
        'ServiceGetUsersHarmony',
        operationsOf(GetHarmonyWithAUserApi)(
          'UsersUserIdGetProfilePointerInputHarmonyGet',
          userId,
          profilePointer,
        ),
      ),
  },
};

export const location = {
  get: {
    // The districts come in an envelope, so callers read its items; the lookup by country gives
    // its data directly.
    CountriesCitiesCityIdDistricts: (cityId = -1) =>
      envelopeOf<EmptyRecord, DistrictAnswer>(
        'ServiceGetCountriesCitiesCityIdDistricts',
        locationApi('CountriesCitiesCityIdDistrictsGet', cityId),
      ),
    CountriesCountryIdDistrictCity: (countryId = -1) =>
      dataOf<DistrictCityAnswer>(
        'ServiceGetCountriesCountryIdDistrictCity',
        locationApi('CountriesCountryIdDistrictCityGet', countryId),
      ),
    // The text goes out as it is, without trimming, a minimum length or a delay. A caller that
    // searches on each keystroke has to space the calls itself.
    LocationsAutoComplete: (text = '') =>
      itemsOf('ServiceGetLocationsAutoComplete', locationApi('LocationsAutoCompleteGet', text)),
    LocationGetCountryCodesWithFlags: () =>
      itemsOf(
        'ServiceGetLocationGetCountryCodesWithFlags',
        locationApi('LocationGetCountryCodesWithFlagsGet'),
        { hasLoading: false },
      ),
    Countries: () => itemsOf<CountryAnswer>('ServiceGetCountries', locationApi('CountriesGet')),
  },
};

export const personalityReport = {
  get: {
    MeReportPersonality: () =>
      dataOf<PersonalityReportAnswer>(
        'ServiceGetMeReportPersonality',
        operationsOf(PersonalityReportApi)('MeReportPersonalityGet'),
      ),
  },
};

/**
 * MePictureArrangement writes the JSON itself, so callers pass an array: [12, -1, 7] goes out as
 * '[12,-1,7]'. The position in the array is the place of the picture, so dropping the -1 would
 * move 7 up by one.
 */
export const pictures = {
  get: {
    MePhotosPhotoId: (pictureId = -1, is_approved?: Flag) =>
      dataOf(
        'ServiceGetMePhotosPhotoId',
        picturesApi('MePhotosPictureIdGet', pictureId, is_approved),
      ),
    // The values after the id are positional. To give only auth_code, a caller passes undefined
    // for the two flags before it.
    UsersUserIdPhotos: (
      otherUserId = -1,
      only_approved?: Flag,
      use_cache?: Flag,
      auth_code?: string,
    ) =>
      envelopeOf<EmptyRecord, ProfilePicture>(
        'ServiceGetUserUserIdPhotos',
        picturesApi('UsersOtherUserIdPhotosGet', otherUserId, only_approved, use_cache, auth_code),
      ),
  },
  post: {
    /** `wasDone` looks for one more photo in the member's profile. */
    MePhotos: (file: LocalFile, wasDone: WasDone) =>
      successOf('ServicePostMePhotos', picturesApi('MePhotosPost', file), {
        wasDone,
        contents: [file.uri],
      }),
    /** `wasDone` as above. */
    MePhotosUrl: (
      picture_url: string,
      picture_source: 'facebook' | 'instagram',
      wasDone: WasDone,
    ) =>
      successOf(
        'ServicePostMePhotosUrl',
        picturesApi('MePhotosUrlPost', { picture_url, picture_source }),
        { wasDone },
      ),
  },
  put: {
    // The id travels in the body here, while the deletes take it as a positional argument.
    MeProfilePhoto: (picture_id = -1) =>
      successOf('ServicePutMeProfilePhoto', picturesApi('MeProfilePhotoPut', { picture_id })),
    /** The picture ids in their new order, -1 for an empty place. */
    MePictureArrangement: (pictureIds: readonly number[] = []) =>
      successOf(
        'ServicePutMePictureArrangement',
        picturesApi('MePictureArrangementPut', { picture_ids_json: JSON.stringify(pictureIds) }),
      ),
  },
  delete: {
    // Deletes by id alone. MePhotosPictureId uses another operation that also wants a pointer, so
    // the two aren't interchangeable.
    MePhotosPhotoId: (pictureId = -1) =>
      successOf('ServiceMePhotosPhotoId', picturesApi('MePhotosPictureIdDelete', pictureId)),
    // The arguments are turned round for the operation: MePhotosPictureId(5, 'abc') calls it with
    // 'abc', 5.
    MePhotosPictureId: (pictureId = -1, deletePicturePointer = '') =>
      successOf(
        'ServiceMePhotosPictureId',
        picturesApi('MePhotosPictureIdDeletePicturePointerDelete', deletePicturePointer, pictureId),
      ),
  },
};

export const profile = {
  get: {
    // Gives the profile both inside its envelope and on its own, so callers can take either from
    // one request. Both refer to the same object: a change to `data` shows in `result.data` too.
    Me: async (): Promise<{ result: ResponseEnvelope<OwnProfile>; data: OwnProfile }> => {
      // Data is demanded because the return type promises an OwnProfile. A failure isn't caught
      // here and rejects the promise of Me.
      const result = await envelopeOf<OwnProfile>('ServiceGetMe', profileApi('MeGet'), {
        needs: ['data'],
        data: unknownOwnProfile,
      });
      return { result, data: result.data };
    },
    // The operation takes the pointer first, so UsersUserId(7, 'abc') calls it with 'abc', 7.
    // Unlike UsersUserIdPointer, it names no `needs`.
    UsersUserId: (viewedUserId: number, profilePointer: string) =>
      envelopeOf<ProfileRecord>(
        'ServiceGetUsersUserId',
        profileApi('UsersViewedUserIdGet', profilePointer, viewedUserId),
        { data: unknownProfile },
      ),
    // Demands data next to the items, although the data is typed as an empty record: a bare list
    // isn't enough.
    UsersUserIdRecommends: (otherUserId: number) =>
      envelopeOf<EmptyRecord, MemberListItem>(
        'ServiceGetUsersUserIdRecommends',
        profileApi('UsersOtherUserIdRecommendsGet', otherUserId),
        { needs: ['items', 'data'], item: unknownMember },
      ),
    // Reads the same kind of record as UsersUserId through another operation, which takes the id
    // before the pointer.
    UsersUserIdPointer: (viewedUserId: number, profilePointer: string) =>
      envelopeOf<ProfileRecord>(
        'ServiceGetUserUserIdPointer',
        profileApi('UsersViewedUserIdGetProfilePointerGet', viewedUserId, profilePointer),
        { needs: ['data'], data: unknownProfile },
      ),
    UserUserIdGetProfilePointerSummaryHarmony: (userId: number, profilePointer: string) =>
      dataOf<ProfileHarmony>(
        'ServiceGetUserUserIdGetProfilePointerSummaryHarmony',
        profileApi('UsersUserIdGetProfilePointerInputSummaryHarmonyGet', userId, profilePointer),
      ),
  },
};

export const questions = {
  get: {
    QuestionsAboutDetail: () =>
      itemsOf<AboutDetailQuestion>(
        'ServiceGetQuestionsAboutDetail',
        questionsApi('QuestionsAboutDetailGet'),
      ),
    QuestionsCharacterAnalysis: () =>
      itemsOf<CharacterAnalysisQuestion>(
        'ServiceGetQuestionsCharacterAnalysis',
        questionsApi('QuestionsCharacterAnalysisGet'),
      ),
    // The test looks at the field name and not just at the question: {} and { next_question: {} }
    // both yield undefined, { next_question: { field_name: 'city' } } yields 'city'. The optional
    // chaining keeps a missing question from throwing. A field name is also what
    // QuestionRegistrationPrevious needs to step back.
    QuestionsRegistrationFirst: () =>
      dataOf<NextQuestionAnswer>(
        'ServiceGetQuestionRegistrationFirst',
        questionsApi('QuestionsRegistrationFirstGet'),
        { accepts: ({ next_question }) => next_question?.field_name },
      ),
    // Steps back from the field name given. An answer without a previous question yields undefined
    // in the test, so a caller at the first question has to be ready for that.
    QuestionRegistrationPrevious: (currentFieldName: string) =>
      dataOf<PreviousQuestionAnswer>(
        'ServiceGetQuestionRegistrationPrevious',
        questionsApi('QuestionsRegistrationPreviousGet', currentFieldName),
        { accepts: ({ previous_question }) => previous_question?.field_name },
      ),
    // Both arguments may be left out and then reach the operation as undefined. The flag comes
    // first, so asking for one field alone means passing undefined before its name.
    QuestionRegistration: (only_not_answered_questions?: Flag, specific_field_name?: string) =>
      envelopeOf<EmptyRecord, QuestionRecord>(
        'ServiceGetQuestionRegistration',
        questionsApi('QuestionsRegistrationGet', only_not_answered_questions, specific_field_name),
        { needs: ['data', 'items'] },
      ),
    // Tests for the question itself, so a record without a field name passes here, unlike in the
    // first and previous questions.
    QuestionRegistrationSingle: (fieldName: string) =>
      dataOf<SingleQuestionAnswer>(
        'ServiceGetQuestionRegistrationSingle',
        questionsApi('QuestionsRegistrationSingleGet', fieldName),
        { accepts: ({ question }) => question },
      ),
  },
};

/**
 * In MeComplaints, `contents` repeats five of the seven values; conversation_id and the auth code
 * stay out, so two complaints that differ only in the conversation have equal contents. The code
 * defaults to null, which JSON keeps, where undefined would drop the field.
 */
export const report = {
  get: {
    ComplaintOptions: () => dataOf('ServiceGetComplaintOptions', reportApi('ComplaintOptionsGet')),
  },
  post: {
    /** The answer's `error_detail_message` is the confirmation for the member. */
    MeComplaints: (
      textbox_input: string,
      complained_user_id: number,
      complaint_type: 'profile' | 'message',
      conversation_id: number,
      complaint_type_id: number,
      block_user: Flag = 0,
      block_user_auth_code: string | null = null,
    ) =>
      envelopeOf<EmptyRecord>(
        'ServicePostMeComplaints',
        reportApi('MeComplaintsPost', {
          textbox_input,
          complained_user_id,
          complaint_type,
          conversation_id,
          complaint_type_id,
          block_user,
          block_user_auth_code,
        }),
        {
          contents: [
            textbox_input,
            complained_user_id,
            complaint_type,
            complaint_type_id,
            block_user,
          ],
        },
      ),
    // Passes `quiet`, so a failure to log this doesn't interrupt the member.
    MeCatchPrintScreenButton: (viewed_user_id: number, info_text: string) =>
      successOf(
        'ServiceGetMeCatchPrintScreenButton',
        reportApi('MeCatchPrintScreenButtonPost', { viewed_user_id, info_text }),
        quiet,
      ),
    // Keeps hasLoading off in any case but leaves isSilenced to the caller, with false as the
    // default. It gives data, where MeCatchPrintScreenButton gives a success.
    MeRequestCompletePersonalityReport: (other_user_id = -1, auth_code = '', isSilenced = false) =>
      dataOf(
        'ServiceGetMeRequestCompletePersonalityReport',
        reportApi('MeRequestCompletePersonalityReportPost', { other_user_id, auth_code }),
        { hasLoading: false, isSilenced },
      ),
  },
};
