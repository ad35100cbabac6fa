import { useCallback, useEffect } from 'react';
import { useFocusEffect } from '@/navigation/router';
import { store } from '@/store/store';
import type { ConversationListItem } from '../ConversationObject';
import { followsNewMessages, type InboxTab } from './inboxTabs';
import { useTypingRows } from './useTypingRows';

const nobody: readonly ConversationListItem[] = [];

/**
 * Lets the live events reach the inbox: new messages load its list again, and on the received tab the rows of
 * typing members say so.
 */
export function useLiveInbox(
  tab: InboxTab,
  items: readonly ConversationListItem[],
  refreshMessageList: () => void,
) {
  const isReceived = tab === 'received';
  const { rows, typingIn, messageListEditter } = useTypingRows(isReceived ? items : nobody);

  const withdraw = useCallback(() => {
    // An open chat may have taken the place meanwhile.
    if (store.getState().chatStore.refreshInboxFunction !== refreshMessageList) return;
    store.dispatch({ type: 'StoredChatClosed', object: {} });
  }, [refreshMessageList]);
  useEffect(() => withdraw, [withdraw]);
  useFocusEffect(
    useCallback(() => {
      if (followsNewMessages(tab)) {
        store.dispatch({ type: 'StoredInboxOpened', object: { function: refreshMessageList } });
      } else withdraw();
    }, [tab, refreshMessageList, withdraw]),
  );

  useEffect(() => {
    if (!isReceived) return;
    store.dispatch({
      type: 'StoredInboxOpenedPutMessages',
      object: { messagesArray: rows, function: messageListEditter },
    });
  }, [isReceived, rows, messageListEditter]);

  return { items: isReceived ? rows : items, typingIn };
}
