/*
 * Shows a panel with a coloured bar above a strip of square tiles, which are either the member's
 * photos or five empty places. Two facts steer it: whether the session holds an Instagram token,
 * and whether userEditObject brings photos. The token decides what a press on the bar does, the
 * photos decide the mark and the tiles. Connecting goes through useInstagramConnection, which
 * calls refreshFunction(true) once it has succeeded.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import { IconAdd, IconCircleAdd, IconCircleCheck, IconInstagram } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import { GetUserInstagramExtendedToken } from '@/store/session';
import { useStore } from '@/store/store';
import type { RefreshProfile } from '../../model/RefreshProfile';
import type { UserEditObject } from '../../model/UserEditObject';
import { useInstagramConnection } from './useInstagramConnection';

type Props = {
  userEditObject: UserEditObject;
  /**
   * Gets true after a connection has succeeded; left out, it falls back to a function that does
   * nothing.
   */
  refreshFunction?: RefreshProfile;
};

/**
 * The names serve as keys only. Their number also divides the width below, so adding one makes
 * every tile smaller, photos included.
 */
const emptyTiles = ['first', 'second', 'third', 'fourth', 'fifth'];
const nothing = () => {};

/** The member's photos on Instagram, or the way to connect it. */
export function ProfileEditInstagramArea({ userEditObject, refreshFunction = nothing }: Props) {
  const width = useWindowWidth();
  // Only whether there is a token matters here, so the token itself isn't kept.
  const isConnected = useStore(() => Boolean(GetUserInstagramExtendedToken()));
  const connect = useInstagramConnection(() => refreshFunction(true));
  const { run } = useOneRequest();
  const photos = userEditObject.EditInstagramPhotos;
  const hasPhotos = photos.length > 0;
  // This has to stay below the hooks, as React needs the same hooks in the same order on every
  // render. A connected member without photos gets no panel at all.
  if (isConnected && !hasPhotos) return null;

  // Rounded down, so that five tiles together never exceed the width less 96: at 375 it is 279 / 5
  // = 55.8, hence 55. Photos get the same side however many there are, and the strip scrolls. A
  // new window width gives a new side.
  const side = Math.floor((width - 96) / emptyTiles.length);
  const tile = [styles.tile, { width: side, height: side }];
  const Mark = hasPhotos ? IconCircleCheck : IconCircleAdd;
  return (
    <View testID="profile_edit_instagram_area" style={styles.panel}>
      <VVButton
        testID="profile_edit_instagram_button"
        onPress={() => {
          // With a token the server is asked to refresh the photos, otherwise the login opens. The
          // empty tiles need no such choice: they appear only when there is no token.
          if (isConnected)
            run('refresh', api.socialNetworks.get.MePhotosRefreshForInstagramConnectedUsers);
          else void connect();
        }}
        style={styles.bar}
      >
        <IconInstagram size={VVStyle.responsiveSize(24)} color={Colors.White} />
        <Text style={styles.title}>{Language('edit_title_instagram')}</Text>
        <Mark size={VVStyle.responsiveSize(24)} color={Colors.White} />
      </VVButton>
      <Text style={styles.text}>{Language('edit_description_instagram')}</Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {hasPhotos
          ? photos.map(({ id, thumbnail }) => <Photo key={id} source={thumbnail} style={tile} />)
          : emptyTiles.map((name) => (
              <VVButton
                key={name}
                accessibilityLabel={Language('edit_title_instagram')}
                onPress={() => void connect()}
                style={[tile, styles.empty]}
              >
                <IconAdd size={VVStyle.responsiveSize(20)} color={Colors.LightIconGrey} />
              </VVButton>
            ))}
      </ScrollView>
    </View>
  );
}

/**
 * The hidden overflow cuts the coloured bar to the panel's rounded corners.
 */
const styles = StyleSheet.create({
  panel: {
    margin: VVStyle.responsiveSize(16),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.GreyStroke,
    borderRadius: VVStyle.responsiveSize(12),
  },
  bar: {
    minHeight: VVStyle.responsiveSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(16),
    backgroundColor: '#DA4A87',
  },
  title: { ...textStyles.label, flex: 1, color: Colors.White },
  text: {
    ...textStyles.small,
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingTop: VVStyle.responsiveSize(12),
    color: Colors.VVText2,
  },
  strip: { gap: VVStyle.responsiveSize(6), padding: VVStyle.responsiveSize(16) },
  tile: { borderRadius: VVStyle.responsiveSize(8) },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.LightIconGrey,
  },
});
