/*
 * Lays out samples of the full-width button, the plain touch area and the switch, each in the
 * states worth comparing. The button samples share one press handler, whose count appears in the
 * description of the first piece, so a press further down shows up there too. One switch is driven
 * by state held here, while two others stay fixed. The pressed samples are imitated by a
 * half-transparent wrapper, because a real press lasts only as long as the finger.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RegisterIconCamera } from '@/components/icons/RegisterIcons';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { VVSwitch } from '@/components/user-interface/VVSwitch';
import { GalleryPiece } from './GalleryPiece';
import { GalleryState } from './GalleryState';

/**
 * The first word alone has 30 letters and no space to wrap at, which strains the width as well as
 * the number of lines. By the formula in titleSize, the 71 characters at a width of 300 give 71 ×
 * 0.6 = 42.6, then 300 / (42.6 × 0.63), rounded down to 11, which is also the smallest size.
 */
const longTitle = 'Benachrichtigungseinstellungen speichern und zur Übersicht zurückkehren';

/** Everything that is pressed. */
export function ButtonSection() {
  const [presses, setPresses] = useState(0);
  // Belongs to the "try it" switch alone: the value goes down as isActive and comes back through
  // onChange, which stores what it is given. The samples "on" and "off" get no onChange, so they
  // keep showing their fixed state.
  const [isOn, setIsOn] = useState(true);
  // Closes over the count of its own render: from 0 it sets 1, and the next render hands the
  // buttons a new function that sets 2.
  const press = () => setPresses(presses + 1);
  // The looks are read from the enum itself, so one that is added there gets its sample here
  // without a change. Its value serves as both key and label.
  return (
    <>
      <GalleryPiece
        name="VVGenericButton"
        file="VVGenericButton.tsx"
        use={`The full-width button. Every look calls onPress, disabled and loading too: the screen decides. Pressed ${presses} times.`}
      >
        {Object.values(EVVGenericButtonStyle).map((style) => (
          <GalleryState key={style} name={`EVVGenericButtonStyle.${style}`}>
            <VVGenericButton title="Weiter" style={style} onPress={press} />
          </GalleryState>
        ))}
        <GalleryState name="pressed">
          <View style={styles.pressed}>
            <VVGenericButton title="Weiter" style={EVVGenericButtonStyle.primary} onPress={press} />
          </View>
        </GalleryState>
        <GalleryState name="long German title, full and half width">
          <VVGenericButton
            title={longTitle}
            style={EVVGenericButtonStyle.primary}
            onPress={press}
          />
          <View style={styles.row}>
            <View style={styles.half}>
              <VVGenericButton title="Jetzt nicht" onPress={press} />
            </View>
            <View style={styles.half}>
              <VVGenericButton
                title="Profil vervollständigen"
                style={EVVGenericButtonStyle.primary}
                onPress={press}
              />
            </View>
          </View>
        </GalleryState>
      </GalleryPiece>
      <GalleryPiece
        name="VVButton"
        file="VVButton.tsx"
        use="The touch area of everything else that is pressed. Takes touches for 44 points around a smaller drawing; an icon alone needs an accessibilityLabel."
      >
        <View style={styles.row}>
          <GalleryState name="at rest">
            <VVButton onPress={press} style={styles.icon} accessibilityLabel="Photo">
              <RegisterIconCamera />
            </VVButton>
          </GalleryState>
          <GalleryState name="pressed">
            <View style={styles.pressed}>
              <VVButton onPress={press} style={styles.icon} accessibilityLabel="Photo">
                <RegisterIconCamera />
              </VVButton>
            </View>
          </GalleryState>
          <GalleryState name="disabled">
            <VVButton onPress={press} style={styles.icon} accessibilityLabel="Photo" disabled>
              <RegisterIconCamera color={Colors.VVText4} />
            </VVButton>
          </GalleryState>
          <GalleryState name="text link">
            <VVButton onPress={press} style={styles.link}>
              <Text style={styles.linkText}>Passwort vergessen?</Text>
            </VVButton>
          </GalleryState>
        </View>
      </GalleryPiece>
      <GalleryPiece
        name="VVSwitch"
        file="VVSwitch.tsx"
        use="On and off. It shows what its owner tells; a press asks for the other state."
      >
        <View style={styles.row}>
          <GalleryState name="on">
            <VVSwitch isActive accessibilityLabel="Always on" />
          </GalleryState>
          <GalleryState name="off">
            <VVSwitch accessibilityLabel="Always off" />
          </GalleryState>
          <GalleryState name={`try it: ${isOn ? 'on' : 'off'}`}>
            <VVSwitch isActive={isOn} onChange={setIsOn} accessibilityLabel="Try it" />
          </GalleryState>
        </View>
      </GalleryPiece>
    </>
  );
}

/**
 * The icon is drawn at 32, smaller than the 44 points of the touch area, so (44 - 32) / 2 = 6
 * points on each side lie outside the drawing. Two halves share a row equally after the gap: 336
 * points leave 160 for each.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 16,
  },
  half: {
    flex: 1,
  },
  pressed: {
    opacity: 0.5,
  },
  icon: {
    width: 32,
    height: 32,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 8,
    backgroundColor: Colors.GreyFill,
  },
  link: {
    height: 32,
    justifyContent: 'center',
  },
  linkText: {
    fontSize: 14,
    color: Colors.BrandColor,
    ...VVStyle.fontWeights.fontMedium,
  },
});
