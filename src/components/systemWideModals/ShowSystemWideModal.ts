import { getStoreState } from '@/store/store';

/** Shows the modal of this name above every screen; only a logged-in member has the host that does it. */
export const ShowSystemWideModal = (name = ''): void =>
  getStoreState().functions.systemWideModalOpen(name);

export const CloseSystemWideModal = (): void => ShowSystemWideModal('');

/** Explains why the app will ask for the permission to track. */
export const ShowAppTransparencyModal = (): void => ShowSystemWideModal('AppTransparency');
