import { api } from '@/api/api';
import { isIOS } from '@/platform/platform';
import type { WaitingAction } from '@/store/slices/temporaryAppState';
import { store } from '@/store/store';
import { openFromOutside } from './fromOutside';
import {
  NavigateToAccount,
  NavigateToFavorites,
  NavigateToMatches,
  NavigateToMessages,
  NavigateToNotifications,
  NavigateToProfile,
  NavigateToProfileEdit,
  NavigateToResetPassword,
  NavigateToSearch,
  NavigateToVisits,
  NavigateToWinks,
} from './NavigationFunctions';
import { isLoggedInAreaOpen, isLoggedInAreaReady } from './openRoutes';
import {
  ExecuteAndClearInitialURLWaitingAction,
  SetInitialURLWaitingAction,
} from './waitingAction';

type ParsedLink = { href: string; segments: string[]; query: URLSearchParams };

const nothing: WaitingAction = { needsLogin: false, run: () => {} };

/** Opens the privacy policy above any screen; the room that draws it registers how. */
let showPrivacyPolicy: () => void = () => {};
export const setPrivacyPolicyOpener = (open: () => void) => {
  showPrivacyPolicy = open;
};

/** Split before it is decoded, so that a pointer may hold a "/"; a path that can't be decoded has no parts. */
function segmentsOf(path: string): string[] {
  try {
    return path.split('/').map(decodeURIComponent);
  } catch {
    return [];
  }
}

export function parseLink(url: string): ParsedLink {
  // The part before the path is not looked at, and phones hand over links without a host.
  const [, path = '', query = ''] =
    /^(?:[a-z][a-z0-9+.-]*:\/\/[^/?#]*)?([^?#]*)(?:\?([^#]*))?/i.exec(url) ?? [];
  return { href: url, segments: segmentsOf(path), query: new URLSearchParams(query) };
}

const leadingNumber = (text = '') => Number.parseInt(text, 10);
const pageNumber = (text?: string) => Math.max(leadingNumber(text) || 1, 1);

/** The navigation that a link asks for. */
export function decideLink({ segments, query }: ParsedLink): WaitingAction {
  const [, form, second, third] = segments;
  const inside = (run: () => void): WaitingAction => ({ needsLogin: true, run });
  switch (form) {
    case 'sifre-guncelle': {
      const code = query.get('auth_code');
      return code ? { needsLogin: false, run: () => NavigateToResetPassword(code) } : nothing;
    }
    case 'messages': {
      const tab = second === 'sent' || second === 'archieved' ? second : 'received';
      return inside(() => NavigateToMessages(tab, pageNumber(third)));
    }
    case 'user': {
      const userId = leadingNumber(second);
      const reachable = userId > 0 && third && third !== '.' && third !== '..';
      return reachable ? inside(() => NavigateToProfile(userId, third)) : nothing;
    }
    case 'search':
      return inside(() => NavigateToSearch('search', pageNumber(second)));
    case 'visits':
      return inside(() =>
        NavigateToVisits(second === 'byMe' ? 'byMe' : 'byThem', pageNumber(third)),
      );
    case 'favorites':
      return inside(() =>
        NavigateToFavorites(second === 'byThem' ? 'favoriteBy' : 'myFavorites', pageNumber(third)),
      );
    case 'winks':
      return inside(() =>
        NavigateToWinks(second === 'sent' ? 'sentWinks' : 'incomingWinks', pageNumber(third)),
      );
    case 'notifications':
      return inside(NavigateToNotifications);
    case 'profile-edit':
      return inside(() => NavigateToProfileEdit());
    case 'account':
      return inside(NavigateToAccount);
    case 'matches':
      return inside(() => NavigateToMatches('matches', pageNumber(second)));
    default:
      return nothing;
  }
}

/** Reports that wait until it is known which phone they are about; nothing from then on. */
let waitingReports: (() => void)[] | undefined = [];

/** The start-up has learnt what the phone tells of itself. */
export function deviceIsKnown(): void {
  const reports = waitingReports;
  waitingReports = undefined;
  for (const send of reports ?? []) send();
}

/** Tells the server of an advertisement's click id; iOS only, and never the member's concern. */
export function ReportGCLIDToQuillhaven(gclid: string, fullUrl: string): void {
  if (!isIOS()) return;
  const send = () => {
    const { getUniqueId } = store.getState().persisted.deviceInfo;
    api.log.post
      .ReferencesIOS({ gclid, full_url: fullUrl, itunes_unique_vendor_identifier: getUniqueId })
      .catch(() => {});
  };
  if (waitingReports) waitingReports.push(send);
  else send();
}

/**
 * Acts on a link at once, or keeps its navigation for when the first screen stands. A link that comes before
 * the start-up has opened that screen waits for it too.
 */
export function NavigationDeciderForUniversalLinks(link: ParsedLink, runNow = false): void {
  const clickId = link.query.get('gclid');
  if (clickId) ReportGCLIDToQuillhaven(clickId, link.href);
  if (link.segments[1] === 'gizlilik_sozlesmesi.php') showPrivacyPolicy();
  const action = decideLink(link);
  if (runNow && action === nothing) return;
  const { isAppInitialized } = store.getState().temporaryAppState;
  if (runNow && (action.needsLogin ? isLoggedInAreaReady() : isAppInitialized)) {
    openFromOutside(action.run);
    return;
  }
  SetInitialURLWaitingAction(action);
  if (isLoggedInAreaOpen()) ExecuteAndClearInitialURLWaitingAction();
}

export function HandleUrlCallbacksFromLinking({ url }: { url: string }): void {
  NavigationDeciderForUniversalLinks(parseLink(url), true);
}
