/*
 * Shows a message in a bordered row, with a small round photo before it when there is one. An
 * empty thumbnail leaves the photo out, and the text then takes the whole row.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = { thumbnail: string; message: string };

/** What the other member wrote with their super like. */
export const SuperLikeNote = ({ thumbnail, message }: Props) => (
  <View testID="swipe_match_modal_message" style={styles.box}>
    {thumbnail !== '' && <Photo source={thumbnail} style={styles.photo} />}
    <Text style={styles.text}>{message}</Text>
  </View>
);

/**
 * The radius of 17 is half of 34, which makes the photo a circle. The flex on the text makes a
 * long message wrap beside the photo.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(12),
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: VVStyle.responsiveSize(12),
  },
  photo: {
    width: VVStyle.responsiveSize(34),
    height: VVStyle.responsiveSize(34),
    borderRadius: VVStyle.responsiveSize(17),
  },
  text: { ...textStyles.body, flex: 1 },
});
