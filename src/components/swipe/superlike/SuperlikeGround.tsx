import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useStore } from '@/store/store';

/** The sheet's ground in the colours of a super like; a footer's colour goes on below it. */
export function SuperlikeGround({ hasFooter }: { hasFooter: boolean }) {
  const bottom = useStore(({ temporaryAppState }) => temporaryAppState.safeAreaInsets.bottom);
  return (
    <>
      <LinearGradient colors={['#4FB9B9', '#069391']} style={StyleSheet.absoluteFill} />
      {hasFooter && (
        <View style={[styles.footer, { height: bottom + VVStyle.responsiveSize(16) }]} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: '#F5F7FA' },
});
