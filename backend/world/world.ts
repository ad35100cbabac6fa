import { randomBytes } from 'node:crypto';
import type {
  AbTestName,
  AnswerValue,
  LanguageName,
  LiveEventName,
  LiveEvents,
  MessageType,
  NewsType,
  NotificationSettings,
  PictureApproval,
  PopupName,
  SearchRecord,
} from '../../src/api/records';
import { Pointers } from '../pointers';

export type Answers = Record<string, AnswerValue | AnswerValue[]>;

export type Picture = {
  id: number;
  /** Name below `/pictures/<size>/`. */
  file: string;
  caption: string;
  approval: PictureApproval;
};

export type Member = {
  id: number;
  email: string;
  isEmailVerified: boolean;
  phone: string;
  password: string;
  resetCode: string;
  facebookUserId: string;
  appleUserId: string;
  /** Extended tokens of connected networks, "" when not connected. */
  facebookToken: string;
  instagramToken: string;
  language: LanguageName;
  name: string;
  /** 0 man, 1 woman. */
  gender: 0 | 1;
  /** By question field. */
  answers: Answers;
  pictures: Picture[];
  profilePictureId: number;
  /** JSON text of picture ids, as the app sent it. */
  arrangement: string;
  /** "done", or the question that comes next. */
  registration: string;
  abTest: AbTestName;
  /** The card that a test wants to see next. */
  popupName: PopupName;
  shownPopups: Set<PopupName>;
  isDeveloper: boolean;
  superlikes: number;
  boosts: number;
  boostEndsAt: number;
  isExtendedBoost: boolean;
  /** Name of the live channel; who knows it can listen. */
  channel: string;
  lastActiveAt: number;
  /** The address under which the member reaches this server: picture addresses begin with it. */
  origin: string;
  messagesSent: number;
  profilesVisited: number;
  photosUploaded: number;
  winksSent: number;
  swipeFilter: string;
  /** Whose card was taken back last; it comes first again. */
  undoneId: number;
  lastSearch: string;
  searchRecords: SearchRecord[];
  notificationSettings: NotificationSettings;
  /** Who stood in each list when it was sent last: the neighbours of a profile that is opened from it. */
  lists: Map<string, number[]>;
};

/** What one member did to another, or what the service made of it. */
export type LinkKind =
  | 'visit'
  | 'wink'
  | 'favorite'
  | 'like'
  | 'pass'
  | 'match'
  | 'suggestion'
  | 'notInterested'
  | 'block'
  | 'mute';

export type Link = {
  from: number;
  to: number;
  at: number;
  /** By the member it points to; for matches and suggestions by the one it comes from. */
  isSeen: boolean;
  count: number;
  isSuper: boolean;
};

export type Message = {
  id: number;
  senderId: number;
  receiverId: number;
  at: number;
  text: string;
  isRead: boolean;
  isSuperlike: boolean;
  type: MessageType;
  quote: string;
  picture?: { id: number; file: string; isActive: boolean };
};

export type Conversation = {
  id: number;
  members: [number, number];
  messages: Message[];
  archivedBy: Set<number>;
  /** The last message that a member deleted the conversation with. */
  deletedUpTo: Map<number, number>;
};

export type Post = {
  id: number;
  userId: number;
  type: NewsType;
  at: number;
  pictureIds: number[];
  /** What a member wrote. */
  text: string;
  /** What changed in their profile, by question field, and to what. */
  changes: Answers;
  isBoost: boolean;
  likedBy: Set<number>;
};

export type NoticeKind =
  | 'ntf_new_message'
  | 'ntf_read_message'
  | 'ntf_new_match'
  | 'ntf_new_swipe_match'
  | 'ntf_new_swipe_likes_waiting'
  | 'ntf_new_visit'
  | 'ntf_new_wink'
  | 'ntf_new_favorite'
  | 'ntf_new_like'
  | 'ntf_suggested_user'
  | 'ntf_new_swipe_candidates'
  | 'ntf_new_picture'
  | 'ntf_new_online_user'
  | 'ntf_new_users';

type Notification = {
  id: number;
  userId: number;
  senderId: number;
  type: NoticeKind;
  at: number;
  isShown: boolean;
};

export type Settings = {
  isUpdateNeeded: boolean;
  isThereAnUpdate: boolean;
  storeLinkOrPackageName: string;
  deckSize: number;
  pageSize: number;
};

export type Publish = (channel: string, event: string, data: unknown) => void;

