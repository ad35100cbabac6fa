/*
 * Puts the photo upload into a global modal and passes the caller's wishes on to it; without a
 * destination the photo is meant for the profile.
 */
import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { EVVPhotoUploadModalDestination, type PhotoUploadExtraPayload } from './modal/machine';
import { VVPhotoUploadModal } from './VVPhotoUploadModal';

/** Lets the member add a photo; `refreshFunction` runs only after one has gone up. */
export function ShowVVPhotoUploadModal(
  refreshFunction: () => void,
  uploadDestination = EVVPhotoUploadModalDestination.PROFILE,
  extraPayload: PhotoUploadExtraPayload = {},
): void {
  // The upload is open from the start and gets `close` as its `onClose`, so it takes the modal
  // away itself.
  showModal(Language('photo_upload_modal_title'), (close) => (
    <VVPhotoUploadModal
      isOpen
      onClose={close}
      refreshFunction={refreshFunction}
      uploadDestination={uploadDestination}
      extraPayload={extraPayload}
    />
  ));
}
