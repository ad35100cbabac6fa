/*
 * Runs the whole screen in two modes, told apart by whether a run exists. Without one, it shows
 * the selected photos and the source buttons; the pickers add to the selection, and starting the
 * upload hands that selection to the run. With one, it shows the run's progress and outcome
 * instead. Stopping a run returns photos that become the selection again, which leads back to the
 * first mode. The route's parameters decide where leaving goes and whether this is the last step
 * of a registration.
 */
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useRoute } from '@/navigation/router';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { mostPhotos } from '@/platform/device/photoPicker';
import { useSafeArea } from '@/store/useSafeArea';
import { leavePhotoUpload, leavingOf, registrationComplete } from './leavePhotoUpload';
import { PhotoSources } from './PhotoSources';
import { PhotoUploadFacebookModal } from './PhotoUploadFacebookModal';
import { PhotoUploadHeader } from './PhotoUploadHeader';
import { PhotoUploadInstagramModal } from './PhotoUploadInstagramModal';
import { RunBody } from './RunBody';
import { RunStrip } from './RunStrip';
import { SelectedPhotos } from './SelectedPhotos';
import { fromFacebook, fromInstagram } from './selection';
import { useSelection } from './useSelection';
import { useUploadRun } from './useUploadRun';

/** Up to ten photos from four sources, sent into the profile in one go. */
export function PhotoUploadComp() {
  const { params } = useRoute<'PhotoUpload'>();
  const { top, bottom } = useSafeArea();
  // Compared with true itself, so missing parameters or another truthy value, such as the string
  // 'true', don't count as a registration.
  const isRegistration = params?.isRegistration === true;
  const { selection, setSelection, openSource, chooseSource, add } = useSelection();
  const { run, start, stop } = useUploadRun();
  const request = useOneRequest();
  // Shared by the button for later and, in a registration, the button that closes a finished run.
  const completeRegistration = () => request.run('complete', registrationComplete);

  useScreenInFront('PhotoUpload', '', 'hideBoth');

  // Back has three outcomes. A run that still has photos waiting, or any run in a registration, is
  // stopped and the screen returns to choosing. Otherwise, outside a registration, the screen is
  // left. In a registration with no run, nothing happens, since the way out is the button for
  // later.
  const goBack = () => {
    // Looks at the waiting photos alone, so the last photo may still be on its way. With 1 current
    // and 2 waiting, back stops the run; with 1 current and 0 waiting, it leaves the screen unless
    // this is a registration.
    const isOver = run && run.waiting.length === 0;
    if (run && (isRegistration || !isOver)) setSelection(stop());
    else if (!isRegistration) leavePhotoUpload(leavingOf(params), (run?.processed.length ?? 0) > 0);
  };

  // What the Facebook and Instagram panels may still add. With 3 photos selected, it is mostPhotos
  // minus 3.
  const allowed = mostPhotos - selection.length;
  // A photo on its way comes first, then a run without one, then no run at all.
  const title = run?.current ? 'Yükleniyor..' : run ? 'Fotoğraflar Yüklendi' : 'Fotoğraf Yükleme';
  // The Facebook and Instagram components stay mounted and follow openSource through isVisible.
  // Gallery and camera have no component here; while one of them is open, just the status bar
  // changes to light content.
  return (
    <View testID="photo_upload_screen" style={[styles.screen, { paddingTop: top }]}>
      {(openSource === 'gallery' || openSource === 'camera') && (
        <StatusBar barStyle="light-content" />
      )}
      <View style={styles.band}>
        <PhotoUploadHeader title={title} onBack={goBack} />
        {run ? (
          <RunStrip run={run} />
        ) : (
          <SelectedPhotos
            selection={selection}
            onRemove={(id) => setSelection(selection.filter((photo) => photo.id !== id))}
          />
        )}
      </View>
      <ScrollView
        contentContainerStyle={[
          styles.body,
          { paddingBottom: bottom + VVStyle.responsiveSize(20) },
        ]}
      >
        {run ? (
          <RunBody
            run={run}
            closeTitle={isRegistration ? 'Kaydı Tamamla' : 'Kapat'}
            onClose={isRegistration ? completeRegistration : goBack}
          />
        ) : (
          <PhotoSources
            count={selection.length}
            onUpload={() => void start(selection)}
            onSource={(source) => void chooseSource(source)}
            onLater={isRegistration ? completeRegistration : undefined}
          />
        )}
      </ScrollView>
      <PhotoUploadFacebookModal
        isVisible={openSource === 'facebook'}
        allowedNumberOfFacebookPhoto={allowed}
        closeModal={(photos) => add('facebook', fromFacebook(photos))}
      />
      <PhotoUploadInstagramModal
        isVisible={openSource === 'instagram'}
        allowedNumberOfInstagramPhoto={allowed}
        closeModal={(photos) => add('instagram', fromInstagram(photos))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  band: { backgroundColor: Colors.GreyFill },
  body: { flexGrow: 1, padding: VVStyle.responsiveSize(20) },
});
