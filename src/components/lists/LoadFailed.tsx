import { StyleSheet, Text, View } from 'react-native';
import { IconError } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

/** Stands in the place of a list that could not be loaded. */
export function LoadFailed({ testID, onTryAgain }: { testID: string; onTryAgain: () => void }) {
  return (
    <View testID={testID} style={styles.area}>
      <IconError size={VVStyle.responsiveSize(48)} />
      <Text style={styles.text}>{Language('fav_error_text')}</Text>
      <View style={styles.button}>
        <VVGenericButton
          title={Language('try_again')}
          style={EVVGenericButtonStyle.primary}
          onPress={onTryAgain}
          testID={`${testID}_try_again`}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(16),
    padding: VVStyle.responsiveSize(24),
  },
  text: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontMedium,
  },
  button: { width: VVStyle.responsiveSize(200) },
});
