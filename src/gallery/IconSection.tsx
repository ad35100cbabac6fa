/*
 * Draws the icon components of three modules in a small and a large size. The icons are gathered
 * from the modules' exports once at load, so a new icon with a fitting name appears without being
 * listed; each render then only applies the search. Two lists of names below adjust the layout for
 * icons that are very wide or white.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import * as Icons from '@/components/icons/Icons';
import * as NewIcons from '@/components/icons/NewIcons';
import * as RegisterIcons from '@/components/icons/RegisterIcons';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { useSearch } from './searched';

/**
 * What each gathered export is taken to be. The cast in families asserts this without a check, so
 * an icon that requires other props would still be drawn with size alone.
 */
type Icon = ComponentType<{ size?: number }>;

/**
 * The shorthand keys double as file names in the titles. An export stays if it is a function and
 * its name has "Icon" followed by a capital: IconLock and NewIconAppLogo pass, while a constant is
 * dropped. A component wrapped in memo is an object, not a function, and is left out as well.
 */
const families = Object.entries({ Icons, NewIcons, RegisterIcons }).map(([file, family]) => ({
  file,
  icons: Object.entries(family as unknown as Record<string, Icon>).filter(
    ([name, icon]) => typeof icon === 'function' && /Icon[A-Z]/.test(name),
  ),
}));

/** Much wider than high: these get a row of their own, and the size that fits into it. */
const wide: Record<string, number> = {
  NewIconAppLogo: 40,
  IconSwipeBoostFinishedCelebrate: 96,
  IconEmptMessageList: 215,
};
/** White by themselves, as they stand on pictures and colours. */
const white = [
  'IconBasicCheck',
  'IconCheck',
  'IconOffline',
  'IconDoubleQuote',
  'IconInstagramQuote',
  'IconSpotifyQuote',
  'IconLock',
  'IconSwipeSuperLikeWhite',
  'IconSuperLikeThreeStar',
];

/** Every icon at 24 and 96. */
export function IconSection() {
  const isSearched = useSearch();
  return families.map(({ file, icons }) => {
    // Families are searched one at a time, so the number in a title counts the matches of that
    // module alone.
    const found = icons.filter(([name]) => isSearched('icons', file, name));
    // The names in wide and white must equal the export names, or they have no effect.
    // IconEmptMessageList is drawn at 24 and 215 in a full row, with the two sizes stacked;
    // IconCheck is drawn at 24 and 96 side by side on a dark ground.
    return (
      found.length > 0 && (
        <View key={file} style={styles.family}>
          <Text style={styles.title}>{`icons/${file}.tsx · ${found.length}`}</Text>
          <View style={styles.icons}>
            {found.map(([name, Icon]) => (
              <View key={name} style={[styles.icon, name in wide && styles.wide]}>
                <View
                  style={[
                    styles.sizes,
                    name in wide && styles.wideSizes,
                    white.includes(name) && styles.dark,
                  ]}
                >
                  <Icon size={24} />
                  <Icon size={wide[name] ?? 96} />
                </View>
                <Text style={styles.name} selectable>
                  {name}
                </Text>
              </View>
            ))}
          </View>
        </View>
      )
    );
  });
}

/**
 * The padding of 4 around each icon leaves 8 between neighbours, and the margin of -4 on the row
 * takes the same 4 back at the outer edges. Icons start at a width of 150 and grow to 215 at most,
 * so a last row with few icons is not stretched across the page.
 */
const styles = StyleSheet.create({
  family: {
    gap: 12,
  },
  title: {
    fontSize: 14,
    lineHeight: 20,
    color: Colors.BrandBackgroundColor,
    ...VVStyle.fontWeights.fontMedium,
  },
  icons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    margin: -4,
  },
  icon: {
    flexGrow: 1,
    flexBasis: 150,
    maxWidth: 215,
    padding: 4,
  },
  wide: {
    flexBasis: '100%',
    maxWidth: '100%',
  },
  sizes: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    alignItems: 'center',
    minHeight: 112,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.White,
  },
  wideSizes: {
    flexDirection: 'column',
    gap: 12,
    paddingVertical: 16,
  },
  dark: {
    backgroundColor: Colors.VVText2,
  },
  name: {
    marginTop: 4,
    marginBottom: 8,
    textAlign: 'center',
    fontSize: 11,
    lineHeight: 16,
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
});
