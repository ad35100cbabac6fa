/*
 * Shows the sheet for a boost that has ended: the member's own photo over a celebration drawing,
 * two texts and two buttons. The first button moves the sheet on to the LOADING state through
 * setModalState, the second leaves through closeIt(true). Nothing is requested or remembered here,
 * so whatever follows is up to the owner of those two functions.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconSwipeBoostFinishedCelebrate } from '@/components/icons/Icons';
import { Photo } from '@/components/user-interface/Photo';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { GetUserProfilePicture } from '@/store/session';
import type { BoostViewProps } from './BoostViewProps';
import { boostStyles } from './boostStyles';
import { EGlobalModalBoostStates } from './EGlobalModalBoostStates';

/** Says what a boost has brought. */
export function GlobalModalBoostFinished({ closeIt, setModalState }: BoostViewProps) {
  return (
    <View testID="boost_modal_finished" style={boostStyles.content}>
      <View style={styles.portrait}>
        <IconSwipeBoostFinishedCelebrate size={VVStyle.responsiveSize(100)} />
        <Photo source={GetUserProfilePicture()} style={styles.photo} />
      </View>
      <View style={boostStyles.texts}>
        <Text role="heading" style={boostStyles.title}>
          {Language('boost_modal_boost_finished_description_1')}
        </Text>
        <Text style={boostStyles.text}>{Language('boost_modal_boost_finished_description_2')}</Text>
      </View>
      <View style={boostStyles.buttons}>
        <VVGenericButton
          title={Language('boost_modal_boost_finished_button_1')}
          style={EVVGenericButtonStyle.boost}
          onPress={() => setModalState(EGlobalModalBoostStates.LOADING)}
        />
        <VVGenericButton
          title={Language('boost_modal_boost_finished_button_2')}
          onPress={() => closeIt(true)}
        />
      </View>
    </View>
  );
}

/**
 * Kept as one constant because the corner radius is derived from it: 84 before scaling gives a
 * radius of 42, which makes the photo a circle.
 */
const photoSize = VVStyle.responsiveSize(84);

/**
 * The photo is out of the flow, so the drawing alone sets the size of the portrait. The top offset
 * belongs to the other two sizes: (100 - 84) / 2 = 8 centres the photo in a height of 100.
 */
const styles = StyleSheet.create({
  portrait: { alignItems: 'center' },
  photo: {
    position: 'absolute',
    top: VVStyle.responsiveSize(8),
    width: photoSize,
    height: photoSize,
    borderRadius: photoSize / 2,
  },
});
