import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { Colors } from '@/components/user-interface/Colors';
import { reloadApp } from '@/platform/device/reloadApp';
import { type Inside, loadLoggedInArea } from './loadLoggedInArea';

let loaded: Inside | undefined;

/** How long the area may take before the member is offered to load it again. */
const patience = 20_000;

type Props = { part?: keyof Inside };

/** Stands in for everything behind the login until that is loaded, and for the registration's questions. */
export function LoggedInArea({ part = 'MainContainerComp' }: Props) {
  const [inside, setInside] = useState(loaded);
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    if (loaded) return;
    const offerToLoadAgain = () => setIsLate(true);
    const timer = setTimeout(offerToLoadAgain, patience);
    loadLoggedInArea().then((parts) => {
      loaded = parts;
      setInside(parts);
    }, offerToLoadAgain);
    return () => clearTimeout(timer);
  }, []);

  // A part that has stalled, or was replaced by a hotel's sign-in page, comes only with the whole page.
  const loadAgain = () => {
    setIsLate(false);
    reloadApp().catch(() => setIsLate(true));
  };

  const Part = inside?.[part];
  if (Part) return <Part />;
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
