import { useEffect } from 'react';
import { onNetworkChange } from '@/platform/device/network';
import { store } from '@/store/store';

/** Keeps the network state in the store, for error reports; draws nothing. */
export function NetInfoListener() {
  useEffect(
    () => onNetworkChange((object) => store.dispatch({ type: 'SetAppNetworkStatus', object })),
    [],
  );
  return null;
}
