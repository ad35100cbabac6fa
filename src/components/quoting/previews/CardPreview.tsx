/*
 * Draws the card that stands above the writing row when a text is quoted: a heading with name and
 * age, a round picture, and the full text. A caller may add a mark, which goes before the name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { QuotePayload } from '@/components/chat/QuoteObject';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { NameAndAge } from './NameAndAge';

/**
 * Without a mark the heading holds the name alone.
 */
type Props = { payload: QuotePayload; mark?: ReactNode };

/** A text that is about to be quoted, with the name and the picture of who wrote it. */
export function CardPreview({ payload, mark }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        {mark}
        <NameAndAge name={payload.name} age={payload.age} />
      </View>
      <Photo source={payload.quotedImageUrl} style={styles.picture} />
      <Text style={styles.text}>{payload.quotedText}</Text>
    </View>
  );
}

/**
 * The heading's greatest width holds a long name inside the card, where NameAndAge can shrink and
 * be cut to one line; otherwise it could run past the border. The picture's radius of 35 is half
 * of its side of 70, which makes it round.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    marginHorizontal: VVStyle.responsiveSize(10),
    padding: VVStyle.responsiveSize(16),
    borderWidth: 1,
    borderColor: '#E1E2E5',
    borderRadius: VVStyle.responsiveSize(20),
    backgroundColor: Colors.White,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    maxWidth: '100%',
  },
  picture: {
    width: VVStyle.responsiveSize(70),
    height: VVStyle.responsiveSize(70),
    borderRadius: VVStyle.responsiveSize(35),
    backgroundColor: '#E1E2E5',
  },
  text: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
});
