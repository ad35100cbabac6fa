/*
 * Draws a full-width button in one of two looks, chosen by whether a colour is given: filled with
 * a white title, or outlined with a dark one. The title and the optional icon share a centred row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { entryLook } from './entryLook';

type Props = {
  /**
   * Also the accessibility label, so a screen reader gets the whole title.
   */
  title: string;
  onPress: () => void;
  /** Without one the button is outlined. */
  color?: string;
  /**
   * Stands before the title.
   */
  icon?: ReactNode;
  /** Its request is running: it waits, and takes no press. */
  isBusy?: boolean;
  testID?: string;
};

/** The large button of the pages before the login. */
export function EntryButton({ title, onPress, color, icon, isBusy = false, testID }: Props) {
  // Later styles win, so the busy look is laid over either background. isBusy goes no further than
  // aria-busy and that style; onPress is handed on unchanged.
  return (
    <VVButton
      onPress={onPress}
      testID={testID}
      accessibilityLabel={title}
      aria-busy={isBusy}
      style={[
        styles.button,
        color === undefined ? styles.outlined : { backgroundColor: color },
        isBusy && entryLook.busy,
      ]}
    >
      {icon}
      <Text
        style={[styles.title, color === undefined && styles.outlinedTitle]}
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.8}
      >
        {title}
      </Text>
    </VVButton>
  );
}

/**
 * flexShrink lets a long title give way beside the icon. It may take two lines and shrink to 0.8
 * of its size, 16 to 12.8 before scaling. minHeight rather than height leaves room to grow.
 */
const styles = StyleSheet.create({
  button: {
    width: '100%',
    minHeight: entryLook.height,
    paddingHorizontal: VVStyle.responsiveSize(8),
    borderRadius: entryLook.radius,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(10),
  },
  outlined: { borderWidth: 1, borderColor: Colors.BorderBlackColor, backgroundColor: '#FAFAFB' },
  title: {
    flexShrink: 1,
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(22),
    color: Colors.White,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  outlinedTitle: { color: Colors.VVText1 },
});
