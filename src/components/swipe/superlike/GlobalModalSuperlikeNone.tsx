/*
 * Draws the empty state of the super-like sheet, whose only action is closing. The 0 is fixed text
 * and isn't read from the store, as the sheet turns to this view when the inventory reports none
 * left.
 */
import { Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { NoSuperLikePicture } from '../pictures/NoSuperLikePicture';
import type { SuperlikeViewProps } from './SuperlikeViewProps';
import { superlikeStyles } from './superlikeStyles';

/** The member has no super like left. */
export function GlobalModalSuperlikeNone({ closeIt }: SuperlikeViewProps) {
  // The texts bring their own colours, since no coloured ground lies behind this state. Closing
  // passes no argument, so the sheet itself finds out whether a send was tried.
  return (
    <View testID="superlike_modal_none" style={superlikeStyles.content}>
      <NoSuperLikePicture />
      <View>
        <Text style={[superlikeStyles.title, { color: Colors.VVText1 }]}>
          {Language('account_menu_consumable_superlike')}
        </Text>
        <Text style={[superlikeStyles.text, { color: Colors.VVText2 }]}>
          {`0 ${Language('superlike_modal_remaining_superlike')}`}
        </Text>
      </View>
      <VVGenericButton
        title={Language('ui_ok')}
        style={EVVGenericButtonStyle.superlike}
        onPress={() => closeIt()}
      />
    </View>
  );
}
