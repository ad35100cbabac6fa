import { type OutgoingRequest, type RawAnswer, sendRequest as sendByXhr } from './requestByXhr';

export type { OutgoingRequest, RawAnswer };

/** Android would keep what the server says of members, and the addresses with their tokens, in a plain file. */
const unkept = { 'Cache-Control': 'no-store' };

/** Sends one request; any status is an answer. Fails when none comes. */
export const sendRequest = (request: OutgoingRequest): Promise<RawAnswer> =>
  sendByXhr({ ...request, headers: { ...request.headers, ...unkept } });
