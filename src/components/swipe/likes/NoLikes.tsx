/*
 * Fills an empty likes page with a notice, a picture and a button that opens the boost window. The
 * window starts in its loading state and is given a callback that leads to the swipe screen; the
 * callback is wrapped so that no argument gets through to the navigation.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EmptyNotice } from '@/components/lists/EmptyNotice';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToSwipe } from '@/navigation/NavigationFunctions';
import { NoLikesPicture } from '../pictures/NoLikesPicture';
import { EGlobalModalBoostStates, ShowBoostModal } from '../ShowBoostModal';

/** Nobody is there yet: a boost helps. */
export const NoLikes = () => (
  <EmptyNotice
    testID="likes_empty"
    picture={<NoLikesPicture />}
    title={Language('swipe_matches_empty_list_text_1')}
  >
    <Text style={styles.text}>{Language('swipe_matches_empty_list_text_2')}</Text>
    <View style={styles.button}>
      <VVGenericButton
        testID="likes_empty_boost_button"
        title={Language('payment_purchase_type_boost')}
        style={EVVGenericButtonStyle.boost}
        onPress={() => ShowBoostModal(EGlobalModalBoostStates.LOADING, () => NavigateToSwipe())}
      />
    </View>
  </EmptyNotice>
);

/**
 * The negative margin pulls the text 12 closer to what stands above it. The button gets a fixed
 * width, whatever the length of its label.
 */
const styles = StyleSheet.create({
  text: {
    ...textStyles.heading,
    marginTop: VVStyle.responsiveSize(-12),
    textAlign: 'center',
    color: '#7A5AFF',
  },
  button: { width: VVStyle.responsiveSize(200) },
});
