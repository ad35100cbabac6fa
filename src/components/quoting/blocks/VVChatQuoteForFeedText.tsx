/*
 * Draws a quoted post as a bordered card with a round picture above the centred text. Both come
 * straight from the quote object, and the text isn't cut, unlike the two lines that ItemQuote
 * allows.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { QuoteObject } from '@/components/chat/QuoteObject';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { VVStyle } from '@/components/user-interface/VVStyle';

/** A quoted post in a message, with the picture of who wrote it. */
export function VVChatQuoteForFeedText({ quoteObject }: { quoteObject: QuoteObject }) {
  return (
    <View style={styles.inset}>
      <View style={styles.card}>
        <Photo source={quoteObject.GetQuotedImageUrl} style={styles.picture} />
        <Text style={styles.text}>{quoteObject.GetQuotedText}</Text>
      </View>
    </View>
  );
}

/**
 * The inset's padding lies outside the border and keeps the card off the edges of the message; the
 * card's own padding lies inside it. The picture is a circle because its radius of 30 is half of
 * its side of 60.
 */
const styles = StyleSheet.create({
  inset: { alignSelf: 'stretch', padding: VVStyle.responsiveSize(12) },
  card: {
    alignItems: 'center',
    gap: VVStyle.responsiveSize(16),
    padding: VVStyle.responsiveSize(16),
    borderWidth: 1,
    borderColor: '#E1E2E5',
    borderRadius: VVStyle.responsiveSize(20),
    backgroundColor: Colors.White,
  },
  picture: {
    width: VVStyle.responsiveSize(60),
    height: VVStyle.responsiveSize(60),
    borderRadius: VVStyle.responsiveSize(30),
    backgroundColor: Colors.VVStroke1,
  },
  text: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.VVText2,
    ...VVStyle.fontSetter('600', 'Montserrat'),
  },
});
