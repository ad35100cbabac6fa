/*
 * Stands in the deck's place when nobody is left to swipe. A gradient panel carries a title, two
 * texts and, between the texts, a picture chosen by the viewer's own sex: a man gets the one about
 * women, anybody else the one about men. On mounting it asks the store to count the badges again.
 * The settings decide whether a way to the preferences is offered.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToPreferencesPage } from '@/navigation/NavigationFunctions';
import { useAppSettings } from '@/store/appSettingsInForce';
import { IsUserMale } from '@/store/session';
import { store } from '@/store/store';
import { NoMoreMenPicture } from '../pictures/NoMoreMenPicture';
import { NoMoreWomenPicture } from '../pictures/NoMoreWomenPicture';

/** Everybody whom the filter lets through has been seen. */
export function SwipeScreenNoMoreSwipeState() {
  // Without this setting the notice is text and picture only, with no button to press.
  const { showPreferences } = useAppSettings();
  // The tab says that somebody waits here until the badges are counted anew.
  useEffect(() => store.getState().functions.refreshCounts?.(true), []);
  // Scrolls, because on a low screen or with large type the texts, picture and button may need
  // more height than there is.
  return (
    <ScrollView
      testID="swipe_screen_no_more_swipe_state"
      contentContainerStyle={styles.place}
      showsVerticalScrollIndicator={false}
    >
      <LinearGradient colors={[Colors.PinkFill, Colors.White]} style={styles.panel}>
        <View style={styles.texts}>
          <Text role="heading" style={styles.title}>
            {Language('swipe_no_more_title')}
          </Text>
          <Text style={styles.text}>{Language('swipe_no_more_description_1')}</Text>
        </View>
        {IsUserMale() ? <NoMoreWomenPicture /> : <NoMoreMenPicture />}
        <Text style={styles.text}>{Language('swipe_no_more_description_2')}</Text>
        {showPreferences && (
          <VVGenericButton
            testID="swipe_screen_no_more_swipe_go_preferences_button"
            title={Language('edit_preferences')}
            style={EVVGenericButtonStyle.primary}
            onPress={NavigateToPreferencesPage}
          />
        )}
      </LinearGradient>
    </ScrollView>
  );
}

/**
 * Both `place` and `panel` grow: a short notice fills the whole height with its content centred, a
 * long one becomes higher than the screen and scrolls.
 */
const styles = StyleSheet.create({
  place: { flexGrow: 1, padding: VVStyle.responsiveSize(16) },
  panel: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(24),
    padding: VVStyle.responsiveSize(24),
    borderRadius: VVStyle.responsiveSize(16),
  },
  texts: { gap: VVStyle.responsiveSize(8) },
  title: { ...textStyles.title, textAlign: 'center' },
  text: { ...textStyles.body, textAlign: 'center', color: Colors.VVText2 },
});
