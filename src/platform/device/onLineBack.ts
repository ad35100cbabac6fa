import { onNetworkChange } from './network';

/** Tells when the phone has a connection again after it had none; gives the operation that stops it. */
export function onLineBack(listener: () => void): () => void {
  let isGone = false;
  return onNetworkChange(({ isConnected }) => {
    const isBack = isGone && isConnected === true;
    isGone = isConnected === false;
    if (isBack) listener();
  });
}
