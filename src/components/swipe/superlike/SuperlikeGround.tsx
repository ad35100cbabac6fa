import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useSafeArea } from '@/store/useSafeArea';

/** The sheet's ground in the colours of a super like; what stands at its end goes on below the content. */
export function SuperlikeGround({ endColor }: { endColor: string }) {
  const { bottom } = useSafeArea();
  return (
    <>
      <LinearGradient colors={['#4FB9B9', '#069391']} style={StyleSheet.absoluteFill} />
      <View
        style={[
          styles.end,
          { height: bottom + VVStyle.responsiveSize(16), backgroundColor: endColor },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  end: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
