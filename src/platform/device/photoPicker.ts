import ImageCropPicker from 'react-native-image-crop-picker';
import { isAndroid } from '../platform';

export type Size = { width: number; height: number };
/** A part of a photo, in its pixels. */
export type Frame = Size & { x: number; y: number };

/** What becomes of the picked photo: this size exactly, or any shape that fits into it. */
export type PhotoCut = Size & { isFree: boolean };

export type PickedPhoto = {
  /** The finished photo on the device. */
  path?: string;
  /** Where it was picked, uncut. */
  sourceURL?: string;
  mime: string;
  filename?: string;
};

export type PickerWish = {
  source: 'gallery' | 'camera';
  cut: PhotoCut;
  /** For the phone's own pages. */
  texts: { title: string; cancel: string; choose: string; loading: string };
};

/** Lets the member choose a part of the photo; nothing when they go back. */
export type ChooseFrame = (photo: Size & { uri: string }, cut: PhotoCut) => Promise<Frame | null>;

/** What the picker fails with, besides failures that nobody expects. */
export const pickerFailures = {
  userCancelled: 'E_PICKER_CANCELLED',
  cameraNotAvailableForSimulator: 'E_PICKER_CANNOT_RUN_CAMERA_ON_SIMULATOR',
  galleryPermissionDenied: 'E_NO_LIBRARY_PERMISSION',
  cameraPermissionDenied: 'E_NO_CAMERA_PERMISSION',
} as const;

const asAddress = (path: string | undefined) => (path?.startsWith('/') ? `file://${path}` : path);

/**
 * One photo from the gallery or the camera, cut by the member, as a JPEG. Phones have a cropping page of their
 * own; browsers show `chooseFrame`.
 */
export async function pickPhoto(
  { source, cut, texts }: PickerWish,
  _chooseFrame: ChooseFrame,
): Promise<PickedPhoto> {
  const { width, height, isFree } = cut;
  const options = {
    mediaType: 'photo' as const,
    multiple: false,
    forceJpg: true,
    cropping: true,
    useFrontCamera: true,
    freeStyleCropEnabled: isFree,
    // Android would press any shape into a given width and height; iOS keeps the shape, and needs them.
    ...(!(isFree && isAndroid()) && { width, height }),
    compressImageMaxWidth: width,
    compressImageMaxHeight: height,
    compressImageQuality: 0.8,
    loadingLabelText: texts.loading,
    cropperToolbarTitle: texts.title,
    cropperCancelText: texts.cancel,
    cropperChooseText: texts.choose,
  };
  /** An iPhone's camera never answers when the member leaves the cropping page after it; the page alone does. */
  const takePhoto = async () => {
    if (isAndroid()) return ImageCropPicker.openCamera(options);
    const { path } = await ImageCropPicker.openCamera({ mediaType: 'photo', useFrontCamera: true });
    return ImageCropPicker.openCropper({ ...options, path });
  };
  const photo = await (source === 'camera' ? takePhoto() : ImageCropPicker.openPicker(options));
  return { path: asAddress(photo.path), sourceURL: photo.sourceURL, mime: photo.mime };
}

/** The most that can be picked, and uploaded, in one go. */
export const mostPhotos = 10;

/** Several photos from the gallery, or one from the camera, uncut, as JPEGs of a size that goes up quickly. */
export async function pickPhotos(source: PickerWish['source']): Promise<PickedPhoto[]> {
  const options = {
    mediaType: 'photo' as const,
    cropping: false,
    forceJpg: true,
    compressImageMaxWidth: 1080,
    // Android hands over a small photo as it is otherwise, with the place where it was taken.
    compressImageQuality: 0.8,
    loadingLabelText: 'Fotoğrafınız Ekleniyor',
  };
  const photos =
    source === 'camera'
      ? [await ImageCropPicker.openCamera(options)]
      : await ImageCropPicker.openPicker({ ...options, multiple: true, maxFiles: mostPhotos });
  return photos.map(({ path, sourceURL, mime, filename }) => ({
    path: asAddress(path),
    sourceURL,
    mime,
    filename,
  }));
}
