import type * as phone from './reloadApp';
import { sendRequest } from './sendRequest.web';

const patience = 10_000;

/** Loads the page again once it can be had: on a dead line the browser would put its own error in its place. */
export const reloadApp: typeof phone.reloadApp = async () => {
  await sendRequest({ method: 'GET', url: '/', headers: {}, timeout: patience });
  window.location.reload();
};
