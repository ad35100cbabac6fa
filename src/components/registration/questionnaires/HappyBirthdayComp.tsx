/*
 * Fills the screen with the birthday picture, a wish below it and a button that leads home.
 */
import { StyleSheet, Text, View } from 'react-native';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToHome } from '@/navigation/NavigationFunctions';
import { BirthdayPicture } from '../pictures/BirthdayPicture';

/** Wishes the member a happy birthday. */
export const HappyBirthdayComp = () => (
  <View testID="birthday_screen" style={styles.screen}>
    <View style={styles.picture}>
      <BirthdayPicture />
    </View>
    <View style={styles.texts}>
      <Text role="heading" style={styles.title}>
        {Language('happy_birthday_text')}
      </Text>
      <Text style={styles.wish}>{Language('happy_birthday_text_2')}</Text>
    </View>
    <View style={styles.button}>
      <VVGenericButton
        testID="birthday_button"
        title={Language('happy_birthday_button')}
        style={EVVGenericButtonStyle.primary}
        onPress={() => NavigateToHome()}
      />
    </View>
  </View>
);

/**
 * The picture takes the height that the texts and the button leave over. It needs this flex,
 * because its layers are positioned absolutely and give it no height of their own; without it the
 * picture would collapse. The text styles are spread first, so that the centring is added to them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { flex: 1 },
  texts: {
    gap: VVStyle.responsiveSize(8),
    paddingVertical: VVStyle.responsiveSize(24),
    paddingHorizontal: VVStyle.responsiveSize(24),
  },
  title: { ...textStyles.title, textAlign: 'center' },
  wish: { ...textStyles.body, textAlign: 'center' },
  button: { padding: VVStyle.responsiveSize(16) },
});
