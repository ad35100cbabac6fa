import { settings } from '@/platform/settings';
import { getStoreState } from '@/store/store';

export const NetworkConnectionStatusWithWebsites = {
  connected: 'connected',
  disconnected: 'disconnected',
  /** Behind a filter that lets no dating service through. */
  family: 'family',
} as const;
type NetworkConnectionStatus = keyof typeof NetworkConnectionStatusWithWebsites;

/** Phones set no limit of their own, and a half-dead connection would keep the member waiting. */
const PROBE_LIMIT_MS = 5000;

/** Any answer counts, whatever its status; `no-cors` lets a browser ask other sites at all. */
async function isReachable(address: string): Promise<boolean> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), PROBE_LIMIT_MS);
  try {
    await fetch(address, { mode: 'no-cors', cache: 'no-store', signal: limit.signal });
    return true;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Why the backend didn't answer: no connection, a filtered one, or the backend itself. Without sites to ask the
 * phone's own word counts. Never fails.
 */
export async function DecideNetworkConnectionWithWebsites(): Promise<NetworkConnectionStatus> {
  if (settings.reachabilityProbes.length === 0) {
    const { isConnected } = getStoreState().temporaryAppState.networkStatus;
    return isConnected === false ? 'disconnected' : 'connected';
  }
  const [searchEngine, newsSite, otherService, ownSite] = await Promise.all(
    settings.reachabilityProbes.map(isReachable),
  );
  if (!searchEngine && !newsSite) return 'disconnected';
  return otherService || ownSite ? 'connected' : 'family';
}
