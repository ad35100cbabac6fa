import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { reloadApp } from '@/platform/device/reloadApp';
import { loadLoggedInArea } from './loadLoggedInArea';

let loaded: ComponentType | undefined;

/** How long the area may take before the member is offered to load it again. */
const patience = 20_000;

/** Stands in for everything behind the login until that is loaded. */
export function LoggedInArea() {
  const [Container, setContainer] = useState(() => loaded);
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    if (loaded) return;
    const offerToLoadAgain = () => setIsLate(true);
    const timer = setTimeout(offerToLoadAgain, patience);
    loadLoggedInArea().then((component) => {
      loaded = component;
      setContainer(() => component);
    }, offerToLoadAgain);
    return () => clearTimeout(timer);
  }, []);

  // A part that has stalled, or was replaced by a hotel's sign-in page, comes only with the whole page.
  const loadAgain = () => {
    setIsLate(false);
    reloadApp().catch(() => setIsLate(true));
  };

  if (Container) return <Container />;
  return (
    <View style={styles.screen}>
      {isLate ? (
        <>
          <Text style={styles.text}>{Language('generic_error_no_connection')}</Text>
          <VVGenericButton
            title={Language('try_again')}
            style={EVVGenericButtonStyle.primary}
            onPress={loadAgain}
          />
        </>
      ) : (
        <ActivityIndicator size="large" color={Colors.BrandColor} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(24),
    padding: VVStyle.responsiveSize(24),
    backgroundColor: Colors.White,
  },
  text: {
    ...VVStyle.fontWeights.fontRegular,
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.VVText1,
    textAlign: 'center',
  },
});
