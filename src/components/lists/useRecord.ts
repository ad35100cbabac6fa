import { useLayoutEffect } from 'react';
import { isSamePlace, type Loaded } from './loader';
import { useLoader } from './useLoader';

/**
 * A single record for a screen or a modal: loads it, and anew for another key.
 *
 * ```tsx
 * const profile = useRecord({ userId, forceRefresh }, () => GetUser(userId, pointer));
 * if (profile.phase !== 'loaded') return <NotLoaded testID="profile" of={profile} />;
 * return <Profile user={profile.answer} onChange={profile.reload} />;
 * ```
 *
 * `reload()` keeps the record on screen until the new one is there, also when that fails; after a failed first
 * load it tries again. Nobody is told of a failed reload unless the member asked for it: `reload(true)`. No
 * alert comes for the first load: the screen shows its failure.
 */
export function useRecord<Key extends string | number | object, Answer>(
  key: Key,
  load: () => Promise<Answer>,
): Loaded<Key, Answer> & { reload: (isAsked?: boolean) => Promise<void> } {
  const { state, loader } = useLoader<Key, Answer>(key, { load });
  // Nothing to do for the same key.
  useLayoutEffect(() => loader.open(key));
  const shown: Loaded<Key, Answer> = isSamePlace(key, state.place)
    ? state
    : { place: key, phase: 'loading' };
  return { ...shown, reload: loader.reload };
}
