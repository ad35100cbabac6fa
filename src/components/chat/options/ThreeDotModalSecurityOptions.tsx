/*
 * Offers a report and, depending on IsBlocked, a block or an unblock. Reporting hands over to
 * another page, blocking is left to blockUser, and unblocking is requested here. That is why two
 * values feed one spinner: running covers the unblock, isBlocking the block.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { api } from '@/api/api';
import { IconFlag, IconHeartBlock } from '@/components/icons/Icons';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { Language } from '@/localization/Language';
import { blockUser } from '@/member/blockUser';
import { setMark } from '@/member/marks';
import { showSuccess } from '@/member/showSuccess';
import { NavigateToDetailedAction } from '@/navigation/NavigationFunctions';
import { GetUserId } from '@/store/session';
import type { ConversationObject } from '../ConversationObject';
import { ThreeDotModalRow } from './ThreeDotModalRow';

type Props = {
  conversationObject: ConversationObject;
  closeIt: (isRefreshNeeded?: boolean) => void;
};

/** Report, and block or unblock. */
export function ThreeDotModalSecurityOptions({ conversationObject, closeIt }: Props) {
  const { running, run } = useOneRequest<'unblock'>();
  const [isBlocking, setIsBlocking] = useState(false);
  const { UserId, Name, ProfilePicture, Pointers, IsBlocked } = conversationObject;

  const report = () => {
    // Closes without an argument, since opening the report changes nothing in the conversation.
    closeIt();
    NavigateToDetailedAction(
      { userId: UserId, userPhoto: ProfilePicture, userName: Name },
      'ReportUser',
    );
  };
  const unblock = () =>
    run('unblock', async () => {
      const viewer = GetUserId();
      await api.block.delete.MeBlocks(UserId);
      // The member may have changed during the wait; the mark, the closing and the message are
      // then all skipped, as they belong to the earlier one.
      if (GetUserId() !== viewer) return;
      setMark('blocked', UserId, false);
      closeIt(true);
      showSuccess('blocked_successfuly_removed_from_list');
    });
  const block = () => {
    // Set through the last callback given to blockUser, not by the press itself; from then on
    // further presses end here.
    if (isBlocking) return;
    const close = () => closeIt(true);
    blockUser(UserId, Pointers.getProfile, Name, close, false, () => setIsBlocking(true));
  };

  return (
    <View>
      <ThreeDotModalRow
        Icon={IconFlag}
        title={Language('three_dot_conversation_report')}
        testID="three_dot_modal_report_button"
        onPress={report}
      />
      <ThreeDotModalRow
        Icon={IconHeartBlock}
        title={Language(
          IsBlocked ? 'three_dot_conversation_unblock' : 'three_dot_conversation_block',
        )}
        testID="three_dot_modal_block_button"
        isBusy={isBlocking || running === 'unblock'}
        onPress={() => (IsBlocked ? unblock() : block())}
      />
    </View>
  );
}
