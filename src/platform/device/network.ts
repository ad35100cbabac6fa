import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

// On iPhones it would ask a search engine every minute whether the internet is there, which nobody here reads.
NetInfo.configure({ reachabilityShouldRun: () => false });

export type NetworkState = { isConnected: boolean | null; connectionType: string };

const read = ({ isConnected, type }: NetInfoState): NetworkState => ({
  isConnected,
  connectionType: type,
});

/** Tells the present network state and every change of it; gives the operation that stops it. */
export const onNetworkChange = (listener: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => listener(read(state)));
