import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { type RunningHttpMetric, startHttpMetric } from '@/platform/services/performance';
import { GetUserId } from '@/store/session';
import { DeveloperAddToStoreRequests, DeveloperAddToStoreResponses } from './developerRequests';
import { HttpError, type HttpRequest, type HttpResponse } from './httpClient';
import type { Middlewares } from './platformConfig';

type MeasuredRequest = HttpRequest & {
  metadata?: { httpMetric: RunningHttpMetric };
};

/** Without the host and the query, which may hold a password. */
export const pathOf = (url = '') => url.replace(/^\w+:\/\/[^/]*/, '').replace(/[?#].*$/, '');

/** Whom a member writes to or looks at is nothing that a measurement needs to know. */
const measuredPath = ({ pattern, url }: HttpRequest) => pattern ?? pathOf(url);

const contentTypeOf = (answer?: HttpResponse) => String(answer?.headers?.['content-type'] ?? '');
const requestIdOf = (request?: HttpRequest) => String(request?.headers?.['x-uuid'] ?? '');

/**
 * Measuring never stops a request: a failure of it is reported, and the call goes on. The report names the call,
 * not what members write and read by it.
 */
function measuring(
  errorIdentifier: string,
  call: { request?: HttpRequest; status?: number },
  measure: () => void,
) {
  try {
    measure();
  } catch (error) {
    const { request, status } = call;
    const payload = { method: request?.method, path: request && measuredPath(request), status };
    notifyBugsnagAboutError(error, errorIdentifier, payload);
  }
}

/** Every request of the app is measured, and noted while a developer looks. */
export const requestHooks: Middlewares = {
  preRequest: async (request: MeasuredRequest) => {
    measuring('errorInPreRequest', { request }, () => {
      const method = (request.method ?? 'get').toUpperCase();
      request.metadata = { httpMetric: startHttpMetric(measuredPath(request), method) };
    });
    DeveloperAddToStoreRequests(request);
    return request;
  },
  postRequest: () => {},
  postResponseSuccess: async (answer) => {
    const request: MeasuredRequest = answer.config;
    measuring('errorInPostResponseSuccess', { request, status: answer.status }, () => {
      request.metadata?.httpMetric.stop(answer.status, {
        currentUser: String(GetUserId()),
        contentType: contentTypeOf(answer),
      });
    });
    DeveloperAddToStoreResponses(answer, requestIdOf(request), 'success');
    return answer;
  },
  postResponseFail: async (failure) => {
    const { config, response } = failure instanceof HttpError ? failure : {};
    const request: MeasuredRequest | undefined = config;
    measuring('errorInPostResponseFail', { request, status: response?.status }, () => {
      request?.metadata?.httpMetric.stop(response?.status ?? 0, {
        contentType: contentTypeOf(response),
      });
    });
    DeveloperAddToStoreResponses(failure, requestIdOf(request), 'error');
    throw failure;
  },
};
