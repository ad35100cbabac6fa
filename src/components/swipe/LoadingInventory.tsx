import { StyleSheet, View } from 'react-native';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { StillWaiting } from '@/components/user-interface/StillWaiting';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** Stands in a sheet until it is known how many boosts or super likes are left. */
export const LoadingInventory = () => (
  <View style={styles.place}>
    <LoadingIndicatorComp />
    <StillWaiting text="swipe_waiting_inventory" />
  </View>
);

const styles = StyleSheet.create({ place: { paddingBottom: VVStyle.responsiveSize(24) } });
