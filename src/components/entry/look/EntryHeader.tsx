/*
 * Lays out a one-line title and a close button in a bar, with a shield against a double tap as the
 * last child.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconClose } from '@/components/icons/controlIcons';
import { Colors } from '@/components/user-interface/Colors';
import { DoubleTapShield } from '@/components/user-interface/modals/DoubleTapShield';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

/**
 * onClose is the single way out that the bar offers; what closing means is up to the page.
 */
type Props = { title: string; onClose: () => void; closeTestID?: string };

/** The bar with a page's name and the way out of it. */
export function EntryHeader({ title, onClose, closeTestID }: Props) {
  // The close button shows just an icon, so its accessibility label comes from the translated
  // texts. The title is cut off after one line rather than making the bar taller.
  return (
    <View style={styles.bar}>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <VVButton
        onPress={onClose}
        testID={closeTestID}
        accessibilityLabel={Language('profile_return')}
        style={styles.close}
      >
        <IconClose size={24} color={Colors.VVText2} />
      </VVButton>
      {/* The button that leads here may have stood in the place of the one that leads away. */}
      <DoubleTapShield />
    </View>
  );
}

/**
 * The title's flex takes the width that the fixed close button leaves. The height of 51 is that of
 * the 50 high button plus the border line below.
 */
const styles = StyleSheet.create({
  bar: {
    height: VVStyle.responsiveSize(51),
    paddingLeft: VVStyle.responsiveSize(24),
    paddingRight: VVStyle.responsiveSize(8),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.GreyStroke,
  },
  title: {
    flex: 1,
    fontSize: VVStyle.responsiveSize(17),
    lineHeight: VVStyle.responsiveSize(26),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  close: {
    width: VVStyle.responsiveSize(50),
    height: VVStyle.responsiveSize(50),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
