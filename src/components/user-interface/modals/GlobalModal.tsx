/*
 * Turns the list of open modals, which is kept outside the component, into layers over one black
 * backdrop. `topModal` picks the entry that is enabled, while the others stay mounted; one that is
 * leaving is still drawn for its fade, after which a timer has it dropped. A dialog covers the
 * whole host, and both the system back and a tap on the backdrop lead to `dismissTopModal`.
 */
import { useEffect, useLayoutEffect, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { currentDialog, onDialogChange } from '@/platform/screen/dialogQueue';
import { onSystemBack } from '@/platform/screen/systemBack';
import { TransitionView } from '@/platform/screen/TransitionView';
import { Colors } from '../Colors';
import { CoverableLayer } from './CoverableLayer';
import { GlobalModalChildWrapper } from './GlobalModalChildWrapper';
import { topModal } from './modalStack';
import { MODAL_ANIM_DURATION } from './motion';
import { dismissTopModal, dropFadedModals, listenForModals, useOpenModals } from './openModals';
import { TapOutsideArea } from './TapOutsideArea';

/** Draws every modal of the app above the screens; only the top one can be reached. */
export function GlobalModal() {
  const stack = useOpenModals();
  const hasDialog = useSyncExternalStore(onDialogChange, currentDialog) !== undefined;
  const top = topModal(stack);
  // False also while the last entries are leaving: they are still drawn, and the backdrop and the
  // content fade out together.
  const isOpen = top !== undefined;

  // Before the first effects of the screens, which may already have something to show.
  useLayoutEffect(listenForModals, []);

  // Any change of the stack cancels the timer and starts a full wait, so this never cuts a fade
  // short, though an entry may stay longer than its own.
  useEffect(() => {
    if (!stack.entries.some(({ isLeaving }) => isLeaving)) return;
    const timer = setTimeout(dropFadedModals, MODAL_ANIM_DURATION);
    return () => clearTimeout(timer);
  }, [stack]);

  // Anew for each modal, so that it comes before what a screen below has registered meanwhile.
  const topId = top?.id;
  useEffect(() => {
    if (topId === undefined) return;
    return onSystemBack(() => currentDialog() === undefined && dismissTopModal());
  }, [topId]);

  // Hooks have to stand above this return, since React needs the same ones in every render.
  if (stack.entries.length === 0) return null;
  const fade = { from: { opacity: 0 }, duration: MODAL_ANIM_DURATION };
  return (
    <CoverableLayer isCovered={hasDialog} style={StyleSheet.absoluteFill}>
      <TransitionView
        {...fade}
        pose={{ opacity: isOpen ? 0.5 : 0 }}
        style={[StyleSheet.absoluteFill, styles.backdrop]}
      >
        <TapOutsideArea onPress={dismissTopModal} />
      </TransitionView>
      <TransitionView
        {...fade}
        pose={{ opacity: isOpen ? 1 : 0 }}
        pointerEvents="box-none"
        style={[StyleSheet.absoluteFill, styles.content]}
      >
        {stack.entries.map((entry) => (
          <GlobalModalChildWrapper
            key={entry.id}
            entry={entry}
            isEnabled={entry === top}
            ignoreDelay={stack.wasEmpty}
            isHostClosing={!isOpen}
          />
        ))}
      </TransitionView>
    </CoverableLayer>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.Black },
  content: { overflow: 'hidden' },
});
