/*
 * Puts the head above one scroll view that holds the page's children, so the head stays in place
 * while they scroll. A page can move the scroll view through `scrollRef` and follow it through
 * `onScroll`; the notification settings use both to restore a position.
 */
import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { NavigateToAccount } from '@/navigation/NavigationFunctions';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { KeyboardArea } from '@/platform/screen/KeyboardArea';
import type { MeAccountRecord } from '../record/accountRecord';
import { AccountHeader } from './AccountHeader';

type Props = {
  /** What the app calls the page while it is in front. */
  name: string;
  subName?: string;
  title: string;
  record: MeAccountRecord | null;
  /**
   * Without it the back button calls `NavigateToAccount`.
   */
  onBack?: () => void;
  scrollRef?: Ref<ScrollView>;
  /**
   * Throttled to 100 milliseconds where the platform heeds it: enough for noting a position, too
   * coarse for moving something along.
   */
  onScroll?: ScrollViewProps['onScroll'];
  children: ReactNode;
};

/** What all account pages have in common: the head, and below it what scrolls above the keyboard. */
export function AccountPage({
  name,
  subName = '',
  title,
  record,
  onBack = NavigateToAccount,
  scrollRef,
  onScroll,
  children,
}: Props) {
  useScreenInFront(name, subName);
  return (
    <KeyboardArea style={styles.screen}>
      <AccountHeader title={title} backButtonFunction={onBack} settingsObject={record} />
      <ScrollView
        ref={scrollRef}
        onScroll={onScroll}
        scrollEventThrottle={100}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
    </KeyboardArea>
  );
}

/**
 * `flexGrow` on the content lets a short page fill the height, so a child can stretch in it, while
 * a long page still scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  content: { flexGrow: 1 },
});
