/*
 * Turns an item of somebody's profile or feed into an open quoting sheet. Each exported starter
 * has its source built in; it fills the item's gaps through payloadGenerator and hands over to
 * StartQuoting. That sends the start event, joins item and target into the modal state, creates
 * the note that holds the draft, and shows QuotingModal with all of these.
 */
import { SendAnalyticalEvent } from '@/analytics/AnalyticsSenders';
import { EQuotingIconKeyword } from '@/components/chat/conversation/EQuotingIconKeyword';
import { createSheetNote } from '@/components/chat/conversation/sheetNote';
import { EQuotingSource, type QuotedItem, type QuoteTarget } from '@/components/chat/QuoteObject';
import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { QuotingModal } from './QuotingModal';

/** Keeps of an item only what a quote knows, and fills what it lacks. */
const payloadGenerator = (item: QuotedItem) => ({
  avatarUrl: item.avatarUrl || '',
  quotedImageUrl: item.quotedImageUrl || '',
  quotedText: item.quotedText || '',
  quotedTitleKeyword: item.quotedTitleKeyword || '',
  quotedIcon: item.quotedIcon || null,
  quotedIconKeyword: item.quotedIconKeyword || EQuotingIconKeyword.none,
  quotedIconBackgroundColors: item.quotedIconBackgroundColors || [],
});

/**
 * Keyed by source. Being partial, it may lack a source, and then no event is sent.
 */
const startEvents: Partial<Record<EQuotingSource, () => void>> = {
  feedText: SendAnalyticalEvent.feed_quot,
  feedImage: SendAnalyticalEvent.feed_photo_quot,
  profileImage: SendAnalyticalEvent.profile_photo_quot,
  profileText: SendAnalyticalEvent.profile_text_quot,
  profileGeneralInformation: SendAnalyticalEvent.personal_info_quot,
  profileTextArea: SendAnalyticalEvent.open_ended_quot,
  profileHobbies: SendAnalyticalEvent.hobbies_quot,
  profileLife: SendAnalyticalEvent.defining_quot,
  profileCharacter: SendAnalyticalEvent.character_quot,
};
/**
 * The optional call makes a source without an entry do nothing instead of throwing.
 */
export const DecideQuoteStartAnalyticsEvent = (source: EQuotingSource) => startEvents[source]?.();

/** Opens the sheet in which the member writes to somebody about something of theirs. */
export function StartQuoting(
  source: EQuotingSource,
  item: ReturnType<typeof payloadGenerator>,
  callback: (() => void) | undefined,
  target: QuoteTarget,
): void {
  DecideQuoteStartAnalyticsEvent(source);
  // The target is spread last, so its fields win wherever both have the same name.
  const modalState = { source, customPayload: { ...item, ...target } };
  // Tells one quoted thing from another. A photo without text has '' there, so the || moves on to
  // its address, and two photos of one member still differ.
  const quoted = [source, item.quotedTitleKeyword, item.quotedText || item.quotedImageUrl];
  // User 7, source profileGeneralInformation, keyword height and text "180 cm" give "quote 7
  // profileGeneralInformation height 180 cm". Drafts about different items of one member thus get
  // different names.
  const note = createSheetNote(target.userId, `quote ${target.userId} ${quoted.join(' ')}`);
  const given = { callbackFunction: callback, modalStateGiven: modalState, note };
  // The last function drops the draft only when it is told that the member did the closing. In
  // other cases the note is left alone, so the text isn't lost with the sheet.
  showModal(
    `${Language('my_profile_send_message')}, ${target.name}`,
    (close) => <QuotingModal isOpen onClose={close} {...given} />,
    true,
    (isByMember) => isByMember && note.drop(),
  );
}

/**
 * Fixes the source and returns the function that callers use. The callback moves to the end there
 * because it may be left out, while StartQuoting takes it before the target.
 */
const starterFor =
  (source: EQuotingSource) => (item: QuotedItem, target: QuoteTarget, callback?: () => void) =>
    StartQuoting(source, payloadGenerator(item), callback, target);

/**
 * The starters are built once, when the module loads, and differ in nothing but their source.
 */
export const StartQuotingForFeedText = starterFor(EQuotingSource.feedText);
export const StartQuotingForFeedImage = starterFor(EQuotingSource.feedImage);
export const StartQuotingForProfileImage = starterFor(EQuotingSource.profileImage);
export const StartQuotingForProfileText = starterFor(EQuotingSource.profileText);
export const StartQuotingForProfileGeneralInformation = starterFor(
  EQuotingSource.profileGeneralInformation,
);
export const StartQuotingForProfileTextArea = starterFor(EQuotingSource.profileTextArea);
export const StartQuotingForProfileHobbies = starterFor(EQuotingSource.profileHobbies);
export const StartQuotingForProfileLife = starterFor(EQuotingSource.profileLife);
export const StartQuotingForProfileCharacter = starterFor(EQuotingSource.profileCharacter);
