/*
 * Lists Facebook albums as wide covers with their names below, under a line of text that either
 * invites a choice or, with no albums, says that there is nothing. Pressing an album only reports
 * its id; FacebookPanel then loads the photos.
 */
import { StyleSheet, Text } from 'react-native';
import type { FacebookAlbum } from '@/api/records';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

/**
 * Album ids must be unique within the list, as they are the React keys and the value given to
 * onOpen. The test ids count positions from 0 instead, so they change with the order.
 */
type Props = { albums: readonly FacebookAlbum[]; onOpen: (albumId: string) => void };

/** The albums that the member has in Facebook. */
export const AlbumList = ({ albums, onOpen }: Props) => (
  <>
    <Text style={styles.hint}>
      {albums.length > 0
        ? 'Facebook albümleriniz arasından seçim yapabilirsiniz.'
        : Language('photo_upload_empty')}
    </Text>
    {albums.map(({ facebook_album_id, name, cover_photo_thumbnail_url }, index) => (
      <VVButton
        key={facebook_album_id}
        testID={`photo_panel_album_${index}`}
        accessibilityLabel={name}
        onPress={() => onOpen(facebook_album_id)}
        style={styles.album}
      >
        <Photo source={cover_photo_thumbnail_url} style={styles.cover} />
        <Text style={styles.name}>{name}</Text>
      </VVButton>
    ))}
  </>
);

/**
 * An aspectRatio of 2 makes a cover half as high as it is wide, 300 by 150 for example, so its
 * height is known before the picture loads.
 */
const styles = StyleSheet.create({
  hint: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
  album: { gap: VVStyle.responsiveSize(8) },
  cover: {
    width: '100%',
    aspectRatio: 2,
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.GreyFill,
  },
  name: { ...textStyles.strong, textAlign: 'center' },
});
