import { leaveBreadcrumb } from '@/platform/crashReports';
import { onNetworkChange } from '@/platform/network';
import { store } from '@/store/store';
import type { ConnectionType } from '@/store/transient';

const types = new Map<string, ConnectionType>([
  ['wifi', 'WiFi'],
  ['cellular', 'Mobile'],
]);

/** Keeps the kind of connection in the store for the life of the app. */
export function connectionWatcher(): void {
  onNetworkChange((state) => {
    leaveBreadcrumb('NetInfo ConnectivityChange', state);
    store.dispatch({
      type: 'ChangeCurrentConnectionType',
      object: types.get(state.connectionType) ?? 'Other',
    });
  });
}
