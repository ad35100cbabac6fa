/*
 * Shows the found members as a list under three buttons, which open the filters, the sort orders
 * and the saved searches. The search itself lives in `useSearch`: a chosen order goes to its
 * `sort`, a saved search to its `start`, and the filter panel gets the whole object. The filters
 * slide over the page as a layer, whereas the other two open as sheets. Since saved searches have
 * to be fetched first, the screen remembers what was opened last and drops an answer that comes
 * too late.
 */
import type { ListRenderItemInfo } from '@shopify/flash-list';
import { useCallback, useRef } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import type { MemberListItem } from '@/api/records';
import { EmptyNotice } from '@/components/lists/EmptyNotice';
import { ListScreen } from '@/components/lists/ListScreen';
import { NobodyPicture } from '@/components/matches/NobodyPicture';
import { GenerateListItemObjectForProfileListV3 } from '@/components/matches/ProfileListItemObject';
import { ProfileListingItemV3 } from '@/components/matches/ProfileListingItemV3';
import { Colors } from '@/components/user-interface/Colors';
import { VVGenericHeaderV2 } from '@/components/user-interface/header/VVGenericHeaderV2';
import { VVGenericTabs } from '@/components/user-interface/header/VVGenericTabs';
import { CoverableLayer } from '@/components/user-interface/modals/CoverableLayer';
import { showSheet } from '@/components/user-interface/modals/showSheet';
import { textStyles } from '@/components/user-interface/textStyles';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { router } from '@/navigation/router';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { clipped } from '@/platform/screen/clipped';
import { FilterPanel } from './FilterPanel';
import { SavedSearches } from './SavedSearches';
import { SortOrders } from './SortOrders';
import { useSearch } from './useSearch';
import { useSlide } from './useSlide';

/**
 * Keys come from the member and not from the position, so a row keeps its identity when pages are
 * added; user 12 gives `key_for_listing12`. Two entries with the same id would clash.
 */
const keyOf = ({ user_id }: MemberListItem) => `key_for_listing${user_id}`;
/**
 * Defined outside the component, so the list gets the same function at every render.
 */
const renderItem = ({ item }: ListRenderItemInfo<MemberListItem>) => (
  <ProfileListingItemV3 listItem={GenerateListItemObjectForProfileListV3(item, 'search')} />
);

/** The members who fit what is searched for, a page at a time. */
export function SearchComp() {
  const search = useSearch();
  const filter = useSlide();
  const { run } = useOneRequest();

  // The slide tells several things apart: `isSeen` decides about the bars around the screen,
  // `isOpen` covers the page and steers the panel, and `wasOpened` decides whether the panel is
  // mounted at all.
  const { isSeen: isFilterSeen, close } = filter;
  useScreenInFront('Search', 'search', isFilterSeen ? 'hideBoth' : 'showBoth');
  // The keyboard is dismissed before the panel slides away, as the field it belongs to goes with
  // it. The callback stays the same as long as `close` does.
  const closeFilter = useCallback(() => {
    Keyboard.dismiss();
    close();
  }, [close]);

  /** What the member has opened last: saved searches that come later than that stay away. */
  const opened = useRef<'filter' | 'sorting' | 'saved'>(undefined);
  const openFilter = () => {
    // A ref is enough here: nothing drawn depends on it, and the waiting request below must read
    // the latest value, not the one from its own render.
    opened.current = 'filter';
    filter.open();
  };
  const openSorting = () => {
    opened.current = 'sorting';
    showSheet(Language('search_order'), (closeSheet) => (
      <SortOrders
        searchOrder={search.searchOrder}
        onChoose={(order) => {
          // The sheet closes before the search is sorted anew, so the list is in view when it
          // changes.
          closeSheet();
          search.sort(order);
        }}
      />
    ));
  };
  const openSavedSearches = () => {
    opened.current = 'saved';
    // If the request fails, the code after the `await` doesn't run and no sheet opens.
    run('saved searches', async () => {
      const records = await api.search.get.SearchRecords();
      // The member may have gone on while the answer was under way. After a tap on saved searches
      // and then on sorting, `opened.current` is 'sorting' and the answer is dropped, even if the
      // sorting sheet is closed again by then. The route is checked as well, so that the sheet
      // doesn't open over another screen.
      if (router.currentRoute() !== 'Search' || opened.current !== 'saved') return;
      showSheet(
        Language('ui_saved_searches'),
        (closeSheet) => (
          <SavedSearches
            records={records}
            onRun={(criteria) => {
              closeSheet();
              // A saved search runs under the 'search' route with its stored criteria, whatever
              // kind of search was shown before.
              search.start('search', criteria);
            }}
          />
        ),
        { isScrolling: true },
      );
    });
  };

  // The page is covered while the filter is open. The panel lies outside that layer, or it would
  // be covered too.
  return (
    <View style={styles.screen}>
      <CoverableLayer isCovered={filter.isOpen} style={styles.page}>
        <VVGenericHeaderV2
          title={Language('page_title_search')}
          preferredOptions={{ backButton: true }}
        />
        <VVGenericTabs
          elements={[
            { title: Language('mobile_search_filter'), isButtonOnly: true, onPress: openFilter },
            { title: Language('search_order'), isButtonOnly: true, onPress: openSorting },
            {
              title: Language('ui_saved_searches'),
              isButtonOnly: true,
              onPress: openSavedSearches,
            },
          ]}
        />
        <ListScreen
          list={search.list}
          routeName="Search"
          testID="search"
          keyOf={keyOf}
          renderItem={renderItem}
          empty={
            <EmptyNotice
              testID="search_empty"
              picture={<NobodyPicture />}
              title={Language('vv_functions_text_14')}
            >
              <VVButton testID="search_again" onPress={openFilter} style={styles.again}>
                <Text style={styles.againText}>{Language('vv_functions_text_15')}</Text>
              </VVButton>
            </EmptyNotice>
          }
        />
      </CoverableLayer>
      {filter.wasOpened && (
        <FilterPanel search={search} isOpen={filter.isOpen} onClose={closeFilter} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, ...clipped, backgroundColor: Colors.White },
  page: { flex: 1 },
  again: {
    minHeight: VVStyle.responsiveSize(44),
    justifyContent: 'center',
    // The words before it go on in it.
    marginTop: VVStyle.responsiveSize(-16),
    paddingHorizontal: VVStyle.responsiveSize(12),
  },
  againText: { ...textStyles.label, textAlign: 'center', color: Colors.BrandColor },
});
