import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, Text, View } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import { Language } from '@/localization/Language';
import { useStore } from '@/store/store';
import { Colors } from '../Colors';
import { BlurredView } from '../modals/BlurredView';
import { TapOutsideArea } from '../modals/TapOutsideArea';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';

type Props = {
  title?: string;
  onClose: () => void;
  /** Reaches up as far as it may, rather than being as high as its content. */
  isTall?: boolean;
  children: ReactNode;
};

const freeAbove = 24;

/** The white sheet of the select modals: stands on the bottom edge or on the keyboard. */
export function SelectSheet({ title = '', onClose, isTall = false, children }: Props) {
  const insets = useStore((state) => state.temporaryAppState.safeAreaInsets);
  return (
    <View style={styles.screen}>
      <BlurredView blurType="dark" blurAmount={5} style={StyleSheet.absoluteFill} />
      <TapOutsideArea onPress={onClose} testID="global_modal_select_close_Area" />
      <KeyboardAvoidingView
        behavior="padding"
        style={[styles.place, { paddingTop: insets.top + freeAbove }]}
      >
        <View style={[styles.sheet, isTall && styles.tall, { paddingBottom: insets.bottom }]}>
          <View style={styles.head}>
            <Text style={styles.title} numberOfLines={2} accessibilityRole="header">
              {title}
            </Text>
            <VVButton
              onPress={onClose}
              style={styles.close}
              testID="global_modal_select_close_button"
              accessibilityLabel={Language('ui_close')}
            >
              <IconClose color={Colors.VVText4} />
            </VVButton>
          </View>
          {children}
        </View>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    width: '100%',
    height: '100%',
  },
  place: {
    flex: 1,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  sheet: {
    width: '100%',
    flexShrink: 1,
    borderTopLeftRadius: VVStyle.responsiveSize(20),
    borderTopRightRadius: VVStyle.responsiveSize(20),
    backgroundColor: Colors.White,
  },
  tall: {
    flexGrow: 1,
  },
  head: {
    minHeight: VVStyle.responsiveSize(64),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingLeft: VVStyle.responsiveSize(24),
    paddingRight: VVStyle.responsiveSize(14),
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
  },
  title: {
    flex: 1,
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  close: {
    width: VVStyle.responsiveSize(44),
    height: VVStyle.responsiveSize(44),
    justifyContent: 'center',
    alignItems: 'center',
  },
});
