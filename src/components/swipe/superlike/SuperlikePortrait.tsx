/*
 * Draws the receiver's round picture in a white ring, with a small pill of two stars and a heart
 * over its lower edge. It depends only on the thumbnail of the user object.
 */
import { StyleSheet, View } from 'react-native';
import { IconSwipeLike, IconSwipeSuperLike } from '@/components/icons/Icons';
import { RegisterIconAvatar } from '@/components/icons/RegisterIcons';
import type { UserObject } from '@/components/profile/record/UserModels';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { VVStyle } from '@/components/user-interface/VVStyle';

/**
 * One element placed twice, which React allows because elements are immutable descriptions.
 */
const star = <IconSwipeSuperLike size={VVStyle.responsiveSize(20)} />;

/** The member who gets the super like, with the hearts and stars that it is. */
export function SuperlikePortrait({ userObject }: { userObject: UserObject }) {
  // The avatar icon is drawn in any case and the photo is laid over it, so an empty thumbnail
  // leaves the icon in view.
  return (
    <View>
      <View style={styles.ring}>
        <View style={styles.picture}>
          <RegisterIconAvatar size={VVStyle.responsiveSize(32)} color={Colors.LightIconGrey} />
          {userObject.Thumbnail !== '' && (
            <Photo source={userObject.Thumbnail} style={StyleSheet.absoluteFill} />
          )}
        </View>
      </View>
      <View style={styles.marks}>
        {star}
        <IconSwipeLike size={VVStyle.responsiveSize(24)} color="#069697" />
        {star}
      </View>
    </View>
  );
}

/**
 * The radii follow from the sizes. The picture is 74 wide and has a radius of 37; the ring adds 4
 * on each side, which makes 82 and 41. The pill is 24 for the heart plus 2 above and below, so 28
 * and 14. A change to one number needs the others changed with it. The negative margin pulls the
 * pill up over the ring.
 */
const styles = StyleSheet.create({
  ring: {
    alignSelf: 'center',
    padding: VVStyle.responsiveSize(4),
    borderRadius: VVStyle.responsiveSize(41),
    backgroundColor: Colors.White,
    ...VVStyle.defaultSoftShadow,
  },
  picture: {
    width: VVStyle.responsiveSize(74),
    height: VVStyle.responsiveSize(74),
    borderRadius: VVStyle.responsiveSize(37),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.GreyFill,
  },
  marks: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    marginTop: -VVStyle.responsiveSize(10),
    paddingVertical: VVStyle.responsiveSize(2),
    paddingHorizontal: VVStyle.responsiveSize(8),
    borderRadius: VVStyle.responsiveSize(14),
    backgroundColor: Colors.White,
  },
});
