/*
 * Draws the posts held in the store as a scrolling list, with the header above and a spinner below
 * until the feed has ended. The object from `createNewsFeed` does the loading and reports through
 * `setState`, while the posts themselves come from the store, less those of blocked members. That
 * object lives as long as the component, so its callbacks look at the list through refs. Scrolling
 * drives both the feed, which follows the position, and the way up, which a drag breaks off.
 */
import { FlashList, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list';
import { useCallback, useMemo, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { FeedItemFlat } from '@/api/records';
import { EmptyNotice } from '@/components/lists/EmptyNotice';
import { isNearEnd } from '@/components/lists/isNearEnd';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { useLongAbsence } from '@/components/lists/useLongAbsence';
import { useReopened } from '@/components/lists/useReopened';
import { FeedItem } from '@/components/posts/FeedItem';
import { postOfFeed } from '@/components/posts/FeedObject';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useRemaining } from '@/member/marks';
import { getStoreState, store, useStore } from '@/store/store';
import { createNewsFeed, newFeed } from './createNewsFeed';
import { createWayUp } from './createWayUp';
import { FeedHeader } from './FeedHeader';
import { isAtTop, isNearRow } from './rowAtTop';
import { useKeptPlace } from './useKeptPlace';
import { usePublishedFeed } from './usePublishedFeed';

const keyOf = ({ news_feed_id }: FeedItemFlat) => String(news_feed_id);
/**
 * FlashList reuses a row's views only for rows of the same kind, so photo posts and text posts
 * don't take over each other's layout.
 */
const kindOf = ({ news_type }: FeedItemFlat) => (news_type === 9 ? 'photos' : 'text');
/** Enough that no fling meets an empty place, and so little that cheap phones don't stumble over new rows. */
const drawnAhead = VVStyle.deviceHeight / 2;

function Post({ post, refresh }: { post: FeedItemFlat; refresh: () => void }) {
  // The conversion is repeated only for another post object, not for each drawing of the row.
  const feedItem = useMemo(() => postOfFeed(post), [post]);
  return <FeedItem feedItem={feedItem} refreshNewsFeed={refresh} />;
}

/**
 * One shared array, so a feed without posts keeps the same identity from one render to the next.
 */
const noPosts: readonly FeedItemFlat[] = [];
const leaving = { blocked: true };

/** What the people around the member post. It opens where it was left. */
export function NewsFeedComp() {
  const held = useStore(({ newsFeed }) => newsFeed.newsFeedList) || noPosts;
  const posts = useRemaining(held, leaving);
  const [state, setState] = useState(newFeed);
  const list = useRef<FlashListRef<FeedItemFlat>>(null);
  /** A press on the page's tab leads to the top. */
  const wayUp = useRef<ReturnType<typeof createWayUp>>(undefined);
  // The initializer runs once, so the callbacks below keep the values of the first render. They
  // must read `list` and `wayUp` when called and not use `posts`.
  const [feed] = useState(() =>
    createNewsFeed(setState, {
      isNear: ({ news_feed_id }) => {
        // Its own row may be hidden: the member has blocked its writer.
        const isBefore = (post: FeedItemFlat) => post.news_feed_id >= news_feed_id;
        // The rows come from the mounted list's props, because `posts` from the first render would
        // be out of date here.
        const rows = list.current?.props.data ?? noPosts;
        // With the ids 90, 70 and 50 in view order and 60 asked for, the last id not below 60 is
        // 70, so nearness is measured from row 1. If no post qualifies the index is -1.
        return list.current !== null && isNearRow(list.current, rows.findLastIndex(isBefore));
      },
      isAtEnd: () => list.current !== null && isNearEnd(list.current),
      // The list keeps the row that is in view: it would push the newest posts out above the window, or stop on its
      // way to them.
      makeRoom: () => {
        // This must run before the new rows are laid out, and only for a member at the top or on
        // the way there. Anybody reading further down keeps the row in view.
        if (list.current && (wayUp.current?.isGoing() || isAtTop(list.current)))
          list.current.prepareForLayoutAnimationRender();
      },
    }),
  );
  // Index 0 is passed to the list as undefined, so that a feed opened at its top gets no initial
  // scroll.
  const initialScrollIndex = useKeptPlace(list, posts);
  const refresh = useCallback(async () => {
    // The server is asked for a card only after a refresh that reports success.
    if (await feed.refresh()) getStoreState().functions.checkBackendForPopUps?.();
  }, [feed]);
  usePublishedFeed(feed, refresh);

  const takeList = useCallback((view: FlashListRef<FeedItemFlat> | null) => {
    // React calls this with null when the list goes away. The old way up is stopped first, since
    // it belongs to the former view; each new view gets its own, and the store gets the function
    // that begins it.
    list.current = view;
    wayUp.current?.stop();
    if (!view) return;
    const way = createWayUp(view);
    wayUp.current = way;
    store.dispatch({ type: 'HomeScrollView', object: { scrollToOffset: way.begin } });
  }, []);
  const renew = () => {
    // While the feed is still beginning, reopening the page or coming back after a long absence
    // starts no further refresh.
    if (!feed.isBeginning()) void refresh();
  };
  useReopened(renew);
  useLongAbsence(renew);
  // Pulling and trying again both renew the suggested members too, which stand in the header of
  // this list. Only trying again goes through `refresh` and may therefore ask for a card.
  const pull = () => {
    getStoreState().functions.refreshHomeSearch();
    void feed.pull();
  };
  const tryAgain = () => {
    getStoreState().functions.refreshHomeSearch();
    void refresh();
  };
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<FeedItemFlat>) => <Post post={item} refresh={refresh} />,
    [refresh],
  );
  // Counts the posts left after hiding. Without posts the spinner stays away, and the content
  // grows to fill the page around the notice.
  const isEmpty = posts.length === 0;
  return (
    <FlashList
      ref={takeList}
      testID="news_feed_list"
      data={posts}
      keyExtractor={keyOf}
      getItemType={kindOf}
      renderItem={renderItem}
      drawDistance={drawnAhead}
      initialScrollIndex={initialScrollIndex || undefined}
      keyboardShouldPersistTaps="handled"
      refreshing={state.isRefreshing}
      onRefresh={pull}
      scrollEventThrottle={16}
      onScroll={() => {
        wayUp.current?.hasMoved();
        feed.follow();
      }}
      onScrollBeginDrag={() => wayUp.current?.stop()}
      contentContainerStyle={isEmpty && styles.page}
      // The same header with and without posts: somebody may be writing in it while the first ones come.
      ListHeaderComponent={FeedHeader}
      ListEmptyComponent={
        <>
          <NotLoaded testID="news_feed" of={{ ...state, reload: tryAgain }} />
          {state.phase === 'loaded' && <EmptyNotice title={Language('empty_feed_message')} />}
        </>
      }
      ListFooterComponent={
        isEmpty || state.hasEnded ? null : (
          <View style={styles.more}>
            <ActivityIndicator size="large" color={Colors.BrandColor} />
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  more: { padding: VVStyle.responsiveSize(24) },
});
