/*
 * Runs the shared Facebook sign-in with the permissions below and turns its outcome into a
 * message, a change of the account record and a yes or no.
 */
import { EAppErrorID } from '@/api/errorIds';
import { connectFacebook } from '@/components/photoUpload/facebook/connectFacebook';
import { VVShowSimpleError } from '@/components/user-interface/modals/VVShowSimpleError';
import { Language } from '@/localization/Language';
import { tellFacebookFailed } from '@/member/tellFacebookFailed';
import { GetUserId } from '@/store/session';
import { accountHasChanged } from '../record/accountRecord';
import { withNetwork } from './network';

const permissions = ['email', 'user_location', 'user_photos', 'public_profile'];

/** Has the member sign in with Facebook and links that account; answers whether it is linked now. */
export async function linkFacebook(): Promise<boolean> {
  const memberId = GetUserId();
  const { name } = await connectFacebook(permissions);
  // Comes before the messages and the record change, so neither reaches a member who logged in
  // meanwhile.
  if (GetUserId() !== memberId) return false;
  if (name === 'loginFailed') tellFacebookFailed(EAppErrorID.FACEBOOK_LOGIN_ACCOUNT_CATCH);
  if (name === 'untracked') VVShowSimpleError(Language('facebook_needs_tracking'));
  // The two failures told above end here too, as does any other outcome, which stays without a
  // message.
  if (name !== 'connected') return false;
  // `withNetwork` copies the other connections, so a linked Instagram stays linked in the record.
  accountHasChanged(withNetwork('facebook', true));
  return true;
}
