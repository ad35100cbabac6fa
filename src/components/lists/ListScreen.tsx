import { FlashList, type ListRenderItemInfo } from '@shopify/flash-list';
import type { ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadFailed } from './LoadFailed';
import { LoadingArea } from './LoadingArea';
import { PaginationComp } from './pageControl/PaginationComp';
import { useHasMoved } from './useHasMoved';
import type { List, ListAnswer, ListPlace } from './useList';

type RowProps<Item> = {
  keyOf: (item: Item) => string;
  /** Stable between draws, so that only changed rows are drawn again. */
  renderItem: (row: ListRenderItemInfo<Item>) => ReactElement | null;
  /** Scrolls away above the rows. */
  header?: ReactElement | null;
};
type Props<Item> = RowProps<Item> & {
  /** From `useRoutedList`; a screen that changes its rows gives `{ ...list, items }`. */
  list: Omit<List<ListPlace, ListAnswer>, 'items' | 'open'> & { items: readonly Item[] };
  /** The screen's route, for the page control. */
  routeName: string;
  /** Begins the names of the parts: `…_list_scroll_area`, `…_loading_area`, `…_load_failed`. */
  testID: string;
  /** Shown in place of the rows when there are none. */
  empty: ReactNode;
};

/**
 * What a paged list shows below its header and tabs: the rows with the page control, the empty notice, the
 * failure with "try again", or the spinner.
 */
export function ListScreen<Item>({ list, routeName, testID, empty, ...rows }: Props<Item>) {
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
          {rows.header}
          {empty}
          {pageControl}
        </ScrollView>
      )}
      {phase === 'loaded' && items.length > 0 && (
        <Rows {...rows} testID={scrollArea} items={items} footer={pageControl} />
      )}
    </View>
  );
}

function Rows<Item>({
  testID,
  items,
  keyOf,
  renderItem,
  header,
  footer,
}: RowProps<Item> & { testID: string; items: readonly Item[]; footer: ReactElement | null }) {
  const hasMoved = useHasMoved(items.map(keyOf).join());
  return (
    <FlashList
      testID={testID}
      data={items}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      contentContainerStyle={hasMoved && styles.untouchable}
      // A row that moves to the top would take the reader along.
      maintainVisibleContentPosition={{ disabled: true }}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  notice: { flexGrow: 1 },
  untouchable: { pointerEvents: 'none' },
});
