/*
 * Shows sample quotes, one gallery piece for each source in a list. Each sample names only the
 * fields its source needs; payloadOf fills in the rest, and the same finished payload goes both to
 * the preview component chosen by source and, through a freshly configured QuoteObject, to the
 * message block. Both sides therefore show the same data and can be compared directly.
 */
import { StyleSheet, View } from 'react-native';
import { type EQuotingSource, QuoteObject, type QuotePayload } from '@/components/chat/QuoteObject';
import {
  ProfileCharacterFeatureExporter,
  ProfileHobbyExporter,
  ProfilePersonalityExporter,
} from '@/components/facts/features';
import { PersonalInformationIcons } from '@/components/facts/personalInformation';
import { GetTextQuestionInsideByKey } from '@/components/facts/textQuestions';
import { QuoteBlock } from '@/components/quoting/blocks/QuoteBlock';
import { quotePreviews } from '@/components/quoting/previews/quotePreviews';
import { Colors } from '@/components/user-interface/Colors';
import { GalleryPiece } from './GalleryPiece';

const text = 'Hafta sonları Boğaz’da yürür, sonra uzun uzun kahvaltı ederim. Acele etmeyi sevmem.';
/**
 * The encoding is needed because a bare # in a URL begins its fragment: "#A2E2FD" has to become
 * "%23A2E2FD", or the image would end at the first colour.
 */
const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 4"><path fill="#A2E2FD" d="M0 0h4v4H0z"/><path fill="#FFB961" d="M0 4l2-2 2 2z"/></svg>',
)}`;
const music = GetTextQuestionInsideByKey('music');

/**
 * The source doubles as React key and as the piece's name, so it may occur only once. The type
 * checks the entries but not that they are complete: a new member of EQuotingSource compiles
 * without a sample here.
 */
const items: [EQuotingSource, Partial<QuotePayload>][] = [
  ['feedText', { quotedImageUrl: picture, quotedText: text }],
  ['feedImage', { quotedImageUrl: picture }],
  ['profileImage', { quotedImageUrl: picture }],
  [
    'profileText',
    { quotedImageUrl: picture, quotedText: text, quotedTitleKeyword: 'aboutyourself' },
  ],
  [
    'profileGeneralInformation',
    {
      quotedText: '1,75 m',
      quotedTitleKeyword: 'height',
      quotedIcon: PersonalInformationIcons.height,
    },
  ],
  [
    'profileTextArea',
    {
      quotedText: text,
      quotedTitleKeyword: 'music',
      quotedIcon: music.icon,
      quotedIconBackgroundColors: [...music.color],
    },
  ],
  [
    'profileHobbies',
    {
      quotedText: 'Okçuluk',
      quotedIconKeyword: 'hobby_archery',
      quotedIcon: ProfileHobbyExporter('hobby_archery'),
    },
  ],
  [
    'profileLife',
    {
      quotedText: 'Hayırsever',
      quotedIconKeyword: 'character_general_charity',
      quotedIcon: ProfilePersonalityExporter('character_general_charity'),
    },
  ],
  [
    'profileCharacter',
    {
      quotedText: 'Zeki',
      quotedIconKeyword: 'life_types_smart',
      quotedIcon: ProfileCharacterFeatureExporter('life_types_smart'),
    },
  ],
];

/**
 * The item is spread last so that its fields replace the defaults. For 'feedImage' only
 * quotedImageUrl changes, and quotedText stays empty. A field given explicitly as undefined would
 * replace its default too.
 */
const payloadOf = (item: Partial<QuotePayload>): QuotePayload => ({
  avatarUrl: '',
  quotedImageUrl: '',
  quotedText: '',
  quotedTitleKeyword: '',
  quotedIcon: null,
  quotedIconKeyword: '',
  quotedIconBackgroundColors: [],
  userId: 1002,
  name: 'Mehmet',
  age: 37,
  getProfilePointer: '',
  sendMessagePointer: '',
  ...item,
});

function quoteOf(source: EQuotingSource, customPayload: QuotePayload) {
  // ConfigureQuoteObjectFromModalState works on the instance it is called on, so each quote gets
  // an object of its own.
  const quote = new QuoteObject();
  quote.ConfigureQuoteObjectFromModalState({ source, customPayload });
  return quote;
}

/** Every kind of quote, as it is written about and as both members then see it. */
export const QuoteSection = () =>
  items.map(([source, item]) => {
    const payload = payloadOf(item);
    // A source may have no preview; its column then stays empty but keeps its width, and the block
    // is still shown beside it.
    const Preview = quotePreviews[source];
    return (
      <GalleryPiece
        key={source}
        name={source}
        file="../quoting"
        use="Its preview while writing, and its block in the message."
      >
        <View style={styles.pair}>
          <View style={styles.preview}>{Preview && <Preview payload={payload} />}</View>
          <View style={styles.block}>
            <QuoteBlock quoteObject={quoteOf(source, payload)} />
          </View>
        </View>
      </GalleryPiece>
    );
  });

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 16 },
  preview: { width: 320 },
  block: {
    width: 247,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.ShareUpdateBackground,
  },
});
