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
import { store } from '@/store/store';
import { feedCards, streamName } from './feedCards';
import { ValentinesDayStream } from './ValentinesDayStream';

/** The card that the server wants the member to see, until they answer it. */
export function FeedOverPopUpsComp() {
  const [shown, setShown] = useState('');
  const close = () => setShown('');

  useEffect(() => {
    const createFeedOverPopUp = (name: string) => {
      if (!feedCards.has(name) && name !== streamName) return;
      setShown(name);
      api.log.post.LogsPopups(name).catch(() => {});
    };
    store.dispatch({ type: 'FunctionsCreateFeedOverPopUp', object: createFeedOverPopUp });
  }, []);

  if (shown === streamName) return <ValentinesDayStream closePopup={close} />;
  const card = feedCards.get(shown);
  if (!card) return null;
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
