/*
 * Draws the last state of the super-like sheet from the user object alone, with portrait and text
 * above and a button in the band below. It keeps no state and sends nothing; the button leads back
 * through `closeIt`.
 */
import { Text, View } from 'react-native';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { Language } from '@/localization/Language';
import { SuperlikePortrait } from './SuperlikePortrait';
import type { SuperlikeViewProps } from './SuperlikeViewProps';
import { superlikeStyles } from './superlikeStyles';

/** Says that the super like is on its way to the other member. */
export function GlobalModalSuperlikeFinished({ userObject, closeIt }: SuperlikeViewProps) {
  // Closes with `true`, because the `superlike` of a sheet opened in this state has begun nothing
  // itself and would answer false.
  return (
    <View testID="superlike_modal_finished">
      <View style={superlikeStyles.content}>
        <SuperlikePortrait userObject={userObject} />
        <View>
          <Text style={superlikeStyles.title}>{Language('superlike_modal_title_2')}</Text>
          <Text numberOfLines={4} style={superlikeStyles.text}>
            {userObject.Name + Language('superlike_modal_description_2')}
          </Text>
        </View>
      </View>
      <View style={superlikeStyles.band}>
        <VVGenericButton
          title={Language('ui_ok')}
          style={EVVGenericButtonStyle.superlike}
          onPress={() => closeIt(true)}
        />
      </View>
    </View>
  );
}
