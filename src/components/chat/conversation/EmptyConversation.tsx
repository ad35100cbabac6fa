/*
 * Fills the place of the message list with the other member's picture and two lines of
 * encouragement, in a column that can scroll.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

/** Nobody has written yet. */
export function EmptyConversation({ picture }: { picture: string | null }) {
  // With the keyboard open there may be too little height for the column, so it scrolls instead of
  // being cut. A tap that no child handles closes the keyboard.
  return (
    <ScrollView
      testID="chat_empty"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.column}
    >
      <Photo source={picture} transition={150} style={styles.picture} />
      <Text style={styles.text}>{Language('chat_empty_promote_1')}</Text>
      <Text style={styles.text}>{Language('chat_empty_promote_2')}</Text>
      <Text style={styles.wink}>😉</Text>
    </ScrollView>
  );
}

/**
 * flexGrow makes the column at least as high as the view, which centres it when there is room, and
 * still lets it grow beyond. The picture's grey shows until the photo has faded in.
 */
const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VVStyle.responsiveSize(4),
    padding: VVStyle.responsiveSize(16),
  },
  picture: {
    width: VVStyle.responsiveSize(200),
    height: VVStyle.responsiveSize(200),
    marginBottom: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(100),
    backgroundColor: Colors.VVStroke1,
  },
  text: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(18),
    lineHeight: VVStyle.responsiveSize(26),
    color: Colors.VVText1,
    ...VVStyle.fontSetter('500'),
  },
  wink: { fontSize: VVStyle.responsiveSize(20), ...VVStyle.fontSetter('700') },
});
