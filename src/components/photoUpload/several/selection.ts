/*
 * Brings photos from the two networks, the gallery and the camera into one shape: a fresh id, a
 * picture to show, and either an address or a picked file to upload. `addImageToSelection` then
 * joins the new ones to those already chosen and cuts the list at `mostPhotos`.
 */
import type { FacebookPhoto, InstagramPhoto } from '@/api/records';
import { mostPhotos, type PickedPhoto } from '@/platform/device/photoPicker';
import { GetRandomUUID } from '@/platform/device/random';

/** A photo that is to go up, and where it comes from. */
export type ChosenPhoto = { id: string; imageUrl: string } & (
  | { type: 'facebook' | 'instagram'; photoUrl: string }
  | { type: 'gallery' | 'camera'; photoFile: PickedPhoto }
);

export const fromFacebook = (photos: readonly FacebookPhoto[]): ChosenPhoto[] =>
  photos.map(({ image_thumbnail_url, image_url }) => ({
    id: GetRandomUUID(),
    type: 'facebook',
    imageUrl: image_thumbnail_url,
    photoUrl: image_url,
  }));

export const fromInstagram = (photos: readonly InstagramPhoto[]): ChosenPhoto[] =>
  photos.map(({ thumbnail_url, photo_url }) => ({
    id: GetRandomUUID(),
    type: 'instagram',
    imageUrl: thumbnail_url,
    photoUrl: photo_url,
  }));

export const fromDevice = (
  type: 'gallery' | 'camera',
  photos: readonly PickedPhoto[],
): ChosenPhoto[] =>
  photos.map((photoFile) => ({
    id: GetRandomUUID(),
    type,
    imageUrl: photoFile.path ?? photoFile.sourceURL ?? '',
    photoFile,
  }));

/** Takes as many of the new photos as there is room for. */
export function addImageToSelection(selection: readonly ChosenPhoto[], photos: ChosenPhoto[]) {
  // Earlier choices come first, so the cut drops new photos. With a limit of 10, 8 chosen and 5
  // new keep the 8 and the first 2 new, and `isOverLimit` is true.
  const all = [...selection, ...photos];
  return { selection: all.slice(0, mostPhotos), isOverLimit: all.length > mostPhotos };
}
