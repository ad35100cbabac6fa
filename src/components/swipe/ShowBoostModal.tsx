import { IconSwipeBoost } from '@/components/icons/Icons';
import { ShowGlobalModalTextAndButtons } from '@/components/user-interface/modals/ShowGlobalModalTextAndButtons';
import { EVVGenericButtonStyle } from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';

export enum EGlobalModalBoostStates {
  LOADING = 0,
  NO_BOOST = 1,
  WE_HAVE_BOOST = 2,
  ACTIVE = 3,
  EXTEND_SURE = 4,
  EXTENDED = 5,
  FINISHED = 6,
}

/** Says what a boost does, until boosts can be started here. */
export function ShowBoostModal(
  _initialState = EGlobalModalBoostStates.LOADING,
  _refreshFunction: () => void = () => {},
): void {
  ShowGlobalModalTextAndButtons(
    Language('boost_modal_description_2'),
    [{ text: Language('ui_ok'), style: EVVGenericButtonStyle.boost, onPress: () => {} }],
    <IconSwipeBoost />,
  );
}
