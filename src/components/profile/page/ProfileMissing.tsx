/*
 * Chooses what to show when a profile could not be loaded: a notice with the server's own message
 * and a button back, or the general failure view with a retry. The error alone decides between the
 * two.
 */
import { StyleSheet, View } from 'react-native';
import { QuillhavenError } from '@/api/errors';
import { EmptyNotice } from '@/components/lists/EmptyNotice';
import { LoadFailed } from '@/components/lists/LoadFailed';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateBack } from '@/navigation/NavigationFunctions';
import { MemberGonePicture } from './MemberGonePicture';

type Props = { error: unknown; onTryAgain: () => void };

/** Stands in the place of a profile. Where the server says why, as of a member who has left, no try will help. */
export function ProfileMissing({ error, onTryAgain }: Props) {
  // Only a QuillhavenError with a status below 500 counts as a refusal: a 404 shows its message,
  // while a 503 or an error of another class leads to the retry.
  const refusal = error instanceof QuillhavenError && error.status < 500 ? error.errorMessage : '';
  if (refusal === '') {
    return (
      <LoadFailed
        testID="profile_load_failed"
        text="error_tryagain_later"
        error={error}
        onTryAgain={onTryAgain}
      />
    );
  }
  // Retrying is left out here on purpose; the button only leads back.
  return (
    <EmptyNotice
      testID="profile_refused"
      role="alert"
      picture={<MemberGonePicture />}
      title={refusal}
    >
      <View style={styles.button}>
        <VVGenericButton
          testID="profile_refused_back"
          title={Language('profile_return')}
          style={EVVGenericButtonStyle.primary}
          onPress={NavigateBack}
        />
      </View>
    </EmptyNotice>
  );
}

const styles = StyleSheet.create({ button: { width: VVStyle.responsiveSize(200) } });
