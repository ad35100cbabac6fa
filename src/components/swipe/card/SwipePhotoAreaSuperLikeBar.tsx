/*
 * Draws a coloured bar with stars and a text, followed by the message in quotes if one was sent.
 * Its minimum height and its corners come from SwipeScreenStyling, and SwipePhotoArea takes the
 * same height off the photo. The two fit together only while both use the same values.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { IconStar } from '@/components/icons/Icons';
import type { UserObject } from '@/components/profile/record/UserModels';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { SwipeScreenStyling } from '../SwipeScreenStyling';

/**
 * Takes the size before scaling and scales it here, so the calls below pass plain numbers such as
 * 16.
 */
const star = (size: number) => (
  <IconStar size={VVStyle.responsiveSize(size)} color={Colors.White} />
);

/** Tells that the member of the card has sent a super like, and what they wrote with it. */
export function SwipePhotoAreaSuperLikeBar({ user }: { user: UserObject }) {
  // SwipeCard renders the bar for whoever is shown and leaves this question to it.
  if (!user.IsSuperLike) return null;
  // Only the empty string leaves the message out; one made of blanks would still appear between
  // quotes.
  return (
    <LinearGradient
      testID="swipe_super_like_bar"
      colors={['#7DC9C9', '#069391']}
      style={styles.bar}
    >
      <View style={styles.line}>
        {star(16)}
        {star(14)}
        <Text style={styles.text}>{Language('swipe_sent_super_like')}</Text>
        {star(14)}
        {star(16)}
      </View>
      {user.SuperLikeMessage !== '' && (
        <Text testID="swipe_super_like_bar_message_text" style={styles.message}>
          {`"${user.SuperLikeMessage}"`}
        </Text>
      )}
    </LinearGradient>
  );
}

/** Readable also where the bar is light. */
const shaded = {
  color: Colors.White,
  textShadowColor: 'rgba(0,70,70,0.6)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 4,
};

/**
 * A minimum and not a fixed height, so a long message makes the bar grow instead of being cut. The
 * photo gives up only the minimum, and a taller bar pushes the profile sections down. The shaded
 * styles are spread after the text styles, so their white wins over any colour set there.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: SwipeScreenStyling.SUPERLIKE_BAR_HEIGHT,
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(4),
    paddingVertical: VVStyle.responsiveSize(10),
    paddingHorizontal: VVStyle.responsiveSize(8),
    borderBottomLeftRadius: SwipeScreenStyling.CORNER,
    borderBottomRightRadius: SwipeScreenStyling.CORNER,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(4),
  },
  text: { ...textStyles.label, ...shaded, flexShrink: 1, textAlign: 'center' },
  message: {
    ...textStyles.small,
    ...shaded,
    paddingHorizontal: VVStyle.responsiveSize(8),
    textAlign: 'center',
    fontStyle: 'italic',
  },
});
