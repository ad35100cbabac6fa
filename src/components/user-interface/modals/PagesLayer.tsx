import { type ReactNode, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { currentDialog, onDialogChange } from '@/platform/screen/dialogQueue';
import { CoverableLayer } from './CoverableLayer';
import { topModal } from './modalStack';
import { useOpenModals } from './openModals';

type Props = {
  /** Something else than a modal or a dialog lies above them. */
  isCovered?: boolean;
  children: ReactNode;
};

/** Holds the app's screens: out of reach while a modal or a dialog lies above them. */
export function PagesLayer({ isCovered = false, children }: Props) {
  const hasModal = topModal(useOpenModals()) !== undefined;
  const hasDialog = useSyncExternalStore(onDialogChange, currentDialog) !== undefined;
  return (
    <CoverableLayer isCovered={isCovered || hasModal || hasDialog} style={styles.pages}>
      {children}
    </CoverableLayer>
  );
}

const styles = StyleSheet.create({
  pages: { flex: 1 },
});
