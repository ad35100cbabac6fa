/*
 * Draws a word between two thin lines, to part alternatives on a page.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** Its word is the same in every language. */
export function OrDivider() {
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Text style={styles.word}>veya</Text>
      <View style={styles.line} />
    </View>
  );
}

/**
 * Both lines have flex 1 and so share the rest equally, which centres the word: in a row of 300
 * with a 30 wide word and two gaps of 12, each gets 123.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
  },
  line: { flex: 1, height: 1, backgroundColor: Colors.GreyStroke },
  word: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
});
