import { Language } from '@/localization/Language';
import { readJsonList } from '@/platform/readJson';
import { GetUserLanguage } from '@/store/session';

/** Whom the deck suggests. */
export type DeckFilter = {
  minAge: number;
  maxAge: number;
  /** Kilometres; -1 stands for any distance. */
  distance: number;
};

export const youngest = 18;
export const oldest = 99;
const anyDistance = -1;
const distances = [15, 50, 100, 150, 200];

export const noFilter: DeckFilter = { minAge: youngest, maxAge: oldest, distance: anyDistance };

/** The filter as the server keeps it. */
export const writeFilter = ({ minAge, maxAge, distance }: DeckFilter): string =>
  JSON.stringify([
    { field_name: 'age', type: 'range', min_value: minAge, max_value: maxAge },
    { field_name: 'distance', type: 'radio', value: distance },
  ]);

/** Reads the server's filter; what is missing or can't be read lets everybody through. */
export function readFilter(text: string | null | undefined): DeckFilter {
  const entries = readJsonList<Record<string, unknown> | null>(text);
  const entry = (name: string) => entries.findLast((one) => one?.field_name === name);
  const age = entry('age');
  const distance = Number(entry('distance')?.value);
  const ageOf = (value: unknown, otherwise: number) => {
    const years = Number(value);
    return Number.isInteger(years) && years >= youngest && years <= oldest ? years : otherwise;
  };
  const minAge = ageOf(age?.min_value, youngest);
  const maxAge = ageOf(age?.max_value, oldest);
  return {
    ...(minAge <= maxAge ? { minAge, maxAge } : { minAge: youngest, maxAge: oldest }),
    // Also one that isn't offered: it holds until the member picks another.
    distance: distance > 0 && Number.isFinite(distance) ? distance : anyDistance,
  };
}

const distanceName = (kilometres: number) => {
  if (kilometres !== anyDistance) return `${kilometres}km`;
  const isTurkish = !['english', 'german'].includes(GetUserLanguage());
  return isTurkish ? 'Farketmez' : Language('search_doesnt_matter');
};
/** For the picker, in the member's language; the distance that holds is among them. */
export const distanceOptions = (held: number) =>
  [...new Set([...distances, held])]
    .filter((value) => value !== anyDistance)
    .sort((one, other) => one - other)
    .concat(anyDistance)
    .map((value) => ({ name: distanceName(value), value }));
