import { api } from '@/api/api';
import { Language } from '@/localization/Language';
import { showAlert } from '@/platform/screen/dialogs';
import { GetUserId } from '@/store/session';
import { setMark } from './marks';
import { showSuccess } from './showSuccess';
import { stringCastForAlertBox } from './stringCastForAlertBox';

/**
 * Asks before blocking or unblocking a member; `onSend` follows the yes, `onDone` the server's answer, good or bad.
 */
export function blockUser(
  userId: number,
  profilePointer: string,
  displayName: string,
  onDone: () => void = () => {},
  isBlocked = false,
  onSend: () => void = () => {},
): void {
  const send = async () => {
    const memberId = GetUserId();
    onSend();
    try {
      await (isBlocked
        ? api.block.delete.MeBlocks(userId)
        : api.block.post.MeBlocks(profilePointer));
      if (GetUserId() === memberId) {
        setMark('blocked', userId, !isBlocked);
        showSuccess(isBlocked ? 'success_unblocked_user' : 'success_blocked_user');
      }
    } catch {
      // The member has been told.
    }
    onDone();
  };
  const question = Language(isBlocked ? 'ui_unblock_user' : 'my_profile_block_person');
  showAlert({
    title: `${question} (${stringCastForAlertBox(displayName)})`,
    message: Language(
      isBlocked ? 'page_title_sms_notifications_text_9' : 'popup_sure_to_block_user',
    ),
    buttons: [
      { text: Language('acc_quit'), style: 'cancel' },
      { text: Language('my_profile_dialog_button_2'), onPress: () => void send() },
    ],
  });
}
