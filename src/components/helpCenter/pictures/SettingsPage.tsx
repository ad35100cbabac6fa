import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { Rect, Svg } from '@/platform/svg';

/** A part of a phone's screen, 318 by 190 units; as wide as what stands around it. */
export const SettingsPage = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    <Svg width="100%" height="100%" viewBox="0 0 318 190" fill="none" aria-hidden>
      <Rect width="318" height="190" fill={Colors.GreyFill} />
      {children}
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  page: { width: '100%', aspectRatio: 318 / 190 },
});
