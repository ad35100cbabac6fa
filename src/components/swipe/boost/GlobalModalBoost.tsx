/*
 * Runs the boost sheet as a small state machine: `modalState` picks the view, and the views move
 * it on through `setModalState` or end it through `closeIt`. In `LOADING` it waits for a boost
 * start, then asks for the inventory and picks the next state from the answer.
 */
import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { BottomSheet } from '@/components/user-interface/modals/BottomSheet';
import { GetUserInventoryStatusWithPromise } from '@/member/userInventory';
import { LoadingInventory } from '../LoadingInventory';
import { tellNoInventory } from '../tellNoInventory';
import type { BoostViewProps } from './BoostViewProps';
import { EGlobalModalBoostStates } from './EGlobalModalBoostStates';
import { GlobalModalBoostActive } from './GlobalModalBoostActive';
import { GlobalModalBoostFinished } from './GlobalModalBoostFinished';
import { GlobalModalBoostNone } from './GlobalModalBoostNone';
import { GlobalModalBoostWeHaveBoost } from './GlobalModalBoostWeHaveBoost';
import { boostIsStarted } from './startBoost';

const { LOADING, NO_BOOST, WE_HAVE_BOOST, ACTIVE, FINISHED } = EGlobalModalBoostStates;

/**
 * The two extension states have no view, so the sheet would stand empty in them.
 */
const views: Partial<Record<EGlobalModalBoostStates, ComponentType<BoostViewProps>>> = {
  [LOADING]: LoadingInventory,
  [NO_BOOST]: GlobalModalBoostNone,
  [WE_HAVE_BOOST]: GlobalModalBoostWeHaveBoost,
  [ACTIVE]: GlobalModalBoostActive,
  [FINISHED]: GlobalModalBoostFinished,
};

type Props = {
  initialState?: EGlobalModalBoostStates;
  /** Takes the modal away. */
  onClose?: () => void;
  refreshFunction?: () => void;
};

/** The sheet from which a member starts a boost and watches a running one. */
export function GlobalModalBoost({
  initialState = LOADING,
  onClose = () => {},
  refreshFunction = () => {},
}: Props) {
  const [modalState, setModalState] = useState(initialState);
  // A ref, so that a late answer sees at once that the sheet has been closed.
  const isClosed = useRef(false);
  const StateView = views[modalState];

  // Works once: later calls return early, so `refreshFunction` and `onClose` can't run twice for
  // one sheet.
  function closeIt(refresh = false) {
    if (isClosed.current) return;
    isClosed.current = true;
    if (refresh) refreshFunction();
    onClose();
  }

  const findState = useEffectEvent(() =>
    boostIsStarted()
      .then(GetUserInventoryStatusWithPromise)
      .then(
        ({ remaining_boost_seconds, remaining_boosts }) => {
          // Running time comes before stock: 40 seconds left and 0 boosts give `ACTIVE`, while 0
          // seconds and 2 boosts give `WE_HAVE_BOOST`.
          if (remaining_boost_seconds > 0) setModalState(ACTIVE);
          else setModalState(remaining_boosts > 0 ? WE_HAVE_BOOST : NO_BOOST);
        },
        () => {
          // Whoever has closed the sheet already isn't bothered with the notice.
          if (!isClosed.current) tellNoInventory();
          closeIt();
        },
      ),
  );
  // Also runs when a view sets `LOADING` again, which repeats the lookup. A sheet opened in
  // another state skips it.
  useEffect(() => {
    if (modalState === LOADING) void findState();
  }, [modalState]);

  return (
    <BottomSheet
      onClose={() => closeIt()}
      isScrolling
      testIDs={{ outside: 'boost_modal_outside', close: 'boost_modal_close_button' }}
    >
      {StateView && <StateView closeIt={closeIt} setModalState={setModalState} />}
    </BottomSheet>
  );
}
