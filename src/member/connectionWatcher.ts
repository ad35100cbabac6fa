import { onNetworkChange } from '@/platform/device/network';
import { leaveBreadcrumb } from '@/platform/services/crashReports';
import type { ConnectionType } from '@/store/slices/connectionStatus';
import { store } from '@/store/store';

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
