import { Language } from '@/localization/Language';
import {
  type PhotoUploadModalPayload,
  EVVPhotoUploadModalState as State,
  type StateChanger,
} from '../modal/machine';
import { EPhotoUploadHelperErrors as Failures, type PickerFailure } from './SelectPhotoFromDevice';

type DeviceState = State.gallery | State.camera;

const screens = { gallery: State.galleryError, camera: State.cameraError } as const;
/** Up to version 10 Android asks for the storage together with the camera: either may be refused for both. */
const denied: unknown[] = [Failures.galleryPermissionDenied, Failures.cameraPermissionDenied];

/** Leads from a picker that brought no photo back to the menu, or to the reason. */
export function PhotoUploadModalErrorHelpers(
  currentState: DeviceState,
  stateChanger: StateChanger,
  _customPayload: PhotoUploadModalPayload,
  failure: PickerFailure,
): void {
  const failed = screens[currentState];
  const isCancelled =
    failure?.code === Failures.userCancelled ||
    failure?.message === 'User cancelled image selection';
  if (isCancelled) {
    stateChanger(State.main, {});
  } else if (denied.includes(failure?.code)) {
    const error_detail_message = Language('gallery_or_camera_access_error_desc');
    stateChanger(failed, { permissionDenied: true, error: { error_detail_message } });
  } else if (
    currentState === State.camera &&
    failure?.code === Failures.cameraNotAvailableForSimulator
  ) {
    const error_detail_message = 'Camera is not available for simulator.';
    stateChanger(failed, { error: { error_detail_message } });
  } else {
    stateChanger(failed, {});
  }
}
