/*
 * Draws a text input with its placeholder as a separate label, moved by a single animated value: 0
 * is resting inside the field, 1 is raised. Focus raises it, and blur lowers it only if the field
 * is empty. A text that arrives from outside moves it through an effect, which keeps still while
 * the field has the focus.
 */
import { type Ref, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { isBrowser } from '@/platform/platform';
import { Colors } from '../Colors';
import { VVStyle } from '../VVStyle';
import { useCaretHidden } from './useCaretHidden';

/**
 * The component sets these three itself, so the type keeps callers from passing them.
 */
type Props = Omit<TextInputProps, 'style' | 'onFocus' | 'onBlur'> & { ref?: Ref<TextInput> };

/** An input whose placeholder rises to its border while the field has the focus or holds text. */
export function VVTextInputWithAnimatedLabel({ placeholder, onChangeText, ...rest }: Props) {
  // Follows the text of a field that gets no value from its screen.
  const [typed, setTyped] = useState(rest.defaultValue ?? '');
  // A given value wins over the typed text, also when it is empty, because ?? passes over only
  // null and undefined.
  const hasText = (rest.value ?? typed) !== '';
  // A ref, since the effect merely reads it and a change needs no new render.
  const hasFocus = useRef(false);
  // Starts where the label belongs, so a field that is filled from the start shows it raised
  // without a movement.
  const [labelAnimationStatus] = useState(() => new Animated.Value(hasText ? 1 : 0));
  const caretHidden = useCaretHidden();

  const changeAnimationStatus = (target: 0 | 1) =>
    Animated.timing(labelAnimationStatus, {
      toValue: target,
      duration: 300,
      easing: Easing.ease,
      useNativeDriver: !isBrowser(),
    }).start();

  // A text that the screen sets or clears moves the label as typing would.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the text moves it here
  useEffect(() => {
    // Deleting the last letter while typing must not drop the label; the blur handler does that
    // later.
    if (!hasFocus.current) changeAnimationStatus(hasText ? 1 : 0);
  }, [hasText]);

  // Halfway through, at 0.5, a label resting at 16 units stands at 8 and has a scale of 0.9.
  const between = (resting: number, raised: number) =>
    labelAnimationStatus.interpolate({ inputRange: [0, 1], outputRange: [resting, raised] });

  // The placeholder names the input for screen readers unless the caller passes another
  // accessibilityLabel, so the drawn label is hidden from them. The input's own placeholder is
  // blanked after the spread, or the text would appear twice.
  return (
    <View style={styles.box}>
      <Animated.Text
        numberOfLines={1}
        aria-hidden
        style={[
          styles.label,
          {
            transform: [
              { translateY: between(VVStyle.responsiveSize(16), 0) },
              { translateX: VVStyle.responsiveSize(16) },
              { scale: between(1, 0.8) },
            ],
          },
        ]}
      >
        {placeholder}
      </Animated.Text>
      <TextInput
        accessibilityLabel={placeholder}
        {...rest}
        placeholder=""
        style={styles.input}
        caretHidden={caretHidden}
        onFocus={() => {
          hasFocus.current = true;
          changeAnimationStatus(1);
        }}
        onBlur={() => {
          hasFocus.current = false;
          if (!hasText) changeAnimationStatus(0);
        }}
        onChangeText={(text) => {
          setTyped(text);
          onChangeText?.(text);
        }}
      />
    </View>
  );
}

/**
 * The box's 60 units less its borders leave about 58 for the input, whose upper padding of 22
 * keeps the text below the raised label. The label's shift of 16 matches the input's side padding.
 */
const styles = StyleSheet.create({
  box: {
    width: '100%',
    height: VVStyle.responsiveSize(60),
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: '#E1E2E5',
    borderRadius: VVStyle.responsiveSize(4),
    pointerEvents: 'box-none',
  },
  label: {
    // A long label keeps its place too when it shrinks.
    transformOrigin: 'left',
    position: 'absolute',
    top: 0,
    left: 0,
    maxWidth: '90%',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.VVText2,
    pointerEvents: 'none',
    ...VVStyle.fontWeights.fontRegular,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: VVStyle.responsiveSize(58),
    paddingTop: VVStyle.responsiveSize(22),
    paddingHorizontal: VVStyle.responsiveSize(16),
    fontSize: VVStyle.responsiveSize(14),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontMedium,
  },
});
