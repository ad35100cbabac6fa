/*
 * Draws the small label in a photo's lower left corner. The text comes from `standingOf`; when
 * that gives null or undefined, the place is shown, counted from 1, so index 0 reads "1". The
 * colours follow the photo's state.
 */
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { EPictureApprovalStatus, type ProfileEditPhoto } from '../model/ProfileEditPhoto';
import { standingOf } from './standingOf';

/** Says what sets the photo apart, or else its place. */
export function PhotoLabel({ picture }: { picture: ProfileEditPhoto }) {
  // The waiting style comes last in the list and later styles win, so a photo that is both extra
  // and waiting is blue, not red.
  const isWaiting = picture.Status === EPictureApprovalStatus.waiting;
  return (
    <Text
      numberOfLines={2}
      style={[styles.label, picture.IsExtraPicture && styles.extra, isWaiting && styles.waiting]}
    >
      {standingOf(picture) ?? picture.index + 1}
    </Text>
  );
}

const margin = VVStyle.responsiveSize(6);

/**
 * The label is placed against its parent, and `maxWidth` keeps a long text within the photo, where
 * it may wrap to a second line.
 */
const styles = StyleSheet.create({
  label: {
    ...textStyles.badge,
    position: 'absolute',
    left: margin,
    bottom: margin,
    maxWidth: '88%',
    paddingHorizontal: VVStyle.responsiveSize(7),
    paddingVertical: VVStyle.responsiveSize(2),
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(10),
    textAlign: 'center',
    color: Colors.VVText1,
    backgroundColor: Colors.White,
  },
  extra: { color: Colors.White, backgroundColor: '#D92D37' },
  waiting: { color: Colors.White, backgroundColor: '#2F6FDE' },
});
