import { FlashList, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list';
import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { FeedItemFlat } from '@/api/records';
import { EmptyNotice } from '@/components/lists/EmptyNotice';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { LoadingArea } from '@/components/lists/LoadingArea';
import { FeedItem } from '@/components/posts/FeedItem';
import { postOfFeed } from '@/components/posts/FeedObject';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { getStoreState, store, useStore } from '@/store/store';
import { createNewsFeed, newFeed } from './createNewsFeed';
import { FeedHeader } from './FeedHeader';
import { isAtTop, isNearEnd, rowAtTop } from './rowAtTop';

const keyOf = ({ news_feed_id }: FeedItemFlat) => String(news_feed_id);
const kindOf = ({ news_type }: FeedItemFlat) => (news_type === 9 ? 'photos' : 'text');
/** A window's height on each side: two would double the work of a fling, and cheap phones would stumble. */
const drawnAhead = VVStyle.deviceHeight;

function Post({ post, refresh }: { post: FeedItemFlat; refresh: () => void }) {
  const feedItem = useMemo(() => postOfFeed(post), [post]);
  return <FeedItem feedItem={feedItem} refreshNewsFeed={refresh} />;
}

const noPosts: readonly FeedItemFlat[] = [];
const heldPosts = () => getStoreState().newsFeed.newsFeedList || noPosts;

function placeLeft(posts: readonly FeedItemFlat[]): number {
  const { topRowItemNewsFeedId } = getStoreState().newsFeed;
  return Math.max(
    0,
    posts.findLastIndex(({ news_feed_id }) => news_feed_id === topRowItemNewsFeedId),
  );
}

/** What the people around the member post. It opens where it was left. */
export function NewsFeedComp() {
  const posts = useStore(({ newsFeed }) => newsFeed.newsFeedList) || noPosts;
  const [state, setState] = useState(newFeed);
  const list = useRef<FlashListRef<FeedItemFlat>>(null);
  const [feed] = useState(() =>
    createNewsFeed(setState, {
      isAtEnd: () => list.current !== null && isNearEnd(list.current),
      // The list keeps the row that is in view, and would push the newest posts out above the window.
      makeRoom: () => {
        if (list.current && isAtTop(list.current)) list.current.prepareForLayoutAnimationRender();
      },
    }),
  );
  const [initialScrollIndex] = useState(() => placeLeft(posts));
  const refresh = useCallback(async () => {
    if (await feed.refresh()) getStoreState().functions.checkBackendForPopUps?.();
  }, [feed]);

  useEffect(() => {
    store.dispatch({ type: 'FunctionsLoadMoreNewsFeed', object: () => void feed.loadMore() });
    store.dispatch({
      type: 'FunctionsRefreshNewsFeed',
      object: (isAsked) => {
        const { refreshHomeSearch, finishRefreshingStateNewsFeed } = getStoreState().functions;
        if (!isAsked) return void refresh();
        refreshHomeSearch();
        void feed.refresh(true).then(finishRefreshingStateNewsFeed);
      },
    });
    store.dispatch({
      type: 'FunctionsIsNewsFeedEmpty',
      object: () => heldPosts().length === 0 && !feed.isLoading(),
    });
    void refresh();
    return feed.close;
  }, [feed, refresh]);
  // The list is gone before other effects end.
  useLayoutEffect(
    () => () => {
      const top = list.current && rowAtTop(list.current);
      if (top && heldPosts().includes(top))
        store.dispatch({ type: 'AddLastPositionOfNewsFeed', object: top.news_feed_id });
    },
    [],
  );

  const takeList = useCallback((view: FlashListRef<FeedItemFlat> | null) => {
    list.current = view;
    if (view) store.dispatch({ type: 'HomeScrollView', object: view });
  }, []);
  const pull = () => {
    getStoreState().functions.refreshHomeSearch();
    void feed.pull();
  };
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<FeedItemFlat>) => <Post post={item} refresh={refresh} />,
    [refresh],
  );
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
        if (list.current && isNearEnd(list.current)) void feed.loadMore();
      }}
      contentContainerStyle={isEmpty && styles.page}
      // The same header with and without posts: somebody may be writing in it while the first ones come.
      ListHeaderComponent={FeedHeader}
      ListEmptyComponent={
        <>
          {state.phase === 'loading' && <LoadingArea testID="news_feed_loading_area" />}
          {state.phase === 'failed' && (
            <LoadFailed
              testID="news_feed_load_failed"
              error={state.error}
              onTryAgain={() => refresh()}
            />
          )}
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
