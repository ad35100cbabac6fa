/*
 * Takes the note for a super like and sends both. The text field isn't controlled: it starts with
 * the restored note and passes each change on to `superlike`, which holds the text that will be
 * sent. While a send runs, the field is locked and the button has no handler. Success closes the
 * sheet; after a failure it stays open, and another press goes on where the last one stopped.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVCustomTextInput } from '@/components/user-interface/inputs/VVCustomTextInput';
import { StillWaiting } from '@/components/user-interface/StillWaiting';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useStore } from '@/store/store';
import { SuperlikePortrait } from './SuperlikePortrait';
import type { SuperlikeViewProps } from './SuperlikeViewProps';
import { superlikeStyles } from './superlikeStyles';

/** Where the super like gets its note and is sent. What was typed stays until all of it has arrived. */
export function GlobalModalSuperlikeWeHaveSuperlike({
  userObject,
  superlike,
  closeIt,
}: SuperlikeViewProps) {
  const [isSending, setIsSending] = useState(false);
  // Passed as an initializer, so it runs on mounting and not on each render. It also loads the
  // note into `superlike`; without it a restored text would show in the field but be missing from
  // what is sent. `restore` and `write` can be handed over without their object because they don't
  // use `this`.
  const [kept] = useState(superlike.restore);
  // Read through the store, so the number below follows when the inventory changes while the sheet
  // is open.
  const left = useStore(
    ({ temporaryAppState }) => temporaryAppState.userInventory.remaining_superlikes,
  );
  const placeholder = Language('superlike_modal_text_input_placeholder');

  async function send() {
    setIsSending(true);
    // A failed delivery comes back as false and not as a rejection, so the next line unlocks the
    // field in both cases.
    const isSent = await superlike.send();
    setIsSending(false);
    // Passes `true` because a send has certainly been tried; after false the sheet stays open for
    // another press.
    if (isSent) closeIt(true);
  }

  return (
    <View testID="superlike_modal_send">
      <View style={superlikeStyles.content}>
        <View>
          <Text style={superlikeStyles.title}>{Language('superlike_modal_title_1')}</Text>
          <Text numberOfLines={4} style={superlikeStyles.text}>
            {userObject.Name + Language('superlike_modal_description_2')}
          </Text>
        </View>
        <SuperlikePortrait userObject={userObject} />
      </View>
      <View style={superlikeStyles.band}>
        <VVCustomTextInput
          testID="superlike_modal_text_input"
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          placeholderTextColor={Colors.VVText3}
          defaultValue={kept}
          editable={!isSending}
          onChangeText={superlike.write}
          style={styles.input}
        />
        {isSending && <StillWaiting text="swipe_waiting_superlike" />}
        <VVGenericButton
          testID="superlike_modal_send_button"
          title={Language('chat_submit_text')}
          style={isSending ? EVVGenericButtonStyle.loading : EVVGenericButtonStyle.superlike}
          onPress={isSending ? undefined : () => void send()}
        />
      </View>
      <View style={styles.footer}>
        <Text style={styles.left}>
          {`${left} ${Language('superlike_modal_remaining_superlike')}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * In `input` the undefined line height has to come after the spread, or it couldn't override one
 * from the body text style.
 */
const styles = StyleSheet.create({
  input: {
    height: VVStyle.responsiveSize(48),
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.GreyFill,
    ...textStyles.body,
    lineHeight: undefined,
  },
  footer: {
    paddingVertical: VVStyle.responsiveSize(12),
    backgroundColor: '#F5F7FA',
  },
  left: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
});
