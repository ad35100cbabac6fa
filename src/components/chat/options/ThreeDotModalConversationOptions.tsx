/*
 * Draws the rows for unmatch, mute, archive and delete, and carries out what they start. Three of
 * them are plain data from changesOf and share one path: a press asks for confirmation, a yes
 * sends the request, and the outcome closes the sheet. Mute goes around that path: it asks nothing
 * and leaves the sheet open. Both paths go through the same run, and its running value decides
 * which row looks busy and whether a press on the other rows counts.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { api } from '@/api/api';
import { IconArchive, IconBrokenHeart, IconDelete, IconMute } from '@/components/icons/Icons';
import { ShowGlobalModalTextAndButtons } from '@/components/user-interface/modals/ShowGlobalModalTextAndButtons';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { EVVGenericButtonStyle } from '@/components/user-interface/VVGenericButton';
import { VVSwitch } from '@/components/user-interface/VVSwitch';
import { Language, type TextKey } from '@/localization/Language';
import { markLater } from '@/member/marks';
import { showSuccess } from '@/member/showSuccess';
import { GetUserId } from '@/store/session';
import type { ConversationObject } from '../ConversationObject';
import { forgetConversation } from '../conversation/remembered';
import { ThreeDotModalRow } from './ThreeDotModalRow';

type Props = {
  conversationObject: ConversationObject;
  closeIt: (isRefreshNeeded?: boolean) => void;
  /** Lets the screen below take over what has changed while the sheet stays. */
  refreshFunction: () => void;
};
/**
 * The name is also what run is given, so it has to match the row that should show the spinner.
 */
type Change = {
  name: 'unmatch' | 'archive' | 'delete';
  Icon: typeof IconDelete;
  title: TextKey;
  testID: string;
  question: TextKey;
  send: () => Promise<unknown>;
  success: TextKey;
};

/** The sheet has gone by then. */
const successDelay = 1000;

/** Archiving and deleting are one call of the backend. */
const putAway = ({ ConversationId }: ConversationObject, isForEver: boolean) =>
  api.conversations.delete.MeConversations(ConversationId, undefined, isForEver ? 1 : 0);

function changesOf(conversation: ConversationObject): Record<Change['name'], Change> {
  const { IsArchived, UserId } = conversation;
  return {
    unmatch: {
      name: 'unmatch',
      Icon: IconBrokenHeart,
      title: 'three_dot_conversation_unmatch',
      testID: 'three_dot_modal_unmatch_button',
      question: 'three_dot_conversation_unmatch_sure',
      send: async () => {
        // Taken before the request leaves, but used after it: a rejected delete throws past the
        // mark below, so a failed unmatch marks nothing.
        const mark = markLater();
        await api.match.delete.MeMatches(UserId);
        mark('unmatched', UserId, true);
      },
      success: 'three_dot_conversation_unmatch_success',
    },
    archive: {
      name: 'archive',
      Icon: IconArchive,
      testID: 'three_dot_modal_archieve_button',
      ...(IsArchived
        ? {
            title: 'three_dot_conversation_unarchive',
            question: 'are_you_sure_to_unarchive_the_conversation',
            // Restoring goes by UserId, whereas putAway sends the ConversationId.
            send: () => api.conversations.put.MeConversationsRestore(UserId),
            success: 'message_is_unarchived',
          }
        : {
            title: 'three_dot_conversation_archive',
            question: 'are_you_sure_to_archive_the_conversation',
            send: () => putAway(conversation, false),
            success: 'message_is_archived',
          }),
    },
    delete: {
      name: 'delete',
      Icon: IconDelete,
      title: 'three_dot_conversation_delete',
      testID: 'three_dot_modal_delete_button',
      question: 'are_you_sure_delete_selected_message',
      send: () => putAway(conversation, true),
      success: 'ui_msg_deleted',
    },
  };
}

/** Unmatch, mute, archive and delete. */
export function ThreeDotModalConversationOptions({
  conversationObject,
  closeIt,
  refreshFunction,
}: Props) {
  // Kept here because the sheet stays open after muting, and nothing in this component writes the
  // new value into conversationObject.
  const [isMuted, setIsMuted] = useState(conversationObject.IsMuted);
  const { running, run } = useOneRequest<Change['name'] | 'mute'>();
  const { UserId } = conversationObject;

  const change = ({ name, send, success }: Change) =>
    run(name, async () => {
      // Remembered before the wait, so that the delayed message can tell whether the same member
      // is still signed in.
      const viewer = GetUserId();
      // Both outcomes become a boolean, so a failed request doesn't throw and closeIt below is
      // still reached.
      const isDone = await send().then(
        () => true,
        () => false,
      );
      if (isDone) {
        forgetConversation(UserId);
        // The timer starts as the answer arrives, before the sheet is told to close. If another
        // member has signed in during that second, the message is left out.
        setTimeout(() => GetUserId() === viewer && showSuccess(success), successDelay);
      }
      // A failure closes the sheet too, but with false, as nothing has changed that would need a
      // refresh.
      closeIt(isDone);
    });
  const ask = (wanted: Change) =>
    ShowGlobalModalTextAndButtons(
      Language(wanted.question),
      [
        {
          text: Language('rate_us_popup_yes'),
          style: EVVGenericButtonStyle.primary,
          onPress: () => change(wanted),
        },
        {
          text: Language('rate_us_popup_no'),
          style: EVVGenericButtonStyle.default,
          onPress: () => {},
        },
      ],
      <wanted.Icon size={40} />,
    );
  // The switch follows the server: if the request fails, the await throws, isMuted keeps its old
  // value and refreshFunction isn't called.
  const mute = (isWanted: boolean) =>
    run('mute', async () => {
      await (isWanted ? api.block.post.MeMutes(UserId) : api.block.delete.MeMutes(UserId));
      setIsMuted(isWanted);
      refreshFunction();
    });

  // delete is a reserved word and can't name a variable, hence deletion.
  const { unmatch, archive, delete: deletion } = changesOf(conversationObject);
  // A press counts while running is undefined, so a mute on its way holds back these rows too,
  // although just the row with the matching name shows as busy.
  const row = (wanted: Change) => (
    <ThreeDotModalRow
      Icon={wanted.Icon}
      title={Language(wanted.title)}
      testID={wanted.testID}
      isBusy={running === wanted.name}
      onPress={() => running === undefined && ask(wanted)}
    />
  );
  return (
    <View>
      {row(unmatch)}
      <ThreeDotModalRow
        Icon={IconMute}
        title={Language('three_dot_conversation_mute')}
        isBusy={running === 'mute'}
      >
        <VVSwitch
          isActive={isMuted}
          onChange={mute}
          testID="three_dot_modal_mute_switch"
          accessibilityLabel={Language('three_dot_conversation_mute')}
        />
      </ThreeDotModalRow>
      {row(archive)}
      {row(deletion)}
    </View>
  );
}
