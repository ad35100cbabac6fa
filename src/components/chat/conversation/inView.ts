import { AppState } from 'react-native';

type OpenChat = {
  otherUserId: number;
  /** Asks for the thread once; resolves with whether it answered. */
  reload: () => Promise<boolean>;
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

/** The chat with this member while it can be seen: asking for a thread tells the other that it was read. */
export const chatInView = (otherUserId: number): OpenChat | undefined =>
  inFront?.otherUserId === otherUserId && AppState.currentState !== 'background'
    ? inFront
    : undefined;
