/*
 * Wraps the device's picker so that its caller always gets a list and need not handle errors. A
 * refused permission leads to an alert with a way to the settings, going back stays silent, and
 * other failures are reported with their message.
 */
import { GenerateQuillhavenErrorFromClientFunctions } from '@/api/QuillhavenAPISetup';
import { Language } from '@/localization/Language';
import { openAppSettings } from '@/platform/device/links';
import { type PickedPhoto, pickerFailures, pickPhotos } from '@/platform/device/photoPicker';
import { showAlert } from '@/platform/screen/dialogs';

const deniedCodes: unknown[] = [
  pickerFailures.galleryPermissionDenied,
  pickerFailures.cameraPermissionDenied,
];

/** Photos of this device; none when the member goes back or the device gives none, which it says. */
export async function pickSeveral(source: 'gallery' | 'camera'): Promise<PickedPhoto[]> {
  // The await matters: returning the bare promise would let a rejection slip past this catch.
  try {
    return await pickPhotos(source);
  } catch (failure) {
    const { code, message } = failure as { code?: string; message?: string };
    if (deniedCodes.includes(code)) {
      showAlert({
        title: '',
        message: Language('photo_upload_permission_error'),
        buttons: [
          { text: Language('ui_cancel'), style: 'cancel' },
          {
            text: Language('photo_upload_permission_error_button'),
            onPress: () => void openAppSettings(),
          },
        ],
      });
    } else if (code !== pickerFailures.userCancelled) {
      GenerateQuillhavenErrorFromClientFunctions(message ?? '');
    }
    // Reached after any failure, without waiting for an answer to the alert.
    return [];
  }
}
