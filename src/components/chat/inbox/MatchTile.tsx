/*
 * Draws one match as a photo with name and age at its foot, and opens the chat on a press. What
 * the tile already knows of the match is handed over before navigating.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { LikeItem } from '@/api/records';
import { ageText } from '@/components/user-interface/ageText';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { NavigateToChat } from '@/navigation/NavigationFunctions';
import { introduce } from '../conversation/remembered';

/** The measures that all tiles of the strip of matches share. */
export const tileSize: ViewStyle = {
  width: VVStyle.responsiveSize(94),
  height: VVStyle.responsiveSize(134),
  borderRadius: VVStyle.responsiveSize(12),
  overflow: 'hidden',
};

/** A mutual match; a press opens the chat with them. */
export function MatchTile({ match, index }: { match: LikeItem; index: number }) {
  const { name, age, thumbnail_url_retina } = match.profile;
  const testID = `messages_match_area_user_item_${index}`;
  // introduce comes first, so that the name, age and picture are there by the time the chat screen
  // opens. Only the message pointer goes along, as no profile pointer is passed from here.
  const goToChat = () => {
    introduce(match.user_id, {
      otherUserName: name,
      otherUserAge: age,
      profilePicture: thumbnail_url_retina,
    });
    NavigateToChat(match.user_id, match.pointers.get_message_pointer);
  };
  // The order of the children is the order of the layers: photo, shade, caption. The first two are
  // positioned absolutely, which leaves the caption alone in the layout, and the tile's flex-end
  // pushes it to the bottom.
  return (
    <VVButton testID={testID} onPress={goToChat} style={styles.tile}>
      <Photo
        source={thumbnail_url_retina}
        style={StyleSheet.absoluteFill}
        transition={150}
        draggable={false}
      />
      <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.65)']} style={styles.shade} />
      <View testID={`${testID}_name_and_age`} style={styles.caption}>
        <Text numberOfLines={1} style={[styles.text, styles.name]}>
          {name}
        </Text>
        <Text style={[styles.text, styles.age]}>{ageText(age)}</Text>
      </View>
    </VVButton>
  );
}

/**
 * The name may shrink and the age may not, so a long name is cut on its single line while the age
 * stays whole. The shade covers the lower half of the tile, behind the white words.
 */
const styles = StyleSheet.create({
  tile: { ...tileSize, justifyContent: 'flex-end', backgroundColor: Colors.GreyFill },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '50%' },
  caption: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(6),
    paddingBottom: VVStyle.responsiveSize(8),
  },
  text: { ...textStyles.note, color: Colors.White },
  age: { flexShrink: 0 },
  name: { flexShrink: 1, ...VVStyle.fontWeights.fontSemiBold },
});
