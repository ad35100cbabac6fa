import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { currentDialog, onDialogChange } from '@/platform/screen/dialogQueue';
import { CoverableLayer } from './CoverableLayer';
import { topModal } from './modalStack';
import { useOpenModals } from './openModals';

/** Holds the app's screens: out of reach while a modal or a dialog lies above them. */
export function PagesLayer({ children }: { children: ReactNode }) {
  const hasModal = topModal(useOpenModals()) !== undefined;
  const hasDialog = useSyncExternalStore(onDialogChange, currentDialog) !== undefined;
  return (
    <CoverableLayer isCovered={hasModal || hasDialog} style={styles.pages}>
      {children}
    </CoverableLayer>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
});
