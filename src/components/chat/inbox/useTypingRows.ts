import { useCallback, useMemo, useState } from 'react';
import type { ConversationListItem } from '../ConversationObject';

/** Nobody says when a member stops typing. */
const typingDuration = 20_000;

/** The row as the server sent it, and what stands in place of its preview. */
type Typing = { row: ConversationListItem; text: string };

/** A message that has arrived is typed no more. */
const isSameMessage = (one: ConversationListItem, other: ConversationListItem) =>
  one.message_text_short === other.message_text_short &&
  one.unread_message_count === other.unread_message_count;

const idOf = (row: ConversationListItem) => row.conversation_id;

/** The inbox's rows, in which the live events mark who is typing. */
export function useTypingRows(items: readonly ConversationListItem[]) {
  const [typing, setTyping] = useState<ReadonlyMap<number, Typing>>(new Map());

  const typed = useMemo(() => {
    const rows = items.map((row) => {
      const mark = typing.get(idOf(row));
      return mark && isSameMessage(mark.row, row) ? { ...row, message_text_short: mark.text } : row;
    });
    const typingIn: ReadonlySet<number> = new Set(
      rows.filter((row, index) => row !== items[index]).map(idOf),
    );
    return { rows, typingIn };
  }, [items, typing]);
  const { rows } = typed;

  /** Takes the shown rows back, in which those of typing members are new records. */
  const messageListEditter = useCallback(
    (returned: ConversationListItem[]) => {
      for (const changed of returned.filter((row) => !rows.includes(row))) {
        const id = idOf(changed);
        const row = items.find((item) => idOf(item) === id);
        if (!row) continue;
        const mark = { row, text: changed.message_text_short };
        setTyping((marks) => new Map(marks).set(id, mark));
        setTimeout(
          () => setTyping((marks) => new Map([...marks].filter(([, other]) => other !== mark))),
          typingDuration,
        );
      }
    },
    [items, rows],
  );
  return { ...typed, messageListEditter };
}
