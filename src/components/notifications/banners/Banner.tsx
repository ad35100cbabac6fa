/*
 * Renders the banner it is given and turns touches into calls to its owner, which decides what is
 * shown. One shared value, the offset, carries the position: the effect animates it when the
 * banner comes or goes, and the drag sets it directly. A drag ends in one of three ways, by the
 * finger's height: put away, opened, or slid back. The banner stays mounted while hidden, out of
 * reach of touches and screen readers.
 */
import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { IconApp } from '@/components/icons/appLogo';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { openFromOutside } from '@/navigation/fromOutside';
import { ForceCloseSideMenu } from '@/navigation/NavigationFunctions';
import { useWindowWidth } from '@/platform/screen/useWindowWidth';
import { useSafeArea } from '@/store/useSafeArea';
import { type ShownBanner, SLIDE_DURATION } from './bannerQueue';

type Props = {
  shown: ShownBanner;
  /** A finger drags the banner, or has let go of it. */
  onHold: (isHeld: boolean) => void;
  onHide: () => void;
};

/** How far above the window's upper edge the banner waits. */
const hiddenAbove = 100;
/** Where a finger lets go: above the first it puts the banner away, below the second it opens it. */
const putAway = 20;
/**
 * A finger let go at 12 puts the banner away, at 180 it opens it, and at 80 the banner slides back
 * to its place.
 */
const pulledOpen = 150;
/**
 * The duration is the queue's own constant, so the queue and the animation count on the same time.
 */
const slide = { duration: SLIDE_DURATION, easing: Easing.elastic(1) };

/** A small notice that slides down over the screen. Pulled down or pressed it opens, pushed up it goes. */
export function Banner({ shown, onHold, onHide }: Props) {
  const { banner, isShown } = shown;
  const { top } = useSafeArea();
  const width = useWindowWidth();
  const offset = useSharedValue(0);
  // The offset is counted from the hidden position at -100. With a safe area of 47 the place is
  // 147, which puts the banner's area at 47, just below the inset.
  const place = isShown ? hiddenAbove + top : 0;
  useEffect(() => {
    offset.set(withTiming(place, slide));
  }, [offset, place]);

  // Hides the banner before the navigation starts, so it doesn't linger over the page that opens.
  const open = () => {
    onHide();
    openFromOutside(banner.clickPath);
    ForceCloseSideMenu();
  };
  // In browsers a press follows every drag.
  const isDragged = useRef(false);
  // The gesture is built once and would otherwise keep the first render's callbacks and place. It
  // reads them through this ref, which every render refreshes.
  const latest = useRef({ open, onHold, onHide, place });
  latest.current = { open, onHold, onHide, place };
  // The callbacks touch refs and call React code, so they must run on the JS thread. While
  // dragging, adding hiddenAbove to the finger's height cancels the negative top, so the area's
  // upper edge follows the finger.
  const drag = useMemo(
    () =>
      Gesture.Pan()
        .runOnJS(true)
        .minDistance(4)
        .onStart(() => {
          // Movement under 4 points doesn't start the drag, so an ordinary press leaves this flag
          // alone.
          isDragged.current = true;
          latest.current.onHold(true);
        })
        .onUpdate(({ absoluteY }) => offset.set(absoluteY + hiddenAbove))
        .onEnd(({ absoluteY }) => {
          if (absoluteY < putAway) latest.current.onHide();
          else if (absoluteY > pulledOpen) latest.current.open();
          else offset.set(withTiming(latest.current.place, slide));
        })
        .onFinalize(() => {
          // Finalizing also follows a cancelled or failed gesture, so a hold can't be left behind.
          // It may therefore report a release that no hold came before.
          latest.current.onHold(false);
          // The press that follows a drag arrives after this point; the delay keeps the flag up
          // long enough to ignore it.
          setTimeout(() => {
            isDragged.current = false;
          }, 100);
        }),
    [offset],
  );
  const pose = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));

  // The layer covers the screen but takes no touches itself, so what lies beneath stays usable.
  return (
    <GestureHandlerRootView style={styles.layer}>
      <GestureDetector gesture={drag}>
        <Animated.View
          testID="in_app_notification"
          aria-hidden={!isShown}
          aria-live="polite"
          style={[styles.area, { width: width - 100 }, pose, !isShown && styles.untouchable]}
        >
          <VVButton
            testID="in_app_notification_button"
            accessibilityLabel={`${banner.textTop}, ${banner.textBottom}`}
            onPress={() => {
              if (!isDragged.current) open();
            }}
            style={styles.pill}
          >
            <View style={styles.ring}>
              {banner.image === '' ? (
                <IconApp />
              ) : (
                <Photo source={banner.image} draggable={false} style={styles.picture} />
              )}
            </View>
            <View style={styles.texts}>
              <Text numberOfLines={1} style={styles.title}>
                {banner.textTop}
              </Text>
              <Text numberOfLines={2} style={styles.text}>
                {banner.textBottom}
              </Text>
            </View>
          </VVButton>
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

/**
 * A left edge of 50 and a width of the window less 100 leave equal margins on both sides.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  area: { position: 'absolute', top: -hiddenAbove, left: 50, height: 60, padding: 5 },
  untouchable: { pointerEvents: 'none' },
  pill: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingRight: 20,
    borderRadius: 25,
    backgroundColor: Colors.White,
    boxShadow: '0 4px 20px rgba(40, 41, 47, 0.25)',
    userSelect: 'none',
  },
  ring: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: Colors.White,
  },
  picture: { width: 44, height: 44, borderRadius: 22, backgroundColor: Colors.GreyFill },
  texts: { flex: 1 },
  title: { ...textStyles.note, fontSize: 12, lineHeight: 16, ...VVStyle.fontWeights.fontBold },
  text: { ...textStyles.note, fontSize: 11, lineHeight: 14, color: Colors.VVText2 },
});
