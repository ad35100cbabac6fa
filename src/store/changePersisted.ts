import type { Action } from './actions';
import type { Persisted } from './persistedRecords';
import { store } from './store';

type Changes = Extract<Action, { type: 'ChangePersistedValue' }>['object'];

/** Changes some of the values that the phone keeps: `changePersisted({ firstOpen: false })`. */
export function changePersisted(values: Partial<Persisted>): void {
  const changes = Object.entries(values).map(([key, value]) => ({ key, value }));
  store.dispatch({ type: 'ChangePersistedValue', object: changes as Changes });
}
