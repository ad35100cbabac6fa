/*
 * Draws a network's tile, a button to unlink it where it is linked, and a line of description. It
 * keeps no state: `isLinked` picks the texts, the mark and whether the tile can be pressed,
 * `isBusy` alters the look, and presses go straight to the two callbacks of the parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconCircleAdd, IconCircleCheck } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

type Props = {
  network: 'facebook' | 'instagram';
  Icon: (props: { size?: number }) => ReactNode;
  isLinked: boolean;
  /** The network that is being linked or unlinked. */
  isBusy: boolean;
  onConnect: () => void;
  onDisconnect: () => void;
};

/** One network: whether the member's account there is linked, and the way to change it. */
export function NetworkBlock({ network, Icon, isLinked, isBusy, onConnect, onDisconnect }: Props) {
  // `as const` keeps the exact key as the type instead of a plain string, so `Language` can check
  // it. For Facebook, unlinked, the key is `account_social_media_connections_facebook_title`; once
  // linked, `_done` is added to it. A further network needs texts under all the keys built this
  // way.
  const title = `account_social_media_connections_${network}_title` as const;
  const Mark = isLinked ? IconCircleCheck : IconCircleAdd;
  // Built once because both wrappers below show the same content; only the element around it
  // differs.
  const tile = (
    <>
      <Icon size={VVStyle.responsiveSize(28)} />
      <Text style={styles.title}>{Language(isLinked ? `${title}_done` : title)}</Text>
      <Mark size={VVStyle.responsiveSize(24)} />
    </>
  );
  // A linked tile is a plain view, so pressing it cannot link the network a second time; unlinking
  // has its own button. `isBusy` only dims or marks the buttons and does not block `onPress`, so
  // holding back a second request is up to the callbacks.
  return (
    <View style={styles.block}>
      {isLinked ? (
        <View testID={`account_${network}_linked`} style={styles.tile}>
          {tile}
        </View>
      ) : (
        <VVButton
          testID={`account_${network}_connect`}
          aria-busy={isBusy}
          onPress={onConnect}
          style={[styles.tile, isBusy && styles.busy]}
        >
          {tile}
        </VVButton>
      )}
      {isLinked && (
        <VVGenericButton
          testID={`account_${network}_disconnect`}
          title={Language(`account_social_media_connections_${network}_disconnect`)}
          style={isBusy ? EVVGenericButtonStyle.loading : EVVGenericButtonStyle.disabled}
          onPress={onDisconnect}
        />
      )}
      <Text style={styles.description}>
        {Language(`account_social_media_connections_${network}_description`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: VVStyle.responsiveSize(12) },
  tile: {
    minHeight: VVStyle.responsiveSize(60),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(14),
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.White,
  },
  busy: { opacity: 0.6 },
  title: { ...textStyles.strong, flex: 1 },
  description: { ...textStyles.small, color: Colors.VVText2 },
});
