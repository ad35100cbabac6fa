/*
 * Lays out the design constants so that they can be seen: colours as swatches, text styles and
 * fonts on sample sentences, shadows on raised boxes. Colours and text styles are read from their
 * objects by Object.entries, so a new entry appears without a change here. Fonts and shadows are
 * listed by hand and have to be added.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { GalleryPiece } from './GalleryPiece';

/**
 * Each label is the source text of the expression beside it, and serves as caption and React key;
 * when a call changes, its label has to change with it. The constant assertion keeps every row a
 * pair, so that destructuring gives a string and a style instead of a mixture of both.
 */
const fonts = [
  ['fontWeights.fontRegular', VVStyle.fontWeights.fontRegular],
  ['fontWeights.fontMedium', VVStyle.fontWeights.fontMedium],
  ['fontWeights.fontSemiBold', VVStyle.fontWeights.fontSemiBold],
  ['fontWeights.fontBold', VVStyle.fontWeights.fontBold],
  ["fontSetter('300-Italic')", VVStyle.fontSetter('300-Italic')],
  ["fontSetter('500-italic')", VVStyle.fontSetter('500-italic')],
  ["fontSetter('500-italic', 'Montserrat')", VVStyle.fontSetter('500-italic', 'Montserrat')],
  ["fontSetter('400', 'Montserrat')", VVStyle.fontSetter('400', 'Montserrat')],
  ["fontSetter('600', 'Montserrat')", VVStyle.fontSetter('600', 'Montserrat')],
  ["fontSetter('700', 'Montserrat')", VVStyle.fontSetter('700', 'Montserrat')],
] as const;

/** Colours, fonts and shadows. */
export function StyleSection() {
  // A colour may be a single string or a list, and [value].flat() turns either into a flat list.
  // Two colours share the swatch's inner width of 72 - 2 = 70 as 35 each. Since the colour itself
  // is the key, a list should not repeat one. The font samples place the font after styles.sample,
  // so its properties win while size and line height come from the sample. The sentences contain
  // German and Turkish letters such as ö, ğ and İ, which a font has to cover.
  return (
    <>
      <GalleryPiece
        name="Colors"
        file="Colors.ts"
        use="The palette, colours, brand, text, background."
      >
        <View style={styles.colors}>
          {Object.entries(Colors).map(([name, value]) => (
            <View key={name} style={styles.color}>
              <View style={styles.swatch}>
                {[value].flat().map((color) => (
                  <View key={color} style={[styles.fill, { backgroundColor: color }]} />
                ))}
              </View>
              <View>
                <Text style={styles.colorName} selectable>
                  {name}
                </Text>
                <Text style={styles.value}>{[value].flat().join(' ')}</Text>
              </View>
            </View>
          ))}
        </View>
      </GalleryPiece>
      <GalleryPiece
        name="textStyles"
        file="textStyles.ts"
        use="The sizes of all texts, by what they are for."
      >
        {Object.entries(textStyles).map(([name, style]) => (
          <View key={name}>
            <Text style={style}>Zwölf Boxkämpfer – ağaç</Text>
            <Text style={styles.value} selectable>
              {`${name}, ${style.fontSize}/${style.lineHeight}`}
            </Text>
          </View>
        ))}
      </GalleryPiece>
      <GalleryPiece name="VVStyle fonts" file="VVStyle.ts" use="Every text goes through these.">
        {fonts.map(([name, font]) => (
          <View key={name}>
            <Text style={[styles.sample, font]}>Zwölf Boxkämpfer – ağaç, İstanbul</Text>
            <Text style={styles.value} selectable>
              {name}
            </Text>
          </View>
        ))}
      </GalleryPiece>
      <GalleryPiece name="VVStyle shadows" file="VVStyle.ts" use="For raised elements.">
        <View style={styles.shadows}>
          <View style={[styles.raised, VVStyle.defaultSoftShadow]}>
            <Text style={styles.value}>defaultSoftShadow</Text>
          </View>
          <View style={[styles.raised, VVStyle.defaultShadow]}>
            <Text style={styles.value}>defaultShadow</Text>
          </View>
        </View>
      </GalleryPiece>
    </>
  );
}

/**
 * The border keeps a swatch visible when its colour equals the background. The raised boxes do not
 * hide their overflow, because on iOS that would cut off the very shadow they are there to show.
 */
const styles = StyleSheet.create({
  colors: {
    gap: 8,
  },
  color: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  swatch: {
    width: 72,
    height: 40,
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: 8,
  },
  fill: {
    flex: 1,
  },
  colorName: {
    fontSize: 13,
    lineHeight: 18,
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontMedium,
  },
  value: {
    fontSize: 11,
    lineHeight: 16,
    color: Colors.VVText3,
    ...VVStyle.fontWeights.fontRegular,
  },
  sample: {
    fontSize: 16,
    lineHeight: 24,
    color: Colors.VVText1,
  },
  shadows: {
    flexDirection: 'row',
    gap: 16,
  },
  raised: {
    flex: 1,
    height: 56,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 12,
    backgroundColor: Colors.White,
  },
});
