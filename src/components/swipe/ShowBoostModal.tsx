import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { EGlobalModalBoostStates } from './boost/EGlobalModalBoostStates';
import { GlobalModalBoost } from './boost/GlobalModalBoost';

export { EGlobalModalBoostStates };

/**
 * Lets the member start a boost, or watch the one that runs. `refreshFunction` follows when they acknowledge a
 * running or finished one.
 */
export function ShowBoostModal(
  initialState = EGlobalModalBoostStates.LOADING,
  refreshFunction: () => void = () => {},
): void {
  showModal(Language('payment_purchase_type_boost'), (close) => (
    <GlobalModalBoost
      initialState={initialState}
      refreshFunction={refreshFunction}
      onClose={close}
    />
  ));
}
