/*
 * Turns the typed blocks of a legal document into React Native text. The blocks are drawn in order
 * as siblings without a wrapper, so the parent view stacks them. `Block` picks the layout by the
 * block's type, and `withBoldRuns` resolves the double asterisks in the kinds of text that may
 * carry them. Headings, lead-ins, notes and entries are printed as they are, so asterisks in them
 * would be visible.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { LegalBlock } from './documents/LegalBlock';

/** Draws a legal document as one column of text. */
export function LegalText({ blocks }: { blocks: readonly LegalBlock[] }) {
  // biome-ignore lint/suspicious/noArrayIndexKey: a document never changes
  return blocks.map((block, index) => <Block key={index} block={block} />);
}

// React Native's types don't know the level of a heading, which browsers need.
const heading = (level: number) => ({ role: 'heading' as const, 'aria-level': level });

/**
 * Narrows the block by its `type`, which gives each case its own fields. A type added to
 * `LegalBlock` needs a case here.
 */
function Block({ block }: { block: LegalBlock }) {
  switch (block.type) {
    case 'heading':
    case 'subheading':
      // Both levels look the same; the difference, 2 or 3, is for assistive technology.
      return (
        <Text {...heading(block.type === 'heading' ? 2 : 3)} style={styles.heading}>
          {block.text}
        </Text>
      );
    case 'paragraph':
    case 'boldParagraph':
    case 'signature':
      // The type is also the name of the style, so renaming one means renaming the other. The
      // specific style comes second and wins: a signature is set in 16 instead of the body's 14.
      return <Text style={[styles.body, styles[block.type]]}>{withBoldRuns(block.text)}</Text>;
    case 'list':
      // Items are keyed by their own text, so a list must not hold the same item twice.
      return (
        <View style={styles.paragraph}>
          <Text style={styles.body}>{block.leadIn}</Text>
          {block.items.map((item) => (
            <Text key={item} style={[styles.body, styles.listItem]}>
              {withBoldRuns(item)}
            </Text>
          ))}
        </View>
      );
    case 'item':
      // Marker and text are two columns, so that wrapped lines align under the text and not under
      // the marker. Sub-items repeat this inside the text column and are keyed by marker, which
      // has to be unique within one item.
      return (
        <View style={[styles.row, styles.paragraph]}>
          <Text style={[styles.body, styles.marker]}>{block.marker}</Text>
          <View style={styles.rest}>
            <Text style={[styles.body, styles.itemText]}>{withBoldRuns(block.text)}</Text>
            {block.subItems?.map(({ marker, text }) => (
              <View key={marker} style={[styles.row, styles.subItem]}>
                <Text style={[styles.body, styles.subMarker]}>{marker}</Text>
                <Text style={[styles.body, styles.rest]}>{withBoldRuns(text)}</Text>
              </View>
            ))}
          </View>
        </View>
      );
    case 'note':
    case 'boldNote':
    case 'titleNote':
      // A plain note has no style of its own, hence the check before the lookup by type. Spreading
      // `false` adds no props, so just the title note becomes a heading.
      return (
        <View style={styles.noteBox}>
          <Text
            {...(block.type === 'titleNote' && heading(2))}
            style={[styles.small, block.type !== 'note' && styles[block.type]]}
          >
            {block.text}
          </Text>
        </View>
      );
    case 'entry':
      // The check is against `undefined` and not for truth: an empty marker still reserves its
      // column, which keeps the text in line with its neighbours. At level 2 the later style
      // widens that column from 20 to 40.
      return (
        <View style={[styles.row, styles.entry]}>
          {block.marker !== undefined && (
            <Text
              style={[styles.small, styles.entryMarker, block.level === 2 && styles.innerMarker]}
            >
              {block.marker}
            </Text>
          )}
          <Text {...(block.isHeading && heading(2))} style={[styles.small, styles.rest]}>
            {block.text}
          </Text>
        </View>
      );
  }
}

/**
 * Pieces at odd positions stood between two pairs of asterisks. 'a **b** c' splits into 'a ', 'b',
 * ' c' and index 1 is bold; a text that starts in bold yields an empty piece at index 0, so the
 * rule still holds. An unclosed pair would make the rest of the text bold.
 */
const withBoldRuns = (text: string) =>
  text.split('**').map((run, index) =>
    index % 2 === 0 ? (
      run
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: a document never changes
      <Text key={index} style={styles.boldRun}>
        {run}
      </Text>
    ),
  );

/**
 * Called without its object, so `responsiveSize` must not depend on `this`.
 */
const size = VVStyle.responsiveSize;
/**
 * Holds the weight alone: a nested run inherits size and colour from the text around it.
 */
const bold: TextStyle = { fontWeight: '700' };
const smallBold = VVStyle.fontSetter('500', 'Montserrat');

const styles = StyleSheet.create({
  heading: {
    marginBottom: size(20),
    fontSize: size(18),
    lineHeight: size(30),
    color: Colors.Black,
    ...bold,
  },
  body: {
    fontSize: size(14),
    lineHeight: size(24),
    color: Colors.Black,
  },
  boldRun: bold,
  paragraph: {
    marginBottom: size(20),
  },
  boldParagraph: {
    marginBottom: size(20),
    ...bold,
  },
  signature: {
    marginBottom: size(20),
    marginLeft: size(100),
    textAlign: 'right',
    fontSize: size(16),
    ...bold,
  },
  row: {
    flexDirection: 'row',
  },
  rest: {
    flex: 1,
  },
  listItem: {
    marginLeft: size(20),
  },
  // At least as wide, so that a marker in large letters isn't broken in two.
  marker: {
    minWidth: size(20),
    textAlign: 'right',
  },
  itemText: {
    marginLeft: size(10),
  },
  subItem: {
    marginLeft: size(20),
  },
  subMarker: {
    minWidth: size(30),
  },
  small: {
    fontSize: size(12),
    lineHeight: size(18),
    color: Colors.Black,
    ...VVStyle.fontSetter('400', 'Montserrat'),
  },
  noteBox: {
    marginBottom: size(10),
    padding: size(16),
    borderRadius: size(12),
    backgroundColor: Colors.GreyStroke,
  },
  boldNote: smallBold,
  titleNote: {
    textAlign: 'center',
    ...smallBold,
  },
  entry: {
    marginTop: size(18),
  },
  entryMarker: {
    minWidth: size(20),
    marginRight: size(5),
    textAlign: 'right',
  },
  innerMarker: {
    minWidth: size(40),
  },
});
