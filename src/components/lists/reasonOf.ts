import { QuillhavenError } from '@/api/errors';
import { Language } from '@/localization/Language';

/** Why a call failed: the server's words, or advice where it gave no answer at all. */
export function reasonOf(error: unknown): string {
  if (!(error instanceof QuillhavenError)) return '';
  return error.errorMessage || (error.status === 0 ? Language('generic_error_no_connection') : '');
}
