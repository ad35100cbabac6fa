import { QuillhavenError } from '@/api/errors';
import type { ThreadMessage } from '@/api/records';
import { interruptedDrafts } from '@/member/drafts';
import { logIn, logOut } from '@/store/testMember';

export { logIn, logOut };

export const me = 1001;
export const other = 1002;

/** Logs Elif in as if the app had just been started. */
export function startAnew(): void {
  logOut();
  interruptedDrafts.clear();
  logIn(me);
}

/** A message as the server sends it; the higher its id, the later it was sent. */
export const threadMessage = (id: number, changes: Partial<ThreadMessage> = {}): ThreadMessage => ({
  conversation_message_id: id,
  conversation_id: 5,
  user_id: other,
  sender_info: { user_id: me, name: 'Elif', profile_picture_url_retina: '' },
  timestamp: { label_unix_timestamp: 1_760_000_000 + id },
  message_text: `text ${id}`,
  is_unread: false,
  is_superlike: false,
  type: 'message',
  quote: '',
  ...changes,
});

export const fromOther: Partial<ThreadMessage> = {
  user_id: me,
  sender_info: { user_id: other, name: 'Mehmet', profile_picture_url_retina: '' },
};

/** The server's own no to a call. */
export const refusal = (text: string) =>
  new QuillhavenError({
    rawError: undefined,
    errorCode: -1,
    status: 200,
    message: text,
    payloadFromBackend: { result_code: 0, error_detail_message: text },
    errorObject: { title: text, error: new Error(text), extra: null },
  });
