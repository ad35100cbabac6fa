/*
 * Draws a card on a dark surface: a header with an icon, a title of up to two lines and a close
 * button, then a scrolling body, then an optional footer. It keeps no state of its own. The close
 * button and the area beside the card both call the same onClose, so the card goes away when the
 * owner stops rendering it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { DarkSurface } from '@/components/user-interface/modals/DarkSurface';
import { TapOutsideArea } from '@/components/user-interface/modals/TapOutsideArea';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

type Props = {
  icon?: ReactNode;
  title: string;
  onClose: () => void;
  children: ReactNode;
  /** Stays in place below what scrolls. */
  footer?: ReactNode;
};

/** A card that fills the window but for a margin; a tap beside it closes it. */
export function Panel({ icon, title, onClose, children, footer }: Props) {
  // TapOutsideArea comes before the card, so the card is drawn over it and takes the taps that
  // land on itself. With the order swapped, the area could cover the card and a tap inside would
  // close it.
  return (
    <DarkSurface margin={VVStyle.responsiveSize(24)}>
      <TapOutsideArea onPress={onClose} />
      <View style={styles.card}>
        <View style={styles.header}>
          {icon}
          <Text role="heading" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <IconButton testID="photo_panel_close" label={Language('ui_close')} onPress={onClose}>
            <IconClose color={Colors.VVText4} />
          </IconButton>
        </View>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
        {footer && <View style={styles.footer}>{footer}</View>}
      </View>
    </DarkSurface>
  );
}

/**
 * Shared by the card's side margin and corner radius and by the padding of header, body and
 * footer, so changing it moves them all together.
 */
const space = VVStyle.responsiveSize(16);

/**
 * The scroll view's flex of 1 takes the height that header and footer leave, which keeps the
 * footer in place however long the body is. The card's hidden overflow cuts its contents to the
 * rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignSelf: 'stretch',
    marginHorizontal: space,
    overflow: 'hidden',
    borderRadius: space,
    backgroundColor: Colors.White,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(10),
    paddingLeft: space,
    paddingRight: VVStyle.responsiveSize(6),
    paddingVertical: VVStyle.responsiveSize(6),
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
  },
  title: { ...textStyles.heading, flex: 1, paddingVertical: VVStyle.responsiveSize(6) },
  scroll: { flex: 1 },
  content: { flexGrow: 1, gap: space, padding: space },
  footer: { padding: space, borderTopWidth: 1, borderTopColor: Colors.VVStroke1 },
});
