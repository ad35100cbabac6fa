import { codeText } from '@/api/ErrorCodeSystem';
import { EUniqueErrorID } from '@/api/errorIds';
import { Language } from '@/localization/Language';
import { showNotice } from '@/localization/showNotice';
import { chatInFront } from './inView';

type Unsent = {
  otherUserId: number;
  name: string;
  /** In the server's words, if it had any. */
  reason: string;
};

/** Says that a message wasn't sent and, to who has left its chat, whom it was for. */
export function tellUnsent({ otherUserId, name, reason }: Unsent): void {
  const chat = chatInFront();
  if (chat?.otherUserId === otherUserId) {
    chat.tellUnsent(reason || Language('chat_message_returned'));
    return;
  }
  const code = codeText(`${EUniqueErrorID.ServicePostMeConversations}_F`);
  const text = reason || `${Language('chat_message_not_sent')} ${code}`;
  if (chat) chat.tellUnsent(`${name}: ${text}`);
  else showNotice(name, text);
}
