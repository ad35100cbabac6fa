/*
 * Opens the Instagram login and believes in its success only after the member's settings have been
 * read anew. The caller gets login.show; the login reports back through successCheck, which starts
 * check, and that ends in an error message or in onConnected.
 */
import { api } from '@/api/api';
import { ErrorSystemShowErrorWithErrorCode } from '@/api/ErrorCodeSystem';
import { EAppErrorID } from '@/api/errorIds';
import { useInstagramLogin } from '@/components/photoUpload/instagram/useInstagramLogin';
import { useIsThere } from '@/components/user-interface/useIsThere';
import { RefreshSession } from '@/member/sessionActions';

/** Connects Instagram; `onConnected` follows once the server knows of it. */
export function useInstagramConnection(onConnected: () => void) {
  const isThere = useIsThere();

  async function check() {
    // A failed request becomes undefined, which keeps it apart from settings without a
    // social_network_model: each has an error code of its own.
    const settings = await api.settings.get.MeSettings().catch(() => undefined);
    // Whoever has left the page meanwhile isn't told anything.
    if (!isThere()) return;
    const network = settings?.social_network_model;
    if (!settings) ErrorSystemShowErrorWithErrorCode(EAppErrorID.INSTAGRAM_LOGIN_PROFILE_EDIT_FAIL);
    else if (!network)
      ErrorSystemShowErrorWithErrorCode(EAppErrorID.INSTAGRAM_LOGIN_PROFILE_EDIT_CATCH);
    else if (network.instagram_extended_accesstoken) {
      RefreshSession();
      onConnected();
    }
    login.hide();
  }
  // check uses login before this line has set it, which works because it runs only later, from
  // successCheck.
  const login = useInstagramLogin({ successCheck: () => void check() });
  return login.show;
}
