/*
 * Slides in the panel of the search with its three tabs, and above it a second layer for a single
 * filter. `useFilterPanel` supplies the state and the actions, while the filters and the phase of
 * loading come from `search`. Until there are filters, a loading area or a failure with a retry
 * takes the place of the tab's content, and the bar offers no action.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { LoadingArea } from '@/components/lists/LoadingArea';
import { CoverableLayer } from '@/components/user-interface/modals/CoverableLayer';
import { Language, type TextKey } from '@/localization/Language';
import { useFocusEffect } from '@/navigation/router';
import { KeyboardArea } from '@/platform/screen/KeyboardArea';
import { onSystemBack } from '@/platform/screen/systemBack';
import { FilterDetailPanel } from './FilterDetailPanel';
import { FilterTabContent } from './FilterTabContent';
import { PanelBar } from './PanelBar';
import { PanelTabs } from './PanelTabs';
import { SlideLayer } from './SlideLayer';
import { type FilterTab, useFilterPanel } from './useFilterPanel';
import type { Search } from './useSearch';

type Props = { search: Search; isOpen: boolean; onClose: () => void };

/**
 * The titles are keys and are translated at each render. Translated here, they would keep the
 * language that was set when the module was loaded.
 */
const tabs: { tab: FilterTab; title: TextKey }[] = [
  { tab: 'filter', title: 'mobile_search_filter' },
  { tab: 'nameSearch', title: 'ui_text_search' },
  { tab: 'saveSearch', title: 'search_save' },
];

/** What to search for: by filters, by a text, and the saving of a search. */
export function FilterPanel({ search, isOpen, onClose }: Props) {
  const panel = useFilterPanel(search, onClose);
  const { activeFilterTab: tab, detail, selectionPanel, running } = panel;
  const { filters, list } = search;

  // Back closes the top layer first: with a single filter open, one press closes that and the next
  // one the whole panel.
  const closeTop = selectionPanel.isOpen ? selectionPanel.close : onClose;
  useFocusEffect(
    useCallback(() => {
      // A closed panel registers no handler, so it doesn't take the back press from the page
      // beneath.
      if (!isOpen) return;
      return onSystemBack(() => {
        closeTop();
        return true;
      });
    }, [isOpen, closeTop]),
  );

  // One action per tab for the bar. The text search has none, because each of its two fields
  // brings its own button.
  const actions = {
    filter: { title: Language('mobile_search_button'), onPress: panel.searchCallFromFilter },
    nameSearch: undefined,
    saveSearch: {
      title: Language('search_save_button'),
      isRunning: running === 'save',
      onPress: panel.saveSearchName,
    },
  };
  // Filters that are already there stay in view even if a later load fails. The upper layer is
  // mounted by `wasOpened` and gets `isOpen` separately, so it can be shut without being removed.
  // A new `opening` as its key mounts a fresh detail panel, which keeps a save that is still
  // running in the former one apart from it.
  return (
    <SlideLayer isOpen={isOpen} testID="search_filter_panel">
      <CoverableLayer isCovered={selectionPanel.isOpen} style={styles.panel}>
        <KeyboardArea style={styles.panel}>
          <PanelTabs
            tabs={tabs.map(({ tab: name, title }) => ({ tab: name, title: Language(title) }))}
            active={tab}
            onChange={panel.toggleActiveFilterTab}
          />
          {!filters && list.phase !== 'failed' && (
            <View style={styles.panel}>
              <LoadingArea testID="search_filter_loading_area" />
            </View>
          )}
          {!filters && list.phase === 'failed' && (
            <LoadFailed
              testID="search_filter_load_failed"
              error={list.error}
              onTryAgain={list.reload}
            />
          )}
          {filters && <FilterTabContent panel={panel} filters={filters} />}
          <PanelBar testID="search_filter" onBack={onClose} action={filters && actions[tab]} />
        </KeyboardArea>
      </CoverableLayer>
      {selectionPanel.wasOpened && detail && (
        <SlideLayer isOpen={selectionPanel.isOpen} testID="search_detail_panel">
          <FilterDetailPanel
            key={panel.opening}
            detail={detail}
            onChange={panel.setDetail}
            onBack={selectionPanel.close}
            onSave={panel.saveFilterObjectToSearchArrayJson}
          />
        </SlideLayer>
      )}
    </SlideLayer>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
});
