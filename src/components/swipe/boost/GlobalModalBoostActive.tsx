/*
 * Shows a running boost with its countdown and the number of boosts still in stock. Both values
 * come from the store and not from the sheet, so the view needs nothing but `closeIt` from its
 * props. It never sets another state; its one button leaves the sheet.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconSwipeBoostWithCircle } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useStore } from '@/store/store';
import { BoostCounterForModal } from './BoostCounterForModal';
import type { BoostViewProps } from './BoostViewProps';
import { boostStyles } from './boostStyles';

/** A boost runs: how long still, and how many are left. */
export function GlobalModalBoostActive({ closeIt }: BoostViewProps) {
  // A number, which the `+` below joins to the translated text: 2 gives "2" followed directly by
  // that text, so any space between them has to come from the translation.
  const left = useStore(
    ({ temporaryAppState }) => temporaryAppState.userInventory.remaining_boosts,
  );
  // The same stored expiry that the header's indicator reads, so both countdowns run towards one
  // moment.
  const expiresAt = useStore(
    ({ temporaryAppState }) => temporaryAppState.userCurrentBoostStatus.expiresAt,
  );
  // The OK button passes `true` to `closeIt`, so the opener's `refreshFunction` runs before the
  // sheet goes. Closing by the sheet's own controls leaves that out.
  return (
    <View testID="boost_modal_active" style={boostStyles.content}>
      <View style={boostStyles.texts}>
        <Text role="heading" style={boostStyles.title}>
          {Language('boost_modal_boost_active_description_1')}
        </Text>
        <Text style={boostStyles.text}>{Language('boost_modal_boost_active_description_2')}</Text>
      </View>
      <View style={styles.time}>
        <Text style={styles.caption}>{Language('boost_modal_boost_active_description_3')}</Text>
        <BoostCounterForModal expiresAt={expiresAt} />
      </View>
      <View style={boostStyles.inventory}>
        <IconSwipeBoostWithCircle size={VVStyle.responsiveSize(48)} />
        <View>
          <Text style={boostStyles.inventoryText}>{Language('payment_purchase_type_boost')}</Text>
          <Text style={styles.left}>{left + Language('boost_modal_boost_count_remains_text')}</Text>
        </View>
      </View>
      <View style={boostStyles.buttons}>
        <VVGenericButton
          testID="boost_modal_ok_button"
          title={Language('ui_ok')}
          style={EVVGenericButtonStyle.boost}
          onPress={() => closeIt(true)}
        />
      </View>
    </View>
  );
}

/**
 * Only what differs from the other boost views stands here; the shared layout comes from
 * `boostStyles`.
 */
const styles = StyleSheet.create({
  time: { gap: VVStyle.responsiveSize(8) },
  caption: { ...textStyles.small, textAlign: 'center', color: Colors.VVText3 },
  left: { ...textStyles.small, color: Colors.VVText2 },
});
