import { useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/listeners';
import { keepForMember } from './keepForMember';

/** What was typed, and the saved text that it was begun from. */
type Draft = { text: string; saved: string };

/** By the name of what is written: "complaint profile 1002". */
const drafts = new Map<string, Draft>();
const onTheirWay = new Map<string, Draft | undefined>();
const listeners = createListeners();

const keepSoon = keepForMember<Draft>('drafts', {
  collect: () => Object.fromEntries(drafts),
  restore(kept) {
    for (const [place, draft] of Object.entries(kept)) put(place, drafts.get(place) ?? draft);
  },
  clear() {
    drafts.clear();
    onTheirWay.clear();
    listeners.tell();
  },
});

function put(place: string, draft: Draft | undefined) {
  if (draft) drafts.set(place, draft);
  else drafts.delete(place);
  listeners.tell();
  keepSoon();
}

/** What stands in a field: the saved text, unless the member has begun to change just that. */
export function draftTo(place: string, saved = ''): string {
  const draft = drafts.get(place);
  return draft?.saved === saved ? draft.text : saved;
}

export const useDraft = (place: string): string =>
  useSyncExternalStore(listeners.add, () => draftTo(place));

export const changeDraft = (place: string, text: string, saved = ''): void =>
  put(place, text === saved ? undefined : { text, saved });

/** Goes with the request that sends the text: once the server has it, it is gone. What was typed since stays. */
export async function sendDraft<Answer>(
  place: string,
  request: () => Promise<Answer>,
): Promise<Answer> {
  const draft = drafts.get(place);
  onTheirWay.set(place, draft);
  try {
    const answer = await request();
    if (drafts.get(place) === draft) put(place, undefined);
    return answer;
  } finally {
    onTheirWay.delete(place);
  }
}

/** The member has closed the field: the text is thrown away, unless it is on its way. */
export const dropDraft = (place: string): void => put(place, onTheirWay.get(place));
