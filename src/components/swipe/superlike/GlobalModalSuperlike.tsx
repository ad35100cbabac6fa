/*
 * Shows one view of the super-like sheet at a time, picked by a state that starts as
 * `initialState`. The loading state asks for the inventory and leads on to the sending view or to
 * the empty one; if that request fails, the sheet closes. The sheet's own controls and its views
 * share one closing function, while note and progress live in the `superlike` object that the
 * caller passes in.
 */
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import type { UserObject } from '@/components/profile/record/UserModels';
import { Colors } from '@/components/user-interface/Colors';
import { BottomSheet } from '@/components/user-interface/modals/BottomSheet';
import { GetUserInventoryStatusWithPromise } from '@/member/userInventory';
import { LoadingInventory } from '../LoadingInventory';
import { tellNoInventory } from '../tellNoInventory';
import type { Superlike } from './createSuperlike';
import { EGlobalModalSuperlikeStates } from './EGlobalModalSuperlikeStates';
import { GlobalModalSuperlikeFinished } from './GlobalModalSuperlikeFinished';
import { GlobalModalSuperlikeNone } from './GlobalModalSuperlikeNone';
import { GlobalModalSuperlikeWeHaveSuperlike } from './GlobalModalSuperlikeWeHaveSuperlike';
import { SuperlikeGround } from './SuperlikeGround';
import type { SuperlikeViewProps } from './SuperlikeViewProps';

const { LOADING, NO_SUPERLIKE, WE_HAVE_SUPERLIKE, FINISHED } = EGlobalModalSuperlikeStates;

/**
 * A full record, so that a new state without a view doesn't compile.
 */
const views: Record<EGlobalModalSuperlikeStates, ComponentType<SuperlikeViewProps>> = {
  [LOADING]: LoadingInventory,
  [NO_SUPERLIKE]: GlobalModalSuperlikeNone,
  [WE_HAVE_SUPERLIKE]: GlobalModalSuperlikeWeHaveSuperlike,
  [FINISHED]: GlobalModalSuperlikeFinished,
};

/** Below the content of the coloured states; the others are white. */
const endColors: Partial<Record<EGlobalModalSuperlikeStates, string>> = {
  [WE_HAVE_SUPERLIKE]: '#F5F7FA',
  [FINISHED]: Colors.White,
};

type Props = {
  userObject: UserObject;
  superlike: Superlike;
  /**
   * Read for the first render only; a later change of this prop has no effect.
   */
  initialState?: EGlobalModalSuperlikeStates;
  /** Takes the modal away. */
  onClose: () => void;
  refreshFunction?: (isSendTried: boolean) => void;
};

/** The sheet from which a member spends a super like on another one. */
export function GlobalModalSuperlike({
  userObject,
  superlike,
  initialState = LOADING,
  onClose,
  refreshFunction = () => {},
}: Props) {
  // Nothing in here sets the finished state, so the sheet shows it only when it is opened with it.
  const [modalState, setModalState] = useState(initialState);
  const StateView = views[modalState];
  const endColor = endColors[modalState];

  // The default is worked out at the moment of closing, so it reflects a send that began after the
  // last render.
  function closeIt(isSendTried = superlike.isBegun()) {
    // A second close ends here, which keeps `onClose` and `refreshFunction` from running twice.
    if (superlike.isClosed()) return;
    onClose();
    superlike.close();
    refreshFunction(isSendTried);
  }

  // An effect event, so that the effect below can depend on the state alone and still use the
  // `closeIt` of the latest render.
  const findState = useEffectEvent(() =>
    GetUserInventoryStatusWithPromise().then(
      ({ remaining_superlikes }) =>
        setModalState(remaining_superlikes > 0 ? WE_HAVE_SUPERLIKE : NO_SUPERLIKE),
      () => {
        // Once the sheet is closed, a failed inventory request no longer concerns the member and
        // passes silently.
        if (!superlike.isClosed()) tellNoInventory();
        closeIt();
      },
    ),
  );
  useEffect(() => {
    if (modalState === LOADING) void findState();
  }, [modalState]);

  return (
    <BottomSheet
      onClose={() => closeIt()}
      isScrolling
      background={endColor && <SuperlikeGround endColor={endColor} />}
      testIDs={{ outside: 'superlike_modal_outside', close: 'superlike_modal_close_button' }}
    >
      <StateView userObject={userObject} superlike={superlike} closeIt={closeIt} />
    </BottomSheet>
  );
}
