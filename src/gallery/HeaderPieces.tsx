/*
 * Shows the pieces from the top of a screen as cards: headers, tabs, the loading bar, spinners and
 * the click blocker. Tabs and blocker are driven by local state, while the loading bar and the
 * dots on the icons are driven through the store. No request is sent; timers take the place of the
 * waiting time.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SwipeHeaderBoostIndicator } from '@/components/swipe/SwipeHeaderBoostIndicator';
import { Colors } from '@/components/user-interface/Colors';
import { ClickBlocker } from '@/components/user-interface/header/ClickBlocker';
import { HeaderLoadingComp } from '@/components/user-interface/header/HeaderLoadingComp';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import {
  type HeaderOptions,
  VVGenericHeaderV2,
} from '@/components/user-interface/header/VVGenericHeaderV2';
import { VVGenericTabs } from '@/components/user-interface/header/VVGenericTabs';
import { VVGenericButton } from '@/components/user-interface/VVGenericButton';
import { GetRandomUUID } from '@/platform/device/random';
import { getStoreState, store } from '@/store/store';
import { GalleryPiece } from './GalleryPiece';
import { GalleryState } from './GalleryState';

/**
 * Imitates a request of the given length by showing the loading bar under a key and hiding it
 * under the same key. Since each call has its own key, a run of 2 seconds started during one of 12
 * ends only its own entry.
 */
function runRequest(seconds: number) {
  // Read at the moment of the press. Either function may be absent, in which case its call is
  // skipped.
  const { showHeaderLoading, hideHeaderLoading } = getStoreState().functions;
  const key = GetRandomUUID();
  showHeaderLoading?.(key);
  // The timer is not tied to a component, so the key is released even if the section has been left
  // meanwhile. A value of 12 waits 12000 milliseconds.
  setTimeout(() => hideHeaderLoading?.(key), seconds * 1000);
}

/**
 * The names of the options become both the caption and the React key, so no two entries may have
 * the same options in the same order. The first yields "backButton", the last
 * "backButton,searchButton,profilePreview" as its key.
 */
const headers: { title?: string; preferredOptions: HeaderOptions }[] = [
  { title: 'Benachrichtigungseinstellungen', preferredOptions: { backButton: true } },
  {
    preferredOptions: { accountMenuButton: true, swipeButton: true, notificationsButton: true },
  },
  {
    title: 'Entdecken',
    preferredOptions: { preferencesButton: true, boostIndicator: <SwipeHeaderBoostIndicator /> },
  },
  { preferredOptions: { backButton: true, searchButton: true, profilePreview: true } },
];
/**
 * Dispatched by the button under the headers. The counts stay in the shared store afterwards,
 * because nothing here resets them.
 */
const counts = { count_swipe_candidates: 3, count_unseen_notifications: 2 };

/** What stands at the top of the screens. */
export function HeaderPieces() {
  // One index serves both rows of tabs: pressing the second tab in one row marks the second in the
  // other too, and index 3 marks none in the row of two.
  const [selected, setSelected] = useState(0);
  const [isWaiting, setIsWaiting] = useState(false);
  // Rebuilds the elements on each render, so isSelected follows the shared index.
  const tabs = (titles: string[]) =>
    titles.map((title, index) => ({
      title,
      isSelected: index === selected,
      onPress: () => setSelected(index),
    }));
  return (
    <>
      <GalleryPiece
        name="VVGenericHeaderV2"
        file="header/VVGenericHeaderV2.tsx"
        use="The header at the top of a screen; without a title it shows the logo."
      >
        {headers.map((header) => (
          <GalleryState
            key={Object.keys(header.preferredOptions).join()}
            name={Object.keys(header.preferredOptions).join(', ')}
          >
            <View style={styles.header}>
              <VVGenericHeaderV2 {...header} />
            </View>
          </GalleryState>
        ))}
        <VVGenericButton
          title="Dots on the icons"
          onPress={() => store.dispatch({ type: 'SET_USER_COUNTS', object: counts })}
        />
      </GalleryPiece>
      <GalleryPiece
        name="VVGenericTabs"
        file="header/VVGenericTabs.tsx"
        use="Tabs under a header: equal widths, scrolled when they need more room."
      >
        <VVGenericTabs elements={tabs(['Gelesen', 'Ungelesen'])} />
        <VVGenericTabs
          elements={tabs([
            'Gegenseitige Übereinstimmungen',
            'Profilbesucher',
            'Nicht interessiert',
            'Blockiert',
          ])}
        />
      </GalleryPiece>
      <GalleryPiece
        name="HeaderLoadingComp"
        file="header/HeaderLoadingComp.tsx"
        use="The thin bar while requests run: shown and hidden by key through the store’s functions."
      >
        <HeaderLoadingComp />
        <VVGenericButton title="A request of 2 seconds" onPress={() => runRequest(2)} />
        <VVGenericButton title="A request of 12 seconds" onPress={() => runRequest(12)} />
      </GalleryPiece>
      <GalleryPiece
        name="LoadingIndicatorComp"
        file="header/LoadingIndicatorComp.tsx"
        use="A spinner where a list or page is on its way."
      >
        <LoadingIndicatorComp />
        <LoadingIndicatorComp size="small" color={Colors.BrandColor} />
      </GalleryPiece>
      <GalleryPiece
        name="ClickBlocker"
        file="header/ClickBlocker.tsx"
        use="SetClickBlocker(true) covers the app until SetClickBlocker(false)."
      >
        <View style={styles.window}>
          <VVGenericButton
            title="Please wait"
            onPress={() => {
              // Nothing inside the box lowers the flag by hand, so the timer has to do it, 3
              // seconds after the press.
              setIsWaiting(true);
              setTimeout(() => setIsWaiting(false), 3000);
            }}
          />
          <ClickBlocker isWaiting={isWaiting} />
        </View>
      </GalleryPiece>
    </>
  );
}

/**
 * The -16 cancels the padding of 16 that GalleryPiece gives its card, so the two numbers have to
 * change together. The fixed height and hidden overflow of window confine the blocker's
 * demonstration to a small box.
 */
const styles = StyleSheet.create({
  window: { height: 200, justifyContent: 'center', overflow: 'hidden', borderRadius: 12 },
  // As wide as the card.
  header: { marginHorizontal: -16 },
});
