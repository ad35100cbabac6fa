/*
 * Shows one of the two tabs of likes, page by page; the route name picks the tab and the caller
 * supplies the request. Each answer passes through `loadMembers` and then `useWithoutLeft`, so
 * that members marked as gone are missing from `items`, which everything below counts and draws. A
 * tile that has been answered calls `follow`, which loads the same list again behind the tiles.
 * All tiles share one `decision`, and touches are blocked while they shift.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { LikeItem, PaginationAnswer } from '@/api/records';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { useHasMoved } from '@/components/lists/useHasMoved';
import { useList } from '@/components/lists/useList';
import { useReopened } from '@/components/lists/useReopened';
import { useWithoutLeft } from '@/components/lists/useWithoutLeft';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { VVGenericHeaderV2 } from '@/components/user-interface/header/VVGenericHeaderV2';
import { VVGenericTabs } from '@/components/user-interface/header/VVGenericTabs';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { loadMembers } from '@/member/marks';
import {
  NavigateToSwipeMatches,
  NavigateToSwipeMatchesMutual,
} from '@/navigation/NavigationFunctions';
import { useIsInFront } from '@/navigation/useIsInFront';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { store } from '@/store/store';
import { LikesPageBar } from './LikesPageBar';
import { NoLikes } from './NoLikes';
import { SwipeMatchReceivedItems } from './SwipeMatchReceivedItems';

/**
 * `load` gets the number of a page and must reject when it fails; the error reaches the notice
 * with the button to try again.
 */
type Props = {
  routeName: 'SwipeMatches' | 'SwipeMatchesMutual';
  load: (page: number) => Promise<{ data: PaginationAnswer; items: LikeItem[] }>;
};

/**
 * The marks that take a member off a page. An answer does so only among the received likes:
 * whoever was just liked back still belongs on the mutual page.
 */
const gone = { blocked: true, unmatched: true };
const leavings = { SwipeMatches: { ...gone, answered: true }, SwipeMatchesMutual: gone };

/** The members who like the viewer, or those with whom it is mutual, as tiles. */
export function LikesPage({ routeName, load }: Props) {
  const isMutual = routeName === 'SwipeMatchesMutual';
  const leaving = leavings[routeName];
  const loaded = useList(
    { tab: routeName, page: 1 },
    async ({ page }) => {
      // The badges are counted anew only after the page has arrived. If the request fails, this
      // throws and the counts stay as they are.
      const answer = await loadMembers(leaving, () => load(page));
      // Who is on the page counts as seen.
      store.getState().functions.refreshCounts?.(true);
      return answer;
    },
    { keepsShown: true, isInFront: useIsInFront() },
  );
  // The same marks are applied again to what is already on screen, so a tile can go before any new
  // page has come.
  const { phase, items, pages, error, open, reload } = useWithoutLeft(loaded, leaving);
  // Held by the page and not by the tile, since a tile is unmounted by its own answer while the
  // request for the next ones still runs.
  const decision = useOneRequest();
  // The joined ids change when a tile goes, comes or changes places: "5,6,7" becomes "6,7". The
  // list then takes no touches for a moment, or a second tap would hit the neighbour that has
  // moved up.
  const hasMoved = useHasMoved(items.map(({ user_id }) => user_id).join());
  const list = useRef<ScrollView>(null);

  // A load that is still running will bring the current page anyway, so no second one is started.
  useReopened(() => phase !== 'loading' && reload());
  useScreenInFront(routeName, '', 'hideTop');

  /** A tile leaves with its answer. Only the last one waits for those who follow. */
  async function follow() {
    // `items` is the list as it was drawn when the button was pressed, with the answered member
    // still in it. So a length of 1 means that nobody is left: the decision then keeps running
    // until the reload ends, and the page shows the indicator instead of claiming that there are
    // no likes. With two or more the promise resolves at once.
    const next = reload();
    if (items.length === 1) await next;
  }
  function turnTo(page: number) {
    // The tab goes along with the page, as both together say which list is meant.
    open({ tab: routeName, page });
    list.current?.scrollTo({ y: 0, animated: true });
  }
  return (
    <View testID={`likes_page_${routeName}`} style={styles.screen}>
      <VVGenericHeaderV2
        title={Language('navigation_bar_likes')}
        preferredOptions={{ backButton: true }}
      />
      <VVGenericTabs
        elements={[
          {
            title: Language('notification_settings_match_item_new_swipe_likes_waiting'),
            isSelected: !isMutual,
            onPress: NavigateToSwipeMatches,
          },
          {
            title: Language('swipe_page_title_matches'),
            isSelected: isMutual,
            onPress: NavigateToSwipeMatchesMutual,
          },
        ]}
      />
      {phase === 'loading' ? (
        <LoadingIndicatorComp />
      ) : (
        <ScrollView
          ref={list}
          contentContainerStyle={[styles.list, hasMoved && styles.untouchable]}
        >
          {phase === 'failed' && (
            <LoadFailed testID="likes_load_failed" error={error} onTryAgain={() => reload()} />
          )}
          {phase === 'loaded' &&
            items.length === 0 &&
            (decision.running ? <LoadingIndicatorComp /> : <NoLikes />)}
          {items.length > 0 && (
            <>
              <View style={styles.tiles}>
                {items.map((item) => (
                  <SwipeMatchReceivedItems
                    key={item.user_id}
                    item={item}
                    getSwipeMatches={follow}
                    decision={decision}
                    mutualPage={isMutual}
                  />
                ))}
              </View>
              <LikesPageBar pages={pages} turnTo={turnTo} />
            </>
          )}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Used between the tiles and around them: left, middle and right make the three times 16 that a
 * tile subtracts as 48 from the window's width. Change one and the other has to follow, or two
 * tiles no longer fit on a line.
 */
const gap = VVStyle.responsiveSize(16);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  list: { flexGrow: 1 },
  untouchable: { pointerEvents: 'none' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap, padding: gap },
});
