/*
 * Puts a conversation on the screen and ties its life to that of the screen. The conversation
 * object is the single source: the screen subscribes to its state, joins the loaded messages with
 * the pending ones, and picks one body from the result. Presses in the header, the list and the
 * composer go back to the same object, whose changes then bring the next render.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { Colors } from '@/components/user-interface/Colors';
import {
  NavigationHeaderAndFooterStatusChange,
  SetCurrentRouteIdentifier,
} from '@/navigation/NavigationFunctions';
import { useFocusEffect } from '@/navigation/router';
import { KeyboardArea } from '@/platform/screen/KeyboardArea';
import { TransitionView } from '@/platform/screen/TransitionView';
import { ConversationObject } from '../ConversationObject';
import { ShowGlobalModalThreeDotForMessage } from '../options/ShowGlobalModalThreeDotForMessage';
import { ChatHeader } from './ChatHeader';
import { Composer } from './Composer';
import { type Conversation, createConversation, shownMessages } from './conversation';
import { EmptyConversation } from './EmptyConversation';
import { MessageList } from './MessageList';
import { usePending } from './outgoing';
import type { ThreadRow } from './threadRows';
import { UnsentLine } from './UnsentLine';
import { useSpokenArrivals } from './useSpokenArrivals';

type Props = { otherUserId: number; getMessagePointer: string };

/**
 * Opening follows mounting, while focus follows the screen being in front, which can come and go
 * many times in between.
 */
function useConversation({ otherUserId, getMessagePointer }: Props) {
  // The initializer runs at the first render only, so later props don't reach this object. Another
  // member needs a newly mounted screen.
  const [conversation] = useState(() => createConversation(otherUserId, getMessagePointer));
  // The cleanup is passed on without being called, and apart from its object, so close must work
  // without a this.
  useEffect(() => {
    conversation.open();
    return conversation.close;
  }, [conversation]);
  // The callback has to stay the same between renders; a new one each time would leave and focus
  // the conversation again at every render.
  useFocusEffect(
    useCallback(() => {
      // Returned below as the cleanup, so it runs when the screen loses the focus as well as when
      // it goes away.
      const leave = conversation.focus();
      SetCurrentRouteIdentifier('Chat', '');
      NavigationHeaderAndFooterStatusChange('hideBoth');
      return leave;
    }, [conversation]),
  );
  return conversation;
}

const showOptions = ({ getState, getMessages }: Conversation) =>
  ShowGlobalModalThreeDotForMessage(new ConversationObject(null, getState()), getMessages);

/** The talk with one member. Another member's is another screen, so that nothing passes between them. */
export function ConversationScreen(props: Props) {
  const conversation = useConversation(props);
  // getState has to return the same object until something has changed, or React would render
  // again without end.
  const state = useSyncExternalStore(conversation.subscribe, conversation.getState);
  const pending = usePending(props.otherUserId);
  // Keeps the same array when something else changes, such as the other member starting to type.
  const messages = useMemo(() => shownMessages(pending, state.msgList), [pending, state.msgList]);
  useSpokenArrivals(state.msgList);
  const list = useRef<FlashListRef<ThreadRow>>(null);
  // Does nothing while no list is mounted, as with a first message sent from the empty
  // conversation.
  const showNewest = () => void list.current?.scrollToEnd({ animated: false });

  // The body for when none of the cases below applies. It starts to appear after 200 ms and is
  // fully visible at 400 ms.
  let body = (
    <TransitionView
      // A quick answer comes before the indicator.
      pose={{ opacity: 1 }}
      from={{ opacity: 0 }}
      delay={200}
      duration={200}
      style={styles.centre}
    >
      <ActivityIndicator color={Colors.BrandColor} />
    </TransitionView>
  );
  // Messages come before all other cases: a pending one is shown while the thread still loads, and
  // a failed load doesn't take away what is there.
  if (messages.length > 0) {
    body = (
      <MessageList
        list={list}
        messages={messages}
        isOtherTyping={state.isOtherUserIsTyping}
        onShowNewest={showNewest}
        authCode={state.authCode}
        refreshFunction={conversation.getMessages}
      />
    );
  } else if (state.isLoaded) {
    body = <EmptyConversation picture={state.profilePicture} />;
  } else if (state.failed) {
    body = (
      <LoadFailed
        testID="chat_load_failed"
        error={state.failed.error}
        onTryAgain={() => void conversation.tryAgain()}
      />
    );
  }
  return (
    <View testID="chat_screen" style={styles.screen}>
      <ChatHeader
        state={state}
        onFavorite={() => void conversation.toggleFavorite()}
        onOptions={() => showOptions(conversation)}
      />
      <KeyboardArea style={styles.screen}>
        <View style={styles.body}>{body}</View>
        {state.unsent && <UnsentLine text={state.unsent} onClose={conversation.closeUnsent} />}
        <Composer conversation={conversation} onSent={showNewest} />
      </KeyboardArea>
    </View>
  );
}

/**
 * The body takes the height that is left, which keeps the composer at the lower end.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  body: { flex: 1 },
  centre: { flex: 1, justifyContent: 'center' },
});
