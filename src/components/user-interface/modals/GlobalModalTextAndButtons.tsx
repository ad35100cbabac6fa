import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Colors } from '../Colors';
import { type EVVGenericButtonStyle, VVGenericButton } from '../VVGenericButton';
import { VVStyle } from '../VVStyle';
import { DarkSurface } from './DarkSurface';
import { TapOutsideArea } from './TapOutsideArea';

export type GlobalModalButton = {
  text: string;
  style?: EVVGenericButtonStyle;
  onPress: () => void;
};
type Props = {
  icon?: ReactNode;
  text?: string;
  buttons?: GlobalModalButton[];
  /** Runs before the close when the member taps beside the card. */
  onCancel?: () => void;
  hideMe?: () => void;
};

const nothing = () => {};

/** A white card with an icon, a text and a column of buttons. Handlers run before the modal closes. */
export function GlobalModalTextAndButtons({
  icon = null,
  text = '',
  buttons = [],
  onCancel = nothing,
  hideMe = nothing,
}: Props) {
  const closeAfter = (handler: () => void) => () => {
    handler();
    hideMe();
  };
  return (
    <DarkSurface margin={VVStyle.responsiveSize(40)}>
      <TapOutsideArea onPress={closeAfter(onCancel)} />
      <View style={styles.card}>
        {icon !== null && <View style={styles.icon}>{icon}</View>}
        {text !== '' && (
          <ScrollView style={styles.textArea} alwaysBounceVertical={false}>
            <Text style={styles.text}>{text}</Text>
          </ScrollView>
        )}
        {buttons.map((button, index) => (
          <VVGenericButton
            // biome-ignore lint/suspicious/noArrayIndexKey: the buttons of an open modal never change
            key={index}
            title={button.text}
            style={button.style}
            onPress={closeAfter(button.onPress)}
          />
        ))}
      </View>
    </DarkSurface>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    maxHeight: '100%',
    marginHorizontal: VVStyle.responsiveSize(16),
    alignItems: 'center',
    gap: VVStyle.responsiveSize(16),
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingVertical: VVStyle.responsiveSize(32),
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.White,
  },
  icon: {
    width: '100%',
    alignItems: 'center',
  },
  // A text longer than the window scrolls between the icon and the buttons.
  textArea: {
    width: '100%',
    flexGrow: 0,
    flexShrink: 1,
    marginBottom: VVStyle.responsiveSize(16),
  },
  text: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.VVText1,
    ...VVStyle.fontSetter('400', 'Montserrat'),
  },
});
