import { useEffect } from 'react';
import { api } from '@/api/api';
import { store } from '@/store/store';

/** Asks the server, whenever the feed has loaded, which card the member should see. Draws nothing. */
export function BackendTriggerdPopUpsComp() {
  useEffect(() => {
    let isMounted = true;
    let isThereActivePopUp = false;
    async function checkBackendForPopUps() {
      if (isThereActivePopUp) return;
      const answer = await api.popup.get.MeShowPopup().catch(() => undefined);
      if (!isMounted || !answer) return;
      const name = answer.data?.popup_name ?? '';
      // The app asks for a rating in its own time; nothing else is asked for meanwhile.
      if (name === 'rate_us') isThereActivePopUp = true;
      else store.getState().functions.createFeedOverPopUp?.(name);
    }
    store.dispatch({
      type: 'CheckBackendForPopUps',
      object: () => void checkBackendForPopUps(),
    });
    return () => {
      isMounted = false;
    };
  }, []);
  return null;
}
