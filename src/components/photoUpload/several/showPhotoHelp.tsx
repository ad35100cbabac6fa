/*
 * Opens the photo help in a global modal; one title serves both the modal and its panel, whose
 * close button ends it.
 */
import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { Panel } from './Panel';
import { PhotoUploadHelpModal } from './PhotoUploadHelpModal';

export function showPhotoHelp(): void {
  const title = Language('photo_upload_help_modal_title');
  showModal(title, (close) => (
    <Panel title={title} onClose={close}>
      <PhotoUploadHelpModal />
    </Panel>
  ));
}
