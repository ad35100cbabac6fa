/*
 * Frames a `LegalDocument` with a coloured title bar and a close button, and gives it the scroll
 * view it needs. The panel fills whatever holds it and has no backdrop or safe-area padding of its
 * own. Closing is left to the caller through `hideFunction`.
 */
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconClose } from '@/components/icons/controlIcons';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { LegalDocument } from './LegalDocument';

/**
 * Takes over the props of `LegalDocument`, so `name` accepts just the keys of the loaded documents
 * and follows them when one is added.
 */
type Props = ComponentProps<typeof LegalDocument> & { title: string; hideFunction: () => void };

/** A white panel that shows a legal text under a coloured bar with its title. */
export function LegalPopup({ title, name, hideFunction }: Props) {
  // The empty square on the left is as wide as the close button on the right; without it the title
  // would be centred in the remaining space and not in the bar.
  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <View style={styles.square} />
        <Text style={styles.title} role="heading">
          {title}
        </Text>
        <VVButton
          onPress={hideFunction}
          style={styles.square}
          accessibilityLabel={Language('ui_close')}
        >
          <IconClose size={30} color={Colors.White} />
        </VVButton>
      </View>
      <ScrollView style={styles.scroll}>
        <LegalDocument name={name} />
      </ScrollView>
    </View>
  );
}

/**
 * `overflow` clips the coloured bar to the panel's rounded corners. The scroll area's `flex: 1`
 * limits it to the height under the bar, so that a long text scrolls inside the panel.
 */
const styles = StyleSheet.create({
  panel: {
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(12),
    backgroundColor: Colors.White,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.BrandPink,
  },
  square: {
    width: VVStyle.responsiveSize(52),
    height: VVStyle.responsiveSize(52),
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.White,
    ...VVStyle.fontSetter('700', 'Montserrat'),
  },
  scroll: {
    flex: 1,
  },
});
