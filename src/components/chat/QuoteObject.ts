import type { ReactElement } from 'react';
import { readJson } from '@/platform/readJson';
import { isRecord } from '@/store/storedRecord';

/** What a quote comes from. */
export const EQuotingSource = {
  NONE: 'none',
  feedText: 'feedText',
  feedImage: 'feedImage',
  profileImage: 'profileImage',
  profileText: 'profileText',
  profileGeneralInformation: 'profileGeneralInformation',
  profileTextArea: 'profileTextArea',
  profileHobbies: 'profileHobbies',
  profileLife: 'profileLife',
  profileCharacter: 'profileCharacter',
} as const;
export type EQuotingSource = (typeof EQuotingSource)[keyof typeof EQuotingSource];

/** What a message carries about the quoted item, as compact JSON text in this order. */
export type QuoteRecord = {
  quoteVersion: number;
  quoteType: string;
  avatarUrl: string;
  quotedImageUrl: string;
  quotedText: string;
  quotedTitleKeyword: string;
  quotedIconKeyword: string;
  quotedIconBackgroundColors: string[];
};

/** The quoted item and the member who is written to, as the quoting modal shows them. */
export type QuotePayload = Omit<QuoteRecord, 'quoteVersion' | 'quoteType'> & {
  /** For the modal's own preview; never sent. */
  quotedIcon: ReactElement | null;
  userId: number;
  name: string;
  age: number;
  getProfilePointer: string;
  sendMessagePointer: string;
};

/** The member whose item is quoted. */
export type QuoteTarget = Pick<
  QuotePayload,
  'userId' | 'name' | 'age' | 'getProfilePointer' | 'sendMessagePointer'
>;
export type QuotedItem = Partial<Omit<QuotePayload, keyof QuoteTarget>>;

export type QuotingModalState = { source: EQuotingSource; customPayload: QuotePayload };

const currentVersion = 2;

const defaultRecord = (): QuoteRecord => ({
  quoteVersion: currentVersion,
  quoteType: EQuotingSource.NONE,
  avatarUrl: '',
  quotedImageUrl: '',
  quotedText: '',
  quotedTitleKeyword: '',
  quotedIconKeyword: '',
  quotedIconBackgroundColors: [],
});

const hasTypeOf = (value: unknown, example: unknown) =>
  Array.isArray(example)
    ? Array.isArray(value) && value.every((entry) => typeof entry === 'string')
    : typeof value === typeof example;

/**
 * The other member's app wrote it: fields may be missing, for which null stands, too, but those that are there have
 * to fit.
 */
function readRecord(value: unknown): Partial<QuoteRecord> | undefined {
  if (!isRecord(value)) return undefined;
  const given = Object.entries(value).filter(([, part]) => part !== null);
  const example: Record<string, unknown> = defaultRecord();
  const hasFitting = given.every(
    ([key, part]) => !Object.hasOwn(example, key) || hasTypeOf(part, example[key]),
  );
  return hasFitting ? Object.fromEntries(given) : undefined;
}

/** The quote of one message; whatever can't be read is no quote. */
export class QuoteObject {
  rawObject: Partial<QuoteRecord>;

  constructor(text: unknown = '') {
    this.rawObject = readRecord(readJson(text)) ?? defaultRecord();
  }

  ConfigureQuoteObject(record: QuoteRecord | null): void {
    if (record !== null) this.rawObject = readRecord(record) ?? defaultRecord();
  }

  ConfigureQuoteObjectFromModalState({ source, customPayload }: QuotingModalState): void {
    this.rawObject = {
      quoteVersion: currentVersion,
      quoteType: source,
      avatarUrl: customPayload.avatarUrl,
      quotedImageUrl: customPayload.quotedImageUrl,
      quotedText: customPayload.quotedText,
      quotedTitleKeyword: customPayload.quotedTitleKeyword,
      quotedIconKeyword: customPayload.quotedIconKeyword,
      quotedIconBackgroundColors: customPayload.quotedIconBackgroundColors,
    };
  }

  get GetVersion() {
    return this.rawObject.quoteVersion;
  }
  get GetQuoteType() {
    return this.rawObject.quoteType;
  }
  get GetAvatarUrl() {
    return this.rawObject.avatarUrl;
  }
  get GetQuotedImageUrl() {
    return this.rawObject.quotedImageUrl;
  }
  get GetQuotedText() {
    return this.rawObject.quotedText;
  }
  get GetQuotedTitleKeyword() {
    return this.rawObject.quotedTitleKeyword;
  }
  get GetQuotedIconKeyword() {
    return this.rawObject.quotedIconKeyword;
  }
  get GetQuotedIconBackgroundColors() {
    return this.rawObject.quotedIconBackgroundColors;
  }
  get GetJson(): string {
    return JSON.stringify(this.rawObject);
  }

  /** Quotes of the first format, and records without a version, are no longer shown. */
  get CanBeShown(): boolean {
    const { quoteType = EQuotingSource.NONE, quoteVersion = 0 } = this.rawObject;
    return quoteType !== EQuotingSource.NONE && quoteVersion > 1;
  }
}
