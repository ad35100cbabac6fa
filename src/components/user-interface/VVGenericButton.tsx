/*
 * Draws a titled button in one of several looks on top of VVButton, which handles the press. The
 * look picks the colours from a table; equal ends make a plain bar, different ones a gradient from
 * left to right. The title's style depends on the width measured at layout, and a spinner takes
 * its place while loading.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Colors } from './Colors';
import { longTitle } from './longTitle';
import { VVButton } from './VVButton';
import { VVStyle } from './VVStyle';

/** The looks of the button; the calling screen decides whether a grey one still acts. */
export enum EVVGenericButtonStyle {
  default = 'default',
  transparent = 'transparent',
  primary = 'primary',
  disabled = 'disabled',
  destructive = 'destructive',
  loading = 'loading',
  boost = 'boost',
  superlike = 'superlike',
}

/**
 * The two ends of the fill and the colour of the title; `from` equal to `to` means a flat fill.
 */
type Look = { from: string; to: string; title: string };
const plain = (fill: string, title: string): Look => ({ from: fill, to: fill, title });

/**
 * The Record type demands an entry for each look, so a new enum value doesn't compile until it has
 * its colours here.
 */
const looks: Record<EVVGenericButtonStyle, Look> = {
  default: plain('#F5F7FA', '#333333'),
  transparent: plain('rgba(0,0,0,0)', '#333333'),
  primary: plain(Colors.BrandColor, Colors.White),
  disabled: plain('#F5F7FA', '#999999'),
  destructive: plain(Colors.White, Colors.BrandPink),
  loading: plain('#F5F7FA', Colors.VVText3),
  boost: { from: '#7A5AFF', to: '#A67CFF', title: Colors.White },
  superlike: { from: Colors.SuperLikeFill, to: '#00666E', title: Colors.White },
};

type Props = {
  title: string;
  onPress?: () => void;
  style?: EVVGenericButtonStyle;
  testID?: string;
};

/**
 * Given on purpose as the default: without it VVButton would log 'missing action' on each press.
 */
const nothing = () => {};
const padding = VVStyle.responsiveSize(12);
/** The width that a title usually has, until the button has been laid out. */
const usualWidth = VVStyle.deviceWidth - 2 * VVStyle.responsiveSize(16) - 2 * padding;

/** The full-width button with a title. Every press calls `onPress`, whatever the look. */
export function VVGenericButton({
  title,
  onPress = nothing,
  style = EVVGenericButtonStyle.default,
  testID,
}: Props) {
  // The first render has no measurement yet, so it assumes the usual width: in a window 400 wide,
  // 400 - 2 * 16 - 2 * 12 = 344. The text fills its bar, so its measured width doesn't depend on
  // the style chosen from it.
  const [width, setWidth] = useState(usualWidth);
  const look = looks[style];
  const isLoading = style === EVVGenericButtonStyle.loading;
  const content = isLoading ? (
    <ActivityIndicator color={look.title} />
  ) : (
    <Text
      style={[styles.title, { color: look.title }, longTitle(title, width)]}
      numberOfLines={2}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {title}
    </Text>
  );
  // The label keeps the button's name for screen readers while the spinner replaces the text.
  return (
    <VVButton
      onPress={onPress}
      style={styles.box}
      testID={testID}
      accessibilityLabel={title}
      aria-busy={isLoading}
    >
      {look.from === look.to ? (
        <View style={[styles.box, styles.bar, { backgroundColor: look.from }]}>{content}</View>
      ) : (
        <LinearGradient
          colors={[look.from, look.to]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[styles.box, styles.bar]}
        >
          {content}
        </LinearGradient>
      )}
    </VVButton>
  );
}

/**
 * `box` shapes both the pressable and the bar inside it, so touch area and drawing share their
 * size; change them together.
 */
const styles = StyleSheet.create({
  box: {
    flexGrow: 0,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(16),
    height: VVStyle.responsiveSize(44),
    borderRadius: VVStyle.responsiveSize(8),
  },
  bar: {
    paddingHorizontal: padding,
  },
  title: {
    flexGrow: 0,
    width: '100%',
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(20),
    ...VVStyle.fontSetter('600', 'Montserrat'),
  },
});
