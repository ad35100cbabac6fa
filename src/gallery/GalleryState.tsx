/*
 * Puts a small caption over whatever it is given, so that the variants of a piece can be told
 * apart; it takes no part in the search, which GalleryPiece settles for the whole card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = { name: string; children: ReactNode };

/** One state of a piece under its name. */
export function GalleryState({ name, children }: Props) {
  return (
    <View style={styles.state}>
      <Text style={styles.name}>{name}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  state: {
    gap: 8,
  },
  name: {
    fontSize: 12,
    lineHeight: 18,
    color: Colors.VVText3,
    ...VVStyle.fontWeights.fontRegular,
  },
});
