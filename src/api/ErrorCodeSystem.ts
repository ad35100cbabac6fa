import { Language } from '@/localization/Language';
import { showNotice } from '@/localization/showNotice';
import { createHttpClient } from './httpClient';
import { GetBaseUrl } from './platformConfig';

/** For support: what exactly failed. */
export const codeText = (id: string) => `(${Language('error_system_error_code')}: ${id})`;

/** The alert for a failure that comes without words of the server. */
export function ErrorSystemShowErrorWithErrorCode(id: string, extraText = ''): void {
  showNotice(Language('fav_error_text'), extraText ? `${codeText(id)} ${extraText}` : codeText(id));
}

/** The same in one line, for screens that show an error in their own layout. */
export const ErrorTextWithErrorCode = (id: string) =>
  `${Language('fav_error_text')} ${codeText(id)}`;

/** Tells the backend of an error outside the usual calls: no headers of the app, no token, no answer awaited. */
export function reportErrorToBackend(errorType: string, errorText: string): void {
  if (errorType === 'please_check_your_internet_con') return;
  createHttpClient()
    .request({
      method: 'POST',
      url: `${GetBaseUrl()}/api/user/v10/reports/errors`,
      headers: { 'Content-Type': 'application/json' },
      data: JSON.stringify({ error_text: errorText, error_type: errorType }),
    })
    .catch(() => {});
}
