/*
 * Opens photos in a full-screen modal and gives the lightbox the function that closes it; a single
 * photo goes the same way, as a list of one.
 */
import { Language } from '@/localization/Language';
import { GlobalModalLightbox } from './GlobalModalLightbox';
import { showModal } from './showGlobalModal';

/** Shows photos by their addresses; `index` counts from 0. */
export function ShowVVLightbox(photos: string[], index = 0): void {
  showModal(Language('ui_photos'), (close) => (
    <GlobalModalLightbox photos={photos} index={index} onClose={close} />
  ));
}

export const ShowVVLightBoxSinglePhoto = (url = ''): void => ShowVVLightbox([url], 0);
