import { FlashList, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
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
import { rowAtTop } from './rowAtTop';

const keyOf = ({ news_feed_id }: FeedItemFlat) => String(news_feed_id);
const kindOf = ({ news_type }: FeedItemFlat) => (news_type === 9 ? 'photos' : 'text');
/** A window's height on each side: two would double the work of a fling, and cheap phones would stumble. */
const drawnAhead = VVStyle.deviceHeight;

function Post({ post, refresh }: { post: FeedItemFlat; refresh: () => void }) {
  const feedItem = useMemo(() => postOfFeed(post), [post]);
  return <FeedItem feedItem={feedItem} refreshNewsFeed={refresh} />;
}

function placeLeft(posts: readonly FeedItemFlat[]): number {
  const { topRowItemNewsFeedId } = getStoreState().newsFeed;
  return Math.max(
    0,
    posts.findLastIndex(({ news_feed_id }) => news_feed_id === topRowItemNewsFeedId),
  );
}

/** What the people around the member post. It opens where it was left. */
export function NewsFeedComp() {
  const posts = useStore(({ newsFeed }) => newsFeed.newsFeedList) || [];
  const [state, setState] = useState(newFeed);
  const list = useRef<FlashListRef<FeedItemFlat>>(null);
  const isAtEnd = useRef(false);
  const [feed] = useState(() => createNewsFeed(setState, () => isAtEnd.current));
  const [initialScrollIndex] = useState(() => placeLeft(posts));
  const refresh = useCallback(() => void feed.refresh(), [feed]);

  useEffect(() => {
    store.dispatch({ type: 'FunctionsLoadMoreNewsFeed', object: () => void feed.loadMore() });
    store.dispatch({
      type: 'FunctionsRefreshNewsFeed',
      object: (isAsked) => {
        const { refreshHomeSearch, finishRefreshingStateNewsFeed } = getStoreState().functions;
        if (isAsked) refreshHomeSearch();
        void feed.refresh(isAsked).then(finishRefreshingStateNewsFeed);
      },
    });
    store.dispatch({
      type: 'FunctionsIsNewsFeedEmpty',
      object: () => !getStoreState().newsFeed.newsFeedList,
    });
    void feed.refresh().then(() => getStoreState().functions.checkBackendForPopUps?.());
    return () => {
      feed.close();
      const held = getStoreState().newsFeed.newsFeedList || [];
      const top = list.current && held[rowAtTop(list.current, held.length)];
      if (top) store.dispatch({ type: 'AddLastPositionOfNewsFeed', object: top.news_feed_id });
    };
  }, [feed]);

  const pull = () => {
    getStoreState().functions.refreshHomeSearch();
    void feed.pull();
  };
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<FeedItemFlat>) => <Post post={item} refresh={refresh} />,
    [refresh],
  );

  if (posts.length === 0) {
    return (
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <FeedHeader />
        {state.phase === 'loading' && <LoadingArea testID="news_feed_loading_area" />}
        {state.phase === 'failed' && (
          <LoadFailed
            testID="news_feed_load_failed"
            error={state.error}
            onTryAgain={() => feed.refresh()}
          />
        )}
        {state.phase === 'loaded' && <EmptyNotice title={Language('empty_feed_message')} />}
      </ScrollView>
    );
  }
  return (
    <FlashList
      ref={(view) => {
        list.current = view;
        if (view) store.dispatch({ type: 'HomeScrollView', object: view });
      }}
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
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
        isAtEnd.current = left < layoutMeasurement.height;
        if (isAtEnd.current) void feed.loadMore();
      }}
      ListHeaderComponent={FeedHeader}
      ListFooterComponent={
        state.hasEnded ? null : (
          <View style={styles.more}>
            <ActivityIndicator size="large" color={Colors.BrandColor} />
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: Colors.White },
  more: { padding: VVStyle.responsiveSize(24) },
});
