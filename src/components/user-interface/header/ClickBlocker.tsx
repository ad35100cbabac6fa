/*
 * Lays a dark, blurred layer with a waiting text and a spinner over its parent's whole area while
 * isWaiting is true, and draws nothing otherwise.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Language } from '@/localization/Language';
import { useSafeArea } from '@/store/useSafeArea';
import { Colors } from '../Colors';
import { BlurredView } from '../modals/BlurredView';
import { textStyles } from '../textStyles';
import { VVStyle } from '../VVStyle';

/** Asks the member to wait, and takes every touch meanwhile. */
export function ClickBlocker({ isWaiting = false }: { isWaiting?: boolean }) {
  // The insets pad the message only, so the blur itself still reaches the edges.
  const { top, bottom } = useSafeArea();
  // Stays below useSafeArea: React needs the same hooks on each render, whether the layer is shown
  // or not.
  if (!isWaiting) return null;
  return (
    <BlurredView blurType="dark" blurAmount={10} style={StyleSheet.absoluteFill}>
      <View
        role="status"
        aria-busy
        style={[styles.message, { paddingTop: top, paddingBottom: bottom }]}
      >
        <Text style={styles.text}>{Language('ui_pls_wait')}</Text>
        <ActivityIndicator size="large" color={Colors.White} />
      </View>
    </BlurredView>
  );
}

const styles = StyleSheet.create({
  message: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(20),
    paddingHorizontal: VVStyle.responsiveSize(24),
  },
  text: { ...textStyles.strong, textAlign: 'center', color: Colors.White },
});
