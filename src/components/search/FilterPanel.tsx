import { useCallback } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { LoadingArea } from '@/components/lists/LoadingArea';
import { CoverableLayer } from '@/components/user-interface/modals/CoverableLayer';
import { SEARCH } from '@/components/user-interface/testIdentifiers/SEARCH';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import { useFocusEffect } from '@/navigation/router';
import { KeyboardArea } from '@/platform/screen/KeyboardArea';
import { onSystemBack } from '@/platform/screen/systemBack';
import { DetailSections } from './DetailSections';
import { FilterDetailPanel } from './FilterDetailPanel';
import { MainSwitches } from './MainSwitches';
import { PanelBar } from './PanelBar';
import { PanelTabs } from './PanelTabs';
import { panelColor } from './panelColor';
import { SlideLayer } from './SlideLayer';
import { TextSearchField } from './TextSearchField';
import { type FilterTab, useFilterPanel } from './useFilterPanel';
import type { Search } from './useSearch';

type Props = { search: Search; isOpen: boolean; onClose: () => void };

const tabs: { tab: FilterTab; title: TextKey }[] = [
  { tab: 'filter', title: 'mobile_search_filter' },
  { tab: 'nameSearch', title: 'ui_text_search' },
  { tab: 'saveSearch', title: 'search_save' },
];

/** What to search for: by filters, by a text, and the saving of a search. */
export function FilterPanel({ search, isOpen, onClose }: Props) {
  const panel = useFilterPanel(search, onClose);
  const { activeFilterTab: tab, typed, detail, selectionPanel, running } = panel;
  const { filters, list } = search;
  const switches = filters?.searchFilter.main_checkboxes[0];

  const closeTop = selectionPanel.isOpen ? selectionPanel.close : onClose;
  useFocusEffect(
    useCallback(() => {
      if (!isOpen) return;
      return onSystemBack(() => {
        closeTop();
        return true;
      });
    }, [isOpen, closeTop]),
  );

  const actions = {
    filter: { title: Language('mobile_search_button'), onPress: panel.searchCallFromFilter },
    nameSearch: undefined,
    saveSearch: {
      title: Language('search_save_button'),
      isRunning: running === 'save',
      onPress: panel.saveSearchName,
    },
  };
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
          {filters && (
            <ScrollView
              ref={panel.list}
              testID="search_filter_scroll_area"
              keyboardShouldPersistTaps="handled"
              style={styles.panel}
              contentContainerStyle={styles.content}
            >
              {tab !== 'saveSearch' && switches && (
                <MainSwitches group={switches} onFlip={panel.changeMainCheckboxes} />
              )}
              {tab === 'filter' && (
                <>
                  <DetailSections
                    categories={filters.searchFilter.detailed_search}
                    onOpen={panel.fillFilterDetailPanel}
                  />
                  <VVButton
                    testID={SEARCH.BUTTONS.CLEAR_FILTER}
                    aria-busy={running === 'reset'}
                    onPress={panel.clearFilters}
                    style={styles.clear}
                  >
                    <Text style={styles.clearText}>{Language('mobile_search_clear_filter')}</Text>
                  </VVButton>
                </>
              )}
              {tab === 'nameSearch' && (
                <>
                  <TextSearchField
                    title={Language('ui_name_search')}
                    placeholder={Language('ui_name_search_button')}
                    button={Language('ui_name_search_button')}
                    testID="search_name"
                    value={typed.nameSearch}
                    onChange={panel.changeWhatIAmWriting('nameSearch')}
                    onSubmit={() => panel.makeTextSearch('nameSearch')}
                  />
                  <TextSearchField
                    title={Language('ui_word_search')}
                    placeholder={Language('ui_word_search_button')}
                    button={Language('ui_word_search_button')}
                    testID="search_word"
                    value={typed.wordSearch}
                    onChange={panel.changeWhatIAmWriting('wordSearch')}
                    onSubmit={() => panel.makeTextSearch('wordSearch')}
                  />
                </>
              )}
              {tab === 'saveSearch' && (
                <TextSearchField
                  title={Language('search_save')}
                  button={Language('search_save')}
                  isRunning={running === 'save'}
                  testID="search_save"
                  value={typed.saveSearch}
                  onChange={panel.changeWhatIAmWriting('saveSearch')}
                  onSubmit={panel.saveSearchName}
                />
              )}
            </ScrollView>
          )}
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
  content: { paddingBottom: VVStyle.responsiveSize(24) },
  clear: {
    minHeight: VVStyle.responsiveSize(44),
    alignSelf: 'center',
    justifyContent: 'center',
    marginTop: VVStyle.responsiveSize(20),
    paddingHorizontal: VVStyle.responsiveSize(16),
  },
  clearText: { ...textStyles.label, color: panelColor },
});
