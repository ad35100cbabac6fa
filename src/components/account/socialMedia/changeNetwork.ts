import { GetSession } from '@/member/sessionActions';
import { changeAccount } from '../record/accountRecord';

export type Network = 'facebook' | 'instagram';

/** Links or unlinks a network. The session, too, holds what the member's photos there are asked for with. */
export async function changeNetwork(
  network: Network,
  isLinked: boolean,
  send: () => Promise<unknown>,
): Promise<boolean> {
  const isOwn = await changeAccount(send, ({ social_connections }) => ({
    social_connections: { ...social_connections, [`${network}_confirmation`]: isLinked },
  }));
  if (isOwn) GetSession(true).catch(() => {});
  return isOwn;
}
