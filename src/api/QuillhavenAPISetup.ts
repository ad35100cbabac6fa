import { Language } from '@/localization/Language';
import { GetRandomUUID } from '@/platform/device/random';
import { isIOS } from '@/platform/platform';
import { showAlert } from '@/platform/screen/dialogs';
import { settings } from '@/platform/settings';
import { GetUserId } from '@/store/session';
import { getStoreState } from '@/store/store';
import { GetValueOfAcceptableExtraHeaders } from './developerRequests';
import { codeText } from './ErrorCodeSystem';
import { baseUrlOf } from './environments';
import type { FailureFacts } from './errors';
import type { QuillhavenConfig } from './platformConfig';
import { QuillhavenAPI } from './QuillhavenAPI';
import { requestHooks } from './requestHooks';

/** Milliseconds after which an alert without an answer may have been closed by the app itself. */
const longestAlert = 30_000;
/** What stands on screen, and since when. */
const shown = new Map<string, number>();

/** An alert that doesn't wait behind itself. */
function tellOnce(about: string, title: string, message: string): void {
  const key = `${GetUserId()} ${about}`;
  const since = shown.get(key);
  if (since !== undefined && Date.now() - since < longestAlert) return;
  shown.set(key, Date.now());
  const close = () => shown.delete(key);
  const buttons = [{ text: Language('ui_ok'), style: 'cancel' as const, onPress: close }];
  showAlert({ title, message, buttons });
}

/** Tells the member of a failure: in the server's words, or with advice and the id for support. */
export function ErrorHandlerForQuillhaven(
  _title: string,
  { message }: Error,
  extra: FailureFacts | null,
  errorId: string,
): void {
  const code = codeText(errorId);
  const advice = Language('generic_error_no_connection');
  if (message !== '') tellOnce(message, '', message);
  else if (extra?.isUnanswered) tellOnce(advice, advice, code);
  else tellOnce(code, Language('fav_error_text'), code);
}

/** Shows a text of the app itself in the same way. */
export const GenerateQuillhavenErrorFromClientFunctions = (text: string) =>
  ErrorHandlerForQuillhaven('', new Error(text), null, '');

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
