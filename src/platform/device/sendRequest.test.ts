/*
 * Sends a request through a fake XMLHttpRequest that records headers, and checks that `no-store`
 * joins the caller's own.
 */
import { sendRequest } from './sendRequest';

test('the phone is told to keep no answer', async () => {
  const sent: Record<string, string> = {};
  globalThis.XMLHttpRequest = class {
    onload = () => {};
    status = 200;
    responseText = '{}';
    open() {}
    setRequestHeader(name: string, value: string) {
      sent[name] = value;
    }
    getAllResponseHeaders() {
      return '';
    }
    /**
     * Answers within the call, so `onload` has to be set before `send`.
     */
    send() {
      this.onload();
    }
  } as never;
  const headers = { Authorization: 'Bearer a' };
  await sendRequest({ method: 'GET', url: 'https://a.example/me', headers, timeout: 0 });
  expect(sent).toEqual({ Authorization: 'Bearer a', 'Cache-Control': 'no-store' });
});
