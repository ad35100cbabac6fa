import { maskSecrets } from '@/platform/services/maskSecrets';
import { store } from '@/store/store';
import { HttpError, type HttpRequest, type HttpResponse } from './httpClient';
import { GetBaseUrl } from './platformConfig';

const isNoting = () => store.getState().persisted.developerSettings.showDevMenu;

const bodyText = (data: unknown): string | undefined => {
  if (data === undefined || data === null) return undefined;
  const safe = maskSecrets(data);
  return typeof safe === 'string' ? safe : JSON.stringify(safe);
};

/** Notes an outgoing request for the developer panel, without its secrets, while a developer looks. */
export function DeveloperAddToStoreRequests({ url, method, headers, data }: HttpRequest): void {
  if (!isNoting()) return;
  const request = maskSecrets({
    url,
    method: method.toLowerCase(),
    baseURL: GetBaseUrl(),
    headers,
    data: bodyText(data),
  });
  const { developerRequests, developerResponses } = store.getState().temporaryAppState;
  // One that is sent again keeps its name, and waits for another answer.
  const requestId = headers['x-uuid'] ?? '';
  const others = developerRequests.filter((noted) => noted.headers['x-uuid'] !== requestId);
  const { [requestId]: _earlier, ...answers } = developerResponses;
  store.dispatch({ type: 'ChangeDeveloperRequestList', object: [...others, request] });
  store.dispatch({ type: 'ChangeDeveloperResponseList', object: answers });
}

const answerOf = ({ status, headers, data }: HttpResponse) => ({ status, headers, data });

/** A failure with the server's answer, if there was one; the request has its own record. */
function whatCame(answer: unknown) {
  if (!(answer instanceof HttpError)) return answerOf(answer as HttpResponse);
  const { message, response } = answer;
  return { message, ...(response && { response: answerOf(response) }) };
}

const isAccepted = ({ data }: HttpResponse) =>
  typeof data === 'object' && data !== null && 'result_code' in data && data.result_code === 1;

/**
 * Notes what came of the request with this "x-uuid"; the first answer stays. One whose request is gone was for
 * somebody who has left.
 */
export function DeveloperAddToStoreResponses(
  answer: HttpResponse | unknown,
  requestId: string,
  outcome: 'success' | 'error',
): void {
  if (!isNoting()) return;
  const { developerRequests, developerResponses: noted } = store.getState().temporaryAppState;
  const isKnown = developerRequests.some(({ headers }) => headers['x-uuid'] === requestId);
  if (!isKnown || noted[requestId]) return;
  const isSuccess = outcome === 'success' && isAccepted(answer as HttpResponse);
  const record = {
    uuid: requestId,
    status: isSuccess ? ('success' as const) : ('error' as const),
    response: maskSecrets(whatCame(answer)),
  };
  store.dispatch({
    type: 'ChangeDeveloperResponseList',
    object: { ...noted, [requestId]: record },
  });
}

/** Test headers that developers can add to every request; each sends its value to the server. */
export const AcceptableExtraHeaders = [
  { id: 'x-test-profile-2023', description: 'Show 2023 profile', value: 'show' },
  { id: 'x-show-sql', description: 'Show SQL in search', value: 'show' },
] as const;

export const GetValueOfAcceptableExtraHeaders = (headerId: string): string =>
  AcceptableExtraHeaders.find(({ id }) => id === headerId)?.value ?? 'show';
