import { api } from '@/api/api';
import { Language } from '@/localization/Language';
import { showQuestion } from '@/localization/showQuestion';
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
  showQuestion(
    `${question} (${stringCastForAlertBox(displayName)})`,
    Language(isBlocked ? 'page_title_sms_notifications_text_9' : 'popup_sure_to_block_user'),
    () => void send(),
  );
}
