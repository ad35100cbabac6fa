/*
 * Draws a button at the screen's edge and, once it is pressed, a panel over the whole window with
 * one of three views or a single record. The state that the views share lives here and reaches
 * them as props, together with the setters by which they close the panel or switch to another
 * view. A selected record comes before the current view, and going back from it leads to that view
 * again. The list of records is fetched on mount, on a change of member, on opening and when a
 * view asks for it.
 */
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconPencil } from '@/components/icons/controlIcons';
import { PagesLayer } from '@/components/user-interface/modals/PagesLayer';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { onSystemBack } from '@/platform/screen/systemBack';
import { TransitionView } from '@/platform/screen/TransitionView';
import { useStore } from '@/store/store';
import { useSafeArea } from '@/store/useSafeArea';
import { DeveloperFunctions } from './functions/DeveloperFunctions';
import type { PanelView } from './panelView';
import {
  DeveloperGetRequestsAndResponses,
  type JoinedRecord,
} from './requests/DeveloperGetRequestsAndResponses';
import { DeveloperServiceRequests } from './requests/DeveloperServiceRequests';
import { ExtraInformation } from './requests/ExtraInformation';
import { DeveloperSettings } from './settings/DeveloperSettings';

/** Over the whole window, below the app's alerts, sheets and popups. */
function Overlay({ onBack, children }: { onBack: () => void; children: ReactNode }) {
  // The arrow has no braces on purpose: what onSystemBack returns is handed to React as the
  // cleanup of the effect.
  useEffect(
    () =>
      onSystemBack(() => {
        onBack();
        return true;
      }),
    [onBack],
  );
  return (
    <TransitionView
      pose={{ opacity: 1 }}
      from={{ opacity: 0 }}
      duration={180}
      style={StyleSheet.absoluteFill}
    >
      <PagesLayer>{children}</PagesLayer>
    </TransitionView>
  );
}

/** The round button at the edge of every screen, and the panel that it opens. */
export function DeveloperPanel({ onOpenChange }: { onOpenChange: (isOpen: boolean) => void }) {
  const memberId = useStore(({ session }) => session.profile.user_id);
  const insets = useSafeArea();
  const isProduction = useStore(({ persisted }) => persisted.apiEndPoint === 'production');
  // Not reset on closing, so the panel opens again on the view that was used last.
  const [view, setView] = useState<PanelView>('serviceRequests');
  const [isOpen, setIsOpen] = useState(false);
  const [selected, setSelected] = useState<JoinedRecord>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [records, setRecords] = useState<JoinedRecord[]>([]);

  // Replaces the whole list and ends the refreshing state in one go, whoever began it. The empty
  // dependency list keeps the function the same between renders.
  const refreshList = useCallback(() => {
    void DeveloperGetRequestsAndResponses().then((found) => {
      setRecords(found);
      setIsRefreshing(false);
    });
  }, []);
  // The log begins anew with each member; nothing of the last one stays on screen.
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is about the change
  useEffect(() => {
    // The effect also runs on mount, which brings the first list.
    setSelected(undefined);
    refreshList();
  }, [memberId]);
  useEffect(() => {
    // React runs the cleanup before each new run, so opening reports false and then true. When the
    // panel is unmounted while open, the cleanup still reports that it is closed.
    onOpenChange(isOpen);
    return () => onOpenChange(false);
  }, [isOpen, onOpenChange]);

  const close = useCallback(() => setIsOpen(false), []);
  const closeRecord = useCallback(() => setSelected(undefined), []);

  const shared = { setModalVisibility: setIsOpen, insets, changeDeveloperHelperType: setView };
  // Checked before the plain panel, because isOpen is true for both. The two overlays have
  // different keys, so React mounts a new one on each change between them: the fade plays again
  // and the right back handler is registered.
  if (isOpen && selected) {
    return (
      <Overlay key="record" onBack={closeRecord}>
        <ExtraInformation
          record={selected}
          insets={insets}
          isRefreshing={isRefreshing}
          onRefresh={() => {
            // Only switches the indicator on; refreshList switches it off when the records arrive.
            setIsRefreshing(true);
            refreshList();
          }}
          onBack={closeRecord}
        />
      </Overlay>
    );
  }
  if (isOpen) {
    return (
      <Overlay key="panel" onBack={close}>
        {view === 'serviceRequests' && (
          <DeveloperServiceRequests
            {...shared}
            refreshList={refreshList}
            setRefreshingStatus={setIsRefreshing}
            isRefreshing={isRefreshing}
            requestsAndResponses={records}
            openExtraInfo={setSelected}
          />
        )}
        {view === 'developerFunctions' && <DeveloperFunctions {...shared} />}
        {view === 'developerSettings' && <DeveloperSettings {...shared} />}
      </Overlay>
    );
  }
  // With box-none the strip itself takes no touches, so the screen beneath stays usable above and
  // below the button.
  return (
    <View pointerEvents="box-none" style={styles.edge}>
      <VVButton
        testID="developer_button"
        accessibilityLabel="Developer Helper"
        onPress={() => {
          // The log may have grown while the panel was closed, so the list is fetched on every
          // opening.
          refreshList();
          setIsOpen(true);
        }}
        style={[styles.button, isProduction && styles.production]}
      >
        <IconPencil size={VVStyle.responsiveSize(16)} color="#333333" />
      </VVButton>
    </View>
  );
}

/**
 * The strip is half as wide as the button: at a size of 60 it measures 30, and only the left half
 * of the circle shows. The small left padding of the button keeps the icon within that half.
 */
const size = VVStyle.responsiveSize(60);

const styles = StyleSheet.create({
  // Cut off here: a phone's browser would make the whole page smaller to show what lies past its edge.
  edge: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: size / 2,
    overflow: 'hidden',
    justifyContent: 'center',
  },
  button: {
    width: size,
    height: size,
    justifyContent: 'center',
    paddingLeft: VVStyle.responsiveSize(8),
    borderWidth: 1,
    borderColor: '#dedede',
    borderRadius: size / 2,
    backgroundColor: '#ffffff',
  },
  production: { borderColor: 'green', backgroundColor: '#b3e598' },
});
