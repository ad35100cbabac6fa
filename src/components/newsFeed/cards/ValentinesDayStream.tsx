/*
 * Draws a banner that unfolds on a press and tells of a stream in one of four stages.
 * `useCountdown` supplies the stage and the figures, and the stage picks the picture, the text and
 * the button's title. Stage 1 shows a date, 2 and 3 show running figures, and 4 says that it is
 * over. Whether it is unfolded is kept here, but closing the banner is left to the parent through
 * `closePopup`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconClose, IconDownArrow } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { openLink } from '@/platform/device/links';
import { settings } from '@/platform/settings';
import { CalendarPicture } from '../pictures/CalendarPicture';
import { CountdownPicture } from '../pictures/CountdownPicture';
import { LivePicture } from '../pictures/LivePicture';
import { StarsPicture } from '../pictures/StarsPicture';
import { CountdownFigures } from './CountdownFigures';
import { calculateCountdown } from './calculateCountdown';

/** Keeps words on one line. */
const together = (words: string) => words.replaceAll(' ', '\u00a0');
/**
 * Keyed by stage. Stage 4 has no entry, so it must be ruled out before looking one up.
 */
const pictures = { 1: CalendarPicture, 2: CountdownPicture, 3: LivePicture };

/** The countdown, counting while it has something to count. */
function useCountdown() {
  // The function itself is passed, not its result, so React calls it for the first render only.
  const [countdown, setCountdown] = useState(calculateCountdown);
  // Only stages 2 and 3 tick. When a tick yields stage 4 this turns false, and the effect's
  // cleanup stops the timer.
  const isCounting = countdown.stage === 2 || countdown.stage === 3;
  useEffect(() => {
    if (!isCounting) return;
    // Each tick calculates the countdown anew instead of taking a second off the last one, so a
    // late tick doesn't leave a lasting error.
    const timer = setInterval(() => setCountdown(calculateCountdown()), 1000);
    // The effect depends on the boolean and not on the countdown, so one timer runs through both
    // stages rather than being replaced every second. Unmounting clears it as well.
    return () => clearInterval(timer);
  }, [isCounting]);
  return countdown;
}

/** Announces the live stream; opened, it tells when and where. */
export function ValentinesDayStream({ closePopup }: { closePopup: () => void }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const countdown = useCountdown();
  const { stage } = countdown;
  // Shared by the head and the arrow at the bottom of the details, so either can fold the banner
  // up again.
  const toggle = () => setIsExpanded(!isExpanded);
  // Undefined stands for a stream that is over. The details test for it to choose between the
  // closing words and the invitation with its picture.
  const Picture = stage === 4 ? undefined : pictures[stage];
  // The stars come first in the head so that the text is drawn over them. Stage 3 changes the
  // button's title, but the link is the same in all stages, and a link that fails to open is
  // ignored. The closing cross stands outside the head, so pressing it doesn't fold or unfold the
  // banner.
  return (
    <View style={styles.banner}>
      <VVButton onPress={toggle} aria-expanded={isExpanded} style={styles.head} hitSlop={{}}>
        <View style={StyleSheet.absoluteFill}>
          <StarsPicture />
        </View>
        <Text style={styles.headText}>
          <Text style={styles.strong}>{together(Language('home_stream_title'))}</Text>
          {Language('home_stream_about')}
          <Text style={styles.strong}>{together(Language('home_stream_day'))}</Text>
        </Text>
        <Text style={styles.headText}>{Language('home_stream_invitation')}</Text>
        {!isExpanded && <IconDownArrow size={VVStyle.responsiveSize(16)} color={Colors.White} />}
      </VVButton>
      {isExpanded && (
        <View style={styles.details}>
          {!Picture && <Text style={styles.text}>{Language('home_stream_over')}</Text>}
          {Picture && (
            <>
              <Text style={styles.invitation}>{Language('home_stream_follow_us')}</Text>
              <Text style={styles.text}>{Language('home_stream_signs')}</Text>
              <View style={styles.time}>
                <Picture />
                {stage === 1 ? (
                  <View>
                    <Text style={styles.text}>{Language('home_stream_date')}</Text>
                    <Text style={styles.text}>21:00</Text>
                  </View>
                ) : (
                  <CountdownFigures countdown={countdown} />
                )}
              </View>
            </>
          )}
          <VVGenericButton
            title={Language(stage === 3 ? 'home_stream_watch' : 'home_stream_follow')}
            style={EVVGenericButtonStyle.primary}
            onPress={() => void openLink(settings.instagramPage).catch(() => {})}
          />
          <VVButton onPress={toggle} accessibilityLabel={Language('ui_close')} style={styles.less}>
            <IconDownArrow size={VVStyle.responsiveSize(16)} color={Colors.VVText3} />
          </VVButton>
        </View>
      )}
      <IconButton onPress={closePopup} label={Language('ui_close')} style={styles.close}>
        <IconClose size={VVStyle.responsiveSize(14)} color={Colors.White} />
      </IconButton>
    </View>
  );
}

/**
 * The head's least height follows the device: 124 on a screen 400 wide. It can still grow with
 * longer text, and its wide side padding leaves the corner free for the cross. `less` turns the
 * down arrow by half a circle, so it points up where it folds the details away. The banner's
 * `overflow: 'hidden'` cuts the stars to its round corners.
 */
const styles = StyleSheet.create({
  banner: {
    margin: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(16),
    overflow: 'hidden',
    backgroundColor: Colors.GreyFill,
  },
  head: {
    // The picture's shape.
    minHeight: VVStyle.deviceWidth * 0.31,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(4),
    paddingHorizontal: VVStyle.responsiveSize(40),
    paddingVertical: VVStyle.responsiveSize(12),
  },
  headText: { ...textStyles.small, textAlign: 'center', color: Colors.White },
  strong: { ...VVStyle.fontWeights.fontSemiBold },
  details: {
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(16),
    paddingBottom: VVStyle.responsiveSize(4),
  },
  invitation: { ...textStyles.label, textAlign: 'center', color: Colors.BrandBackgroundColor },
  text: { ...textStyles.small, textAlign: 'center' },
  time: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(12) },
  less: {
    alignItems: 'center',
    padding: VVStyle.responsiveSize(8),
    transform: [{ rotate: '180deg' }],
  },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
  },
});
