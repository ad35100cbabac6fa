/*
 * Picks, cuts and re-encodes photos with the browser's own means. A hidden file field yields the
 * files, each is decoded through a temporary address, and a canvas writes the chosen part as a
 * JPEG. One photo goes through `chooseFrame` first; several are only scaled down. Closing the file
 * choice and leaving the frame choice end in the same failure code as on a phone, so callers
 * handle one case.
 */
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

/** The browser's own choice of files; on a phone it can open the camera instead. */
function chooseFiles(source: phone.PickerWish['source'], multiple = false): Promise<File[]> {
  const field = document.createElement('input');
  field.type = 'file';
  field.accept = 'image/*';
  field.multiple = multiple;
  field.hidden = true;
  // `user` asks for the front camera, as the phone's picker does.
  if (source === 'camera') field.setAttribute('capture', 'user');
  // Some browsers forget a field that stands nowhere.
  document.body.append(field);
  // The handlers stand before the click, and the field leaves the page whether files come, the
  // choice is closed or it fails.
  return new Promise<File[]>((resolve, reject) => {
    field.onchange = () => {
      const files = [...(field.files ?? [])];
      if (files.length > 0) resolve(files);
      else reject(cancelled());
    };
    field.oncancel = () => reject(cancelled());
    field.click();
  }).finally(() => field.remove());
}

/**
 * Fails when the file is no picture the browser can decode. Once it resolves, the natural width
 * and height are known.
 */
async function readPhoto(uri: string): Promise<HTMLImageElement> {
  const photo = new Image();
  photo.src = uri;
  await photo.decode();
  return photo;
}

/** How large the chosen part becomes: the size that is asked for, or its own shape within it. */
function finalSize(frame: phone.Frame, cut: phone.PhotoCut): phone.Size {
  if (!cut.isFree) return cut;
  // A free part of 4000 × 3000 in a cut of 1080 × 1650 gets the scale 0.27 and becomes 1080 × 810.
  // The 1 keeps smaller parts from being enlarged.
  const scale = Math.min(1, cut.width / frame.width, cut.height / frame.height);
  // A very thin part could round to 0, and a canvas without width or height gives no blob.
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
  // The part is stretched over the whole canvas, so for a fixed size the frame must have the shape
  // of the cut, or the picture is distorted.
  surface.drawImage(photo, frame.x, frame.y, frame.width, frame.height, 0, 0, width, height);
  return new Promise((resolve, reject) => {
    canvas.toBlob(
      (blob) => (blob ? resolve(blob) : reject(new Error("The photo can't be written."))),
      'image/jpeg',
      0.85,
    );
  });
}

/** Gives `use` the photo behind a file, for as long as it takes. */
async function withPhoto<Result>(
  file: File | undefined,
  use: (photo: HTMLImageElement) => Promise<Result>,
): Promise<Result> {
  const uri = URL.createObjectURL(file ?? new Blob());
  try {
    // The `await` matters: without it the address would be revoked before the photo is decoded and
    // drawn.
    return await use(await readPhoto(uri));
  } finally {
    URL.revokeObjectURL(uri);
  }
}

/**
 * This address isn't revoked here, since the caller still reads the finished photo through it.
 */
const asPicked = (blob: Blob): phone.PickedPhoto => ({
  path: URL.createObjectURL(blob),
  mime: blob.type,
});

export const pickPhoto: typeof phone.pickPhoto = async ({ source, cut }, chooseFrame) => {
  askOutside('photoPicker.pickPhoto', [source, cut], undefined);
  const [file] = await chooseFiles(source);
  return withPhoto(file, async (photo) => {
    const { src: uri, naturalWidth: width, naturalHeight: height } = photo;
    const frame = await chooseFrame({ uri, width, height }, cut);
    // Thrown inside `withPhoto`, so the temporary address is released here too.
    if (!frame) throw cancelled();
    return asPicked(await drawPart(photo, frame, cut));
  });
};

export const mostPhotos: typeof phone.mostPhotos = 10;

export const pickPhotos: typeof phone.pickPhotos = async (source) => {
  askOutside('photoPicker.pickPhotos', [source], undefined);
  // The camera gives one photo. The file field knows no upper limit, so whatever exceeds
  // `mostPhotos` is left out below.
  const files = await chooseFiles(source, source === 'gallery');
  const picked: phone.PickedPhoto[] = [];
  // One after the other: a phone has no room for ten large photos at once.
  for (const file of files.slice(0, mostPhotos)) {
    const blob = await withPhoto(file, (photo) => {
      const { naturalWidth: width, naturalHeight: height } = photo;
      // With an endless height only the width limits the scale: 3000 × 6000 becomes 1080 × 2160.
      const cut = { width: 1080, height: Number.POSITIVE_INFINITY, isFree: true };
      return drawPart(photo, { x: 0, y: 0, width, height }, cut);
    });
    // The content is a JPEG now, so "a.png" becomes "a.jpg"; a name without an ending stays as it
    // is.
    picked.push({ ...asPicked(blob), filename: file.name.replace(/\.\w+$/, '.jpg') });
  }
  return picked;
};
