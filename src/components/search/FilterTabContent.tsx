/*
 * Draws what belongs to the active tab, all in one scroll area: switches and filters, two text
 * searches, or the field for saving a search. It keeps no state of its own. Typed texts and the
 * running request are read from `panel`, and each input goes back to a function of `panel`, which
 * also holds the ref to the scroll area.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { SEARCH } from '@/components/user-interface/testIdentifiers/SEARCH';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { DetailSections } from './DetailSections';
import { MainSwitches } from './MainSwitches';
import { panelColor } from './panelColor';
import type { Filters } from './searchParameters';
import { TextSearchField } from './TextSearchField';
import type { FilterPanelState } from './useFilterPanel';

/**
 * The filters must be loaded: `FilterPanel` draws this only once it has them.
 */
type Props = { panel: FilterPanelState; filters: Filters };

/** What the open tab of the filters' panel offers. */
export function FilterTabContent({ panel, filters: { searchFilter } }: Props) {
  // `typed` has a separate text for each of the three fields. As the texts live in the panel,
  // removing a field on a change of tab doesn't discard them here.
  const { activeFilterTab: tab, typed, running } = panel;
  // Only the first group of switches is used, on the filter and the text search tabs. If the list
  // is empty this is undefined, and the switches are left out.
  const switches = searchFilter.main_checkboxes[0];
  // With "handled", a button can be pressed while the keyboard is open; by default the first tap
  // would only close the keyboard. `changeWhatIAmWriting` is called during the render because it
  // returns the handler for its field, whereas `makeTextSearch` is wrapped in a function so that
  // it runs only on submit. The save field and the bar's button in `FilterPanel` both call
  // `saveSearchName` and both show the running save.
  return (
    <ScrollView
      ref={panel.list}
      testID="search_filter_scroll_area"
      keyboardShouldPersistTaps="handled"
      style={styles.area}
      contentContainerStyle={styles.content}
    >
      {tab !== 'saveSearch' && switches && (
        <MainSwitches group={switches} onFlip={panel.changeMainCheckboxes} />
      )}
      {tab === 'filter' && (
        <>
          <DetailSections
            categories={searchFilter.detailed_search}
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
  );
}

/**
 * The clear button has a minimum height instead of a fixed one, so it can grow with a larger font.
 */
const styles = StyleSheet.create({
  area: { flex: 1 },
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
