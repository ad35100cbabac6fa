/*
 * Draws the fact icons grouped by family, each icon in two sizes, narrowed by the current search.
 * The families come from a map of ready-made elements, and the matcher from useSearch decides
 * entry by entry what stays. A family with no match disappears together with its title.
 */
import { cloneElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { factIconFamilies } from '@/components/facts/factIconFamilies';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useSearch } from './searched';

/** The drawings of everything a member can say about themselves, at 16 and 40. */
export function FactSection() {
  const isSearched = useSearch();
  return Object.entries(factIconFamilies).map(([family, icons]) => {
    // The word facts and the family are handed to the matcher beside the icon's name, so they can
    // take part in the match.
    const found = Object.entries(icons).filter(([name]) => isSearched('facts', family, name));
    // The icons are elements, not components. The first drawing therefore uses the element as it
    // is, and the second is a clone whose size prop is replaced by 40.
    return (
      found.length > 0 && (
        <View key={family} style={styles.family}>
          <Text style={styles.title}>{`${family} · ${found.length}`}</Text>
          <View style={styles.icons}>
            {found.map(
              ([name, icon]) =>
                icon && (
                  <View key={name} style={styles.icon}>
                    <View style={[styles.sizes, family === 'TextQuestionIcons' && styles.colored]}>
                      {icon}
                      {cloneElement(icon, { size: 40 })}
                    </View>
                    <Text style={styles.name} selectable>
                      {name}
                    </Text>
                  </View>
                ),
            )}
          </View>
        </View>
      )
    );
  });
}

/**
 * The entry colored comes after sizes in the style array, so its background replaces the white one
 * for TextQuestionIcons.
 */
const styles = StyleSheet.create({
  family: { gap: 8 },
  title: {
    fontSize: 14,
    lineHeight: 20,
    color: Colors.BrandBackgroundColor,
    ...VVStyle.fontWeights.fontMedium,
  },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  icon: { width: 104 },
  sizes: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderRadius: 12,
    backgroundColor: Colors.White,
  },
  colored: { backgroundColor: Colors.BrandColor },
  name: {
    marginTop: 4,
    textAlign: 'center',
    fontSize: 11,
    lineHeight: 14,
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
});
