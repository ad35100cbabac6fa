import { EUniqueErrorID } from './errorIds';
import { HttpError } from './httpClient';
import { GetProjectConfig, HideLoading } from './platformConfig';
import type { ResponseEnvelope } from './records';

/** The body of a failing answer. A server in trouble may send anything, so every field can be missing. */
export type FailureEnvelope = Partial<ResponseEnvelope<Record<string, unknown>, unknown>>;

/** What the error handler has to know besides the server's words. */
export type FailureFacts = { isUnanswered: boolean };

export type NormalizedError = {
  rawError: unknown;
  /** -1 when the server named none. */
  errorCode: number;
  /** The answer's HTTP status; 0 when none came. */
  status: number;
  /** The server's text for the member, or "". */
  message: string;
  payloadFromBackend: FailureEnvelope | null;
  errorObject: { title: string; error: Error; extra: FailureFacts | null };
};

/** What every failed call of the backend ends in. */
export class QuillhavenError extends Error {
  override name = 'QuillhavenError';
  readonly errorCode: number;
  readonly errorMessage: string;
  readonly status: number;
  readonly result: FailureEnvelope | null;
  readonly payloadFromBackend: FailureEnvelope | null;
  readonly rawError: unknown;
  readonly errorObject: NormalizedError['errorObject'];

  constructor(readonly normalizedError: NormalizedError) {
    super(normalizedError.message);
    this.errorCode = normalizedError.errorCode;
    this.errorMessage = normalizedError.message;
    this.status = normalizedError.status;
    this.result = normalizedError.payloadFromBackend;
    this.payloadFromBackend = normalizedError.payloadFromBackend;
    this.rawError = normalizedError.rawError;
    this.errorObject = normalizedError.errorObject;
  }
}

/** Nothing came back: whoever asks again may have an answer. */
export const hasNoAnswer = (failure: unknown): boolean =>
  failure instanceof QuillhavenError && failure.status === 0;

/**
 * Reads the answer's body itself (`fromStatusCode200`) or the answer that came with a failed request.
 */
export async function NormalizeError(
  rawError: unknown,
  fromStatusCode200 = false,
): Promise<NormalizedError> {
  const answer = fromStatusCode200
    ? { status: 200, data: rawError }
    : rawError instanceof HttpError
      ? rawError.response
      : undefined;
  const envelope = (answer?.data ?? null) as FailureEnvelope | null;
  const text: unknown = envelope?.error_detail_message || '';
  const message = typeof text === 'string' ? text : JSON.stringify(text);
  return {
    rawError,
    errorCode: envelope?.error_code || -1,
    status: answer?.status ?? 0,
    message,
    payloadFromBackend: envelope,
    errorObject: {
      title: message,
      error: new Error(message),
      extra: { isUnanswered: rawError instanceof HttpError && !rawError.response },
    },
  };
}

/** Hands a failure to the configured error handler. */
export function GenerateError({ title, error, extra }: NormalizedError['errorObject'], id: string) {
  GetProjectConfig().functions.errorHandler(title, error, extra, id);
}

type HandleErrorOptions = {
  /** Fails the caller's own pending result. */
  reject?: (error: QuillhavenError) => void;
  /** The server answered with 200 and a failing envelope, and `failure` is that envelope. */
  fromStatusCode200?: boolean;
  isSilenced?: boolean;
  /** An indicator that is still shown. */
  loadingId?: string;
  /** Only builds the error: hides, shows and rejects nothing. */
  justNormalize?: boolean;
};

/** The one funnel of failed calls: hides the indicator, tells the member, then rejects. Never fails. */
export async function HandleError(
  failure: unknown,
  {
    reject,
    fromStatusCode200 = true,
    isSilenced = false,
    loadingId = '',
    justNormalize = false,
  }: HandleErrorOptions = {},
  errorId: string = EUniqueErrorID.GENERIC_ERROR,
): Promise<QuillhavenError> {
  const error = new QuillhavenError(await NormalizeError(failure, fromStatusCode200));
  if (justNormalize) return error;
  if (loadingId) HideLoading(loadingId);
  if (!isSilenced) GenerateError(error.errorObject, errorId + (fromStatusCode200 ? '_S' : '_F'));
  reject?.(error);
  return error;
}
