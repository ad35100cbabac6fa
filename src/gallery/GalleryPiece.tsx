/*
 * Frames one piece of the kit as a card: its name, file and purpose on top, its states below. The
 * card asks the search itself and vanishes when its texts don't match, so sections can list their
 * pieces without filtering them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useSearch } from './searched';

type Props = {
  /** The name to import. */
  name: string;
  /** The file below `user-interface/` that holds it. */
  file: string;
  /** What it is for, in a line. */
  use: string;
  /**
   * Not part of the search: a word that stands only inside the states does not bring up the card.
   */
  children: ReactNode;
};

/** One piece of the kit with all its states. */
export function GalleryPiece({ name, file, use, children }: Props) {
  const isSearched = useSearch();
  // Returning null unmounts the children, so text typed into them or counts they hold start afresh
  // when the card comes back.
  if (!isSearched(name, file, use)) return null;
  return (
    <View style={styles.piece}>
      <View>
        <Text style={styles.name} selectable>
          {name}
        </Text>
        <Text style={styles.file} selectable>
          {file}
        </Text>
        <Text style={styles.use}>{use}</Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  piece: {
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.White,
    ...VVStyle.defaultSoftShadow,
  },
  name: {
    fontSize: 16,
    lineHeight: 24,
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  file: {
    fontSize: 12,
    lineHeight: 18,
    color: Colors.BrandBackgroundColor,
    ...VVStyle.fontWeights.fontRegular,
  },
  use: {
    marginTop: 4,
    fontSize: 13,
    lineHeight: 20,
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
});
