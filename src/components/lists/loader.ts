import { hasNoAnswer, QuillhavenError } from '@/api/errors';
import { toldByCaller } from '@/api/services/serviceCall';
import { GetUserId } from '@/store/session';
import { createOwnRetries } from './createOwnRetries';

/** What is on screen of something that comes from the server, and what it belongs to. */
export type Loaded<Place, Answer> = { place: Place } & (
  | { phase: 'loading'; answer?: undefined; error?: undefined }
  | { phase: 'failed'; answer?: undefined; error: unknown }
  | { phase: 'loaded'; answer: Answer; error?: undefined }
);

type Rules<Place, Answer> = {
  load: (place: Place) => Promise<Answer>;
  draw: (state: Loaded<Place, Answer>) => void;
  /** What is shown stays until another place is there; if that fails, an alert says so. */
  keepsShown?: boolean;
  /** Another place that an answer leads to, in its own stead; `isLed` when an answer has led here already. */
  leadsTo?: (place: Place, answer: Answer, isLed: boolean) => Place | undefined;
  /** For what counts as seen once it has loaded: whether the member would see it. Until then nothing is tried again. */
  isInFront?: () => boolean;
};

export const isSamePlace = (one: unknown, other: unknown) =>
  JSON.stringify(one) === JSON.stringify(other);

/** The server has said no, and would say it again. */
const isRefused = (error: unknown) =>
  error instanceof QuillhavenError && error.status > 0 && error.status < 500;

/**
 * Loads what a screen shows. The newest answer wins; one for another place, for a screen that has gone or for
 * a member who has left is dropped. A reload keeps what is shown, also when it fails: then it is tried again until
 * an answer comes. So is what got lost at first, and says so on screen; what the server has refused or failed with waits
 * for the member, or for the line to come back.
 */
export function createLoader<Place, Answer>(
  first: Place,
  {
    load,
    draw,
    keepsShown = false,
    leadsTo = () => undefined,
    isInFront = () => true,
  }: Rules<Place, Answer>,
) {
  let state: Loaded<Place, Answer> = { place: first, phase: 'loading' };
  /** Where the screen is, or is going; nothing while it isn't there. */
  let wanted: { place: Place } | undefined;
  let lastRequest = 0;
  let lastShown = 0;
  const retries = createOwnRetries(() => (isInFront() ? ask() : retries.later()));

  function change(next: Loaded<Place, Answer>) {
    state = next;
    draw(next);
  }

  async function ask(isAsked = false, isLed = false): Promise<void> {
    if (!wanted) return;
    const asked = wanted;
    const { place } = asked;
    lastRequest += 1;
    const request = lastRequest;
    const member = GetUserId();
    const isLate = () => asked !== wanted || request < lastShown || member !== GetUserId();
    // A place that has nothing on screen yet tells of its failure there; a reload is told if it was asked for.
    const isTurning = state.phase === 'loaded' && !isSamePlace(place, state.place);
    const start = () => load(place);
    let answer: Answer;
    try {
      answer = await (isAsked || isTurning ? start() : toldByCaller(start));
    } catch (error) {
      if (isLate() || request < lastRequest) return;
      if (state.phase !== 'loaded') {
        change({ place, phase: 'failed', error });
        if (hasNoAnswer(error)) retries.later();
        else retries.whenOnline();
        return;
      }
      wanted = { place: state.place };
      if (isRefused(error)) retries.stop();
      else if (!isTurning) retries.later();
      return;
    }
    if (isLate()) return;
    lastShown = request;
    retries.stop();
    const other = leadsTo(place, answer, isLed);
    if (other === undefined) {
      change({ place, phase: 'loaded', answer });
      return;
    }
    wanted = { place: other };
    await ask(isAsked, true);
  }

  return {
    /** Goes to a place, unless the screen is there already or on its way. */
    open(place: Place) {
      if (wanted && isSamePlace(place, wanted.place)) return;
      wanted = { place };
      const isShown = state.phase === 'loaded' && (keepsShown || isSamePlace(place, state.place));
      if (!isShown) change({ place, phase: 'loading' });
      // Back before the other place was there.
      else if (isSamePlace(place, state.place)) return;
      void ask();
    },
    /**
     * Loads the same place again, and tries it again after a failure; resolves when the screen shows it, or has
     * nothing new to show. With `isAsked` (a pull, a button) an alert tells that what is shown stays as it was.
     */
    reload(isAsked = false): Promise<void> {
      if (state.phase === 'failed' && wanted) change({ place: wanted.place, phase: 'loading' });
      return ask(isAsked && state.phase === 'loaded');
    },
    close() {
      retries.stop();
      wanted = undefined;
    },
  };
}
