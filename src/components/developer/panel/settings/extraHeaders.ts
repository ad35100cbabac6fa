/*
 * Keeps the ids of the switched-on headers in the persisted store, builds the headers' values from
 * them and sets the API up again after each switch.
 */
import { GetValueOfAcceptableExtraHeaders } from '@/api/developerRequests';
import { SetQuillhavenSettingsAfterRehydrate } from '@/api/QuillhavenAPISetup';
import { dispatchWithPromise, getStoreState } from '@/store/store';

export const GetExtraHeaders = (): readonly string[] => getStoreState().persisted.extraHeaders;

export const IsExtraHeaderActive = (id: string): boolean => GetExtraHeaders().includes(id);

export const GenerateExtraHeaders = (): Record<string, string> =>
  Object.fromEntries(GetExtraHeaders().map((id) => [id, GetValueOfAcceptableExtraHeaders(id)]));

/** Every request from now on carries the header, or does so no more. */
export async function ToggleExtraHeaders(id: string): Promise<void> {
  // Both branches build a new array, so the stored one is not changed in place: from ['a'], 'b'
  // gives ['a', 'b'], and 'b' once more gives ['a'].
  const value = IsExtraHeaderActive(id)
    ? GetExtraHeaders().filter((active) => active !== id)
    : [...GetExtraHeaders(), id];
  await dispatchWithPromise({
    type: 'ChangePersistedValue',
    object: [{ key: 'extraHeaders', value }],
  });
  // Has to follow the awaited dispatch; before it, the old list would still be in the store.
  SetQuillhavenSettingsAfterRehydrate();
}
