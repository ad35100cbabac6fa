import { api } from '@/api/api';
import { Language } from '@/localization/Language';
import { showNotice } from '@/localization/showNotice';
import { showQuestion } from '@/localization/showQuestion';
import { setMark } from '@/member/marks';

async function removeFromMatches(userId: number) {
  try {
    await api.match.delete.MeMatches(userId);
  } catch {
    // The member has been told.
    return;
  }
  setMark('unmatched', userId, true);
  showNotice(
    Language('remove_from_match_success_title'),
    Language('remove_from_match_success_message'),
  );
}

/** Asks before taking a member out of one's matches, and says when it is done. */
export function askToRemoveFromMatches(userId: number): void {
  showQuestion(
    Language('ui_edit_dropdown_unmatch_selected'),
    Language('page_title_sms_notifications_text_9'),
    () => void removeFromMatches(userId),
  );
}
