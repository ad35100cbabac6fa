/*
 * Shows a paged list in each of its phases and a button that is guarded against double presses,
 * all without a network. The list states are fixed objects put together at load from one common
 * base, and ListSection feeds them to ListScreen one after the other. GuardedButton runs a short
 * timer through useOneRequest and counts how often its action really ran.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { QuillhavenError } from '@/api/errors';
import { EmptyNotice } from '@/components/lists/EmptyNotice';
import { ListScreen } from '@/components/lists/ListScreen';
import { DefaultPaginationObject } from '@/components/lists/pageControl/PaginationObject';
import { NoLikesPicture } from '@/components/swipe/pictures/NoLikesPicture';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { GalleryPiece } from './GalleryPiece';
import { GalleryState } from './GalleryState';

/**
 * keyOf returns the item itself, so these names have to differ from one another.
 */
const names = ['Elif', 'Maximiliane-Charlotte', 'Kübra', 'Ayşegül', 'Jo'];
/**
 * One element is passed to all four lists. Elements are immutable descriptions, so sharing it ties
 * none of the lists together. Its button has no handler.
 */
const empty = (
  <EmptyNotice
    picture={<NoLikesPicture />}
    title="Noch hat Sie niemand als Favoritin gespeichert."
    text="Machen Sie den ersten Schritt."
  >
    <VVGenericButton title="Vorschläge ansehen" style={EVVGenericButtonStyle.primary} />
  </EmptyNotice>
);
/**
 * The common base of the four states. It has no rows, so each state names only its phase and what
 * differs from an empty first page.
 */
const list = {
  place: { tab: 'received', page: 1 },
  items: [],
  pages: DefaultPaginationObject,
  // Resolves at once and changes nothing, so the failed example stays failed when it is asked to
  // load again.
  reload: async () => {},
};
/**
 * Built by hand, so the failed phase can be shown at any time without a request that really fails.
 */
const noConnection = new QuillhavenError({
  rawError: undefined,
  errorCode: -1,
  status: 0,
  message: '',
  payloadFromBackend: null,
  errorObject: { title: '', error: new Error(''), extra: null },
});
/**
 * The cast lets an empty object pass for any type of data. It holds as long as nothing drawn here
 * reads a field from it, which would be undefined.
 */
const answer = { items: names, data: {} as never };
/**
 * Lays a fixed label and a visible page control over the defaults; the label stays at "1 / 3", as
 * no code here moves the page.
 */
const pages = { ...DefaultPaginationObject, buttonText: '1 / 3', showPagination: true };
/**
 * Rows and Empty are both loaded and share the same answer; they differ in items and pages alone.
 * Without "as const" the phase would widen to string and no longer pick out one kind of state for
 * the type checker. The keys become captions and, in lower case, test ids such as gallery_rows.
 */
const states = {
  Rows: { ...list, phase: 'loaded', answer, items: names, pages },
  Empty: { ...list, phase: 'loaded', answer },
  Failed: { ...list, phase: 'failed', error: noConnection },
  Loading: { ...list, phase: 'loading' },
} as const;

/**
 * Makes the guard visible: the number under the button rises only when the action passed to run
 * was carried out, so a double tap should add one, not two.
 */
function GuardedButton() {
  const [count, setCount] = useState(0);
  const { running, run } = useOneRequest();
  const send = () =>
    run('send', async () => {
      // The answer comes after about 5 milliseconds, which is normally sooner than the second tap
      // of a double tap. This is the harder case, as a check for a request still running would not
      // stop that tap.
      await new Promise((resolve) => setTimeout(resolve, 5));
      // Adds to the latest count instead of the one seen when the button was pressed, since the
      // count may have changed during the wait.
      setCount((sent) => sent + 1);
    });
  return (
    <>
      <VVGenericButton
        title="Send a request"
        style={running ? EVVGenericButtonStyle.loading : EVVGenericButtonStyle.primary}
        onPress={send}
      />
      <Text style={textStyles.small}>{`Requests sent: ${count}`}</Text>
    </>
  );
}

/** What lists, single records and requests go through. */
export function ListSection() {
  return (
    <>
      <GalleryPiece
        name="ListScreen, useRoutedList, useList"
        file="lists/ListScreen.tsx"
        use="A list that comes a page at a time. EmptyNotice, LoadFailed and LoadingArea serve other lists, too."
      >
        {Object.entries(states).map(([name, state]) => (
          <GalleryState key={name} name={name}>
            <View style={styles.list}>
              <ListScreen
                list={state}
                routeName="Gallery"
                testID={`gallery_${name.toLowerCase()}`}
                keyOf={(item: string) => item}
                renderItem={({ item }) => <Text style={styles.row}>{item}</Text>}
                empty={empty}
              />
            </View>
          </GalleryState>
        ))}
      </GalleryPiece>
      <GalleryPiece
        name="useOneRequest"
        file="user-interface/useOneRequest.ts"
        use="One press, one request. A double tap counts once, even when the answer came between its taps."
      >
        <GuardedButton />
      </GalleryPiece>
    </>
  );
}

/**
 * The page around the lists scrolls and so gives them no height of their own. The fixed 460 bounds
 * each list, and the hidden overflow clips its rows to the rounded frame.
 */
const styles = StyleSheet.create({
  list: {
    height: 460,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.VVStroke1,
    borderRadius: 8,
  },
  row: { ...textStyles.body, padding: 16 },
});
