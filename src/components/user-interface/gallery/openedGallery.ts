import type { GalleryPhoto, GalleryRequest } from '@/store/slices/functions';

/** The photos in the order shown and the one in view at first, counted from 0. */
export type OpenedGallery = { photos: GalleryPhoto[]; firstIndex: number };

/** The list can't open in its middle on Android: there the wanted photo comes first, the rest after it. */
export function openedGallery(
  { imageList, currentImage }: GalleryRequest,
  opensAtStart: boolean,
): OpenedGallery {
  const index = Math.min(Math.max(1, currentImage || 1), Math.max(1, imageList.length)) - 1;
  return opensAtStart
    ? { photos: [...imageList.slice(index), ...imageList.slice(0, index)], firstIndex: 0 }
    : { photos: imageList, firstIndex: index };
}
