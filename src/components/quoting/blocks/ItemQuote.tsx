/*
 * Draws one quoted profile item as a row, with a disc on the left and a title over a text on the
 * right. The blocks for the single kinds choose colours, icon and words; the layout is kept here
 * for all of them.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { QuoteDisc } from '../QuoteDisc';

/**
 * Title and text may be missing, since they come from a message; their line is then drawn empty.
 */
type Props = {
  colors: readonly string[];
  icon?: ReactElement | null;
  iconSize: number;
  title?: string;
  text?: string;
};

/** A quoted item of a profile in a message: its mark, what it is, and what it says. */
export function ItemQuote({ colors, icon, iconSize, title, text }: Props) {
  return (
    <View style={styles.row}>
      <QuoteDisc size={42} ring={3} colors={colors} icon={icon} iconSize={iconSize} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text numberOfLines={2} style={styles.text}>
          {text}
        </Text>
      </View>
    </View>
  );
}

/**
 * Shared by title and text, so both keep the same size and differ in colour and weight alone.
 */
const line = {
  fontSize: VVStyle.responsiveSize(12),
  lineHeight: VVStyle.responsiveSize(18),
};

/**
 * The texts take the width that the disc leaves, which is what makes a long text wrap and end
 * after its second line.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(12),
  },
  texts: { flex: 1, gap: VVStyle.responsiveSize(4) },
  title: { ...line, color: Colors.VVText3, ...VVStyle.fontSetter('400', 'Montserrat') },
  text: { ...line, color: Colors.VVText1, ...VVStyle.fontSetter('600', 'Montserrat') },
});
