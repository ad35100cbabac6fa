/*
 * Turns a source and a destination into one picked photo. The destination chooses the cut and the
 * source chooses the error ids, while pickPhoto does the picking with chooseFrame. A rejection
 * shows an error only if it is not a known picker failure, and is then thrown on. A file without a
 * path is reported, shown as an error and rejected too.
 */
import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { EAppErrorID } from '@/api/errorIds';
import { Language } from '@/localization/Language';
import {
  type PhotoCut,
  type PickedPhoto,
  pickerFailures,
  pickPhoto,
} from '@/platform/device/photoPicker';
import { notifyBugsnagAboutError } from '@/platform/services/crashReports';
import { chooseFrame } from '../cropping/chooseFrame';

/**
 * The values double as keys of errorIds, so both have to change together.
 */
export enum ESelectPhotoSources {
  camera = 'Camera',
  gallery = 'Gallery',
}
/**
 * The values double as keys of cuts.
 */
export enum ESelectPhotoDestination {
  profile = 'Profile',
  chat = 'Chat',
}
export const EPhotoUploadHelperErrors = pickerFailures;

export type PickerFailure = { code?: string; message?: string } | undefined;

const cuts: Record<ESelectPhotoDestination, PhotoCut> = {
  Profile: { width: 1080, height: 1650, isFree: false },
  Chat: { width: 1650, height: 1650, isFree: true },
};

const errorIds = {
  Camera: {
    noPath: EAppErrorID.PHOTO_UPLOAD_IMAGE_PICKER_ERROR,
    unknown: EAppErrorID.PHOTO_UPLOAD_IMAGE_PICKER_ERROR_CATCH,
  },
  Gallery: {
    noPath: EAppErrorID.PHOTO_UPLOAD_IMAGE_PICKER_ERROR_2,
    unknown: EAppErrorID.PHOTO_UPLOAD_IMAGE_PICKER_ERROR_CATCH_2,
  },
};

/**
 * A cancellation is recognised by its message as well, so one that carries no listed code still
 * raises no error.
 */
const isKnown = ({ code, message }: NonNullable<PickerFailure>) =>
  Object.values<string | undefined>(pickerFailures).includes(code) ||
  message === 'User cancelled image selection';

/** Lets the member pick and cut one photo; fails with the picker's own failure, or with nothing at all. */
export async function SelectPhotoFromDevice(
  source: ESelectPhotoSources,
  destination: ESelectPhotoDestination,
): Promise<{ file: PickedPhoto; uri: string }> {
  const wish = {
    source: source === ESelectPhotoSources.camera ? ('camera' as const) : ('gallery' as const),
    cut: cuts[destination],
    texts: {
      title: Language('ui_edit_listing_page'),
      cancel: Language('acc_quit'),
      choose: Language('ui_select'),
      loading: Language('ui_loading'),
    },
  };
  const file = await pickPhoto(wish, chooseFrame).catch((failure: NonNullable<PickerFailure>) => {
    if (!isKnown(failure)) ErrorSystemShowErrorWithErrorCode(errorIds[source].unknown);
    // Just these two fields go on, which are the ones PhotoUploadModalErrorHelpers tells failures
    // apart by.
    throw { code: failure.code, message: failure.message };
  });
  // An empty path counts as missing, like an absent one.
  if (file.path) return { file, uri: file.path };
  notifyBugsnagAboutError(
    new Error('Chat gallery photo select path missing'),
    'chatGalleryImagePickerImagePath',
    { payload: file },
  );
  ErrorSystemShowErrorWithErrorCode(errorIds[source].noPath);
  // PickerFailure allows undefined: given to PhotoUploadModalErrorHelpers, it matches no named
  // reason and opens the failed screen with an empty payload.
  throw undefined;
}
