import { api } from '@/api/api';
import type { FilterForm } from '@/api/records';
import { toldByCaller } from '@/api/services/serviceCall';
import { GetUserId } from '@/store/session';
import { type Filters, filtersOf } from './searchParameters';

/**
 * The member's filters, here and at the server. Changes show at once and are sent one after another; an answer
 * is taken over when nothing has been changed since, so that none undoes a later one. After a failure the
 * filters are again what the server last said.
 */
export function createFilters(draw: (filters: Filters) => void) {
  let current: Filters | undefined;
  let confirmed: Filters | undefined;
  let sent: Promise<unknown> = Promise.resolve();
  let newest = 0;

  function show(filters: Filters) {
    current = filters;
    draw(filters);
  }
  async function ask(send: () => Promise<FilterForm>): Promise<void> {
    newest += 1;
    const request = newest;
    const memberId = GetUserId();
    // What waits when the member leaves is never sent: it would change the next one's filters.
    const sendInTurn = () => (GetUserId() === memberId ? send() : new Promise<never>(() => {}));
    const answer = sent.then(sendInTurn).then((form) => {
      confirmed = filtersOf(form);
    });
    sent = answer.catch(() => {});
    try {
      await answer;
    } finally {
      if (request === newest && confirmed) show(confirmed);
    }
  }

  return {
    current: () => current,
    /** Asks for what the server holds; the caller shows a failure. */
    load: () => ask(() => toldByCaller(() => api.search.put.SearchFilters())),
    save(filters: Filters) {
      show(filters);
      const criteria = JSON.stringify(filters.filterParameters);
      return ask(() => api.search.put.SearchFilters(criteria));
    },
    reset: () => ask(() => api.search.get.SearchFiltersReset()),
  };
}
