import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { Conversation } from './conversation';
import { GrowingInput } from './GrowingInput';
import { useDraft } from './outgoing';
import { Send } from './Send';

type Props = { conversation: Conversation; onSent: () => void };

/** Where the member writes. What stands in it belongs to the other member and waits there for a return. */
export function Composer({ conversation, onSent }: Props) {
  const text = useDraft(conversation.getState().otherUserId);
  const send = (written: string) => {
    if (conversation.sendTheMessageIWrote(written)) onSent();
  };
  return (
    <View style={styles.composer}>
      <View style={styles.field}>
        <GrowingInput
          testID="chat_screen_footer_text_input"
          accessibilityLabel={Language('chat_start_write')}
          placeholder={Language('chat_start_write')}
          placeholderTextColor={Colors.VVText3}
          value={text}
          onChangeText={conversation.iAmWritingSomething}
          style={styles.input}
        />
      </View>
      <Send text={text} onSend={send} />
    </View>
  );
}

const lineHeight = VVStyle.responsiveSize(22);
/** Little of it scrolls with the text, or half a line would show above five. */
const space = VVStyle.responsiveSize(5);
const mostLines = 5;

const styles = StyleSheet.create({
  composer: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: VVStyle.responsiveSize(8),
    paddingVertical: VVStyle.responsiveSize(6),
    paddingLeft: VVStyle.responsiveSize(10),
    paddingRight: VVStyle.responsiveSize(5),
    borderTopWidth: 1,
    borderTopColor: Colors.VVStroke1,
    backgroundColor: Colors.White,
  },
  field: {
    flex: 1,
    borderRadius: VVStyle.responsiveSize(20),
    paddingVertical: VVStyle.responsiveSize(4),
    backgroundColor: Colors.GreyFill,
  },
  input: {
    minHeight: lineHeight + 2 * space,
    maxHeight: mostLines * lineHeight + 2 * space,
    paddingVertical: space,
    paddingHorizontal: VVStyle.responsiveSize(16),
    fontSize: VVStyle.responsiveSize(16),
    lineHeight,
    color: Colors.Black,
    textAlignVertical: 'top',
    ...VVStyle.fontWeights.fontRegular,
  },
});
