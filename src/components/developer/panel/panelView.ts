/*
 * Types by which the panel and its views agree on how to switch views, close the panel and, for
 * the request list, share the log.
 */
import type { JoinedRecord } from './requests/DeveloperGetRequestsAndResponses';

export type PanelView = 'serviceRequests' | 'developerFunctions' | 'developerSettings';

/** What the panel hands to each of its views. */
export type PanelViewProps = {
  setModalVisibility: (isOpen: boolean) => void;
  insets: { top: number; bottom: number };
  changeDeveloperHelperType: (view: PanelView) => void;
};

export type RequestListProps = PanelViewProps & {
  refreshList: () => void;
  /**
   * The list sets this to true just before it calls refreshList.
   */
  setRefreshingStatus: (isRefreshing: boolean) => void;
  isRefreshing: boolean;
  requestsAndResponses: readonly JoinedRecord[];
  openExtraInfo: (record: JoinedRecord) => void;
};
