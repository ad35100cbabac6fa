import { codeText } from '@/api/ErrorCodeSystem';
import { EUniqueErrorID } from '@/api/errorIds';
import { Language } from '@/localization/Language';
import { showNotice } from '@/localization/showNotice';
import { chatInView } from './inView';

type Unsent = {
  otherUserId: number;
  name: string;
  /** In the server's words, if it had any. */
  reason: string;
};

/** Says that a message wasn't sent and, to who has left the chat, whom it was for. */
export function tellUnsent({ otherUserId, name, reason }: Unsent): void {
  const code = codeText(`${EUniqueErrorID.ServicePostMeConversations}_F`);
  showNotice(
    chatInView(otherUserId) ? '' : name,
    reason || `${Language('chat_message_not_sent')} ${code}`,
  );
}
