/*
 * Shows a one-time code as a row of boxes, while a single invisible text field lies over them and
 * takes the typing. The text belongs to the caller: it comes in as `currentValue`, and changes go
 * out through the handlers in `textInputProps`, so the state held here is only whether the field
 * has focus. Below the row stands a countdown to `expiresAt`, joined by a button for a new code
 * once no time is left.
 */
import { useState } from 'react';
import { StyleSheet, Text, type TextInputProps, View } from 'react-native';
import { Language } from '@/localization/Language';
import { Colors } from '../Colors';
import { textStyles } from '../textStyles';
import { useTimeLeft } from '../useTimeLeft';
import { VVButton } from '../VVButton';
import { VVStyle } from '../VVStyle';
import { codeCountdown } from './codeCountdown';
import { VVCustomTextInput } from './VVCustomTextInput';

type Props = {
  /**
   * Sets the number of boxes and the field's `maxLength` alike. The latter follows the spread
   * props, so a `maxLength` among these has no effect.
   */
  digitCount: number;
  /** What has been entered so far; its owner holds it. */
  currentValue: string;
  expiresAt: Date;
  /** Go to the field that lies over the boxes: the value's handler, a name for screen readers. */
  textInputProps?: TextInputProps;
  /** Asks for a new code once this one has expired. */
  onSendAgain?: () => void;
};

/** A box for each digit of a code that was sent to the member, and the time until it expires. */
export function VVVerificationCodeInput({
  digitCount,
  currentValue,
  expiresAt,
  textInputProps = {},
  onSendAgain,
}: Props) {
  // Needed to mark the box that the next digit goes into. With 3 of 6 digits entered that is place
  // 3, the fourth box; with all 6 entered no place equals the length, and none is marked.
  const [hasFocus, setHasFocus] = useState(false);
  // In milliseconds. The countdown rounds up, so 200 still read 00:01, and the button doesn't come
  // before the last second is over.
  const timeLeft = useTimeLeft(expiresAt);
  const places = Array.from({ length: digitCount }, (_, place) => place);
  return (
    <View style={styles.area}>
      <View style={styles.boxes}>
        {places.map((place) => (
          <View
            key={place}
            style={[
              styles.box,
              place < currentValue.length && styles.filled,
              hasFocus && place === currentValue.length && styles.next,
            ]}
          >
            <Text style={styles.digit}>{currentValue[place]}</Text>
          </View>
        ))}
        <VVCustomTextInput
          keyboardType="number-pad"
          inputMode="numeric"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          value={currentValue}
          {...textInputProps}
          maxLength={digitCount}
          onFocus={(event) => {
            // These handlers follow the spread and so replace the caller's; each has to pass its
            // event on, or the caller would no longer hear of focus and blur.
            setHasFocus(true);
            textInputProps.onFocus?.(event);
          }}
          onBlur={(event) => {
            setHasFocus(false);
            textInputProps.onBlur?.(event);
          }}
          style={styles.field}
        />
      </View>
      <View style={styles.foot}>
        {timeLeft <= 0 && (
          <VVButton accessibilityRole="link" onPress={onSendAgain} style={styles.link}>
            <Text style={styles.linkText}>{Language('account_phone_verify_send_again')}</Text>
          </VVButton>
        )}
        <Text role="timer" style={styles.time}>
          {codeCountdown(timeLeft)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: VVStyle.responsiveSize(12) },
  boxes: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(8),
  },
  box: {
    flex: 1,
    maxWidth: VVStyle.responsiveSize(44),
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.GreyFill,
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.GreyFill,
  },
  filled: { borderColor: Colors.BrandBackgroundColor, backgroundColor: Colors.White },
  next: { borderColor: Colors.BorderDarkGrey, backgroundColor: Colors.White },
  digit: textStyles.title,
  // The boxes show what is typed here.
  field: { ...StyleSheet.absoluteFill, opacity: 0, fontSize: VVStyle.responsiveSize(16) },
  foot: { alignItems: 'center', gap: VVStyle.responsiveSize(4) },
  link: { minHeight: VVStyle.responsiveSize(44), justifyContent: 'center' },
  linkText: { ...textStyles.label, textDecorationLine: 'underline' },
  time: { ...textStyles.label, color: Colors.BrandColor, fontVariant: ['tabular-nums'] },
});
