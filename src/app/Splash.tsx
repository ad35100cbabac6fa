import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { NewIconAppLogo } from '@/components/icons/appLogo';
import { Colors } from '@/components/user-interface/Colors';

/** The logo, and below it the sign that the app is at work. */
export const Splash = () => (
  <View style={styles.screen}>
    <NewIconAppLogo size={40} />
    <ActivityIndicator style={styles.spinner} size="large" color={Colors.BrandColor} />
  </View>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.SplashScreenBackground,
  },
  spinner: { position: 'absolute', bottom: 72 },
});
