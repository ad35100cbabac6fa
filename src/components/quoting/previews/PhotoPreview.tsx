/*
 * Shows the photo to be quoted as a rounded square, straight from the payload.
 */
import { StyleSheet } from 'react-native';
import type { QuotePayload } from '@/components/chat/QuoteObject';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** A photo that is about to be quoted. */
export const PhotoPreview = ({ payload }: { payload: QuotePayload }) => (
  <Photo source={payload.quotedImageUrl} transition={150} style={styles.photo} />
);

/**
 * The height follows from the width through the ratio of 1, and the background colour fills the
 * square until the photo is drawn.
 */
const styles = StyleSheet.create({
  photo: {
    aspectRatio: 1,
    marginHorizontal: VVStyle.responsiveSize(10),
    borderRadius: VVStyle.responsiveSize(20),
    backgroundColor: Colors.VVStroke1,
  },
});
