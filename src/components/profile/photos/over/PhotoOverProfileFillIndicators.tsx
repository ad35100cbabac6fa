/*
 * Draws a row of small round marks on the photo, one for the about text and one for Instagram
 * photos, each shown only when its flag is set. ProfilePhotoArea sets the Instagram flag when the
 * member has at least one such photo.
 */
import { StyleSheet, View } from 'react-native';
import { IconDoubleQuote, IconInstagramQuote } from '@/components/icons/Icons';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** Tells on the photo that more than photos waits below. */
export function PhotoOverProfileFillIndicators({ about = false, instagram = false }) {
  return (
    <View style={styles.marks}>
      {about && (
        <View style={styles.mark}>
          <IconDoubleQuote size={VVStyle.responsiveSize(20)} />
        </View>
      )}
      {instagram && (
        <View style={styles.mark}>
          <IconInstagramQuote size={VVStyle.responsiveSize(20)} />
        </View>
      )}
    </View>
  );
}

/**
 * A radius of 15 on a side of 30 makes the mark a circle, with 5 around the icon of 20.
 */
const styles = StyleSheet.create({
  marks: { flexDirection: 'row', gap: VVStyle.responsiveSize(8) },
  mark: {
    width: VVStyle.responsiveSize(30),
    height: VVStyle.responsiveSize(30),
    borderRadius: VVStyle.responsiveSize(15),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
});
