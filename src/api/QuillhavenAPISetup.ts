import { showNotice } from '@/localization/showNotice';
import { GetRandomUUID } from '@/platform/device/random';
import { isIOS } from '@/platform/platform';
import { settings } from '@/platform/settings';
import { getStoreState } from '@/store/store';
import { GetValueOfAcceptableExtraHeaders } from './developerRequests';
import { ErrorSystemShowErrorWithErrorCode } from './ErrorCodeSystem';
import { baseUrlOf } from './environments';
import type { QuillhavenConfig } from './platformConfig';
import { QuillhavenAPI } from './QuillhavenAPI';
import { requestHooks } from './requestHooks';

/** Tells the member of a failure: in the server's words, or with the id when it gave none. */
export function ErrorHandlerForQuillhaven(
  _title: string,
  error: Error,
  _extra: unknown,
  errorId: string,
): void {
  if (error.message === '') {
    ErrorSystemShowErrorWithErrorCode(errorId);
    return;
  }
  showNotice('', error.message);
}

/** Shows a text of the app itself in the same way. */
export const GenerateQuillhavenErrorFromClientFunctions = (text: string) =>
  ErrorHandlerForQuillhaven('', new Error(text), {}, '');

export const GenerateExtraHeadersForQuillhavenSettings = () =>
  getStoreState().persisted.extraHeaders.map((id) => ({
    key: id,
    value: GetValueOfAcceptableExtraHeaders(id),
  }));

/**
 * Built before the stored settings are back, so from their defaults; the start-up sequence hands the
 * real ones over.
 */
function initialConfig(): QuillhavenConfig {
  const { persisted, connectionStatus } = getStoreState();
  const { deviceInfo } = persisted;
  return {
    project: {
      type: 'ReactNative',
      version: deviceInfo.getVersion,
      buildNumber: deviceInfo.getBuildNumber,
      userAgentString: settings.userAgent,
      bundleIdentifier: settings.bundleIdentifier,
      isDevelopment: false,
    },
    api: { endPoint: baseUrlOf(persisted.apiEndPoint), version: 10, extraHeaders: [] },
    device: {
      platform: isIOS() ? 'iOS' : 'Android',
      platformVersion: deviceInfo.getSystemVersion,
      readableVersion: deviceInfo.getReadableVersion,
      buildNumber: deviceInfo.getBuildNumber,
      acceptedLanguage: 'tr',
      connectionType: connectionStatus.currentConnectionType,
      manufacturerProduct: deviceInfo.getDeviceId,
      deviceId: deviceInfo.getDeviceId,
      manufacturerName: deviceInfo.getDeviceManufacturer,
      brandName: deviceInfo.getDeviceBrand,
      deviceModel: deviceInfo.getDeviceModel,
    },
    user: { uniqueCookieId: persisted.uniqueCookieId, authorizationToken: persisted.jwt },
    functions: {
      uniqueKeyGenerator: GetRandomUUID,
      errorHandler: ErrorHandlerForQuillhaven,
      middlewares: requestHooks,
      // The header's loading bar publishes both when it is mounted; until then calls run without.
      loading: {
        showLoading: (loadingId) => getStoreState().functions.showHeaderLoading?.(loadingId),
        hideLoading: (loadingId) => getStoreState().functions.hideHeaderLoading?.(loadingId),
      },
    },
  };
}

export const QuillhavenAPIInstance = new QuillhavenAPI(initialConfig());

/** Applies the stored settings once they are back, and again when a developer changes them. */
export function SetQuillhavenSettingsAfterRehydrate(): void {
  const { jwt, apiEndPoint, uniqueCookieId } = getStoreState().persisted;
  QuillhavenAPIInstance.changeAccessToken(jwt);
  QuillhavenAPIInstance.changeConfigApi('endPoint', baseUrlOf(apiEndPoint));
  QuillhavenAPIInstance.changeConfigApi(
    'extraHeaders',
    GenerateExtraHeadersForQuillhavenSettings(),
  );
  QuillhavenAPIInstance.changeConfigUser('uniqueCookieId', uniqueCookieId);
}
