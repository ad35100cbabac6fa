/*
 * Reads the member's name, age, picture, id and fill percentage from the store and draws them as a
 * centred block. Picture, ring and percentage badge are stacked inside one button that opens the
 * profile editor, and a second button below leads to the same place while the profile is less than
 * 99 per cent filled. The one fill figure drives the ring, the badge, the spoken label and that
 * second button, so they can't disagree.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconActivity, IconAdd, IconCamera } from '@/components/icons/Icons';
import { ageText } from '@/components/user-interface/ageText';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { ProgressCircle } from '@/components/user-interface/ProgressCircle';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { NavigateToProfileEdit } from '@/navigation/NavigationFunctions';
import {
  GetUserAge,
  GetUserId,
  GetUserName,
  GetUserProfileFillPercentage,
  GetUserProfilePicture,
} from '@/store/session';
import { useStore } from '@/store/store';

/**
 * Shared by the button, the grey track and the progress circle, which have to be the same size to
 * lie on each other. It is worked out once, when the module loads.
 */
const ringSize = VVStyle.responsiveSize(120);
/**
 * Not scaled, unlike the size. The track and the progress circle both use it, so the coloured arc
 * is as wide as the grey line under it.
 */
const ringThickness = 4;

/** Who the member is, in the ring that shows how far their profile is filled. */
export function AccountMenuAvatar() {
  // The id is read with the same hook further down, inside the JSX. That works because the place
  // is reached on each render; moved into a conditional part, such as the one for fill below 99,
  // it would break React's order of hooks.
  const name = useStore(GetUserName);
  const age = useStore(GetUserAge);
  const picture = useStore(GetUserProfilePicture);
  // A negative figure is raised to 0, so -1 gives an empty ring and the text %0. Only the lower
  // end is limited here.
  const fill = Math.max(0, useStore(GetUserProfileFillPercentage));
  // The flag is a number, and only exactly 1 shows the camera badge; 0 or a missing value doesn't.
  const invitesToAddPhoto = useStore(
    ({ session }) => session.user_state.show_add_picture_bar_on_left_menu === 1,
  );
  // The order inside the first button is the order of painting: the track comes first so that the
  // arc covers it, and the percentage and camera badges come after the photo so that it can't hide
  // them. The camera badge is a plain view, so a press on it is a press on the whole button. With
  // a fill of 45 the ring gets 0.45, the badge reads %45 and the second button is there; at 99
  // that button is gone although the ring isn't quite closed.
  return (
    <View style={styles.block}>
      <VVButton
        testID="account_menu_avatar"
        accessibilityLabel={`${Language('edit_profile')}, %${fill}`}
        onPress={NavigateToProfileEdit}
        style={styles.ring}
      >
        <View style={styles.track} />
        <ProgressCircle
          size={ringSize}
          thickness={ringThickness}
          progress={fill / 100}
          color={Colors.BrandColor}
        />
        <Photo source={picture} style={styles.picture} transition={200} />
        <View style={styles.percent}>
          <Text style={styles.percentText}>{`%${fill}`}</Text>
        </View>
        {invitesToAddPhoto && (
          <View testID="account_menu_add_photo" style={styles.addPhoto}>
            <IconCamera size={VVStyle.responsiveSize(18)} color={Colors.BrandColor} />
            <View style={styles.plus}>
              <IconAdd size={VVStyle.responsiveSize(10)} color={Colors.BrandColor} />
            </View>
          </View>
        )}
      </VVButton>
      <Text role="heading" numberOfLines={2} style={styles.name}>
        {name}
        <Text style={styles.age}>{ageText(age)}</Text>
      </Text>
      {fill < 99 && (
        <VVButton
          testID="account_menu_complete_profile"
          onPress={NavigateToProfileEdit}
          style={styles.complete}
        >
          <Text style={styles.completeText}>{Language('account_menu_complete_profile')}</Text>
          <IconActivity status="online" size={VVStyle.responsiveSize(12)} />
        </VVButton>
      )}
      <Text style={styles.memberId}>
        {`${Language('acc_user_id')}: `}
        <Text style={styles.memberIdNumber}>{useStore(GetUserId)}</Text>
      </Text>
    </View>
  );
}

/**
 * The track and the picture are taken out of the flow without offsets, so it is the ring's
 * centring that places them. Before scaling, a picture of 100 in a ring of 120 leaves 10 on each
 * side, of which the line takes 4. The percentage badge hangs 9 below the ring, and the name's top
 * margin of 18 keeps the text clear of it. Changing one of these sizes means checking the others.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center' },
  ring: { width: ringSize, height: ringSize, alignItems: 'center', justifyContent: 'center' },
  track: {
    position: 'absolute',
    width: ringSize,
    height: ringSize,
    borderRadius: ringSize / 2,
    borderWidth: ringThickness,
    borderColor: '#F0F2F5',
  },
  picture: {
    position: 'absolute',
    width: VVStyle.responsiveSize(100),
    height: VVStyle.responsiveSize(100),
    borderRadius: VVStyle.responsiveSize(50),
    backgroundColor: Colors.GreyFill,
  },
  percent: {
    position: 'absolute',
    bottom: VVStyle.responsiveSize(-9),
    minWidth: VVStyle.responsiveSize(48),
    alignItems: 'center',
    paddingHorizontal: VVStyle.responsiveSize(8),
    borderRadius: VVStyle.responsiveSize(12),
    borderWidth: 2,
    borderColor: Colors.White,
    backgroundColor: Colors.BrandColor,
  },
  percentText: {
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.White,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  addPhoto: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: VVStyle.responsiveSize(34),
    height: VVStyle.responsiveSize(34),
    borderRadius: VVStyle.responsiveSize(17),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    ...VVStyle.defaultSoftShadow,
  },
  plus: { position: 'absolute', top: VVStyle.responsiveSize(5), right: VVStyle.responsiveSize(4) },
  name: {
    marginTop: VVStyle.responsiveSize(18),
    fontSize: VVStyle.responsiveSize(20),
    lineHeight: VVStyle.responsiveSize(28),
    color: Colors.VVText1,
    textAlign: 'center',
    ...VVStyle.fontWeights.fontSemiBold,
  },
  age: VVStyle.fontWeights.fontRegular,
  complete: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    height: VVStyle.responsiveSize(32),
    marginTop: VVStyle.responsiveSize(8),
    paddingHorizontal: VVStyle.responsiveSize(14),
    borderRadius: VVStyle.responsiveSize(16),
    backgroundColor: Colors.GreyFill,
  },
  completeText: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontMedium,
  },
  memberId: {
    marginTop: VVStyle.responsiveSize(8),
    fontSize: VVStyle.responsiveSize(12),
    lineHeight: VVStyle.responsiveSize(18),
    color: Colors.VVText2,
    textAlign: 'center',
    ...VVStyle.fontWeights.fontRegular,
  },
  memberIdNumber: VVStyle.fontWeights.fontSemiBold,
});
