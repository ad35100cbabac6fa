import { isBrowser } from '@/platform/platform';
import type { EndpointClass } from './endpoints/endpointLayers';
import { Configuration } from './endpoints/requestBuilding';
import { createHttpClient } from './httpClient';
import {
  GenerateUserAgent,
  GenerateUUID,
  GetAcceptLanguage,
  GetAppVersionString,
  GetAuthorisationToken,
  GetBaseUrl,
  GetDeviceConnectionType,
  GetDeviceId,
  GetDeviceInfo,
  GetDevicePlatform,
  GetDevicePlatformVersion,
  GetExtraHeaders,
  GetPostResponseFailFunction,
  GetPostResponseSuccessFunction,
  GetPreRequestFunction,
  GetProjectType,
  GetUserUniqueCookieId,
} from './platformConfig';

/** Phones set no limit of their own, and a half-dead connection would hold the caller for ever. */
export const ANSWER_LIMIT_MS = 20_000;

function systemHeaders(): Record<string, string> {
  switch (GetDevicePlatform()) {
    case 'iOS':
      return {
        'x-ios-version': GetDevicePlatformVersion(),
        'x-unique-vendor-identifier': GetDeviceId(),
      };
    case 'Android':
      return { 'x-android-version': GetDevicePlatformVersion(), 'x-android-id': GetDeviceId() };
    default:
      return {};
  }
}

function appHeaders(): Record<string, string> {
  const { manufacturerProduct, manufacturer, deviceBrand, deviceModel } = GetDeviceInfo();
  return {
    'x-react-native-version': GetAppVersionString(),
    'x-network-status': GetDeviceConnectionType(),
    // Browsers send their own and complain about any other.
    ...(!isBrowser() && { 'user-agent': GenerateUserAgent() }),
    'x-manufacturer-product': manufacturerProduct,
    'x-device-manufacturer': manufacturer,
    'x-device-brand': deviceBrand,
    'x-device-model': deviceModel,
    ...systemHeaders(),
    'x-unique-cookie-id': GetUserUniqueCookieId(),
    'x-uuid': GenerateUUID(),
    ...Object.fromEntries(GetExtraHeaders().map(({ key, value }) => [key, value])),
  };
}

/** The last argument of every endpoint call: the address and the headers as they are now. */
export function getAPIConfig({ requireAuth = true }: { requireAuth?: boolean } = {}) {
  const headers: Record<string, string> = {
    'Accept-Language': GetAcceptLanguage(),
    ...(requireAuth && { Authorization: `Bearer ${GetAuthorisationToken()}` }),
    ...(GetProjectType() === 'ReactNative' && appHeaders()),
  };
  return { baseURL: GetBaseUrl(), headers };
}

export const getBaseConfigObject = () => new Configuration({ basePath: GetBaseUrl() });

/** A new endpoint object over a new HTTP client, for one call. */
export function generateControllerAPIWithConfig<Endpoint>(
  endpointClass: EndpointClass<Endpoint>,
): Endpoint {
  const client = createHttpClient({
    timeout: ANSWER_LIMIT_MS,
    onRequest: GetPreRequestFunction(),
    onAnswer: GetPostResponseSuccessFunction(),
    onFailure: GetPostResponseFailFunction(),
  });
  return new endpointClass(getBaseConfigObject(), GetBaseUrl(), client);
}
