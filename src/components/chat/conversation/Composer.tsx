/*
 * Joins the text field with the photo and send buttons below a conversation. The text isn't held
 * here: typing is reported to the conversation, and what the field shows is the draft of this
 * member. A written message goes from the send button through the conversation, and onSent follows
 * only if it was taken.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { Conversation } from './conversation';
import { GrowingInput } from './GrowingInput';
import { useDraft } from './outgoing';
import { Send } from './Send';
import { Send2 } from './Send2';
import { toggleUploadPhoto } from './toggleUploadPhoto';

type Props = { conversation: Conversation; onSent: () => void };

/** Where the member writes. What stands in it belongs to the other member and waits there for a return. */
export function Composer({ conversation, onSent }: Props) {
  // Read without a subscription. The screen subscribes to the conversation and renders this
  // component again, which is how a change of isLoaded arrives here.
  const { isLoaded, otherUserId } = conversation.getState();
  const text = useDraft(otherUserId);
  const hint = Language('chat_start_write');
  // The result decides what follows: if the conversation doesn't take the message, onSent isn't
  // called and the list stays where it is.
  const send = (written: string) => {
    if (conversation.sendTheMessageIWrote(written)) onSent();
  };
  // The hint is given three times: as the label, as a placeholder that can't be seen, and as the
  // line that is drawn. That line is hidden from screen readers, or they would come upon the hint
  // twice.
  return (
    <View style={styles.composer}>
      <View style={styles.place}>
        <GrowingInput
          testID="chat_screen_footer_text_input"
          accessibilityLabel={hint}
          placeholder={hint}
          placeholderTextColor="transparent"
          value={text}
          onChangeText={conversation.iAmWritingSomething}
          fieldStyle={styles.field}
          style={[styles.input, text === '' && styles.empty]}
        />
        {/* The field's own hint would break into lines, or end within a word. */}
        {text === '' && (
          <Text numberOfLines={1} aria-hidden style={styles.hint}>
            {hint}
          </Text>
        )}
      </View>
      <View style={styles.buttons}>
        <Send2
          onPhotoPress={() => toggleUploadPhoto(conversation)}
          containerStyle={isLoaded ? {} : styles.early}
        />
        <Send text={text} onSend={send} containerStyle={isLoaded ? {} : styles.early} />
      </View>
    </View>
  );
}

/**
 * Shared by the input and the hint, which have to lie on the same line. Before scaling, one line
 * of 22 with 11 above and below makes a field of 44, twice its corner radius of 22, so its ends
 * are round.
 */
const lineHeight = VVStyle.responsiveSize(22);
/** Around the text area and not in it: there it would scroll, and show parts of a line above the last five. */
const space = VVStyle.responsiveSize(11);
/**
 * Used for the field's padding and the hint's left and right, so that the hint begins where the
 * first letter will.
 */
const sideSpace = VVStyle.responsiveSize(16);
/**
 * Before scaling, the input grows to 5 × 22 = 110 and scrolls from there on; an empty one is held
 * to a single line.
 */
const mostLines = 5;

const styles = StyleSheet.create({
  composer: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: VVStyle.responsiveSize(4),
    paddingVertical: VVStyle.responsiveSize(6),
    paddingLeft: VVStyle.responsiveSize(10),
    paddingRight: VVStyle.responsiveSize(5),
    borderTopWidth: 1,
    borderTopColor: Colors.VVStroke1,
    backgroundColor: Colors.White,
  },
  place: { flex: 1 },
  buttons: { flexDirection: 'row' },
  // Nothing can be sent before the thread is there.
  early: { opacity: 0.4 },
  field: {
    borderRadius: VVStyle.responsiveSize(22),
    paddingVertical: space,
    paddingHorizontal: sideSpace,
    backgroundColor: Colors.GreyFill,
  },
  input: {
    minHeight: lineHeight,
    maxHeight: mostLines * lineHeight,
    paddingVertical: 0,
    paddingHorizontal: 0,
    fontSize: VVStyle.responsiveSize(16),
    lineHeight,
    color: Colors.Black,
    textAlignVertical: 'top',
    ...VVStyle.fontWeights.fontRegular,
  },
  empty: { maxHeight: lineHeight, overflow: 'hidden' },
  hint: {
    position: 'absolute',
    top: space,
    left: sideSpace,
    right: sideSpace,
    pointerEvents: 'none',
    fontSize: VVStyle.responsiveSize(16),
    lineHeight,
    color: Colors.VVText3,
    ...VVStyle.fontWeights.fontRegular,
  },
});
