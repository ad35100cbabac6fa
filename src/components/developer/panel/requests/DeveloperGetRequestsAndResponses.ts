import { changePersisted } from '@/store/changePersisted';
import type { DeveloperRequest, DeveloperResponse } from '@/store/slices/temporaryAppState';
import { getStoreState } from '@/store/store';

/** A request together with what came of it. */
export type JoinedRecord = {
  uuid: string;
  url: string;
  request: DeveloperRequest;
  requestJson: string;
  isThereResponse: boolean;
  isSuccess: boolean;
  response: Partial<DeveloperResponse>;
  /** "" without an answer. */
  responseJson: string;
};

/** What the log holds, the newest request first. */
export async function DeveloperGetRequestsAndResponses(): Promise<JoinedRecord[]> {
  const { developerRequests, developerResponses } = getStoreState().temporaryAppState;
  return developerRequests
    .map((request) => {
      const uuid = request.headers['x-uuid'] ?? '';
      const response = developerResponses[uuid];
      return {
        uuid,
        url: request.url,
        request,
        requestJson: JSON.stringify(request),
        isThereResponse: response !== undefined,
        isSuccess: response?.status === 'success',
        response: response ?? {},
        responseJson: response ? JSON.stringify(response) : '',
      };
    })
    .reverse();
}

/** Keeps the choice; requests go there from the next start or switch of a test header on. */
export const ChangeApiEndPoint = (environment: string): void =>
  changePersisted({ apiEndPoint: environment });
