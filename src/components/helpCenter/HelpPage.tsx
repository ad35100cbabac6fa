import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVGenericHeaderV2 } from '@/components/user-interface/header/VVGenericHeaderV2';
import { useScreenInFront } from '@/navigation/useScreenInFront';

type Props = {
  /** What the app calls the page while it is in front. */
  name: string;
  title: string;
  children: ReactNode;
};

/** What all help pages have in common. */
export function HelpPage({ name, title, children }: Props) {
  useScreenInFront(name);
  return (
    <View style={styles.page}>
      <VVGenericHeaderV2 title={title} preferredOptions={{ backButton: true }} />
      <ScrollView>{children}</ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.White } });
