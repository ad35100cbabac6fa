import {
  DefaultPaginationObject,
  type PaginationObject,
  paginationObjectOf,
} from '@/components/lists/pageControl/PaginationObject';
import { store } from '@/store/store';
import type { ConversationListItem } from '../ConversationObject';
import {
  followsNewMessages,
  type InboxPlace,
  type InboxTab,
  requestConversations,
} from './inboxTabs';
import { createTypingRows } from './typingRows';

export type InboxState = {
  currentTab: InboxTab;
  phase: 'loading' | 'failed' | 'loaded';
  conversationList: ConversationListItem[];
  /** The conversations whose other member is typing. */
  typingIn: ReadonlySet<number>;
  paginationObject: PaginationObject;
};

export const emptyInbox: InboxState = {
  currentTab: 'received',
  phase: 'loading',
  conversationList: [],
  typingIn: new Set(),
  paginationObject: DefaultPaginationObject,
};

/** The inbox behind its screen: loads the tabs and follows the live events. */
export function createInbox(draw: (state: InboxState) => void) {
  let state = emptyInbox;
  let place: InboxPlace = { tab: 'received', page: 1 };
  let isOpen = false;
  let requests = 0;
  let newestAnswer = 0;
  const rows = createTypingRows(() => showRows());

  function change(next: Partial<InboxState>) {
    state = { ...state, ...next };
    draw(state);
  }

  /** Draws the rows, and hands them to the live events, which mark who is typing. */
  function showRows(next: Partial<InboxState> = {}) {
    const conversationList = rows.shown();
    change({ ...next, conversationList, typingIn: rows.typingIn() });
    if (place.tab !== 'received') return;
    store.dispatch({
      type: 'StoredInboxOpenedPutMessages',
      object: { messagesArray: conversationList, function: messageListEditter },
    });
  }

  function messageListEditter(returned: ConversationListItem[]) {
    if (!isOpen) return;
    rows.takeBack(state.conversationList, returned);
    showRows();
  }

  async function getMessageList() {
    const asked = place;
    requests += 1;
    const request = requests;
    const answer = await requestConversations(asked.tab, asked.page)
      // An answer without its list is a failure too.
      .then(({ items, data }) => ({
        items: [...items],
        paginationObject: paginationObjectOf(data.pagination),
      }))
      .catch(() => undefined);
    // Another tab or page is on screen by now, or a later answer already stands there.
    if (!isOpen || asked !== place || request < newestAnswer) return;
    if (!answer) {
      // The member has been told. A list that can be seen stays.
      if (state.phase === 'loading') change({ phase: 'failed' });
      return;
    }
    newestAnswer = request;
    rows.replace(answer.items);
    showRows({ phase: 'loaded', paginationObject: answer.paginationObject });
  }

  function refreshMessageList() {
    if (isOpen) void getMessageList();
  }

  const isRegistered = () => store.getState().chatStore.refreshInboxFunction === refreshMessageList;
  const withdraw = () => {
    if (isRegistered()) store.dispatch({ type: 'StoredChatClosed', object: {} });
  };

  return {
    /** Loads a tab's page. One that the member comes back to stays to be read until the answer is there. */
    loadCurrentTab(next: InboxPlace) {
      const isSamePlace = next.tab === place.tab && next.page === place.page;
      isOpen = true;
      place = { ...next };
      if (followsNewMessages(next.tab)) {
        store.dispatch({ type: 'StoredInboxOpened', object: { function: refreshMessageList } });
      } else withdraw();
      if (!isSamePlace || state.phase !== 'loaded') {
        rows.replace([]);
        change({ ...emptyInbox, currentTab: next.tab });
      }
      void getMessageList();
    },
    /** Loads the shown page again; the list stays until the answer is there. */
    refreshMessageList,
    close() {
      isOpen = false;
      rows.replace([]);
      withdraw();
    },
  };
}
