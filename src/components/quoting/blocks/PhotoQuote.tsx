/*
 * Shows the quoted photo as a square button that opens the same address in the light box.
 */
import { StyleSheet } from 'react-native';
import type { QuoteObject } from '@/components/chat/QuoteObject';
import { Colors } from '@/components/user-interface/Colors';
import { ShowVVLightBoxSinglePhoto } from '@/components/user-interface/modals/ShowVVLightbox';
import { Photo } from '@/components/user-interface/Photo';
import { VVButton } from '@/components/user-interface/VVButton';
import { Language } from '@/localization/Language';

/** A quoted photo in a message; a press shows it large. */
export function PhotoQuote({ quoteObject }: { quoteObject: QuoteObject }) {
  // A quote without an address gives '', so the photo, its recycling key and the light box all get
  // one and the same string.
  const url = quoteObject.GetQuotedImageUrl ?? '';
  return (
    <VVButton
      testID="chat_quote_photo"
      accessibilityLabel={Language('one_photo')}
      onPress={() => ShowVVLightBoxSinglePhoto(url)}
      style={styles.photo}
    >
      <Photo source={url} recyclingKey={url} transition={150} style={StyleSheet.absoluteFill} />
    </VVButton>
  );
}

/**
 * The photo fills the button absolutely and gives it no height of its own. The ratio of 1 supplies
 * it from the stretched width; without it the square would collapse.
 */
const styles = StyleSheet.create({
  photo: { alignSelf: 'stretch', aspectRatio: 1, backgroundColor: Colors.VVStroke1 },
});
