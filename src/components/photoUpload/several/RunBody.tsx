/*
 * Fills the space below the strip during and after an upload. It goes through three stages, read
 * from the run alone: photos still waiting, the last one on its way, and finished. The closing
 * button appears from the second stage on, and its title and action come from the screen, which
 * uses it either to leave or to complete a registration.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { PhotosFailedPicture } from '../pictures/PhotosFailedPicture';
import { PhotosUploadedPicture } from '../pictures/PhotosUploadedPicture';
import { runSummary } from './runSummary';
import type { UploadRun } from './useUploadRun';

type Props = { run: UploadRun; closeTitle: string; onClose: () => void };

/** Says how the upload goes, and how it went. */
export function RunBody({ run, closeTitle, onClose }: Props) {
  // While photos wait, there is a warning against leaving and no button. With 3 photos, this lasts
  // until none is left in waiting, even though one may still be current.
  if (run.waiting.length > 0)
    return (
      <View style={styles.body}>
        <LoadingIndicatorComp />
        <Text style={styles.text}>
          Yükleme işlemi devam ederken bu sayfadan ayrılırsanız fotoğraflarınızın yüklenmesinde
          sorun yaşanabilir.
        </Text>
      </View>
    );
  // Also worked out while the last photo is on its way, when the result is not shown. It is read
  // below once current is empty and all outcomes are in.
  const { text, isFailure } = runSummary(run);
  return (
    <View style={styles.body}>
      {run.current ? (
        <>
          <LoadingIndicatorComp />
          <Text style={styles.title}>İşleniyor</Text>
        </>
      ) : (
        <>
          {isFailure ? <PhotosFailedPicture /> : <PhotosUploadedPicture />}
          <Text testID="photo_upload_summary" style={styles.title}>
            {text}
          </Text>
        </>
      )}
      <VVGenericButton
        testID="photo_upload_finish"
        title={closeTitle}
        style={EVVGenericButtonStyle.primary}
        onPress={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(16),
  },
  title: { ...textStyles.heading, textAlign: 'center' },
  text: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
});
