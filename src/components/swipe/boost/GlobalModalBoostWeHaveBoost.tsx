/*
 * Offers to start a boost: it shows how many the member has left and sends the request when the
 * button is pressed. The count comes from the store, the request from startBoost, and
 * useOneRequest tells whether it still runs. Success moves the sheet on to LOADING, failure closes
 * it.
 */
import { Text, View } from 'react-native';
import { IconSwipeBoostWithCircle } from '@/components/icons/Icons';
import { StillWaiting } from '@/components/user-interface/StillWaiting';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useStore } from '@/store/store';
import type { BoostViewProps } from './BoostViewProps';
import { boostStyles } from './boostStyles';
import { EGlobalModalBoostStates } from './EGlobalModalBoostStates';
import { startBoost } from './startBoost';

/** What a boost does, and the button that starts it. */
export function GlobalModalBoostWeHaveBoost({ closeIt, setModalState }: BoostViewProps) {
  // The number is only shown. The start button does not look at it, so whoever opens this view
  // decides whether there is a boost to start.
  const left = useStore(
    ({ temporaryAppState }) => temporaryAppState.userInventory.remaining_boosts,
  );
  const { running, run } = useOneRequest();
  const name = Language('payment_purchase_type_boost');
  // Both outcomes are handled inside then, so the promise given to run is fulfilled after a failed
  // start too. The error itself is dropped here, and the sheet just closes.
  const start = () =>
    run('boost', () =>
      startBoost().then(
        () => setModalState(EGlobalModalBoostStates.LOADING),
        () => closeIt(),
      ),
    );
  // The cancel button stays usable while the request runs. Closing the sheet does not stop the
  // request: startBoost keeps its promise outside the component, where boostIsStarted can still
  // wait for it.
  return (
    <View testID="boost_modal_start" style={boostStyles.content}>
      <View style={boostStyles.texts}>
        <Text role="heading" style={boostStyles.title}>
          {name}
        </Text>
        <Text style={boostStyles.text}>{Language('boost_modal_description_2')}</Text>
      </View>
      <View style={boostStyles.inventory}>
        <IconSwipeBoostWithCircle size={VVStyle.responsiveSize(32)} />
        <Text style={boostStyles.inventoryText}>
          {`${name} / ${left} ${Language('boost_modal_boost_count_text')}`}
        </Text>
      </View>
      <View style={boostStyles.buttons}>
        {running && <StillWaiting text="swipe_waiting_boost" />}
        <VVGenericButton
          testID="boost_modal_start_button"
          title={Language('boost_modal_boost_button_1')}
          style={running ? EVVGenericButtonStyle.loading : EVVGenericButtonStyle.boost}
          onPress={start}
        />
        <VVGenericButton
          testID="boost_modal_cancel_button"
          title={Language('acc_quit')}
          onPress={() => closeIt()}
        />
      </View>
    </View>
  );
}
