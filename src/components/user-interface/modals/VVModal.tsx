/*
 * Draws a sheet over a blurred backdrop, placed by `isOpen` alone. It stays mounted in both
 * states: an outer transition fades the whole layer while an inner one slides the sheet by the
 * height of the screen. A tap on the backdrop calls `onClose`, and nothing moves until the owner
 * changes `isOpen`. While closed, the layer takes no touches and counts as covered.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { isIOS } from '@/platform/platform';
import { TransitionView } from '@/platform/screen/TransitionView';
import { useSafeArea } from '@/store/useSafeArea';
import { Colors } from '../Colors';
import { VVStyle } from '../VVStyle';
import { BlurredView } from './BlurredView';
import { CoverableLayer } from './CoverableLayer';
import { ARRIVING } from './motion';
import { TapOutsideArea } from './TapOutsideArea';

type Props = {
  children?: ReactNode;
  isOpen?: boolean;
  /** Asks the owner to close it: the sheet never closes itself. */
  onClose?: () => void;
  transparent?: boolean;
  contentContainerBackground?: string;
  /**
   * Colours the strip along the bottom edge, as high as the safe area's inset. The strip lies
   * outside the sliding part, so it fades with the layer but doesn't move with the sheet.
   */
  contentContainerBottomBackground?: string;
  contentHorizontalPadding?: number;
  contentVerticalPadding?: number;
};

/**
 * Fade and slide share one timing; otherwise the layer could be gone before the sheet has left the
 * screen.
 */
const glide = { duration: 300, curve: ARRIVING };

/** The sheet that rises from the bottom edge and keeps clear of the keyboard. */
export function VVModal({
  children,
  isOpen = false,
  onClose = () => {},
  transparent = false,
  contentContainerBackground = Colors.White,
  contentContainerBottomBackground = Colors.White,
  contentHorizontalPadding = 24,
  contentVerticalPadding = 24,
}: Props) {
  // On iOS `bottom` is taken off the lift above the keyboard, because the padding under the
  // children already holds that space. With an inset of 34 and a keyboard 336 high, a layer that
  // fills the screen lifts its sheet by 302.
  const { top, bottom } = useSafeArea();
  // `transparent` wins over both background colours, the sheet's and the strip's; the blur stays.
  const background = (color: string) => ({ backgroundColor: transparent ? 'transparent' : color });
  const sidePadding = VVStyle.responsiveSize(contentHorizontalPadding);
  const endPadding = VVStyle.responsiveSize(contentVerticalPadding);
  // The keyboard area fills the layer in front of the backdrop, so it needs `box-none`: taps above
  // the sheet then fall through to TapOutsideArea. The bottom strip takes no touches either, as it
  // is drawn over the sheet's lower end.
  return (
    <TransitionView
      {...glide}
      pose={{ opacity: isOpen ? 1 : 0 }}
      from={{ opacity: 0 }}
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={VVModalStyles.container}
    >
      <CoverableLayer isCovered={!isOpen} style={VVModalStyles.wrapper}>
        <BlurredView blurType="dark" blurAmount={20} style={VVModalStyles.backgroundBlur}>
          <TapOutsideArea onPress={onClose} />
        </BlurredView>
        <KeyboardAvoidingView
          behavior={isIOS() ? 'padding' : 'height'}
          keyboardVerticalOffset={isIOS() ? -bottom : 41}
          pointerEvents="box-none"
          style={[VVModalStyles.keyboardArea, { paddingTop: top + VVStyle.responsiveSize(24) }]}
        >
          <TransitionView
            {...glide}
            pose={{ opacity: 1, translateY: isOpen ? 0 : VVStyle.deviceHeight }}
            from={{ opacity: 1, translateY: VVStyle.deviceHeight }}
            style={[VVModalStyles.contentHolder, background(contentContainerBackground)]}
          >
            <View
              style={[
                VVModalStyles.contentHolderWrapper,
                {
                  paddingHorizontal: sidePadding,
                  paddingTop: endPadding,
                  paddingBottom: endPadding + bottom,
                },
              ]}
            >
              {children}
            </View>
          </TransitionView>
        </KeyboardAvoidingView>
        <View
          pointerEvents="none"
          style={[
            VVModalStyles.contentHolderBottomPanel,
            { height: bottom },
            background(contentContainerBottomBackground),
          ]}
        />
      </CoverableLayer>
    </TransitionView>
  );
}

/**
 * `flexShrink` and the `maxHeight` of the inner view keep a tall sheet within the room left above
 * the keyboard; `overflow` cuts the content at the rounded corners.
 */
const VVModalStyles = StyleSheet.create({
  container: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
  },
  wrapper: {
    flex: 1,
  },
  backgroundBlur: {
    ...StyleSheet.absoluteFill,
  },
  keyboardArea: {
    flex: 1,
    width: '100%',
    justifyContent: 'flex-end',
    alignItems: 'center',
  },
  contentHolder: {
    width: '100%',
    flexGrow: 0,
    flexShrink: 1,
    alignItems: 'center',
    borderTopLeftRadius: VVStyle.responsiveSize(20),
    borderTopRightRadius: VVStyle.responsiveSize(20),
    overflow: 'hidden',
  },
  contentHolderWrapper: {
    width: '100%',
    maxHeight: '100%',
    alignItems: 'center',
  },
  contentHolderBottomPanel: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: '100%',
  },
});
