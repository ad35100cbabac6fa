import { useRef, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, Text, View } from 'react-native';
import { NewIconBack, NewIconHelpPage } from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { textStyles } from '@/components/user-interface/textStyles';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useRoute } from '@/navigation/router';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { mostPhotos } from '@/platform/device/photoPicker';
import { useStore } from '@/store/store';
import { leavePhotoUpload, leavingOf, registrationComplete } from './leavePhotoUpload';
import { PhotoSources } from './PhotoSources';
import { PhotoUploadFacebookModal } from './PhotoUploadFacebookModal';
import { PhotoUploadInstagramModal } from './PhotoUploadInstagramModal';
import { pickSeveral } from './pickSeveral';
import { RunBody } from './RunBody';
import { RunStrip } from './RunStrip';
import { SelectedPhotos } from './SelectedPhotos';
import {
  addImageToSelection,
  type ChosenPhoto,
  fromDevice,
  fromFacebook,
  fromInstagram,
} from './selection';
import { showPhotoHelp } from './showPhotoHelp';
import { showUploadLimit } from './showUploadLimit';
import { useUploadRun } from './useUploadRun';

/** Up to ten photos from four sources, sent into the profile in one go. */
export function PhotoUploadComp() {
  const { params } = useRoute();
  const { top, bottom } = useStore(({ temporaryAppState }) => temporaryAppState.safeAreaInsets);
  const isRegistration = params?.isRegistration === true;
  const [selection, setSelection] = useState<readonly ChosenPhoto[]>([]);
  const [openSource, setOpenSource] = useState<ChosenPhoto['type']>();
  const { run, start, stop } = useUploadRun();
  const request = useOneRequest();
  const completeRegistration = () => request.run('complete', registrationComplete);

  useScreenInFront('PhotoUpload', '', 'hideBoth');

  const latest = useRef(selection);
  latest.current = selection;
  /** Large photos take their time: by then another source may be open. */
  const add = (source: ChosenPhoto['type'], photos: ChosenPhoto[]) => {
    setOpenSource((open) => (open === source ? undefined : open));
    const { selection: next, isOverLimit } = addImageToSelection(latest.current, photos);
    setSelection(next);
    if (isOverLimit) showUploadLimit();
  };
  const chooseSource = async (source: ChosenPhoto['type']) => {
    setOpenSource(source);
    if (source === 'gallery' || source === 'camera')
      add(source, fromDevice(source, await pickSeveral(source)));
  };
  const goBack = () => {
    const isOver = run && run.waiting.length === 0;
    if (run && (isRegistration || !isOver)) setSelection(stop());
    else if (!isRegistration) leavePhotoUpload(leavingOf(params), (run?.processed.length ?? 0) > 0);
  };

  const allowed = mostPhotos - selection.length;
  const title = run?.current ? 'Yükleniyor..' : run ? 'Fotoğraflar Yüklendi' : 'Fotoğraf Yükleme';
  return (
    <View testID="photo_upload_screen" style={[styles.screen, { paddingTop: top }]}>
      {(openSource === 'gallery' || openSource === 'camera') && (
        <StatusBar barStyle="light-content" />
      )}
      <View style={styles.band}>
        <View style={styles.header}>
          <IconButton
            testID="photo_upload_screen_back"
            label={Language('profile_return')}
            onPress={goBack}
          >
            <NewIconBack />
          </IconButton>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <IconButton
            testID="photo_upload_help"
            label={Language('photo_upload_help_modal_title')}
            onPress={showPhotoHelp}
          >
            <NewIconHelpPage />
          </IconButton>
        </View>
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
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(6),
    paddingVertical: VVStyle.responsiveSize(4),
  },
  title: { ...textStyles.heading, flex: 1, textAlign: 'center' },
  body: { flexGrow: 1, padding: VVStyle.responsiveSize(20) },
});
