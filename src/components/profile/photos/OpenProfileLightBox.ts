import { store } from '@/store/store';
import type { ProfilePhoto } from '../record/profileParts';

/** Shows a member's photos on the whole screen, beginning with one of them; the index counts from 0. */
export function OpenProfileLightBox(
  pictures: readonly Pick<ProfilePhoto, 'id' | 'url'>[],
  index: number,
  _isInstagram = false,
): void {
  store.getState().functions.openFullScreenImageGallery?.({
    type: 'regularImageGallery',
    imageList: pictures.map(({ url, id }) => ({ url, id })),
    currentImage: index + 1,
  });
}
