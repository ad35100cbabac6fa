/*
 * Lists the member's notifications and switches between loading area, failure notice and list by
 * the phase that useNotifications reports. That hook owns the items and the further pages; this
 * component tells it whether the list stands near its end and asks for more while the reader
 * scrolls. Pulling down, reopening the page and trying again after a failure all go through the
 * same reload. Coming into focus clears the badge count and sets up the navigation bars.
 */
import { FlashList, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list';
import { useCallback, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import type { NotificationItem } from '@/api/records';
import { EmptyNotice } from '@/components/lists/EmptyNotice';
import { isNearEnd } from '@/components/lists/isNearEnd';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { LoadingArea } from '@/components/lists/LoadingArea';
import { useReopened } from '@/components/lists/useReopened';
import { Colors } from '@/components/user-interface/Colors';
import { VVGenericHeaderV2 } from '@/components/user-interface/header/VVGenericHeaderV2';
import { Language } from '@/localization/Language';
import { SetBadgeCountForNotifications } from '@/member/pushPermission';
import {
  NavigationHeaderAndFooterStatusChange,
  SetCurrentRouteIdentifier,
} from '@/navigation/NavigationFunctions';
import { useFocusEffect } from '@/navigation/router';
import { FurtherPage } from './list/FurtherPage';
import { GenerateNotificationItemObjectForNotificationItemV2 } from './list/NotificationItemObject';
import { NotificationItemV2 } from './list/NotificationItemV2';
import { QuietBellPicture } from './list/QuietBellPicture';
import { useNotifications } from './list/useNotifications';

const keyOf = ({ notifications_id }: NotificationItem) => `key_for_listing${notifications_id}`;
/**
 * Kept outside the component so that its identity never changes and a render of the page doesn't
 * force the rows to render again.
 */
const renderItem = ({ item }: ListRenderItemInfo<NotificationItem>) => (
  <NotificationItemV2 listItem={GenerateNotificationItemObjectForNotificationItemV2(item)} />
);

/** What has happened around the member, the newest first. */
export function NotificationsComp() {
  const list = useRef<FlashListRef<NotificationItem>>(null);
  // Reads the ref at the time of the call, so the callback can stay the same for good. Without a
  // mounted list, as in the loading and failed phases, the answer is false.
  const isAtEnd = useCallback(() => list.current !== null && isNearEnd(list.current), []);
  const { phase, error, reload, items, further, loadMore, tryAgain } = useNotifications(isAtEnd);
  const [refreshing, setRefreshing] = useState(false);

  useFocusEffect(
    useCallback(() => {
      SetBadgeCountForNotifications(0);
      SetCurrentRouteIdentifier('Notifications', '');
      NavigationHeaderAndFooterStatusChange('showBoth');
    }, []),
  );

  // A load that is under way is left to finish. Otherwise the list jumps to its top first, so the
  // fresh items are met from the newest on; in the failed phase there is no list and just the
  // reload runs.
  useReopened(() => {
    if (phase === 'loading') return;
    list.current?.scrollToOffset({ offset: 0, animated: false });
    void reload();
  });

  // The pull indicator has its own state, which lasts until the reload has settled.
  const refresh = async () => {
    setRefreshing(true);
    await reload(true);
    setRefreshing(false);
  };
  // A second trigger beside onEndReached, for the last 20 units. With a window of 700 and content
  // of 2000 it asks from an offset of 1280 on. Both triggers can fire for the same stretch, so
  // loadMore has to bear repeated calls.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - 20) void loadMore();
  };

  // The empty notice waits for the phase "end": a list that has no items yet but may still get
  // some shows its footer alone. A failed first load fills the page, while a failed further one is
  // handled in the footer.
  return (
    <View style={styles.screen}>
      <VVGenericHeaderV2
        title={Language('page_title_notifications')}
        preferredOptions={{ backButton: true }}
      />
      {phase === 'loading' && <LoadingArea testID="notifications_loading_area" />}
      {phase === 'failed' && (
        <ScrollView contentContainerStyle={styles.notice}>
          <LoadFailed testID="notifications_load_failed" error={error} onTryAgain={reload} />
        </ScrollView>
      )}
      {phase === 'loaded' && (
        <FlashList
          ref={list}
          testID="notifications_list"
          data={items}
          keyExtractor={keyOf}
          renderItem={renderItem}
          refreshing={refreshing}
          onRefresh={refresh}
          onScroll={onScroll}
          scrollEventThrottle={400}
          onEndReached={loadMore}
          onEndReachedThreshold={0.5}
          ListEmptyComponent={
            further === 'end' ? (
              <EmptyNotice
                testID="notifications_empty"
                picture={<QuietBellPicture />}
                title={Language('vv_functions_text_13')}
              />
            ) : null
          }
          ListFooterComponent={<FurtherPage phase={further} onTryAgain={tryAgain} />}
          contentContainerStyle={items.length === 0 && styles.notice}
          // A row that moves to the top would take the reader along.
          maintainVisibleContentPosition={{ disabled: true }}
        />
      )}
    </View>
  );
}

/**
 * Growing lets a notice fill the height of the window and still sit in a scrollable area.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  notice: { flexGrow: 1 },
});
