import { createHmac, randomBytes } from 'node:crypto';

/** What a pointer allows. */
export type PointerKind =
  | 'get_profile'
  | 'get_message'
  | 'send_message'
  | 'add_favorite'
  | 'add_wink'
  | 'block'
  | 'delete_match'
  | 'remake_match'
  | 'swipe'
  | 'like_post'
  | 'chat_photo'
  | 'delete_picture'
  | 'matches'
  | 'news_feed'
  | 'block_code';

type Meaning = { kind: PointerKind; viewerId: number; targetId: number; list: string };

/** Hands out opaque texts, other ones for each viewer, and knows what each stands for. */
export class Pointers {
  readonly #secret = randomBytes(16);
  readonly #texts = new Map<string, string>();
  readonly #meanings = new Map<string, Meaning>();

  /** `list` names the list that the pointer is sent in, if what it opens is to know its neighbours. */
  make(kind: PointerKind, viewerId: number, targetId: number, list = ''): string {
    const key = `${kind}:${viewerId}:${targetId}:${list}`;
    const known = this.#texts.get(key);
    if (known) return known;
    const code = createHmac('sha1', this.#secret).update(key).digest('base64url');
    // Characters that need encoding in addresses and queries keep clients honest.
    const text = `${code.slice(0, 9)}/${code.slice(9, 18)}+${code.slice(18)}=`;
    this.#texts.set(key, text);
    this.#meanings.set(text, { kind, viewerId, targetId, list });
    return text;
  }

  /** The id that the pointer stands for, if this viewer was given it for this purpose. */
  read(kind: PointerKind, viewerId: number, text: unknown): number | undefined {
    const meaning = typeof text === 'string' ? this.#meanings.get(text) : undefined;
    return meaning?.kind === kind && meaning.viewerId === viewerId ? meaning.targetId : undefined;
  }

  listOf(text: unknown): string {
    return (typeof text === 'string' && this.#meanings.get(text)?.list) || '';
  }

  /** The member who holds this pointer to their own profile. */
  readOwnProfile(text: string): number | undefined {
    const meaning = this.#meanings.get(text);
    const isOwn = meaning?.kind === 'get_profile' && meaning.viewerId === meaning.targetId;
    return isOwn ? meaning.viewerId : undefined;
  }
}
