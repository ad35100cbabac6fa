import { useEffect } from 'react';
import { openModal } from '@/components/user-interface/modals/showGlobalModal';
import { store } from '@/store/store';
import { AppTransparencyModal, explainerTitle } from './AppTransparencyModal';

/** Shows one modal at a time by its name, from anywhere in the app; an unknown name only dims the screen. */
export function SystemWideModals() {
  useEffect(() => {
    let isMounted = true;
    let closeIt = () => {};
    const openSystemWideModal = (modalName = '') => {
      if (!isMounted) return;
      closeIt();
      closeIt = () => {};
      if (modalName === '') return;
      const isExplainer = modalName === 'AppTransparency';
      closeIt = openModal(isExplainer ? explainerTitle() : modalName, () =>
        isExplainer ? <AppTransparencyModal /> : null,
      );
    };
    store.dispatch({ type: 'AddSystemWideModalOpenFunction', object: openSystemWideModal });
    return () => {
      closeIt();
      isMounted = false;
    };
  }, []);
  return null;
}