/** What lies around a world. */
export type Surroundings = {
  /** Sends a live event to whoever listens on a channel. */
  publish: Publish;
  /** Lets something happen by itself after a while. */
  later: (seconds: number, happen: () => void) => void;
  /** Takes a letter with a link to a member's e-mail address or phone. */
  mail: (to: Member, link: string) => void;
  /** Whether a person sits behind a member: their live channel is listened to. */
  isHere: (member: Member) => boolean;
};

/** Where nothing happens by itself, as tests need it. */
export const stillness: Surroundings = {
  publish: () => {},
  later: () => {},
  mail: () => {},
  isHere: () => false,
};

export const now = () => Date.now();

/** A text that nobody can guess. */
export const secretText = () => randomBytes(24).toString('base64url');

function readJson(json: unknown): unknown {
  try {
    return JSON.parse(String(json));
  } catch {
    return undefined;
  }
}

/** A list that the app sent as JSON text; one that can't be read is empty. */
export function readList(json: string | undefined): unknown[] {
  const list = readJson(json);
  return Array.isArray(list) ? list : [];
}

/** The same for a record. */
export function readRecord(json: unknown): Record<string, unknown> {
  const record = readJson(json);
  return typeof record === 'object' && record && !Array.isArray(record) ? { ...record } : {};
}

/** Whoever signs up gets a higher id. */
const lastMadeUpId = 2_000;

/** Whether this member may act by themselves: made up, and nobody has logged in as them. */
export const isLeftAlone = (world: World, member: Member) =>
  member.id <= lastMadeUpId && !world.isHere(member);

/** Everything the backend knows. A reset replaces it whole. */
export class World {
  readonly members = new Map<number, Member>();
  /** Bearer tokens and long-lived tokens, to member ids. */
  readonly jwts = new Map<string, number>();
  readonly accessTokens = new Map<string, number>();
  readonly pointers = new Pointers();
  conversations: Conversation[] = [];
  /** Newest first, so with falling ids. */
  posts: Post[] = [];
  readonly notifications: Notification[] = [];
  /** Photos that members sent in, by file name. */
  readonly uploads = new Map<string, { type: string; bytes: Buffer }>();
  readonly settings: Settings = {
    isUpdateNeeded: false,
    isThereAnUpdate: false,
    storeLinkOrPackageName: 'com.example.velvano',
    deckSize: 10,
    pageSize: 20,
  };
  readonly #links = new Map<LinkKind, Map<string, Link>>();
  readonly #publish: Publish;
  readonly later: Surroundings['later'];
  readonly mail: Surroundings['mail'];
  readonly isHere: Surroundings['isHere'];
  #lastId = 1_000_000;
  #lastMemberId = lastMadeUpId;

  constructor({ publish, later, mail, isHere }: Surroundings) {
    this.#publish = publish;
    this.later = later;
    this.mail = mail;
    this.isHere = isHere;
  }

  /** For who signs up: none that a member who has left ever had. */
  nextMemberId(): number {
    this.#lastMemberId += 1;
    return this.#lastMemberId;
  }

  /** For everything that isn't a member: far above their ids, so that the two never meet. */
  nextId(): number {
    this.#lastId += 1;
    return this.#lastId;
  }

  link(kind: LinkKind, from: number, to: number, more: Partial<Link> = {}): Link {
    let links = this.#links.get(kind);
    if (!links) {
      links = new Map();
      this.#links.set(kind, links);
    }
    const key = `${from}:${to}`;
    const earlier = links.get(key);
    const link: Link = {
      from,
      to,
      at: now(),
      isSeen: false,
      count: (earlier?.count ?? 0) + 1,
      isSuper: false,
      ...more,
    };
    // Entered anew, so that the newest stands last.
    links.delete(key);
    links.set(key, link);
    return link;
  }

  unlink(kind: LinkKind, from: number, to: number): boolean {
    return this.#links.get(kind)?.delete(`${from}:${to}`) ?? false;
  }

  findLink(kind: LinkKind, from: number, to: number): Link | undefined {
    return this.#links.get(kind)?.get(`${from}:${to}`);
  }

  /** Newest first. */
  linksFrom(kind: LinkKind, from: number): Link[] {
    return this.#sorted(kind, (link) => link.from === from);
  }

  /** Newest first. */
  linksTo(kind: LinkKind, to: number): Link[] {
    return this.#sorted(kind, (link) => link.to === to);
  }

  #sorted(kind: LinkKind, belongs: (link: Link) => boolean): Link[] {
    return [...(this.#links.get(kind)?.values() ?? [])]
      .filter(belongs)
      .sort((one, other) => other.at - one.at);
  }

  publish<Name extends LiveEventName>(to: Member, event: Name, data: LiveEvents[Name]): void {
    this.#publish(to.channel, event, data);
  }
}
