import { FlashList, type ListRenderItemInfo } from '@shopify/flash-list';
import type { ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadFailed } from './LoadFailed';
import { LoadingArea } from './LoadingArea';
import { PaginationComp } from './pageControl/PaginationComp';
import type { List, ListAnswer, ListPlace } from './useList';

type Props<Item> = {
  /** From `useRoutedList`; a screen that changes its rows gives `{ ...list, items }`. */
  list: Omit<List<ListPlace, ListAnswer>, 'items' | 'open'> & { items: readonly Item[] };
  /** The screen's route, for the page control. */
  routeName: string;
  /** Begins the names of the parts: `…_list_scroll_area`, `…_loading_area`, `…_load_failed`. */
  testID: string;
  keyOf: (item: Item) => string;
  /** Stable between draws, so that only changed rows are drawn again. */
  renderItem: (row: ListRenderItemInfo<Item>) => ReactElement | null;
  /** Shown in place of the rows when there are none. */
  empty: ReactNode;
  /** Scrolls away above the rows. */
  header?: ReactElement | null;
};

/**
 * What a paged list shows below its header and tabs: the rows with the page control, the empty notice, the
 * failure with "try again", or the spinner.
 */
export function ListScreen<Item>({
  list,
  routeName,
  testID,
  keyOf,
  renderItem,
  empty,
  header = null,
}: Props<Item>) {
  const { phase, place, items, pages, error, reload } = list;
  const scrollArea = `${testID}_list_scroll_area`;
  const pageControl = pages.showPagination ? (
    <PaginationComp
      paginationObject={pages}
      navigationInformation={{ routeName, tabName: place.tab }}
    />
  ) : null;
  return (
    <View style={styles.screen}>
      {phase === 'loading' && <LoadingArea testID={`${testID}_loading_area`} />}
      {phase === 'failed' && (
        <ScrollView contentContainerStyle={styles.notice}>
          <LoadFailed testID={`${testID}_load_failed`} error={error} onTryAgain={reload} />
        </ScrollView>
      )}
      {phase === 'loaded' && items.length === 0 && (
        <ScrollView testID={scrollArea} contentContainerStyle={styles.notice}>
          {header}
          {empty}
          {pageControl}
        </ScrollView>
      )}
      {phase === 'loaded' && items.length > 0 && (
        <FlashList
          testID={scrollArea}
          data={items}
          keyExtractor={keyOf}
          renderItem={renderItem}
          ListHeaderComponent={header}
          ListFooterComponent={pageControl}
          // A row that moves to the top would take the reader along.
          maintainVisibleContentPosition={{ disabled: true }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  notice: { flexGrow: 1 },
});
