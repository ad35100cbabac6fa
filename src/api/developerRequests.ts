import type { HttpRequest, HttpResponse } from './httpClient';

/** Notes an outgoing request for the developer panel. */
export function DeveloperAddToStoreRequests(_request: HttpRequest): void {}

/** Notes what came of the request with this "x-uuid". */
export function DeveloperAddToStoreResponses(
  _answer: HttpResponse | unknown,
  _requestId: string,
  _outcome: 'success' | 'error',
): void {}

/** Test headers that developers can add to every request; each sends its value to the server. */
export const AcceptableExtraHeaders = [
  { id: 'x-test-profile-2023', description: 'Show 2023 profile', value: 'show' },
  { id: 'x-show-sql', description: 'Show SQL in search', value: 'show' },
] as const;

export const GetValueOfAcceptableExtraHeaders = (headerId: string): string =>
  AcceptableExtraHeaders.find(({ id }) => id === headerId)?.value ?? 'show';
