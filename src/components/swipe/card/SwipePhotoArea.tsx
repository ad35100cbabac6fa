/*
 * Fills the first view of a card: the gallery at the back, and over it a layer with hints and the
 * menu button at the top, and the name, age, place and decision buttons at the bottom. Its height
 * comes from useCardHeight. For a member who sent a super like it is shortened, which leaves room
 * for the bar that SwipeCard draws right below. Decisions are passed on to the functions from the
 * props; the one thing opened from here is the three-dot menu.
 */
import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { activityOf } from '@/components/icons/activityOf';
import { IconThreeDot } from '@/components/icons/Icons';
import { hasThreeDotOptions, ProfileThreeDot } from '@/components/profile/head/ProfileThreeDot';
import { PhotoOverLocation } from '@/components/profile/photos/over/PhotoOverLocation';
import { PhotoOverProfileFillIndicators } from '@/components/profile/photos/over/PhotoOverProfileFillIndicators';
import { PhotoScrim } from '@/components/profile/photos/PhotoScrim';
import { ProfilePhotoAreaGallery } from '@/components/profile/photos/ProfilePhotoAreaGallery';
import type { UserObject } from '@/components/profile/record/UserModels';
import { ageText } from '@/components/user-interface/ageText';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { takeLostFocus } from '@/platform/screen/layerFocus';
import { SwipeScreenStyling, useCardHeight } from '../SwipeScreenStyling';
import type { CardActions, Decision } from './CardFunctions';
import { DecisionButtons } from './DecisionButtons';

type Props = {
  userObject: UserObject;
  functions: CardActions;
  isRunning: (kind: Decision) => boolean;
  /**
   * Position in the deck, counted from 0. The first card offers no undo and takes no focus, as
   * none came before it.
   */
  index?: number;
  /**
   * Handed on to the decision buttons, which are dimmed without it.
   */
  active: boolean;
};

/**
 * One object for both calls, so the check for menu options and the menu itself go by the same
 * setting.
 */
const fromSwipe = { fromSwipe: true };

