import { messageSent } from '@/analytics/milestones';
import { api } from '@/api/api';
import type { WasDone } from '@/api/services/onceOnly';
import {
  EVVPhotoUploadModalDestination,
  type PhotoWatch,
} from '@/components/photoUpload/modal/machine';
import { ShowVVPhotoUploadModal } from '@/components/photoUpload/ShowVVPhotoUploadModal';
import type { Conversation } from './conversation';

/** Remembers what stands in the conversation, and says later whether a photo has come. */
function watchPhotos({ getState }: Conversation): PhotoWatch {
  const { msgList, otherUserId } = getState();
  const known = new Set(msgList.map(({ _id }) => _id));
  const wasDone: WasDone = async () => {
    const { getProfilePointer } = getState();
    const { MeConversationsOtherUserId } = api.conversations.get;
    const thread = await MeConversationsOtherUserId(otherUserId, getProfilePointer, {
      isSilenced: true,
    });
    return (thread.items ?? []).some(
      ({ type, user_id, conversation_message_id }) =>
        type === 'photo' && user_id === otherUserId && !known.has(conversation_message_id),
    );
  };
  return async () => wasDone;
}

/** Lets the member send a photo, as soon as the thread has brought the code that it takes. */
export function toggleUploadPhoto(conversation: Conversation): void {
  const { isLoaded, otherUserId, authCode } = conversation.getState();
  if (!isLoaded) return;
  const onSent = () => {
    messageSent({ receiverUserId: otherUserId, isPhoto: true });
    conversation.getMessages();
  };
  ShowVVPhotoUploadModal(onSent, EVVPhotoUploadModalDestination.CHAT, {
    receiverUserId: otherUserId,
    authCode,
    watchPhotos: () => watchPhotos(conversation),
  });
}
