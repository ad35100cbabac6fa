import { QuillhavenError } from '@/api/errors';

/** The codes by which the server says that a network's permission has ended. */
export const expiredFacebook = [1540, 1539, 3169];
export const missingInstagram = 2092;

/** What a failed call tells about another network. */
export const networkError = (failure: unknown) =>
  failure instanceof QuillhavenError
    ? { code: failure.errorCode, error: failure.payloadFromBackend }
    : { code: -1, error: undefined };
