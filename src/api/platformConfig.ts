import type { FailureFacts } from './errors';
import type { HttpRequest, HttpResponse } from './httpClient';

type LoadingHooks = {
  showLoading: (loadingId: string) => void;
  hideLoading: (loadingId: string) => void;
};

/** What every request and every answer passes through. */
export type Middlewares = {
  preRequest: (request: HttpRequest) => Promise<HttpRequest>;
  /** Never called by the platform. */
  postRequest: () => void;
  postResponseSuccess: (response: HttpResponse) => Promise<HttpResponse>;
  /** Has to leave the call failed. */
  postResponseFail: (failure: unknown) => Promise<never>;
};

type ErrorHandler = (title: string, error: Error, extra: FailureFacts | null, id: string) => void;

const passOn = async <Value>(value: Value) => value;

/** All that the API platform knows of the app that uses it. */
export const QuillhavenAPIDefaultConfig = {
  project: {
    /** Only "ReactNative" sends the device and app headers. */
    type: 'ReactJS',
    version: '0.0.0',
    buildNumber: '0',
    userAgentString: '',
    bundleIdentifier: '',
    isDevelopment: true,
  },
  api: {
    /** Base address of every call, without a slash at the end. */
    endPoint: '',
    version: 10,
    extraHeaders: [] as { key: string; value: string }[],
  },
  device: {
    platform: 'Web' as 'Android' | 'iOS' | 'Web',
    platformVersion: '',
    readableVersion: '',
    buildNumber: '',
    acceptedLanguage: 'en',
    connectionType: '',
    manufacturerProduct: '',
    deviceId: '',
    manufacturerName: '',
    brandName: '',
    deviceModel: '',
  },
  user: { uniqueCookieId: '', authorizationToken: '' },
  functions: {
    uniqueKeyGenerator: () => '',
    errorHandler: (() => {}) as ErrorHandler,
    middlewares: {
      preRequest: passOn,
      postRequest: () => {},
      postResponseSuccess: passOn,
      postResponseFail: (failure) => Promise.reject(failure),
    } as Middlewares,
    loading: { showLoading: () => {}, hideLoading: () => {} } as LoadingHooks,
  },
};
export type QuillhavenConfig = typeof QuillhavenAPIDefaultConfig;

type ConfigAction = { type: 'SET_API_SATE'; object: Partial<QuillhavenConfig> };

/** Copies of the groups: a token that is written later must never end up in somebody else's record. */
const copyGroups = <Config extends Partial<QuillhavenConfig>>(config: Config): Config =>
  Object.fromEntries(Object.entries(config).map(([name, group]) => [name, { ...group }])) as Config;

let projectConfig = copyGroups(QuillhavenAPIDefaultConfig);

/** A given group replaces the stored one whole; any other action changes nothing. */
export function dispatchToStore(action: ConfigAction): void {
  if (action.type !== 'SET_API_SATE') return;
  projectConfig = { ...projectConfig, ...copyGroups(action.object) };
}

export async function dispatchWithPromise(action: ConfigAction): Promise<true> {
  dispatchToStore(action);
  return true;
}

export const setProjectSettings = (config: Partial<QuillhavenConfig>): ConfigAction => ({
  type: 'SET_API_SATE',
  object: config,
});
export const clearProjectSettings = () => setProjectSettings(QuillhavenAPIDefaultConfig);

/** The new address counts at once, also when nobody dispatches the action. */
export function changeApiEndpoint(endPoint: string): ConfigAction {
  projectConfig.api.endPoint = endPoint;
  return setProjectSettings(projectConfig);
}
export function changeApiVersion(version: number): ConfigAction {
  projectConfig.api.version = version;
  return setProjectSettings(projectConfig);
}

export const GetProjectConfig = (): QuillhavenConfig => projectConfig;
export const GetAcceptLanguage = () => projectConfig.device.acceptedLanguage;
export const GetProjectType = () => projectConfig.project.type;
export const GetProjectUserAgentString = () => projectConfig.project.userAgentString;
export const IsDEV = () => projectConfig.project.isDevelopment;
export const GetProjectBundleIdentifier = () => projectConfig.project.bundleIdentifier;
export const GetProjectVersion = () => projectConfig.project.version;
export const GetAPIVersion = () => projectConfig.api.version;
export const GetProjectBuildNumber = () => projectConfig.project.buildNumber;
export const GetDevicePlatform = () => projectConfig.device.platform;
export const GetDevicePlatformVersion = () => projectConfig.device.platformVersion;
export const GetDeviceId = () => projectConfig.device.deviceId;
export const GetDeviceConnectionType = () => projectConfig.device.connectionType;
export const GetDeviceManufacturerProduct = () => projectConfig.device.manufacturerProduct;
export const GetDeviceInfo = () => {
  const { manufacturerProduct, manufacturerName, brandName, deviceModel } = projectConfig.device;
  return {
    manufacturerProduct,
    manufacturer: manufacturerName,
    deviceBrand: brandName,
    deviceModel,
  };
};
export const GetUserUniqueCookieId = () => projectConfig.user.uniqueCookieId;
export const GetAuthorisationToken = () => projectConfig.user.authorizationToken;
export const GetBaseUrl = () => projectConfig.api.endPoint;
export const GetExtraHeaders = () => projectConfig.api.extraHeaders;
export const GenerateUUID = () => projectConfig.functions.uniqueKeyGenerator();
export const GetPreRequestFunction = () => projectConfig.functions.middlewares.preRequest;
export const GetPostResponseSuccessFunction = () =>
  projectConfig.functions.middlewares.postResponseSuccess;
export const GetPostResponseFailFunction = () =>
  projectConfig.functions.middlewares.postResponseFail;

export function GenerateUserAgent(): string {
  const { version, userAgentString, bundleIdentifier, buildNumber } = projectConfig.project;
  const { platform, platformVersion } = projectConfig.device;
  if (platform === 'Android') return `OkHttp ${version}`;
  return `${userAgentString}/${version} (${bundleIdentifier}; build:${buildNumber}; ${platform} ${platformVersion})`;
}

export const GetAppVersionString = () =>
  `${IsDEV() ? 'SANDBOX ' : ''}${GetProjectVersion()} build:${GetProjectBuildNumber()}`;

/** Gives the id that hides the indicator again. */
export function ShowLoading(): string {
  const loadingId = GenerateUUID();
  projectConfig.functions.loading.showLoading(loadingId);
  return loadingId;
}
export const HideLoading = (loadingId: string) =>
  projectConfig.functions.loading.hideLoading(loadingId);
