import { sendRequest as sendByXhr } from './requestByXhr';
import type * as phone from './sendRequest';

/**
 * Without the browser's cache, which would let a call wait for an earlier one to the same address that has
 * stalled. Uploads go another way, as `fetch` tells nothing of their progress.
 */
export const sendRequest: typeof phone.sendRequest = async ({
  method,
  url,
  headers,
  data,
  timeout,
}) => {
  if (data instanceof FormData) return sendByXhr({ method, url, headers, data, timeout });
  const limit = new AbortController();
  const timer = timeout > 0 ? setTimeout(() => limit.abort(), timeout) : undefined;
  try {
    const answer = await fetch(url, {
      method,
      headers,
      body: data as BodyInit | undefined,
      cache: 'no-store',
      signal: limit.signal,
    });
    return {
      status: answer.status,
      text: await answer.text(),
      headers: Object.fromEntries(answer.headers),
    };
  } finally {
    clearTimeout(timer);
  }
};
