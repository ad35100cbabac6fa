import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { IconFacebook, IconInstagram } from '@/components/icons/profileIcons';
import { useInstagramLogin } from '@/components/photoUpload/instagram/useInstagramLogin';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import { showSuccess } from '@/member/showSuccess';
import { router } from '@/navigation/router';
import { AccountPage } from '../page/AccountPage';
import { AccountRecordMissing } from '../record/AccountRecordMissing';
import { useAccountRecord } from '../record/useAccountRecord';
import { changeNetwork, type Network } from './changeNetwork';
import { checkInstagram } from './checkInstagram';
import { connectFacebook } from './connectFacebook';
import { NetworkBlock } from './NetworkBlock';

const routeName = 'AccountSocialMedia';

function confirm(text: TextKey) {
  if (router.currentRoute() === routeName) showSuccess(text);
}

/** Links the member's accounts in other networks, and unlinks them. */
export function AccountSocialMediaConnections() {
  const account = useAccountRecord();
  const { running, run } = useOneRequest<Network>();
  const { record } = account;

  const connect = () =>
    run('facebook', async () => {
      if (await connectFacebook()) confirm('account_social_media_connections_connect_success');
    });
  const instagram = useInstagramLogin({
    successCheck: async () => {
      const isLinked = await checkInstagram();
      instagram.hide();
      if (isLinked) confirm('account_social_media_connections_connect_success');
    },
  });
  const connectInstagram = () => {
    if (!running) void instagram.show();
  };
  const disconnectAnySocialPlatform = (network: Network) =>
    run(network, async () => {
      const send = () => api.socialNetworks.delete.MeConnectsSocialNetwork(network);
      if (await changeNetwork(network, false, send))
        confirm('account_social_media_connections_disconnect_success');
    });

  const { facebook_confirmation = false, instagram_confirmation = false } =
    record?.social_connections ?? {};
  return (
    <AccountPage name={routeName} title={Language('ui_social_network_links')} record={record}>
      {record ? (
        <View style={styles.blocks}>
          <NetworkBlock
            network="facebook"
            Icon={IconFacebook}
            isLinked={facebook_confirmation}
            isBusy={running === 'facebook'}
            onConnect={connect}
            onDisconnect={() => disconnectAnySocialPlatform('facebook')}
          />
          <NetworkBlock
            network="instagram"
            Icon={IconInstagram}
            isLinked={instagram_confirmation}
            isBusy={running === 'instagram'}
            onConnect={connectInstagram}
            onDisconnect={() => disconnectAnySocialPlatform('instagram')}
          />
        </View>
      ) : (
        <AccountRecordMissing {...account} />
      )}
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: VVStyle.responsiveSize(32), padding: VVStyle.responsiveSize(20) },
});
