/*
 * Shows the line under a bubble and lets the member delete an own photo from there. That path goes
 * from the press to a question, from its yes to the request, and from a successful answer to
 * refreshFunction. Nothing is kept here, so mark and photo change only with the message that is
 * passed in.
 */
import { StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import { NewIconChatTicks } from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import { ShowGlobalModalAreYouSure } from '@/components/user-interface/modals/ShowGlobalModalAreYouSure';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { TrashCanIcon, WaitingToSendIcon } from './messageIcons';
import type { ChatBubbleMessage } from './messages';
import { GenerateTimeStringFromCreatedAt } from './threadRows';

type Props = {
  message: ChatBubbleMessage;
  isOwn: boolean;
  /**
   * Needed for the delete request alone.
   */
  authCode: string;
  refreshFunction: () => void;
};

/**
 * Waiting is looked at before unread: a message that is both pending and unread shows the waiting
 * icon, not the ticks.
 */
function DeliveryMark({ isDeleted, isPending, isUnread }: ChatBubbleMessage) {
  if (isDeleted) return null;
  // The same key serves as test id and as the name of the translated label, so changing it touches
  // both.
  const mark = isPending
    ? 'chat_message_waiting'
    : isUnread
      ? 'chat_message_sent'
      : 'chat_message_read';
  return (
    <View testID={mark} role="img" aria-label={Language(mark)}>
      {isPending ? <WaitingToSendIcon /> : <NewIconChatTicks active={!isUnread} />}
    </View>
  );
}

/**
 * The ids for the request come with the message in deleteMessage. Without them there is neither a
 * question nor a request.
 */
function deletePhoto({ message, authCode, refreshFunction }: Omit<Props, 'isOwn'>) {
  const { deleteMessage: photo } = message;
  if (!photo) return;
  // Only a successful request refreshes. The empty second handler takes up a failed one, which
  // would otherwise be an unhandled rejection.
  const remove = () =>
    api.conversations.delete
      .MeConversationsReceiverUserIdPhotos(
        photo.receiver_user_id,
        photo.conversation_message_id,
        photo.conversation_id,
        photo.pictures_in_message_id,
        authCode,
      )
      .then(refreshFunction, () => {});
  // Nothing is sent before the first answer is pressed; the second one has nothing to undo.
  ShowGlobalModalAreYouSure(
    Language('profile_edit_photos_delete_photo_sure'),
    { text: Language('rate_us_popup_yes'), onPress: () => void remove() },
    { text: Language('acc_quit'), onPress: () => {} },
  );
}

/** Below the last of joined bubbles: when it was sent and, for own ones, how far it has come. */
export function MessageFoot({ message, isOwn, authCode, refreshFunction }: Props) {
  // Boolean matters for an empty image text: && would hand that text itself to the View, and React
  // Native allows text only within Text.
  return (
    <View style={styles.foot}>
      <Text style={styles.time}>{GenerateTimeStringFromCreatedAt(message)}</Text>
      {isOwn && <DeliveryMark {...message} />}
      {isOwn && Boolean(message.image) && (
        <VVButton
          testID="chat_message_delete_photo"
          accessibilityLabel={Language('msg_delete_button')}
          onPress={() => deletePhoto({ message, authCode, refreshFunction })}
          style={styles.trash}
        >
          <TrashCanIcon />
        </VVButton>
      )}
    </View>
  );
}

/**
 * The height is fixed, and the trash can of 16 fits into its 20, so a foot with a photo is as high
 * as one without.
 */
const styles = StyleSheet.create({
  foot: {
    height: VVStyle.responsiveSize(20),
    marginBottom: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(8),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(4),
  },
  time: {
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(14),
    // A lighter grey could not be read in the sun.
    color: Colors.VVText3,
    ...VVStyle.fontWeights.fontRegular,
  },
  trash: { width: VVStyle.responsiveSize(16), height: VVStyle.responsiveSize(16) },
});
