/*
 * Lays out a full-screen frame inside the safe area: a dark shade, and on it a white card with a
 * title bar and scrolling content. It keeps no state and doesn't close itself; the cross calls
 * `onClose`, and the owner of the modal removes the window. The content is passed in as children
 * and may be as high as it likes, since the scroll view takes just the height that the title bar
 * leaves.
 */
import type { ReactNode } from 'react';
import { ScrollView, StatusBar, StyleSheet, Text, View } from 'react-native';
import { IconClose } from '@/components/icons/controlIcons';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton } from '@/components/user-interface/IconButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useSafeArea } from '@/store/useSafeArea';

type Props = { title: string; onClose: () => void; closeTestID?: string; children: ReactNode };

/** The full-screen window of a legal document. Taps beside its card go through to the modal host, which closes it. */
export function LegalDocumentWindow({ title, onClose, closeTestID, children }: Props) {
  // The insets become padding of the window, which moves the card but not the absolutely placed
  // shade, so the dark area still reaches the screen's edges. Both the window's `box-none` and the
  // shade's `none` are needed for taps beside the card to pass through; the card itself still
  // takes touches.
  const { top, bottom } = useSafeArea();
  return (
    <View
      pointerEvents="box-none"
      style={[styles.window, { paddingTop: top, paddingBottom: bottom }]}
    >
      <StatusBar barStyle="light-content" />
      <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.shade]} />
      <View style={styles.card}>
        <View style={styles.head}>
          <Text style={styles.title} role="heading">
            {title}
          </Text>
          <IconButton
            onPress={onClose}
            testID={closeTestID}
            style={styles.close}
            label={Language('ui_close')}
          >
            <IconClose size={30} color={Colors.Black} />
          </IconButton>
        </View>
        <ScrollView style={styles.scroll}>{children}</ScrollView>
      </View>
    </View>
  );
}

/**
 * With a half-dark backdrop behind it, the shade lets 0.5 × 0.6 = 0.3 of the light through. The
 * title bar's wide side padding keeps a long title from running under the cross, which is
 * positioned absolutely and takes no room in the layout.
 */
const styles = StyleSheet.create({
  window: {
    width: '100%',
    height: '100%',
    paddingHorizontal: VVStyle.responsiveSize(20),
  },
  // Over the modal host's own half-dark backdrop this makes 70 %.
  shade: {
    backgroundColor: Colors.Black,
    opacity: 0.4,
  },
  card: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(5),
    backgroundColor: Colors.White,
  },
  head: {
    minHeight: VVStyle.responsiveSize(80),
    justifyContent: 'center',
    paddingVertical: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(70),
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
  },
  title: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(23),
    fontWeight: '700',
    color: Colors.Black,
  },
  // A fingertip wide around the cross, which stands 20 from the top and 10 from the side.
  close: {
    position: 'absolute',
    top: VVStyle.responsiveSize(13),
    right: VVStyle.responsiveSize(3),
  },
  scroll: {
    flex: 1,
  },
});
