import { api } from '@/api/api';
import { pageOf } from '@/components/lists/pageOf';
import type { TextKey } from '@/localization/Language';

/** The inbox's tabs in their order; "archieved" is the spelling of links and routes. */
export const inboxTabs = ['received', 'new', 'sent', 'archieved'] as const;
export type InboxTab = (typeof inboxTabs)[number];

export const tabTitles: Record<InboxTab, TextKey> = {
  received: 'mobile_msg_received',
  new: 'mobile_msg_new',
  sent: 'mobile_msg_sent',
  archieved: 'mobile_msg_archive',
};

const { get } = api.conversations;
const requests = {
  received: (page) => get.MeConversations(page),
  new: (page) => get.MeConversationsNew(page),
  sent: (page) => get.MeConversationsSent(page),
  archieved: (page) => get.MeConversationsArchived(page),
} satisfies Record<InboxTab, (page: number) => unknown>;

/** Asks the server for one page of a tab. */
export const requestConversations = ({ tab, page }: InboxPlace) => requests[tab](page);

/** New messages change these tabs while they are on screen. */
export const followsNewMessages = (tab: InboxTab) => tab === 'received' || tab === 'new';

type InboxPlace = { tab: InboxTab; page: number };

/** The tab and page that a link or a button asks for; what makes no sense opens the first ones. */
export function placeOf(params: { tab?: unknown; page?: unknown } = {}): InboxPlace {
  return {
    tab: inboxTabs.find((tab) => tab === params.tab) ?? 'received',
    page: pageOf(params),
  };
}
