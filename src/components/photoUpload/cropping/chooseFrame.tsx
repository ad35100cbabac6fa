import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import type { ChooseFrame, Frame } from '@/platform/device/photoPicker';
import { CroppingPage } from './CroppingPage';

/** Shows the cropping page above everything else until the member has chosen or gone back. */
export const chooseFrame: ChooseFrame = (photo, cut) =>
  new Promise((resolve) => {
    showModal(
      Language('ui_edit_listing_page'),
      (close) => {
        const answer = (frame: Frame | null) => {
          resolve(frame);
          close();
        };
        return <CroppingPage photo={photo} cut={cut} onChoose={answer} />;
      },
      true,
      () => resolve(null),
    );
  });
