/*
 * Shows the text inputs of the kit in their states, along with the row that copies a value. Most
 * inputs keep their own text and are only given a starting value. Two need an owner: the password
 * field shares its hidden flag with this section, and the code field gets its digits and expiry
 * from CodeInput.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { VVCustomTextInputWithSecureTextEntry } from '@/components/user-interface/inputs/VVCustomTextInputWithSecureTextEntry';
import { VVTextInputWithAnimatedLabel } from '@/components/user-interface/inputs/VVTextInputWithAnimatedLabel';
import { VVVerificationCodeInput } from '@/components/user-interface/inputs/VVVerificationCodeInput';
import { VVCopyToClipboard } from '@/components/user-interface/VVCopyToClipboard';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { GalleryPiece } from './GalleryPiece';
import { GalleryState } from './GalleryState';

/**
 * Long enough to crowd a narrow input. It is used once empty and once filled, so the label can be
 * seen both in its resting place and raised over the text.
 */
const longLabel = 'Höchster abgeschlossener Bildungsabschluss oder berufliche Ausbildung';

/** Each new code is good for a minute and a half. */
function CodeInput({ seconds, value = '' }: { seconds: number; value?: string }) {
  // Turns a distance in seconds into a point in time: 90 gives now plus 90000 milliseconds, and 0
  // gives the present moment, which has passed as soon as the input is drawn.
  const inSeconds = (count: number) => new Date(Date.now() + count * 1000);
  // The prop is only the starting text; later typing lives in this state. With "123", three of the
  // six digits are filled from the start.
  const [code, setCode] = useState(value);
  // Kept in state so that the end of the countdown stays put while typing renders the component
  // again. Computed during render, it would move forward with each digit.
  const [expiresAt, setExpiresAt] = useState(() => inSeconds(seconds));
  // Sending again only sets a new expiry of 90 seconds, whatever seconds was at first, and leaves
  // the typed digits alone; so the expired example turns into a running one. The label contains
  // the seconds to keep the two inputs apart for screen readers.
  return (
    <VVVerificationCodeInput
      digitCount={6}
      currentValue={code}
      expiresAt={expiresAt}
      textInputProps={{
        onChangeText: setCode,
        accessibilityLabel: `Bestätigungscode, ${seconds}`,
      }}
      onSendAgain={() => setExpiresAt(inSeconds(90))}
    />
  );
}

/** Everything that is typed into, and the row that copies. */
export function InputSection() {
  // The flag is owned here and handed over with its setter, so the eye inside the input changes it
  // and the new value comes back as a prop.
  const [isHidden, setIsHidden] = useState(true);
  // The plain inputs use defaultValue, so they can be edited without any state here. Their error
  // and disabled looks come from the styles passed in: editable={false} goes together with
  // styles.disabled, and the message under the wrong address is a separate text.
  return (
    <>
      <GalleryPiece
        name="VVCustomTextInput"
        file="inputs/VVCustomTextInput.tsx"
        use="The plain text input; the screen gives it its style."
      >
        <GalleryState name="empty">
          <VVCustomTextInput
            style={styles.input}
            placeholder="E-Mail oder Telefonnummer"
            placeholderTextColor={Colors.VVText3}
            accessibilityLabel="E-Mail"
          />
        </GalleryState>
        <GalleryState name="filled">
          <VVCustomTextInput
            style={styles.input}
            defaultValue="ayse@example.com"
            accessibilityLabel="E-Mail, filled"
          />
        </GalleryState>
        <GalleryState name="error, as the screen styles it">
          <VVCustomTextInput
            style={[styles.input, styles.wrong]}
            defaultValue="ayse@"
            accessibilityLabel="E-Mail, wrong"
          />
          <Text style={styles.error}>Diese E-Mail-Adresse ist unvollständig.</Text>
        </GalleryState>
        <GalleryState name="disabled (editable={false})">
          <VVCustomTextInput
            style={[styles.input, styles.disabled]}
            defaultValue="ayse@example.com"
            editable={false}
            accessibilityLabel="E-Mail, disabled"
          />
        </GalleryState>
      </GalleryPiece>
      <GalleryPiece
        name="VVCustomTextInputWithSecureTextEntry"
        file="inputs/VVCustomTextInputWithSecureTextEntry.tsx"
        use="A password with an eye. Several inputs may share one flag."
      >
        <VVCustomTextInputWithSecureTextEntry
          style={styles.input}
          secureTextEntry={isHidden}
          setSecureTextEntryStatus={setIsHidden}
          defaultValue="correct horse"
          accessibilityLabel="Passwort"
        />
      </GalleryPiece>
      <GalleryPiece
        name="VVVerificationCodeInput"
        file="inputs/VVVerificationCodeInput.tsx"
        use="A code that was sent to the member, with the time until it expires."
      >
        <GalleryState name="90 seconds to go">
          <CodeInput seconds={90} value="123" />
        </GalleryState>
        <GalleryState name="expired">
          <CodeInput seconds={0} />
        </GalleryState>
      </GalleryPiece>
      <GalleryPiece
        name="VVTextInputWithAnimatedLabel"
        file="inputs/VVTextInputWithAnimatedLabel.tsx"
        use="Its placeholder rises over the text."
      >
        <GalleryState name="empty">
          <VVTextInputWithAnimatedLabel placeholder="Vorname" />
        </GalleryState>
        <GalleryState name="preset">
          <VVTextInputWithAnimatedLabel placeholder="Vorname" defaultValue="Ayşe" />
        </GalleryState>
        <GalleryState name="long German label">
          <VVTextInputWithAnimatedLabel placeholder={longLabel} />
          <VVTextInputWithAnimatedLabel placeholder={longLabel} defaultValue="Hochschule" />
        </GalleryState>
      </GalleryPiece>
      <GalleryPiece
        name="VVCopyToClipboard"
        file="VVCopyToClipboard.tsx"
        use="A labelled value; a tap copies it."
      >
        <VVCopyToClipboard title="Mitgliedsnummer" text="4711-0815" />
        <VVCopyToClipboard
          title="Gerät"
          text="c0ffee00-1234-5678-9abc-def012345678-c0ffee00-1234-5678"
        />
      </GalleryPiece>
    </>
  );
}

/**
 * The entries wrong and disabled are laid over input in a style array, where the later one wins.
 * They therefore name only what differs: wrong changes the border colour and leaves the height of
 * 48 and the padding as they are.
 */
const styles = StyleSheet.create({
  input: {
    width: '100%',
    height: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.GreyStroke,
    borderRadius: 8,
    fontSize: 14,
    color: Colors.VVText1,
    backgroundColor: Colors.White,
    ...VVStyle.fontWeights.fontRegular,
  },
  wrong: {
    borderColor: '#E25C5C',
  },
  error: {
    fontSize: 12,
    lineHeight: 18,
    color: '#E25C5C',
    ...VVStyle.fontWeights.fontRegular,
  },
  disabled: {
    color: Colors.VVText4,
    backgroundColor: Colors.GreyFill,
  },
});
