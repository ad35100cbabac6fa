import { AppState } from 'react-native';

type OpenChat = {
  otherUserId: number;
  /** Asks for the thread once; resolves with whether it answered. */
  reload: () => Promise<boolean>;
  /** Says above the composer that a message wasn't sent: an alert would swallow what is being typed. */
  tellUnsent: (text: string) => void;
};

/** The chat that no other page covers. */
let inFront: OpenChat | undefined;

/** Returns what ends it. */
export function bringToFront(chat: OpenChat): () => void {
  inFront = chat;
  return () => {
    if (inFront === chat) inFront = undefined;
  };
}

/** The chat in which the member may be writing just now. */
export const chatInFront = (): OpenChat | undefined => inFront;

/** The chat with this member while it can be seen: asking for a thread tells the other that it was read. */
export const chatInView = (otherUserId: number): OpenChat | undefined =>
  inFront?.otherUserId === otherUserId && AppState.currentState !== 'background'
    ? inFront
    : undefined;
