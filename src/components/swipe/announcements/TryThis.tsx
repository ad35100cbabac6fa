/*
 * Draws the card that the boost and super like announcements share: a coloured band, a title, a
 * picture, a description and two buttons over a blurred screen. It holds no state and translates
 * the text keys itself. A tap outside and the later button both end in `onClose`, while the try
 * button calls only its own `onPress`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { BlurredView } from '@/components/user-interface/modals/BlurredView';
import { TapOutsideArea } from '@/components/user-interface/modals/TapOutsideArea';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import { useSafeArea } from '@/store/useSafeArea';

type Props = {
  /**
   * Also the prefix for the parts: `try_boost` gives `try_boost_outside`, `try_boost_try_button`
   * and `try_boost_later_button`.
   */
  testID: string;
  color: string;
  header: TextKey;
  title: TextKey;
  picture: ReactNode;
  description: TextKey;
  /**
   * `onPress` has to close the card as well, since nothing here does so after it.
   */
  tryButton: { text: TextKey; style: EVVGenericButtonStyle; onPress: () => void };
  laterText: TextKey;
  onClose: () => void;
};

/** A card that invites the member to try something. */
export function TryThis({
  testID,
  color,
  header,
  title,
  picture,
  description,
  tryButton,
  laterText,
  onClose,
}: Props) {
  // The insets become padding of the screen, so the card is centred between them and not under a
  // notch or a home indicator.
  const { top, bottom } = useSafeArea();
  // The tap area comes before the card, so the card is drawn above it.
  return (
    <BlurredView
      blurType="light"
      style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}
    >
      <TapOutsideArea onPress={onClose} testID={`${testID}_outside`} />
      <View testID={testID} style={styles.card}>
        <View style={[styles.band, { backgroundColor: color }]}>
          <Text style={styles.bandText}>{Language(header)}</Text>
        </View>
        <View style={styles.body}>
          <Text role="heading" style={styles.title}>
            {Language(title)}
          </Text>
          {picture}
          <Text style={styles.text}>{Language(description)}</Text>
          <View style={styles.buttons}>
            <VVGenericButton
              testID={`${testID}_try_button`}
              title={Language(tryButton.text)}
              style={tryButton.style}
              onPress={tryButton.onPress}
            />
            <VVGenericButton
              testID={`${testID}_later_button`}
              title={Language(laterText)}
              style={EVVGenericButtonStyle.transparent}
              onPress={onClose}
            />
          </View>
        </View>
      </View>
    </BlurredView>
  );
}

/**
 * The card itself doesn't clip its contents, so the band rounds the upper corners and the body the
 * lower ones with this same radius. A change here keeps all three in line; `overflow: 'hidden'` on
 * the card instead could cut off its shadow on iOS.
 */
const radius = VVStyle.responsiveSize(16);

const styles = StyleSheet.create({
  screen: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  card: {
    alignSelf: 'stretch',
    marginHorizontal: VVStyle.responsiveSize(16),
    borderRadius: radius,
    ...VVStyle.defaultShadow,
  },
  band: {
    padding: VVStyle.responsiveSize(12),
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
  },
  bandText: { ...textStyles.heading, textAlign: 'center', color: Colors.White },
  body: {
    alignItems: 'center',
    gap: VVStyle.responsiveSize(16),
    padding: VVStyle.responsiveSize(20),
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
    backgroundColor: Colors.White,
  },
  title: { ...textStyles.title, textAlign: 'center' },
  text: { ...textStyles.body, textAlign: 'center', color: Colors.VVText2 },
  buttons: { alignSelf: 'stretch', gap: VVStyle.responsiveSize(4) },
});
