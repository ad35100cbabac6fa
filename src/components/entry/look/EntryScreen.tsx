import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { isAndroid } from '@/platform/platform';
import { useSafeArea } from '@/store/useSafeArea';
import { HideKeyboardButton } from './HideKeyboardButton';
import { LoadingRoll } from './LoadingRoll';

type Props = {
  /** Stays in place above what scrolls. */
  header: ReactNode;
  /** The header lies over the top of what scrolls. */
  hasFloatingHeader?: boolean;
  isBusy?: boolean;
  children: ReactNode;
};

/**
 * What the pages before the login share: everything can be scrolled into the room that a keyboard leaves,
 * and a touch beside the controls closes it.
 */
export function EntryScreen({
  header,
  hasFloatingHeader = false,
  isBusy = false,
  children,
}: Props) {
  const { top, bottom } = useSafeArea();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      {hasFloatingHeader ? <View style={[styles.floating, { top }]}>{header}</View> : header}
      <KeyboardAvoidingView behavior="padding" enabled={isAndroid()} style={styles.page}>
        {/* The room above the keyboard: the padding around it is no edge for the button at its foot. */}
        <View style={styles.page}>
          <ScrollView
            // iOS moves the field in use into view by itself.
            automaticallyAdjustKeyboardInsets
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
          >
            {children}
          </ScrollView>
          <HideKeyboardButton />
        </View>
      </KeyboardAvoidingView>
      {isBusy && <LoadingRoll bottom={bottom} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.White },
  content: { flexGrow: 1 },
  // Before the rest for the Tab key and screen readers, yet above it.
  floating: { position: 'absolute', left: 0, right: 0, zIndex: 1 },
});
