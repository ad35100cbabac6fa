/*
 * Shows one card at a time, chosen by the name that the server gave. On mounting it puts
 * `createFeedOverPopUp` into the store, and whoever asked the server calls it with that name. The
 * name is then looked up in `feedCards`, except for the stream, which has a component of its own.
 * Either button closes the card, and it also goes by itself once the session says that its task is
 * done.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { api } from '@/api/api';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { store, useStore } from '@/store/store';
import { feedCards, streamName } from './feedCards';
import { ValentinesDayStream } from './ValentinesDayStream';

/** The card that the server wants the member to see, until they answer it. */
export function FeedOverPopUpsComp() {
  // `wasDone` records what the session said at the moment the card was opened, so that a later
  // change can be told from a state that was there before.
  const [{ name: shown, wasDone }, setShown] = useState({ name: '', wasDone: false });
  const close = () => setShown({ name: '', wasDone: false });
  const card = feedCards.get(shown);
  const isDone = useStore(({ session }) => card?.isDone?.(session) ?? false);

  useEffect(() => {
    // Created once, so it reads the session from the store when called; the session of the first
    // render would be stale. A second name replaces the card on show.
    const createFeedOverPopUp = (name: string) => {
      // A name that this app doesn't know is dropped here, before it could be logged as shown.
      if (!feedCards.has(name) && name !== streamName) return;
      // The server may know better than a session that says it is done.
      const wasDone = feedCards.get(name)?.isDone?.(store.getState().session) ?? false;
      setShown({ name, wasDone });
      // A failed log entry is ignored; the card is on show already.
      api.log.post.LogsPopups(name).catch(() => {});
    };
    store.dispatch({ type: 'FunctionsCreateFeedOverPopUp', object: createFeedOverPopUp });
  }, []);

  if (shown === streamName) return <ValentinesDayStream closePopup={close} />;
  // Opened with the task undone, the card disappears when `isDone` turns true. Opened with it done
  // already, `wasDone` keeps it until the member answers.
  if (!card || (isDone && !wasDone)) return null;
  const { Picture, title, text, later, now, run, testID } = card;
  return (
    <View style={styles.card}>
      <Picture />
      <Text style={styles.title}>{Language(title)}</Text>
      <Text style={styles.text}>{text.map((key) => Language(key)).join(' ')}</Text>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <VVGenericButton
            title={Language(later)}
            onPress={close}
            testID={`${testID}_cancel_button`}
          />
        </View>
        <View style={styles.button}>
          <VVGenericButton
            title={Language(now)}
            style={EVVGenericButtonStyle.primary}
            onPress={() => {
              // Whatever `run` starts isn't waited for; the card closes straight afterwards.
              run();
              close();
            }}
            testID={`${testID}_button`}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    padding: VVStyle.responsiveSize(20),
    backgroundColor: Colors.White,
  },
  title: { ...textStyles.heading, textAlign: 'center', color: Colors.BrandBackgroundColor },
  text: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
  buttons: {
    marginTop: VVStyle.responsiveSize(4),
    flexDirection: 'row',
    gap: VVStyle.responsiveSize(12),
    alignSelf: 'stretch',
  },
  button: { flex: 1 },
});
