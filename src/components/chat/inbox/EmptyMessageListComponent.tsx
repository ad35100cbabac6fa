/*
 * Fills an inbox tab that has no conversations with a picture, a title and, except in the archive,
 * an invitation to the deck. The tab alone decides what is shown.
 */
import { StyleSheet, Text } from 'react-native';
import { IconEmptMessageList } from '@/components/icons/Icons';
import { EmptyNotice } from '@/components/lists/EmptyNotice';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import type { InboxTab } from './inboxTabs';
import { openDeck } from './routesInForce';

/**
 * The Record type makes a new tab without a title a compile error. The keys must match the
 * spelling of InboxTab.
 */
const titles: Record<InboxTab, TextKey> = {
  received: 'empty_chat_title_received',
  new: 'empty_chat_title_new',
  sent: 'empty_chat_title_sent',
  archieved: 'empty_chat_title_archive',
};

/** A tab without conversations. */
export function EmptyMessageListComponent({ currentTab }: { currentTab: InboxTab }) {
  // The archive gets only its picture and title. The other three tabs differ in the title alone
  // and share the subtitle and the button, whose text keys are named after the received tab.
  const isInviting = currentTab !== 'archieved';
  return (
    <EmptyNotice
      testID="messages_empty_list"
      picture={<IconEmptMessageList size={VVStyle.responsiveSize(215)} />}
      title={Language(titles[currentTab])}
      text={isInviting ? Language('empty_chat_subtitle_received') : undefined}
    >
      {isInviting && (
        <VVButton
          testID="messages_empty_list_swipe_button"
          onPress={openDeck}
          style={styles.button}
        >
          <Text style={styles.buttonText}>{Language('empty_chat_button_text_received')}</Text>
        </VVButton>
      )}
    </EmptyNotice>
  );
}

/**
 * The button has a least height instead of a fixed one, so words that wrap make it taller and are
 * not cut off.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: VVStyle.responsiveSize(44),
    justifyContent: 'center',
    // The words before it go on in it.
    marginTop: VVStyle.responsiveSize(-16),
    paddingHorizontal: VVStyle.responsiveSize(12),
  },
  buttonText: { ...textStyles.label, textAlign: 'center', color: Colors.BrandColor },
});
