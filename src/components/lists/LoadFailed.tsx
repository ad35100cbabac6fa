import { StyleSheet, View } from 'react-native';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import { EmptyNotice } from './EmptyNotice';
import { LoadFailedPicture } from './LoadFailedPicture';
import { reasonOf } from './reasonOf';

type Props = {
  testID: string;
  /** Says what has happened where the usual words don't fit. */
  text?: TextKey;
  /** What the call failed with; the notice says what it means. */
  error?: unknown;
  /** Without it the page has a button of its own that tries again. */
  onTryAgain?: () => unknown;
};

/** Stands in the place of something that could not be loaded. */
export function LoadFailed({ testID, text = 'fav_error_text', error, onTryAgain }: Props) {
  return (
    <EmptyNotice
      testID={testID}
      role="alert"
      picture={<LoadFailedPicture />}
      title={Language(text)}
      text={reasonOf(error)}
    >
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
    </EmptyNotice>
  );
}

const styles = StyleSheet.create({
  button: { width: VVStyle.responsiveSize(200) },
});
