/*
 * Puts the header above the news feed and carries out what the route's parameters ask for. On
 * mounting it hands the store a function that refreshes the feed, which `loadWhenEmpty` also uses
 * when the member returns to a feed without posts. Work tied to being in front, such as naming the
 * current route and focusing the composer, runs on each focus instead.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReturn } from '@/components/lists/useReturn';
import { SwipeHeaderBoostIndicator } from '@/components/swipe/SwipeHeaderBoostIndicator';
import { Colors } from '@/components/user-interface/Colors';
import { VVGenericHeaderV2 } from '@/components/user-interface/header/VVGenericHeaderV2';
import { Language } from '@/localization/Language';
import { showNotice } from '@/localization/showNotice';
import {
  NavigationHeaderAndFooterStatusChange,
  SetCurrentRouteIdentifier,
} from '@/navigation/NavigationFunctions';
import { useFocusEffect, useRoute } from '@/navigation/router';
import { getAppSettingsWithKey } from '@/store/appSettingsInForce';
import { getStoreState, store } from '@/store/store';
import { homeParams } from './homeParams';
import { NewsFeedComp } from './NewsFeedComp';

const pauseBeforeWriting = 500;

function startRefreshingNewsFeedAndSpotlight() {
  getStoreState().functions.refreshNewsFeed?.(true);
}
/** The page loads its first posts by itself; this is for who comes back to none. */
function loadWhenEmpty() {
  if (getStoreState().functions.isNewsFeedEmpty()) startRefreshingNewsFeedAndSpotlight();
}

/** The first page after a login: the news of the people around the member. */
export function HomeComp() {
  const { params } = useRoute();
  const { isWriting, isSuggestingAnew, hasNewPhotos } = homeParams(params);
  // Decides between two header buttons: with the setting on, the swipe button may show if swiping
  // is enabled too; with it off, the notifications button shows.
  const hasSixButtons = getAppSettingsWithKey('sixButtonBottomNavigationBar');

  // An effect event reads the current parameters without being a dependency, so the effect below
  // can run just once.
  const tellOfNewPhotos = useEffectEvent(() => {
    if (!hasNewPhotos) return;
    showNotice(Language('photo_approve_warning_title'), Language('photo_approve_warning_message'));
  });
  useEffect(() => {
    store.dispatch({
      type: 'FunctionsStartRefreshingNewsFeedAndSpotlight',
      object: startRefreshingNewsFeedAndSpotlight,
    });
    tellOfNewPhotos();
  }, []);

  useFocusEffect(
    useCallback(() => {
      SetCurrentRouteIdentifier('Home', '');
      NavigationHeaderAndFooterStatusChange('showBoth');
      // The cleanup cancels the timer, so a member who leaves within the 500 ms doesn't get the
      // composer focused behind another page.
      if (!isWriting) return;
      const timer = setTimeout(
        () => getStoreState().functions.shareUpdateFocus?.(),
        pauseBeforeWriting,
      );
      return () => clearTimeout(timer);
    }, [isWriting]),
  );
  useReturn(loadWhenEmpty);
  // Once for each navigation that asks for it.
  useEffect(() => {
    // `params` is a dependency because the flag alone would stay true from one navigation to the
    // next and the effect wouldn't run again.
    if (isSuggestingAnew && params) getStoreState().functions.refreshHomeSearch();
  }, [isSuggestingAnew, params]);

  return (
    <View style={styles.screen}>
      <VVGenericHeaderV2
        preferredOptions={{
          accountMenuButton: true,
          boostIndicator: <SwipeHeaderBoostIndicator />,
          swipeButton: hasSixButtons && getAppSettingsWithKey('swipe'),
          notificationsButton: !hasSixButtons,
        }}
      />
      <NewsFeedComp />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.White } });
