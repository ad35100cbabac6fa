import { FlashList, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list';
import { type RefObject, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { GetUserId } from '@/store/session';
import { DayHeading } from './DayHeading';
import type { ChatBubbleMessage } from './messages';
import { NewMessageMark } from './NewMessageMark';
import { keepReadingOrder } from './readingOrder';
import { TypingDots } from './TypingDots';
import { type ThreadRow, threadRows } from './threadRows';
import { VVChatBubble } from './VVChatBubble';

type Props = {
  list: RefObject<FlashListRef<ThreadRow> | null>;
  /** Newest first. */
  messages: ChatBubbleMessage[];
  isOtherTyping: boolean;
  authCode: string;
  refreshFunction: () => void;
  onShowNewest: () => void;
};

/** Opens at the newest message, follows new ones while it stands there, and else keeps its place. */
const place = {
  startRenderingFromBottom: true,
  autoscrollToBottomThreshold: 0.2,
  animateAutoScrollToBottom: false,
};
/** Nearer to the end than this, the list stays there. */
const endReach = 80;
const keyOf = ({ key }: ThreadRow) => key;
/** Rows are drawn again as rows of their own kind only. */
const kindOf = (row: ThreadRow) => (row.kind === 'message' ? row.message.type : row.kind);

/**
 * The list keeps to its end when messages arrive; this does it for whatever else takes room from it, and tells
 * whether the other member has written below what is read.
 */
function useEndKeeping({ list, messages }: Props) {
  const isAtEnd = useRef(true);
  const [hasNews, setHasNews] = useState(false);
  const received = messages.find(({ user }) => user._id !== GetUserId())?._id ?? 0;
  const newest = useRef(received);
  useEffect(() => {
    if (received > newest.current && !isAtEnd.current) setHasNews(true);
    newest.current = received;
  }, [received]);
  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
    const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
    isAtEnd.current = below < endReach;
    if (isAtEnd.current) setHasNews(false);
  }, []);
  const keepEnd = useCallback(() => {
    if (isAtEnd.current) list.current?.getNativeScrollRef()?.scrollToEnd({ animated: false });
  }, [list]);
  return { hasNews, following: { onScroll, onLayout: keepEnd, onContentSizeChange: keepEnd } };
}

export function MessageList(props: Props) {
  const { list, messages, isOtherTyping, authCode, refreshFunction } = props;
  const { hasNews, following } = useEndKeeping(props);
  const [isDrawn, setIsDrawn] = useState(false);
  const rows = useMemo(() => threadRows(messages, isOtherTyping), [messages, isOtherTyping]);
  const renderRow = useCallback(
    ({ item: row }: ListRenderItemInfo<ThreadRow>) => {
      if (row.kind === 'day') return <DayHeading day={row.day} />;
      if (row.kind === 'typing') return <TypingDots />;
      if (row.kind === 'end') return <View style={styles.end} />;
      return (
        <VVChatBubble
          currentMessage={row.message}
          previousMessage={row.previous}
          nextMessage={row.next}
          position={row.message.user._id === GetUserId() ? 'right' : 'left'}
          authCode={authCode}
          refreshFunction={refreshFunction}
        />
      );
    },
    [authCode, refreshFunction],
  );
  return (
    <>
      <FlashList
        ref={list}
        {...following}
        testID="chat_message_list"
        data={rows}
        keyExtractor={keyOf}
        getItemType={kindOf}
        renderItem={renderRow}
        maintainVisibleContentPosition={place}
        onCommitLayoutEffect={() => keepReadingOrder(list.current)}
        onLoad={() => setIsDrawn(true)}
        style={isDrawn ? undefined : styles.drawing}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        contentContainerStyle={styles.content}
      />
      {hasNews && <NewMessageMark onPress={props.onShowNewest} />}
    </>
  );
}

const styles = StyleSheet.create({
  end: { height: 1 },
  content: { paddingTop: VVStyle.responsiveSize(12) },
  // A slow phone would show the newest message alone, and the others a moment later.
  drawing: { opacity: 0 },
});
