/*
 * Shows a spinner while startRegistration works with the parameters of the route. The call starts
 * once, after the first render, and its result is not read here: this component holds no state for
 * success or failure. Until something else replaces the page, the system's back control is
 * answered but does nothing.
 */
import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useRoute } from '@/navigation/router';
import { onSystemBack } from '@/platform/screen/systemBack';
import { useSafeArea } from '@/store/useSafeArea';
import { type NewMember, startRegistration } from './startRegistration';

/** Stands while the membership is being opened. */
export function RegistrationStarterComp() {
  const { top } = useSafeArea();
  // useRoute is a hook and runs at every render, but the ref keeps the parameters of the first
  // one. Later changes to the route do not reach startRegistration.
  const newMember = useRef(useRoute<'RegistrationStarter'>().params as NewMember);

  // The empty list matters: a second run would call startRegistration again for the same member.
  useEffect(() => {
    void startRegistration(newMember.current);
  }, []);
  // The answer decides where to go.
  useEffect(() => onSystemBack(() => true), []);

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.box}>
        <ActivityIndicator
          size="large"
          color={Colors.VVText3}
          accessibilityLabel={Language('ui_loading')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  box: {
    height: VVStyle.responsiveSize(100),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
