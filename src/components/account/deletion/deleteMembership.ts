import { api } from '@/api/api';
import { ForgetTheUser } from '@/member/logout';
import { NavigateToDeletedUserSuccessPage } from '@/navigation/NavigationFunctions';
import { GetUserId, IsUserHasSession } from '@/store/session';
import type { DeleteMeParameters } from './generateDeleteMeParameters';

/** Ends the membership. This phone then forgets the member as after a logout. */
export async function deleteMembership(given: DeleteMeParameters): Promise<void> {
  const memberId = GetUserId();
  await api.user.delete.Me(
    given.password,
    given.togethernessFindHere,
    given.friendName,
    given.togethernessFindMySocial,
    given.togethernessFindOtherSite,
    given.otherWebsite,
    given.cancelMySearch,
    given.tooMuchUserInvite,
    given.slightlyUserInvite,
    given.tooMuchGetEmail,
    given.reasonText,
    given.freshStart,
    given.togethernessElsewhere,
    given.other,
  );
  // Somebody else may have logged in while the answer was on its way.
  if (IsUserHasSession() && GetUserId() !== memberId) return;
  await ForgetTheUser(() => NavigateToDeletedUserSuccessPage(true));
}
