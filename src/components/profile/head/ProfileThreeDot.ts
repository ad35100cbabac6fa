import { type Option, showOptions } from '@/components/user-interface/dialogs/showOptions';
import { Language } from '@/localization/Language';
import { blockUser } from '@/member/blockUser';
import { markOf } from '@/member/marks';
import { NavigateToDetailedAction, NavigateToProfileEdit } from '@/navigation/NavigationFunctions';
import { isOwnProfile } from '../record/isOwnProfile';
import type { UserObject } from '../record/UserModels';
import { askToRemoveFromMatches } from './removeFromMatches';

type Opener = {
  /** A card of the deck offers less. */
  fromSwipe?: boolean;
  /** Runs before the report's page opens: a modal would lie above it. */
  beforeReport?: () => void;
};

function optionsOf(
  user: UserObject,
  refresh: () => void,
  { fromSwipe = false, beforeReport }: Opener,
): Option[] {
  const { UserId, Name, Thumbnail, Pointers } = user;
  // They may have been blocked in the chat that was opened from here.
  const isBlocked = markOf('blocked', UserId) ?? user.IsBlocked;
  if (isOwnProfile(user)) {
    const edit = { title: Language('ui_shortcuts_edit'), run: () => NavigateToProfileEdit() };
    return [edit];
  }
  const report = {
    title: Language('profile_report'),
    run: () => {
      beforeReport?.();
      NavigateToDetailedAction(
        { userId: UserId, userPhoto: Thumbnail, userName: Name },
        'ReportUser',
      );
    },
  };
  const block = {
    title: Language(isBlocked ? 'ui_unblock_user' : 'my_profile_block_person'),
    run: () => blockUser(UserId, Pointers.getProfile, Name, refresh, isBlocked),
  };
  const unmatch = {
    title: Language('ui_edit_dropdown_unmatch_selected'),
    run: () => askToRemoveFromMatches(UserId),
  };
  return [report, ...(fromSwipe ? [] : [block, unmatch])];
}

/** Whether the three dots of a profile have anything to offer. */
export const hasThreeDotOptions = (user: UserObject, opener: Opener = {}): boolean =>
  optionsOf(user, () => {}, opener).length > 0;

/** What can be done about a member besides writing to them. */
export function ProfileThreeDot(
  user: UserObject,
  refreshFunction: () => void = () => {},
  opener: Opener = {},
): void {
  showOptions(optionsOf(user, refreshFunction, opener));
}
