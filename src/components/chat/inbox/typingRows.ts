import type { ConversationListItem } from '../ConversationObject';

/** Nobody says when a member stops typing. */
const typingDuration = 20_000;

const isSameMessage = (one?: ConversationListItem, other?: ConversationListItem) =>
  one?.message_text_short === other?.message_text_short &&
  one?.unread_message_count === other?.unread_message_count;

/**
 * The inbox's rows, with what stands in place of a preview while its member types. `onEnd` is called when
 * a row gets its preview back by itself.
 */
export function createTypingRows(onEnd: () => void) {
  /** As the server sent them. */
  let rows: ConversationListItem[] = [];
  const typing = new Map<number, { text: string; timer: ReturnType<typeof setTimeout> }>();
  const end = (id: number) => {
    clearTimeout(typing.get(id)?.timer);
    typing.delete(id);
  };

  return {
    /** Takes over a fresh list. Who goes on typing still does; a message that has arrived is typed no more. */
    replace(fresh: ConversationListItem[]) {
      const find = (list: ConversationListItem[], id: number) =>
        list.find(({ conversation_id }) => conversation_id === id);
      for (const id of [...typing.keys()]) {
        if (!isSameMessage(find(rows, id), find(fresh, id))) end(id);
      }
      rows = fresh;
    },
    /** The rows to show. One in which nobody types is always the same record. */
    shown: (): ConversationListItem[] =>
      rows.map((row) => {
        const typed = typing.get(row.conversation_id);
        return typed ? { ...row, message_text_short: typed.text } : row;
      }),
    typingIn: (): ReadonlySet<number> => new Set(typing.keys()),
    /** Takes the shown list back, in which the rows of typing members are new records. */
    takeBack(shown: ConversationListItem[], returned: ConversationListItem[]) {
      for (const row of returned) {
        const id = row.conversation_id;
        if (shown.includes(row) || !shown.some(({ conversation_id }) => conversation_id === id))
          continue;
        end(id);
        const timer = setTimeout(() => {
          end(id);
          onEnd();
        }, typingDuration);
        typing.set(id, { text: row.message_text_short, timer });
      }
    },
  };
}
