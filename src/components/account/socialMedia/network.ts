import { api } from '@/api/api';
import { GetSession } from '@/member/sessionActions';
import { changeAccount, type MeAccountRecord } from '../record/accountRecord';

export type Network = 'facebook' | 'instagram';

/** The account once a network has been linked or unlinked. */
export const withNetwork =
  (network: Network, isLinked: boolean) =>
  ({ social_connections }: MeAccountRecord): Partial<MeAccountRecord> => ({
    social_connections: { ...social_connections, [`${network}_confirmation`]: isLinked },
  });

/** Unlinks a network; answers whether the member is still there to hear of it. */
export async function unlinkNetwork(network: Network): Promise<boolean> {
  const send = () => api.socialNetworks.delete.MeConnectsSocialNetwork(network);
  const isOwn = await changeAccount(send, withNetwork(network, false));
  // With the session's token the member's photos there could still be asked for.
  if (isOwn) GetSession(true).catch(() => {});
  return isOwn;
}
