/*
 * Puts the options of a conversation into a bottom sheet and adds the security section when the
 * conversation object says it is a chat. Both sections get closeIt, with which an option ends the
 * sheet and says whether the list or chat behind it must be refreshed. The conversation options
 * also get refreshFunction itself, so they can refresh without closing.
 */
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/user-interface/modals/BottomSheet';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { ConversationObject } from '../ConversationObject';
import { ThreeDotModalConversationOptions } from './ThreeDotModalConversationOptions';
import { ThreeDotModalSecurityOptions } from './ThreeDotModalSecurityOptions';
import { ThreeDotModalSubtitle } from './ThreeDotModalSubtitle';

type Props = {
  conversationObject: ConversationObject;
  onClose: () => void;
  refreshFunction: () => void;
};

const testIDs = {
  outside: 'three_dot_modal_close_area',
  close: 'three_dot_modal_close_button',
  title: 'three_dot_modal_subtitle_text',
};

/** The sheet of a conversation's options. What keeps members safe is offered in the chat only. */
export function GlobalModalThreeDotForMessage({
  conversationObject,
  onClose,
  refreshFunction,
}: Props) {
  // Called without an argument it only closes; closeIt(true) refreshes first and then closes,
  // without waiting for the refresh to finish. The sheet's own way of closing goes straight to
  // onClose and so refreshes nothing.
  const closeIt = (isRefreshNeeded = false) => {
    if (isRefreshNeeded) refreshFunction();
    onClose();
  };
  return (
    <BottomSheet
      title={Language('three_dot_conversation_options')}
      onClose={onClose}
      isScrolling
      testIDs={testIDs}
    >
      <View style={styles.options}>
        <ThreeDotModalConversationOptions
          conversationObject={conversationObject}
          closeIt={closeIt}
          refreshFunction={refreshFunction}
        />
        {conversationObject.IsChat && (
          <>
            <ThreeDotModalSubtitle title={Language('three_dot_conversation_security')} />
            <ThreeDotModalSecurityOptions
              conversationObject={conversationObject}
              closeIt={closeIt}
            />
          </>
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  options: { paddingVertical: VVStyle.responsiveSize(8) },
});
