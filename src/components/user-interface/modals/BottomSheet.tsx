import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import { Language } from '@/localization/Language';
import { TransitionView } from '@/platform/screen/TransitionView';
import { useSafeArea } from '@/store/useSafeArea';
import { Colors } from '../Colors';
import { IconButton } from '../IconButton';
import { textStyles } from '../textStyles';
import { VVStyle } from '../VVStyle';
import { BlurredView } from './BlurredView';
import { ARRIVING } from './motion';
import { TapOutsideArea } from './TapOutsideArea';

export type BottomSheetProps = {
  /** Without one the sheet begins with its close button alone. */
  title?: string;
  /** Stands in place of the title and the close button, and brings a close button of its own. */
  head?: ReactNode;
  /** The close button and a tap beside the sheet. */
  onClose: () => void;
  children: ReactNode;
  /** The content scrolls where it is longer than the window; lists and wheels do so by themselves. */
  isScrolling?: boolean;
  /** Reaches up as far as it may, rather than being as high as its content. */
  isTall?: boolean;
  /** Lies behind the content in place of plain white: a gradient. */
  background?: ReactNode;
  testIDs?: { outside?: string; close?: string; title?: string };
};

const freeAbove = 24;

/**
 * The white sheet for menus and editors that stands on the bottom edge, or on the keyboard. It is the body of a
 * modal: `showSheet` opens both in one go.
 */
export function BottomSheet({
  title,
  head,
  onClose,
  children,
  isScrolling = false,
  isTall = false,
  background,
  testIDs = {},
}: BottomSheetProps) {
  const { top, bottom } = useSafeArea();
  return (
    <View style={styles.screen}>
      <BlurredView blurType="dark" blurAmount={5} style={StyleSheet.absoluteFill} />
      <TapOutsideArea onPress={onClose} testID={testIDs.outside} />
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.place, { paddingTop: top + freeAbove }]}
      >
        <TransitionView
          pose={{ opacity: 1, translateY: 0 }}
          from={{ opacity: 1, translateY: VVStyle.responsiveSize(160) }}
          duration={300}
          curve={ARRIVING}
          style={[styles.sheet, isTall && styles.tall, { paddingBottom: bottom }]}
        >
          {background && <View style={styles.background}>{background}</View>}
          {head ?? (
            <View style={[styles.head, title && styles.titled]}>
              <Text role="heading" numberOfLines={2} testID={testIDs.title} style={styles.title}>
                {title}
              </Text>
              <IconButton onPress={onClose} testID={testIDs.close} label={Language('ui_close')}>
                <IconClose color={background ? Colors.White : Colors.VVText4} />
              </IconButton>
            </View>
          )}
          {isScrolling ? (
            <ScrollView
              alwaysBounceVertical={false}
              keyboardShouldPersistTaps="handled"
              style={styles.content}
            >
              {children}
            </ScrollView>
          ) : (
            children
          )}
        </TransitionView>
      </KeyboardAvoidingView>
    </View>
  );
}

const radius = VVStyle.responsiveSize(20);

const styles = StyleSheet.create({
  screen: { width: '100%', height: '100%' },
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    width: '100%',
    flexShrink: 1,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    backgroundColor: Colors.White,
  },
  tall: { flexGrow: 1 },
  background: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
  },
  head: {
    minHeight: VVStyle.responsiveSize(64),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingVertical: VVStyle.responsiveSize(10),
    paddingLeft: VVStyle.responsiveSize(24),
    paddingRight: VVStyle.responsiveSize(14),
  },
  titled: { borderBottomWidth: 1, borderBottomColor: Colors.VVStroke1 },
  title: { ...textStyles.heading, flex: 1 },
  content: { flexGrow: 0, flexShrink: 1 },
});
