/*
 * Opens the editor for one photo in the global modal.
 */
import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { type PhotoEditProps, VVPhotoEditModal } from './VVPhotoEditModal';

/**
 * The caller leaves out isOpen and onClose, because both are supplied here.
 */
export const showPhotoEdit = (photo: Omit<PhotoEditProps, 'isOpen' | 'onClose'>): void =>
  showModal(Language('one_photo'), (close) => (
    <VVPhotoEditModal isOpen onClose={close} {...photo} />
  ));
