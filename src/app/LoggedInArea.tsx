import { type ComponentType, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { Colors } from '@/components/user-interface/Colors';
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
        <LoadFailed
          testID="area_load_failed"
          text="generic_error_no_connection"
          onTryAgain={loadAgain}
        />
      ) : (
        <ActivityIndicator size="large" color={Colors.BrandColor} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: Colors.White },
});
