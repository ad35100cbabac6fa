/*
 * Picks the component that draws a quote inside a chat message. The quote's type is looked up in a
 * table of blocks, and the block found gets the whole quote object. A type that isn't in the table
 * draws nothing.
 */
import type { ComponentType } from 'react';
import type { EQuotingSource, QuoteObject } from '@/components/chat/QuoteObject';
import { VVChatQuoteForFeedImage } from './VVChatQuoteForFeedImage';
import { VVChatQuoteForFeedText } from './VVChatQuoteForFeedText';
import { VVChatQuoteForProfileGeneralInformation } from './VVChatQuoteForProfileGeneralInformation';
import { VVChatQuoteForProfileImage } from './VVChatQuoteForProfileImage';
import { VVChatQuoteForProfileText } from './VVChatQuoteForProfileText';
import { VVChatQuoteForProfileTextArea } from './VVChatQuoteForProfileTextArea';
import { VVChatQuoteForProfileTextCharacter } from './VVChatQuoteForProfileTextCharacter';
import { VVChatQuoteForProfileTextHobbies } from './VVChatQuoteForProfileTextHobbies';
import { VVChatQuoteForProfileTextLife } from './VVChatQuoteForProfileTextLife';

/**
 * What the table asks of each block: it takes the quote object and reads from it what it needs.
 */
type Block = ComponentType<{ quoteObject: QuoteObject }>;

/**
 * The satisfies check makes the compiler ask for a block for each source except none, while the
 * exact keys stay known for isKnown.
 */
const blocks = {
  feedText: VVChatQuoteForFeedText,
  feedImage: VVChatQuoteForFeedImage,
  profileImage: VVChatQuoteForProfileImage,
  profileText: VVChatQuoteForProfileText,
  profileGeneralInformation: VVChatQuoteForProfileGeneralInformation,
  profileTextArea: VVChatQuoteForProfileTextArea,
  profileHobbies: VVChatQuoteForProfileTextHobbies,
  profileLife: VVChatQuoteForProfileTextLife,
  profileCharacter: VVChatQuoteForProfileTextCharacter,
} satisfies Record<Exclude<EQuotingSource, 'none'>, Block>;

/** The other member's app names the type: "constructor" is none of these. */
const isKnown = (type: string): type is keyof typeof blocks => Object.hasOwn(blocks, type);

/** What a message quotes, in both members' chats; nothing for a kind that this app doesn't know yet. */
export function QuoteBlock({ quoteObject }: { quoteObject: QuoteObject }) {
  // A quote without a type gets '', which is no key of the table and so ends as null.
  const { GetQuoteType: type = '' } = quoteObject;
  // The own-key check comes before the lookup, because blocks['constructor'] would find a function
  // inherited from Object. A type such as "storyImage" leaves Block undefined.
  const Block = isKnown(type) ? blocks[type] : undefined;
  return Block ? <Block quoteObject={quoteObject} /> : null;
}