/** The first view of a card: the member's photos, who it is, and the decisions. */
export function SwipePhotoArea({
  userObject: user,
  functions,
  isRunning,
  index = 0,
  active,
}: Props) {
  const height = useCardHeight();
  // The array is kept for as long as user is the same object. A change made inside that object
  // would not reach the gallery; a new object is needed.
  const pictures = useMemo(() => user.Pictures, [user]);
  // The view that can receive the focus. Its tabIndex of -1 lets code focus it without making it a
  // stop for the tab key.
  const nameAndAge = useRef<View>(null);
  // Runs after mounting, when the ref is set, and again if the index changes. The key in SwipeCard
  // mounts this component anew for another member, so the focus is looked after for each next
  // person.
  useEffect(() => {
    // The pressed button has gone with the card before: who can't see hears who is next.
    if (index > 0 && nameAndAge.current) takeLostFocus(nameAndAge.current);
  }, [index]);
  const { SUPERLIKE_BAR_HEIGHT, SUPERLIKE_BAR_HEIGHT_WITH_PADDING } = SwipeScreenStyling;
  // The overlay keeps the full height even when the area is shortened, so its lower padding has to
  // grow with the part that is cut off. With a height of 600 and a bar of 60, the area is 540 high
  // and the last 60 of the overlay are hidden; only a padding of at least 60 keeps the buttons in
  // view. Without a super like nothing is hidden, and the usual padding applies.
  const [hidden, paddingBottom] = user.IsSuperLike
    ? [SUPERLIKE_BAR_HEIGHT, SUPERLIKE_BAR_HEIGHT_WITH_PADDING]
    : [0, padding];
  // The order of the children is the order of the layers: the gallery, then the scrim that is
  // added here for a member without pictures, then the overlay. The inline paddingBottom stands
  // after the style sheet's entry and so replaces the lower side of its padding.
  return (
    <View style={[styles.area, user.IsSuperLike && styles.aboveBar, { height: height - hidden }]}>
      <ProfilePhotoAreaGallery pictures={pictures} isFirstPictureLoaded hasNoPadding hasName />
      {pictures.length === 0 && <PhotoScrim hasName />}
      <View style={[styles.overlay, { height, paddingBottom }]}>
        <View style={styles.top}>
          <View style={styles.untouched}>
            <PhotoOverProfileFillIndicators
              instagram={user.InstagramPhotos.length > 0}
              about={Boolean(user.AboutDetails.aboutyourself.value)}
            />
          </View>
          {hasThreeDotOptions(user, fromSwipe) && (
            <VVButton
              testID="profile_three_dot_button"
              accessibilityLabel={Language('more_options')}
              onPress={() => ProfileThreeDot(user, undefined, fromSwipe)}
              style={styles.threeDots}
            >
              <IconThreeDot size={VVStyle.responsiveSize(20)} color={Colors.White} />
            </VVButton>
          )}
        </View>
        <View style={styles.bottom}>
          <View style={styles.who}>
            <View
              ref={nameAndAge}
              tabIndex={-1}
              testID="profile_photo_over_name_and_age"
              accessible
              role="heading"
              style={styles.nameAndAge}
            >
              <Text numberOfLines={1} style={[styles.name, styles.shortened]}>
                {user.Name}
              </Text>
              <Text style={[styles.name, styles.age]}>{ageText(user.Age)}</Text>
            </View>
            {activityOf(user.OnlineStatus) && <View testID="swipe_online_dot" style={styles.dot} />}
          </View>
          <PhotoOverLocation locationText={user.LocationText} />
          <DecisionButtons
            functions={functions}
            isRunning={isRunning}
            canUndo={index !== 0}
            isActive={active}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * Also the lower padding of a card without a super like. The component above reads it only at
 * render, when the module has been run to its end.
 */
const padding = VVStyle.responsiveSize(16);

/**
 * The area cuts off what reaches beyond it, both at the round corners and below, where the overlay
 * is taller than a shortened area. Above a bar the lower corners are square, since the bar brings
 * its own round ones. Containers with box-none ignore touches but leave their children pressable,
 * while none switches off the children too; so a touch beside the buttons can reach the gallery.
 * The age style comes after the name style in its list, so its regular weight wins.
 */
const styles = StyleSheet.create({
  area: { overflow: 'hidden', borderRadius: SwipeScreenStyling.CORNER },
  aboveBar: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  overlay: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    justifyContent: 'space-between',
    padding,
    pointerEvents: 'box-none',
  },
  top: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  untouched: { pointerEvents: 'none' },
  threeDots: {
    width: VVStyle.responsiveSize(30),
    height: VVStyle.responsiveSize(30),
    borderRadius: VVStyle.responsiveSize(15),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
  bottom: {
    gap: VVStyle.responsiveSize(12),
    // The gallery's bullets stand below.
    marginBottom: VVStyle.responsiveSize(26),
    pointerEvents: 'box-none',
  },
  who: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(8),
    pointerEvents: 'none',
  },
  // Of a long name the end is left out, never the age.
  nameAndAge: { flexShrink: 1, flexDirection: 'row' },
  shortened: { flexShrink: 1 },
  name: {
    fontSize: VVStyle.responsiveSize(28),
    lineHeight: VVStyle.responsiveSize(36),
    color: Colors.White,
    textShadowColor: 'rgba(0,0,0,0.35)',
    textShadowRadius: 6,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  age: { flexShrink: 0, ...VVStyle.fontWeights.fontRegular },
  dot: {
    width: VVStyle.responsiveSize(14),
    height: VVStyle.responsiveSize(14),
    borderRadius: VVStyle.responsiveSize(7),
    borderWidth: 2,
    borderColor: Colors.White,
    backgroundColor: Colors.OnlineStatus,
  },
});
