import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { type ApprovalKey, approvalTexts } from './approvalTexts';
import { GlobalModalPopupNotifications } from './GlobalModalPopupNotifications';

/** Tells the member that something of theirs is approved now. */
export const ShowGlobalModalPopupNotifications = (
  notificationKey: ApprovalKey = 'ntf_profile_approval',
): void =>
  showModal(Language(approvalTexts[notificationKey].title), (close) => (
    <GlobalModalPopupNotifications notificationKey={notificationKey} onClose={close} />
  ));
