import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { EAppErrorID } from '@/api/errorIds';
import type { FailureEnvelope } from '@/api/errors';
import { GenerateQuillhavenErrorFromClientFunctions } from '@/api/QuillhavenAPISetup';
import { DecideNetworkConnectionWithWebsites } from '@/api/reachability';
import { Language } from '@/localization/Language';
import { leaveBreadcrumb } from '@/platform/services/crashReports';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';
import { stringCastForAlertBox } from './stringCastForAlertBox';

const sessionError = 1999;

async function tellWhyNoAnswer() {
  const memberId = GetUserId();
  const connection = await DecideNetworkConnectionWithWebsites();
  // A member who has got in meanwhile needs no reason why they couldn't.
  if (GetUserId() !== memberId) return;
  const [errorId, text] =
    connection === 'disconnected'
      ? [
          EAppErrorID.EMPTY_genericErrorCallerForNoConnection,
          Language('generic_error_no_connection'),
        ]
      : connection === 'family'
        ? [
            EAppErrorID.EMPTY_genericErrorCallerForFamilyInternet,
            Language('generic_error_family_connection'),
          ]
        : [EAppErrorID.EMPTY_genericErrorCaller, undefined];
  const { networkStatus } = store.getState().temporaryAppState;
  leaveBreadcrumb(errorId, { type: 'log', response: null, networkStatus });
  ErrorSystemShowErrorWithErrorCode(errorId, text);
}

/** Tells the member why a login, sign-up or photo import failed, by the server's answer or its absence. */
export async function genericErrorCaller(response?: FailureEnvelope | null): Promise<void> {
  if (!response) {
    await tellWhyNoAnswer();
  } else if (response.error_code === sessionError) {
    leaveBreadcrumb('Oturum Hatası gelmiş ErrorCode: 1999', {
      type: 'log',
      component: 'CommonFunctions 2',
    });
  } else if (!response.error_detail_message) {
    ErrorSystemShowErrorWithErrorCode(EAppErrorID.EMPTY_genericErrorCallerErrorDetailMessage);
  } else {
    GenerateQuillhavenErrorFromClientFunctions(
      stringCastForAlertBox(response.error_detail_message),
    );
  }
}
