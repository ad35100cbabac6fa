import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSafeArea } from '@/store/useSafeArea';

/** Lets the page fade out where the system's own bar lies. */
export function BottomFade() {
  const { bottom: height } = useSafeArea();
  return (
    <LinearGradient
      colors={['rgba(255,255,255,0)', 'rgba(255,255,255,0.5)']}
      pointerEvents="none"
      style={[styles.fade, { height }]}
    />
  );
}

const styles = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
