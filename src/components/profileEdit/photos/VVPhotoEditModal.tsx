/*
 * Shows one photo large and lets the member make it the profile photo or delete it. Deleting takes
 * two steps: the first button only switches to a question, and the confirmation sends the request.
 * Both requests go through `ask`, which reports the outcome to `refreshFunction` and closes the
 * modal. The modal keeps its own copy of the open state, which follows `isOpen`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import { Colors } from '@/components/user-interface/Colors';
import { VVModal } from '@/components/user-interface/modals/VVModal';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import {
  EVVGenericButtonStyle as ButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { EPictureApprovalStatus, type ProfileEditPhoto } from '../model/ProfileEditPhoto';
import type { RefreshProfile } from '../model/RefreshProfile';

export type PhotoEditProps = {
  isOpen?: boolean;
  picture: ProfileEditPhoto;
  /** Asks at once whether the photo is to go. */
  startWithDeleteMode?: boolean;
  refreshFunction?: RefreshProfile;
  onClose?: () => void;
};

const nothing = () => {};

/**
 * `DeletePointer` decides between two requests: one takes the photo's ID alone, the other needs
 * the pointer as well.
 */
const remove = ({ Id, DeletePointer }: ProfileEditPhoto) =>
  DeletePointer === ''
    ? api.pictures.delete.MePhotosPhotoId(Id)
    : api.pictures.delete.MePhotosPictureId(Id, DeletePointer);

/** One photo of the member: makes it stand for them everywhere, or deletes it. */
export function VVPhotoEditModal({
  isOpen = false,
  picture,
  startWithDeleteMode = false,
  refreshFunction = nothing,
  onClose = nothing,
}: PhotoEditProps) {
  // With its own state the modal can close at once, without waiting for the owner to change
  // `isOpen`.
  const [isShown, setIsShown] = useState(isOpen);
  // The prop gives only the value for the first render; after that the buttons and `closeIt` set
  // this state.
  const [isDeleting, setIsDeleting] = useState(startWithDeleteMode);
  // biome-ignore lint/correctness/useExhaustiveDependencies: both are reasons to follow the owner again
  useEffect(() => setIsShown(isOpen), [isOpen, startWithDeleteMode]);
  // `running` names the request under way, so that only the button that started it shows as
  // loading.
  const { running, run } = useOneRequest<'choose' | 'delete'>();

  // The ways of closing all end here. Resetting the question keeps a modal that stays mounted from
  // coming back on it after it was closed.
  const closeIt = () => {
    setIsShown(false);
    setIsDeleting(false);
    onClose();
  };
  /** What the server made of it shows in the profile that comes anew, also after a failure. */
  const ask = (name: 'choose' | 'delete', request: () => Promise<unknown>) =>
    run(name, async () => {
      // This turns true only after the request has succeeded, so the `finally` block can tell the
      // two outcomes apart. An error isn't caught here and goes on to `run` once that block is
      // done.
      let isDone = false;
      try {
        await request();
        isDone = true;
      } finally {
        // The refresh isn't awaited, so the modal closes without waiting for the profile. A failed
        // request passes false: with the `refresh` of `useEditedProfile` the profile is still
        // loaded, but nobody is told that a change was saved.
        refreshFunction(isDone);
        closeIt();
      }
    });
  const lookOf = (name: typeof running, look: ButtonStyle) =>
    running === name ? ButtonStyle.loading : look;

  // A photo still waiting for approval, or one that is the profile photo already, can only be
  // deleted here; the button to choose it is left out.
  const canStandForMember =
    !picture.IsProfilePicture && picture.Status === EPictureApprovalStatus.approved;
  return (
    <VVModal isOpen={isShown} onClose={closeIt} transparent>
      <View style={styles.content}>
        <Photo source={picture.UrlFullSize} contentFit="contain" style={styles.photo} />
        {isDeleting ? (
          <>
            <Text style={styles.question}>{Language('profile_edit_photos_delete_photo_sure')}</Text>
            <VVGenericButton
              testID="photo_edit_confirm_delete"
              title={Language('my_profile_dialog_button_2')}
              style={lookOf('delete', ButtonStyle.destructive)}
              onPress={() => ask('delete', () => remove(picture))}
            />
            <VVGenericButton title={Language('acc_quit')} onPress={() => setIsDeleting(false)} />
          </>
        ) : (
          <>
            {canStandForMember && (
              <VVGenericButton
                testID="photo_edit_make_profile_photo"
                title={Language('mobile_photo_make_avatar')}
                style={lookOf('choose', ButtonStyle.primary)}
                onPress={() => ask('choose', () => api.pictures.put.MeProfilePhoto(picture.Id))}
              />
            )}
            <VVGenericButton
              testID="photo_edit_delete"
              title={Language('msg_delete_button')}
              style={ButtonStyle.destructive}
              onPress={() => setIsDeleting(true)}
            />
            <VVGenericButton title={Language('acc_quit')} onPress={closeIt} />
          </>
        )}
      </View>
    </VVModal>
  );
}

/**
 * The photo gets a square half as wide as the content, and `contain` fits the whole picture into
 * it without cropping.
 */
const styles = StyleSheet.create({
  content: { width: '100%', alignItems: 'center', gap: VVStyle.responsiveSize(12) },
  photo: { width: '50%', aspectRatio: 1, marginBottom: VVStyle.responsiveSize(12) },
  question: {
    ...textStyles.strong,
    paddingBottom: VVStyle.responsiveSize(8),
    textAlign: 'center',
    color: Colors.White,
  },
});
