import { askOutside } from '../services/recorder';
import type * as phone from './photoPicker';

export const pickerFailures: typeof phone.pickerFailures = {
  userCancelled: 'E_PICKER_CANCELLED',
  cameraNotAvailableForSimulator: 'E_PICKER_CANNOT_RUN_CAMERA_ON_SIMULATOR',
  galleryPermissionDenied: 'E_NO_LIBRARY_PERMISSION',
  cameraPermissionDenied: 'E_NO_CAMERA_PERMISSION',
};

const cancelled = () =>
  Object.assign(new Error('User cancelled image selection'), {
    code: pickerFailures.userCancelled,
  });

/** The browser's own choice of a file; on a phone it can open the camera instead. */
function chooseFile(source: phone.PickerWish['source']): Promise<File> {
  const field = document.createElement('input');
  field.type = 'file';
  field.accept = 'image/*';
  field.hidden = true;
  if (source === 'camera') field.setAttribute('capture', 'user');
  // Some browsers forget a field that stands nowhere.
  document.body.append(field);
  return new Promise<File>((resolve, reject) => {
    field.onchange = () => {
      const [file] = field.files ?? [];
      if (file) resolve(file);
      else reject(cancelled());
    };
    field.oncancel = () => reject(cancelled());
    field.click();
  }).finally(() => field.remove());
}

async function readPhoto(uri: string): Promise<HTMLImageElement> {
  const photo = new Image();
  photo.src = uri;
  await photo.decode();
  return photo;
}

/** How large the chosen part becomes: the size that is asked for, or its own shape within it. */
function finalSize(frame: phone.Frame, cut: phone.PhotoCut): phone.Size {
  if (!cut.isFree) return cut;
  const scale = Math.min(1, cut.width / frame.width, cut.height / frame.height);
  const scaled = (length: number) => Math.max(1, Math.round(length * scale));
  return { width: scaled(frame.width), height: scaled(frame.height) };
}

function drawPart(photo: HTMLImageElement, frame: phone.Frame, cut: phone.PhotoCut): Promise<Blob> {
  const { width, height } = finalSize(frame, cut);
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const surface = canvas.getContext('2d');
  if (!surface) throw new Error('There is no room for the photo.');
  // Where a picture is transparent, a JPEG would be black.
  surface.fillStyle = 'white';
  surface.fillRect(0, 0, width, height);
  surface.imageSmoothingQuality = 'high';
  surface.drawImage(photo, frame.x, frame.y, frame.width, frame.height, 0, 0, width, height);
  return new Promise((resolve, reject) => {
    canvas.toBlob(
      (blob) => (blob ? resolve(blob) : reject(new Error("The photo can't be written."))),
      'image/jpeg',
      0.85,
    );
  });
}

export const pickPhoto: typeof phone.pickPhoto = async ({ source, cut }, chooseFrame) => {
  askOutside('photoPicker.pickPhoto', [source, cut], undefined);
  const original = URL.createObjectURL(await chooseFile(source));
  try {
    const photo = await readPhoto(original);
    const { naturalWidth: width, naturalHeight: height } = photo;
    const frame = await chooseFrame({ uri: original, width, height }, cut);
    if (!frame) throw cancelled();
    const blob = await drawPart(photo, frame, cut);
    return { path: URL.createObjectURL(blob), mime: blob.type };
  } finally {
    URL.revokeObjectURL(original);
  }
};
