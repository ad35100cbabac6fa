import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { loadLoggedInArea } from './loadLoggedInArea';

let loaded: ComponentType | undefined;

/** Stands in for everything behind the login until that is loaded. On a bad connection the member can try again. */
export function LoggedInArea() {
  const [Container, setContainer] = useState(() => loaded);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (Container || hasFailed) return;
    loadLoggedInArea().then(
      (component) => {
        loaded = component;
        setContainer(() => component);
      },
      () => setHasFailed(true),
    );
  }, [Container, hasFailed]);

  if (Container) return <Container />;
  return (
    <View style={styles.screen}>
      {hasFailed ? (
        <>
          <Text style={styles.text}>{Language('generic_error_no_connection')}</Text>
          <VVGenericButton
            title={Language('try_again')}
            style={EVVGenericButtonStyle.primary}
            onPress={() => setHasFailed(false)}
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
