import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** The column of an account page's fields and buttons. */
export const AccountForm = ({ children }: { children: ReactNode }) => (
  <View style={styles.form}>{children}</View>
);

const styles = StyleSheet.create({
  form: { gap: VVStyle.responsiveSize(20), padding: VVStyle.responsiveSize(20) },
});
