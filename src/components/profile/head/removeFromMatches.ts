/*
 * Asks the viewer to confirm, deletes the match on the server, then marks the member as unmatched
 * on this device and shows a second alert. A failed request ends quietly here, leaving the mark
 * unset.
 */
import { api } from '@/api/api';
import { Language } from '@/localization/Language';
import { setMark } from '@/member/marks';
import { showAlert } from '@/platform/screen/dialogs';
import { GetUserId } from '@/store/session';

async function removeFromMatches(userId: number) {
  const viewer = GetUserId();
  try {
    await api.match.delete.MeMatches(userId);
  } catch {
    // The member has been told.
    return;
  }
  // Another account may have signed in during the request; the mark and the alert would then reach
  // the wrong viewer.
  if (GetUserId() !== viewer) return;
  setMark('unmatched', userId, true);
  showAlert({
    title: Language('remove_from_match_success_title'),
    message: Language('remove_from_match_success_message'),
    buttons: [{ text: Language('ui_ok'), style: 'cancel' }],
  });
}

/** Asks before taking a member out of one's matches, and says when it is done. */
export function askToRemoveFromMatches(userId: number): void {
  showAlert({
    title: Language('ui_edit_dropdown_unmatch_selected'),
    message: Language('page_title_sms_notifications_text_9'),
    buttons: [
      { text: Language('acc_quit'), style: 'cancel' },
      {
        text: Language('my_profile_dialog_button_2'),
        onPress: () => void removeFromMatches(userId),
      },
    ],
  });
}
