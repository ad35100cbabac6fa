import { api } from '@/api/api';
import { ShowFraudWarningPopup } from '@/components/notifications/ShowFraudWarningPopup';
import { SaveSessionActions } from '@/member/sessionActions';
import { NavigateBack, NavigateToHome } from '@/navigation/NavigationFunctions';
import type { FoundParams, ParamsFor } from '@/navigation/routes';
import { readJson } from '@/platform/readJson';
import { secureStorage } from '@/platform/storage/secureStorage';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';

export type Leaving = { returnBack: ParamsFor<'Home'> | undefined; isFromHomeShare: boolean };

/** Reads the route's parameters, which may come from anywhere. */
export function leavingOf({ returnBack, fromWhere }: FoundParams<'PhotoUpload'> = {}): Leaving {
  // What can't be read leads one screen back.
  const target = readJson(returnBack);
  const isRecord = typeof target === 'object' && target !== null;
  return {
    returnBack: isRecord ? target : undefined,
    isFromHomeShare: fromWhere === 'HomeShare',
  };
}

export function leavePhotoUpload({ returnBack, isFromHomeShare }: Leaving, hasUploaded: boolean) {
  if (!returnBack) {
    NavigateBack();
    return;
  }
  const warning = isFromHomeShare && hasUploaded ? { showPhotoApproveWarning: true } : {};
  NavigateToHome(['refreshHomeSearch'], { ...returnBack, ...warning });
}

/** Waits until Home is in front: what was there before takes its windows along when it closes. */
function onceHome(run: () => void) {
  const stop = store.subscribe(() => {
    if (store.getState().temporaryAppState.currentRouteIdentifier.name !== 'Home') return;
    stop();
    run();
  });
}

/** The last step of a registration: a new member comes home. */
export async function registrationComplete(): Promise<void> {
  const memberId = GetUserId();
  const hasLeft = () => GetUserId() !== memberId;
  try {
    const session = await api.session.get.Session();
    if (hasLeft()) return;
    await secureStorage.set('authSessionId', '');
    void SaveSessionActions(session);
    onceHome(ShowFraudWarningPopup);
    NavigateToHome([], {}, true);
  } catch {
    if (!hasLeft()) store.getState().functions.authLogin?.();
  }
}
