import { useEffect, useState } from 'react';
import { Language } from '@/localization/Language';
import { GetRandomUUID } from '@/platform/device/random';
import { isAndroid } from '@/platform/platform';
import type { GalleryRequest } from '@/store/slices/functions';
import { store } from '@/store/store';
import { hideGlobalModal, showGlobalModal } from '../modals/showGlobalModal';
import { FullScreenImageGallery } from './FullScreenImageGallery';
import { openedGallery } from './openedGallery';

/** One gallery at a time: a request while it is open replaces its photos. */
function createGallery() {
  let openKey = '';
  const close = () => hideGlobalModal(openKey);
  const open = (request: GalleryRequest) => {
    close();
    const gallery = openedGallery(request, isAndroid());
    const modalKey = GetRandomUUID();
    openKey = modalKey;
    const body = () => (
      <FullScreenImageGallery {...gallery} onClose={() => hideGlobalModal(modalKey)} />
    );
    showGlobalModal({ modalKey, fullScreen: true, label: Language('ui_photos'), Component: body });
  };
  return { open, close };
}

/** Offers the full-screen gallery to every screen of the logged-in area. Draws nothing in its own place. */
export function FullScreenImageGalleryComp() {
  const [gallery] = useState(() => {
    const created = createGallery();
    store.dispatch({ type: 'FunctionsFullScreenImageGalleryOpen', object: created.open });
    return created;
  });
  useEffect(() => gallery.close, [gallery]);
  return null;
}
