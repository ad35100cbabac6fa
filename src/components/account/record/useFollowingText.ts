import { useState } from 'react';

/** The text of a field: what the server holds, until somebody types in it. */
export function useFollowingText(held = '') {
  const [typed, setTyped] = useState<string>();
  return {
    text: typed ?? held,
    type: setTyped,
    /** The server has taken the text, and the field shows again what it holds. */
    follow: () => setTyped(undefined),
  };
}
