/*
 * Gathers the state and actions of the panel over a member search: the open tab, the typed texts,
 * the filter being edited and the slide of its detail view. The criteria aren't kept here; they
 * are read from the search's `source` at the moment an action runs, so an action sees what was
 * saved before it. Filter edits go back through `source.save`, while a search goes through
 * `start`, which begins it and loads page 1, after which the panel closes.
 */
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { api } from '@/api/api';
import type { FilterVariable } from '@/api/records';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { Language } from '@/localization/Language';
import { showNotice } from '@/localization/showNotice';
import type { SearchRoute } from './lastSearch';
import {
  detailOf,
  type FilterDetailObject,
  textSearchOf,
  withDetail,
  withSwitchFlipped,
} from './searchParameters';
import type { Search } from './useSearch';
import { useSlide } from './useSlide';

export type FilterTab = 'filter' | 'nameSearch' | 'saveSearch';
type TextSearch = 'nameSearch' | 'wordSearch';

/**
 * Ties each kind of text search to its route and to the criteria field that carries the text:
 * `wordSearch` goes to `search/word` with the text in `text`.
 */
const textSearches: Record<TextSearch, { route: SearchRoute; field: 'name' | 'text' }> = {
  nameSearch: { route: 'search/name', field: 'name' },
  wordSearch: { route: 'search/word', field: 'text' },
};
const shortestText = 3;

/** What the filters' panel holds and does. Typed texts stay until they are saved or the screen goes. */
export function useFilterPanel({ source, start }: Search, close: () => void) {
  const [activeFilterTab, toggleActiveFilterTab] = useState<FilterTab>('filter');
  const [typed, setTyped] = useState({ nameSearch: '', wordSearch: '', saveSearch: '' });
  const [detail, setDetail] = useState<FilterDetailObject>();
  const [opening, setOpening] = useState(0);
  const selectionPanel = useSlide();
  const list = useRef<ScrollView>(null);
  const { running, run } = useOneRequest<'reset' | 'save'>();

  // Gives an empty list until the filters have loaded, so a search started before then sends `[]`.
  const criteria = () => source.current()?.filterParameters ?? [];

  return {
    activeFilterTab,
    toggleActiveFilterTab,
    typed,
    detail,
    setDetail,
    /** Numbers the filters that were opened for a choice. */
    opening,
    selectionPanel,
    list,
    running,
    // Takes the field first and the text second, so one function serves three inputs. The update
    // builds on the current texts, which leaves the other two as they were.
    changeWhatIAmWriting: (kind: keyof typeof typed) => (text: string) =>
      setTyped((current) => ({ ...current, [kind]: text })),

    changeMainCheckboxes(name: string) {
      const filters = source.current();
      // Who flips several gets all of them: the requests follow each other. A failed one has told of itself.
      if (filters) source.save(withSwitchFlipped(filters, name)).catch(() => {});
    },
    fillFilterDetailPanel(variable: FilterVariable) {
      setDetail(detailOf(variable));
      setOpening((count) => count + 1);
      selectionPanel.open();
    },
    // Saves nothing while no detail has been chosen or the filters are missing. Otherwise only
    // `filterParameters` is replaced, and a failed save rejects to the caller.
    async saveFilterObjectToSearchArrayJson() {
      const filters = source.current();
      const filterParameters = detail && withDetail(criteria(), detail);
      if (filters && filterParameters) await source.save({ ...filters, filterParameters });
    },
    clearFilters: () =>
      run('reset', async () => {
        // The list scrolls up only after the reset has succeeded; a failure skips the scroll.
        await source.reset();
        list.current?.scrollTo({ y: 0, animated: true });
      }),
    searchCallFromFilter() {
      start('search', JSON.stringify(criteria()));
      close();
    },
    makeTextSearch(kind: TextSearch) {
      // Two characters bring the notice and leave the panel open; three start the search.
      if (typed[kind].length < shortestText) {
        showNotice(
          Language('search_text_search_min_character_title'),
          Language('search_text_search_min_character_error'),
        );
        return;
      }
      const { route, field } = textSearches[kind];
      start(route, JSON.stringify(textSearchOf(criteria(), field, typed[kind])));
      close();
    },
    saveSearchName: () =>
      run('save', async () => {
        // The name is cleared and the panel closed only once the server has accepted it, so after
        // a failure the typed name is still there to send again.
        await api.search.post.SearchRecords(typed.saveSearch, JSON.stringify(criteria()));
        setTyped((current) => ({ ...current, saveSearch: '' }));
        toggleActiveFilterTab('filter');
        close();
      }),
  };
}

export type FilterPanelState = ReturnType<typeof useFilterPanel>;
