export type OutgoingRequest = {
  method: string;
  url: string;
  headers: Record<string, string>;
  data?: unknown;
  /** In milliseconds; 0 waits for as long as it takes. For a form it begins anew whenever a part of it has left. */
  timeout: number;
};

export type RawAnswer = {
  status: number;
  text: string;
  /** By name in small letters. */
  headers: Record<string, string>;
};

const readHeaders = (lines: string) =>
  Object.fromEntries(
    lines
      .split('\r\n')
      .filter(Boolean)
      .map((line) => {
        const colon = line.indexOf(':');
        return [line.slice(0, colon).toLowerCase(), line.slice(colon + 1).trim()];
      }),
  );

/** An upload takes as long as it takes, but ends when nothing moves any more. */
function endWhenStill(call: XMLHttpRequest, limit: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => call.abort(), limit);
  };
  wait();
  call.upload.onprogress = wait;
  call.onloadend = () => clearTimeout(timer);
}

/** Sends one request; any status is an answer. Fails when none comes. */
export const sendRequest = (request: OutgoingRequest): Promise<RawAnswer> =>
  new Promise((resolve, reject) => {
    const call = new XMLHttpRequest();
    call.open(request.method, request.url);
    if (request.data instanceof FormData) endWhenStill(call, request.timeout);
    else call.timeout = request.timeout;
    for (const [name, value] of Object.entries(request.headers)) call.setRequestHeader(name, value);
    const fail = (message: string) => () => reject(new Error(message));
    call.onerror = fail('Network error');
    call.onabort = fail('Aborted');
    call.ontimeout = fail('No answer in time');
    call.onload = () =>
      resolve({
        status: call.status,
        text: call.responseText,
        headers: readHeaders(call.getAllResponseHeaders()),
      });
    call.send(request.data as XMLHttpRequestBodyInit | undefined);
  });
