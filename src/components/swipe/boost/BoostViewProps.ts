import type { EGlobalModalBoostStates } from './EGlobalModalBoostStates';

/** What each state of the boost sheet gets. */
export type BoostViewProps = {
  /** With `refresh`, what the opener wants to follow does. */
  closeIt: (refresh?: boolean) => void;
  setModalState: (state: EGlobalModalBoostStates) => void;
};
