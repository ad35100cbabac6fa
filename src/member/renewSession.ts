import { api } from '@/api/api';
import { Language } from '@/localization/Language';
import { showAlert } from '@/platform/screen/dialogs';
import { GetUserId } from '@/store/session';
import { SaveJWT } from './jwtStorage';
import { readAccessToken } from './loginEntries';
import { isRefusal, keepLogin, unfinishedLogin } from './logins';
import { isLeaving, LogoutTheUser } from './logout';
import { deviceLoginArguments } from './requestDeviceFields';
import { SaveSessionActions } from './sessionActions';

/**
 * Opens a new session with the stored login when the server has ended the last one: the member, who may be in
 * the middle of something, notices nothing. A login that the server refuses as well ends in a logout, which
 * is told.
 */
export async function renewSession(): Promise<void> {
  const memberId = GetUserId();
  const isStillIn = () => GetUserId() === memberId && !isLeaving();
  try {
    const token = await readAccessToken();
    const answer = await api.login.post.LoginAccessToken(token, ...deviceLoginArguments(''));
    if (!isStillIn()) throw new Error('The member has left');
    SaveJWT(answer.jwt);
    void SaveSessionActions(answer.session.session);
    await keepLogin(answer);
  } catch (failure) {
    if (!isStillIn()) throw failure;
    const unfinished = unfinishedLogin(failure);
    if (unfinished) {
      SaveJWT(unfinished.jwt);
      await keepLogin(unfinished);
      return;
    }
    if (isRefusal(failure)) {
      // The member's language goes with them, and the logout closes every dialog.
      const title = Language('session_ended');
      const understood = { text: Language('ui_ok'), style: 'cancel' as const };
      await LogoutTheUser();
      showAlert({ title, buttons: [understood] });
    }
    throw failure;
  }
}
