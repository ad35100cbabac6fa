import { readJson } from '@/platform/readJson';
import { settings } from '@/platform/settings';
import { type EncryptedStore, openEncryptedStore } from '@/platform/storage/encryptedStore';
import { GetUserId } from '@/store/session';
import { isEnoughTimePassed } from '@/store/time';

type Entries<Entry> = Record<string, Entry>;
type LoginEntry = { loginCount: number; lastLoginDate: string };
type MessageEntry = { messageCount: number; anyPhotoSent: boolean };
type PhotoEntry = { photoCount: number; lastEntry: string };
type VisitEntry = { isListClick: boolean };

/**
 * Remembers on the device which actions have happened before, so that a first one is reported once. It
 * belongs to the installation, not to a member: after a logout it still knows that they have happened.
 */
export class Analytics {
  readonly AnalyticsDatabase: EncryptedStore | undefined;

  constructor(open: () => EncryptedStore) {
    try {
      this.AnalyticsDatabase = open();
    } catch {
      // Without the store nothing counts as a first; the app goes on.
      this.AnalyticsDatabase = undefined;
    }
  }

  checkInitStatus(): boolean {
    return this.AnalyticsDatabase !== undefined;
  }

  checkFirstLogin(mark = false): boolean {
    const stored = this.read('firstLogin');
    if (stored === undefined || stored === 'true') return false;
    if (mark) this.write('firstLogin', 'true');
    return true;
  }

  putNewMessageEntry(receiverUserId: number, isPhoto: boolean) {
    const { isFirst, isFirstOfKey } = this.change<MessageEntry>(
      'messageEntries',
      receiverUserId,
      (old) => ({
        messageCount: (old?.messageCount ?? 0) + 1,
        anyPhotoSent: old?.anyPhotoSent || isPhoto,
      }),
    );
    return { isFirstMessage: isFirst, isFirstMessageWithThisReceiver: isFirstOfKey };
  }

  putPhotoUploadEntry(countOfPhotos: number) {
    const { isFirst, isFirstOfKey } = this.change<PhotoEntry>(
      'photoUploadEntries',
      GetUserId(),
      (old) => ({
        photoCount: (old?.photoCount ?? 0) + countOfPhotos,
        lastEntry: new Date().toISOString(),
      }),
    );
    return { isFirstPhotoUpload: isFirst, isFirstPhotoUploadForThisUser: isFirstOfKey };
  }

  putNewVisitEntry(visitedUserId: number, isListClick: boolean) {
    const { isFirst } = this.change<VisitEntry>('visitEntries', visitedUserId, (old) => ({
      isListClick: old?.isListClick || isListClick,
    }));
    return { isFirstVisit: isFirst };
  }

  newLogin(userId = 0): 'secondUniqueLogin'[] {
    const milestones: 'secondUniqueLogin'[] = [];
    this.change<LoginEntry>('loginEntries', userId, (old) => {
      const now = Date.now();
      if (old && !isEnoughTimePassed(now, Date.parse(old.lastLoginDate), 6, 'hour')) return old;
      if (old?.loginCount === 1) milestones.push('secondUniqueLogin');
      return {
        loginCount: (old?.loginCount ?? 0) + 1,
        lastLoginDate: new Date(now).toISOString(),
      };
    });
    return milestones;
  }

  /** Whom a member wrote to and looked at goes with them; that they did stays. */
  forgetOthers(): void {
    for (const key of ['messageEntries', 'visitEntries']) {
      const [entry] = Object.values(readEntries(this.read(key) ?? ''));
      if (entry !== undefined) this.write(key, JSON.stringify({ 0: entry }));
    }
  }

  /** Nothing when the store can't be read: then nothing counts as a first either. */
  private read(key: string): string | undefined {
    try {
      return this.AnalyticsDatabase?.get(key);
    } catch {
      return undefined;
    }
  }

  /** A full phone costs an entry, not the message or the login that it notes. */
  private write(key: string, text: string): void {
    try {
      this.AnalyticsDatabase?.set(key, text);
    } catch {
      // The next action counts as the first again.
    }
  }

  private change<Entry>(key: string, id: number, next: (old: Entry | undefined) => Entry) {
    const stored = this.read(key);
    if (stored === undefined) return { isFirst: false, isFirstOfKey: false };
    const entries = readEntries<Entry>(stored);
    const old = entries[id];
    this.write(key, JSON.stringify({ ...entries, [id]: next(old) }));
    return { isFirst: Object.keys(entries).length === 0, isFirstOfKey: old === undefined };
  }
}

/** An entry that is not valid JSON counts as empty. */
function readEntries<Entry>(text: string): Entries<Entry> {
  const entries = readJson(text);
  return typeof entries === 'object' && entries !== null ? (entries as Entries<Entry>) : {};
}

export const AnalyticsInstance = new Analytics(() =>
  openEncryptedStore('analytics-data', settings.firstEventStoreKey),
);
