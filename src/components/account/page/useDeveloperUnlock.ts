import { useRef } from 'react';
import { api } from '@/api/api';
import { DevSettingsClass } from '@/components/developer/DevSettingsClass';
import { showNotice } from '@/localization/showNotice';
import { GetUserId } from '@/store/session';
import { store } from '@/store/store';

const tapsBefore = 4;

/** The hidden way to the developer panel: from the fifth tap on the server is asked whether this member may. */
export function useDeveloperUnlock(): () => Promise<void> {
  const taps = useRef(0);
  return async () => {
    if (store.getState().persisted.developerSettings.showDevMenu) return;
    taps.current += 1;
    if (taps.current <= tapsBefore) return;
    const memberId = GetUserId();
    try {
      await api.CheckDevStatus.get.CheckDevStatus();
    } catch {
      // Nobody else learns that there is such a way.
      return;
    }
    if (GetUserId() !== memberId) return;
    DevSettingsClass.showDevHelper();
    taps.current = 0;
    showNotice('Developer helper is opened.');
  };
}
