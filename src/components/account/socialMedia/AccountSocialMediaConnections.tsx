/*
 * Draws a block each for Facebook and Instagram once there is an account record, and what stands
 * in for it before. The linked flags are read from that record; nothing here sets them after a
 * request. Linking Facebook and unlinking either network go through `change`, which runs the
 * request under the network's name and then reports success. Linking Instagram goes another way:
 * `instagram.show` starts it, and `successCheck` asks the server afterwards and reports success
 * itself.
 */
import { StyleSheet, View } from 'react-native';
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
import { linkFacebook } from './linkFacebook';
import { NetworkBlock } from './NetworkBlock';
import { type Network, unlinkNetwork } from './network';
import { successCheck } from './successCheck';

const routeName = 'AccountSocialMedia';

/** Links the member's accounts in other networks, and unlinks them. */
export function AccountSocialMediaConnections() {
  const account = useAccountRecord();
  const { running, run } = useOneRequest<Network>();
  // The callback names `instagram` inside its own declaration, which works because it runs only
  // later, when the constant is set. `successCheck` calls `hide` however its look at the record
  // ends.
  const instagram = useInstagramLogin({ successCheck: () => void successCheck(instagram.hide) });
  const { record } = account;
  // Without a record, or with one that lacks the connections, both networks count as not linked.
  const { facebook_confirmation = false, instagram_confirmation = false } =
    record?.social_connections ?? {};

  const change = (network: Network, request: () => Promise<boolean>, done: TextKey) =>
    run(network, async () => {
      // The route is read after the request has ended, so a member who has moved on meanwhile gets
      // no success message over another page.
      if ((await request()) && router.currentRoute() === routeName) showSuccess(done);
    });
  const connectFacebook = () =>
    change('facebook', linkFacebook, 'account_social_media_connections_connect_success');
  const connectInstagram = () => {
    // Instagram is not started through `run`, so the wait for a running request has to be checked
    // here.
    if (running === undefined) void instagram.show();
  };
  const disconnectAnySocialPlatform = (network: Network) =>
    change(
      network,
      () => unlinkNetwork(network),
      'account_social_media_connections_disconnect_success',
    );

  return (
    <AccountPage name={routeName} title={Language('ui_social_network_links')} record={record}>
      {record ? (
        <View style={styles.blocks}>
          <NetworkBlock
            network="facebook"
            Icon={IconFacebook}
            isLinked={facebook_confirmation}
            isBusy={running === 'facebook'}
            onConnect={connectFacebook}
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
