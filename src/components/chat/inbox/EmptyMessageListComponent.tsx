import { StyleSheet, Text, View } from 'react-native';
import { IconEmptMessageList } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import type { InboxTab } from './inboxTabs';
import { openDeck } from './routesInForce';

const titles: Record<InboxTab, TextKey> = {
  received: 'empty_chat_title_received',
  new: 'empty_chat_title_new',
  sent: 'empty_chat_title_sent',
  archieved: 'empty_chat_title_archive',
};

/** A tab without conversations. */
export function EmptyMessageListComponent({ currentTab }: { currentTab: InboxTab }) {
  return (
    <View testID="messages_empty_list" style={styles.area}>
      <IconEmptMessageList size={VVStyle.responsiveSize(215)} />
      <Text style={styles.title}>{Language(titles[currentTab])}</Text>
      {currentTab !== 'archieved' && (
        <View style={styles.invitation}>
          <Text style={styles.subtitle}>{Language('empty_chat_subtitle_received')}</Text>
          <VVButton
            testID="messages_empty_list_swipe_button"
            onPress={openDeck}
            style={styles.button}
          >
            <Text style={styles.buttonText}>{Language('empty_chat_button_text_received')}</Text>
          </VVButton>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingVertical: VVStyle.responsiveSize(16),
  },
  title: {
    marginTop: VVStyle.responsiveSize(16),
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(18),
    lineHeight: VVStyle.responsiveSize(26),
    color: Colors.VVText1,
    ...VVStyle.fontWeights.fontSemiBold,
  },
  invitation: { alignItems: 'center', marginTop: VVStyle.responsiveSize(4) },
  subtitle: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(14),
    lineHeight: VVStyle.responsiveSize(22),
    color: Colors.VVText2,
    ...VVStyle.fontWeights.fontRegular,
  },
  button: {
    minHeight: VVStyle.responsiveSize(44),
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(12),
  },
  buttonText: {
    textAlign: 'center',
    fontSize: VVStyle.responsiveSize(15),
    lineHeight: VVStyle.responsiveSize(22),
    color: Colors.BrandColor,
    ...VVStyle.fontWeights.fontSemiBold,
  },
});
