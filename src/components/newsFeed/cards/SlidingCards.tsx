/*
 * Shows a row of cards that scrolls sideways, made from the tips that suit the session and haven't
 * been closed. Closing one stores a cookie under the tip's name, and both this list and the
 * session are read from the store, so a change in either draws the row anew. Nothing is kept in
 * the component itself.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { LanguageWithParameters } from '@/localization/LanguageWithParameters';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import { CookieStore } from '@/store/cookies';
import { useStore } from '@/store/store';
import { cookieOf, tips } from './tips';

/**
 * Used both as the space between cards and in the snapping distance. The two must agree, or the
 * cards would drift further from their resting place with each swipe.
 */
const gap = VVStyle.responsiveSize(12);

/** Tips that one can swipe through; each leads to what it speaks of, or is closed for a day. */
export function SlidingCards() {
  // A card takes 85% of the window, so the next one peeks in from the side. In a window 400 wide
  // it is 340, and with a gap of 12 the row snaps every 352. The width follows the window when
  // that changes.
  const width = useWindowWidth() * 0.85;
  const session = useStore((state) => state.session);
  const cookies = useStore(({ persistedCookie }) => persistedCookie.cookies);
  // Cookies hold text, so the comparison is with the string 'true' and not with a boolean.
  const isHidden = (key: string) =>
    cookies.some((cookie) => cookie.key === cookieOf(key) && cookie.value === 'true');
  // The hint on each card counts within this filtered list: if three tips are due and one has been
  // closed, the cards say 1 and 2 out of 2.
  const shown = tips.filter(({ key, isDue }) => isDue(session) && !isHidden(key));
  // Without this an empty strip would still take up its padding above the posts.
  if (shown.length === 0) return null;
  // The cookie is given an expiry one day ahead, after which the tip may come back if it is still
  // due.
  const close = (key: string) =>
    CookieStore.set(cookieOf(key), 'true', CookieStore.generateExpireDate(1, 'day'));
  // The close button is a sibling of the card's button, not its child, so a press on it doesn't
  // open the tip as well. The icon takes no touches, and a press there reaches the card.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + gap}
      decelerationRate="fast"
      style={styles.strip}
      contentContainerStyle={styles.cards}
    >
      {shown.map(({ key, text, button, open, colors, Icon }, index) => (
        <View key={key}>
          <VVButton testID={`sliding_cards_${key}`} onPress={open} hitSlop={{}}>
            <LinearGradient
              colors={colors}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 1 }}
              style={[styles.card, { width }]}
            >
              <View pointerEvents="none" style={styles.icon}>
                <Icon size={VVStyle.responsiveSize(86)} color={Colors.White} />
              </View>
              <Text style={styles.hint}>
                {LanguageWithParameters('home_tip_hint', [index + 1, shown.length])}
              </Text>
              <Text style={styles.text}>{Language(text)}</Text>
              <View style={styles.button}>
                <Text style={[styles.buttonText, { color: colors[0] }]}>{Language(button)}</Text>
              </View>
            </LinearGradient>
          </VVButton>
          <IconButton
            testID={`sliding_cards_${key}_close_button`}
            label={Language('ui_close')}
            onPress={() => close(key)}
            style={styles.close}
          >
            <IconClose size={VVStyle.responsiveSize(16)} color={Colors.White} />
          </IconButton>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * `flexGrow: 0` keeps the scroll view as high as its cards. The icon hangs a little below the
 * card's edge and is cut off there by `overflow: 'hidden'`. `close` is placed in the corner of the
 * view around the card and comes after it, so it lies on top.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: Colors.White },
  cards: { gap, padding: VVStyle.responsiveSize(16), paddingBottom: VVStyle.responsiveSize(4) },
  card: {
    alignItems: 'flex-start',
    gap: VVStyle.responsiveSize(6),
    padding: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(16),
    overflow: 'hidden',
  },
  icon: {
    position: 'absolute',
    right: VVStyle.responsiveSize(8),
    bottom: VVStyle.responsiveSize(-6),
    opacity: 0.35,
  },
  hint: { ...textStyles.badge, color: Colors.White },
  text: {
    ...textStyles.label,
    paddingRight: VVStyle.responsiveSize(24),
    color: Colors.White,
    // On the bright end of the gradients, too.
    textShadowColor: 'rgba(0,0,0,0.3)',
    textShadowRadius: 3,
  },
  button: {
    marginTop: VVStyle.responsiveSize(4),
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingVertical: VVStyle.responsiveSize(6),
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.White,
  },
  buttonText: { ...textStyles.label },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
  },
});
