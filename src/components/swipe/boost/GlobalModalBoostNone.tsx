/*
 * Shows the sheet for a member without a boost: a picture, a heading, a count and one button that
 * closes it. The count is a fixed 0 set directly before the translated text and not read from the
 * store, so the view is right only where the caller knows that none is left.
 */
import { Text, View } from 'react-native';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { NoBoostPicture } from '../pictures/NoBoostPicture';
import type { BoostViewProps } from './BoostViewProps';
import { boostStyles } from './boostStyles';

/** No boost runs, and the member has none left. */
export function GlobalModalBoostNone({ closeIt }: BoostViewProps) {
  return (
    <View testID="boost_modal_none" style={boostStyles.content}>
      <NoBoostPicture />
      <View style={boostStyles.texts}>
        <Text role="heading" style={boostStyles.title}>
          {Language('payment_purchase_type_boost')}
        </Text>
        <Text style={boostStyles.text}>
          {`0${Language('boost_modal_boost_count_remains_text')}`}
        </Text>
      </View>
      <View style={boostStyles.buttons}>
        <VVGenericButton
          title={Language('ui_ok')}
          style={EVVGenericButtonStyle.boost}
          onPress={() => closeIt()}
        />
      </View>
    </View>
  );
}
