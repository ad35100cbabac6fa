import { StyleSheet, Text, View } from 'react-native';
import { QuillhavenError } from '@/api/errors';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import { LoadFailedPicture } from './LoadFailedPicture';

type Props = {
  testID: string;
  /** Says what has happened where the usual words don't fit. */
  text?: TextKey;
  /** What the call failed with; the notice says what it means. */
  error?: unknown;
  /** Without it the page has a button of its own that tries again. */
  onTryAgain?: () => unknown;
};

/** The server's words, or advice where it gave no answer at all. */
function reasonOf(error: unknown): string {
  if (!(error instanceof QuillhavenError)) return '';
  return error.errorMessage || (error.status === 0 ? Language('generic_error_no_connection') : '');
}

/** Stands in the place of something that could not be loaded. */
export function LoadFailed({ testID, text = 'fav_error_text', error, onTryAgain }: Props) {
  const reason = reasonOf(error);
  return (
    <View testID={testID} role="alert" style={styles.area}>
      <LoadFailedPicture />
      <View style={styles.texts}>
        <Text style={styles.text}>{Language(text)}</Text>
        {reason !== '' && <Text style={styles.reason}>{reason}</Text>}
      </View>
      {onTryAgain && (
        <View style={styles.button}>
          <VVGenericButton
            title={Language('try_again')}
            style={EVVGenericButtonStyle.primary}
            onPress={onTryAgain}
            testID={`${testID}_try_again`}
          />
        </View>
      )}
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
  texts: { gap: VVStyle.responsiveSize(4) },
  text: { ...textStyles.heading, textAlign: 'center' },
  reason: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
  button: { width: VVStyle.responsiveSize(200) },
});
