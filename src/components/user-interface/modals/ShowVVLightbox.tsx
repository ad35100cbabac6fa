import { Language } from '@/localization/Language';
import { GetRandomUUID } from '@/platform/random';
import { GlobalModalLightbox } from './GlobalModalLightbox';
import { hideGlobalModal, showGlobalModal } from './showGlobalModal';

/** Shows photos by their addresses; `index` counts from 0. */
export function ShowVVLightbox(photos: string[], index = 0): void {
  const modalKey = GetRandomUUID();
  const body = () => (
    <GlobalModalLightbox photos={photos} index={index} onClose={() => hideGlobalModal(modalKey)} />
  );
  showGlobalModal({ modalKey, fullScreen: true, label: Language('ui_photos'), Component: body });
}

export const ShowVVLightBoxSinglePhoto = (url = ''): void => ShowVVLightbox([url], 0);
