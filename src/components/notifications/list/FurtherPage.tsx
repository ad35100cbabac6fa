/*
 * Draws the foot of a list that loads page by page: a spinner, a button to try again after a
 * failure, or nothing once the end is reached. The phase alone decides, and the loading is left to
 * the caller.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

/**
 * 'more' gets the spinner too, so it stands there before a load has begun.
 */
type Props = { phase: 'more' | 'loading' | 'failed' | 'end'; onTryAgain: () => unknown };

/** Stands below the rows for those that are still to come. */
export function FurtherPage({ phase, onTryAgain }: Props) {
  if (phase === 'end') return null;
  return (
    <View style={styles.band}>
      {phase === 'failed' ? (
        <View style={styles.button}>
          <VVGenericButton
            testID="notifications_more_try_again"
            title={Language('try_again')}
            onPress={onTryAgain}
          />
        </View>
      ) : (
        <ActivityIndicator size="large" color={Colors.VVText4} />
      )}
    </View>
  );
}

/**
 * The band has one height for spinner and button, so its size doesn't change when a load fails.
 */
const styles = StyleSheet.create({
  band: {
    height: VVStyle.responsiveSize(100),
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: { width: VVStyle.responsiveSize(200) },
});
