/*
 * Puts together the logged-in area: it publishes functions through the store, starts the badge
 * counts and push handling, and draws the feature screens between header and tab bar. Screens
 * reach the container through those published functions, which change its local state: counts,
 * blocked clicks and the visible parts. That state then flows down as props to the tab bar and the
 * layers. The functions have to be in the store before the screens' first effects, while the
 * services start after mounting and stop on unmounting.
 */
import { useSafeArea } from '@/store/useSafeArea';
// Follows logins and logouts from the first one on, also when nothing is ever written.
import '@/member/drafts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { noBadgeCounts } from '@/components/account/tabBar/badgeCounts';
import { TabBarNavigation } from '@/components/account/tabBar/TabBarNavigation';
import { LiveNotificationComp } from '@/components/notifications/LiveNotificationComp';
import { followPushMessages } from '@/components/notifications/push/handlePush';
import { SystemWideModals } from '@/components/systemWideModals/SystemWideModals';
import { Colors } from '@/components/user-interface/Colors';
import { FullScreenImageGalleryComp } from '@/components/user-interface/gallery/FullScreenImageGalleryComp';
import { ClickBlocker } from '@/components/user-interface/header/ClickBlocker';
import { HeaderLoadingComp } from '@/components/user-interface/header/HeaderLoadingComp';
import { CoverableLayer } from '@/components/user-interface/modals/CoverableLayer';
import { store } from '@/store/store';
import { closeModals } from './closeWithMember';
import { createBadgeRefresh } from './loggedIn/badgeRefresh';
import { tabBarHeight } from './loggedIn/containerParts';
import { FeatureStack } from './loggedIn/FeatureStack';
import { MainContainerFunctionComponentHelper } from './loggedIn/MainContainerFunctionComponentHelper';
import { noteEntry } from './loggedIn/noteEntry';
import { refreshSession } from './loggedIn/refreshSession';
import { useContainerParts } from './loggedIn/useContainerParts';

/** The name that the screen in front has given itself; a new container starts at Home. */
function useCurrentRoute(): string {
  const [currentRoute, setCurrentRoute] = useState('Home');
  // The listener runs on every store change, whatever it was about. React skips the redraw when
  // the name is the same string as before, so unrelated changes cost little here.
  useEffect(
    () =>
      store.subscribe(() =>
        setCurrentRoute(store.getState().temporaryAppState.currentRouteIdentifier.name),
      ),
    [],
  );
  return currentRoute;
}

/** Everything that a logged-in member sees: the feature screens, the tab bar and what lies above them. */
export function MainContainerComp() {
  const { top, bottom } = useSafeArea();
  const currentRoute = useCurrentRoute();
  const [counts, setCounts] = useState(noBadgeCounts);
  const [blockClicks, setBlockClicks] = useState(false);
  const { parts, tabBarPlace, toggle } = useContainerParts();
  // The screens call these from their first effects on, so they are published before any is drawn.
  const [badges] = useState(() => {
    // Done in the state's initialiser because React runs a child's effects before its parent's:
    // publishing from an effect here would come after the screens had already looked for these
    // functions.
    const created = createBadgeRefresh(setCounts);
    store.dispatch({ type: 'FunctionsRefreshCounts', object: created.refresh });
    store.dispatch({ type: 'FunctionsRefreshSession', object: refreshSession });
    store.dispatch({ type: 'FunctionsToggleHeaderAndTabParts', object: toggle });
    // The state setter itself is published. Its value drives both CoverableLayer, which is told
    // that it is covered, and ClickBlocker, which is told to wait.
    store.dispatch({ type: 'FunctionsBlockClickToggle', object: setBlockClicks });
    return created;
  });
  // The badges object comes from state that is never set again, so this runs once for each mounted
  // container and not on each redraw.
  useEffect(() => {
    noteEntry();
    const stopBadges = badges.start();
    const stopPushMessages = followPushMessages();
    // Runs when the container goes, for example when the navigation is reset to another route.
    // Windows above the screens are drawn elsewhere and would otherwise outlive the area they
    // belong to.
    return () => {
      stopBadges();
      stopPushMessages();
      closeModals();
    };
  }, [badges]);

  // An inset counts only while its part is switched on; with it off the padding is 0 and the
  // screen reaches the edge. With a top inset of 47, paddingTop is 47 or 0.
  const insets = {
    paddingTop: parts.topInset ? top : 0,
    paddingBottom: parts.bottomInset ? bottom : 0,
  };
  return (
    <View style={styles.container}>
      <MainContainerFunctionComponentHelper />
      <CoverableLayer isCovered={blockClicks} style={[styles.column, insets]}>
        <HeaderLoadingComp />
        <View style={styles.screens}>
          <FeatureStack />
        </View>
        {parts.tabBar && (
          <Animated.View style={[styles.tabBar, tabBarPlace]}>
            <TabBarNavigation currentRoute={currentRoute} counts={counts} />
          </Animated.View>
        )}
      </CoverableLayer>
      <FullScreenImageGalleryComp />
      <LiveNotificationComp />
      <ClickBlocker isWaiting={blockClicks} />
      <SystemWideModals />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  column: { flex: 1, overflow: 'hidden', backgroundColor: Colors.White },
  screens: { flex: 1 },
  tabBar: {
    width: '100%',
    height: tabBarHeight,
    borderTopWidth: 1,
    borderTopColor: Colors.VVStroke1,
    backgroundColor: Colors.White,
  },
});
