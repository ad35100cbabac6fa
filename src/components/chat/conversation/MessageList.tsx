import { FlashList, type FlashListRef, type ListRenderItemInfo } from '@shopify/flash-list';
import { type RefObject, useCallback, useMemo, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { GetUserId } from '@/store/session';
import { DayHeading } from './DayHeading';
import type { ChatBubbleMessage } from './messages';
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

/** The list keeps to its end when messages arrive; this does it for whatever else takes room from it. */
function useEndKeeping(list: Props['list']) {
  const isAtEnd = useRef(true);
  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
    const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
    isAtEnd.current = below < endReach;
  }, []);
  const keepEnd = useCallback(() => {
    if (isAtEnd.current) list.current?.getNativeScrollRef()?.scrollToEnd({ animated: false });
  }, [list]);
  return { onScroll, onLayout: keepEnd, onContentSizeChange: keepEnd };
}

export function MessageList({ list, messages, isOtherTyping, authCode, refreshFunction }: Props) {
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
    <FlashList
      ref={list}
      {...useEndKeeping(list)}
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
  );
}

const styles = StyleSheet.create({
  end: { height: 1 },
  content: { paddingTop: VVStyle.responsiveSize(12) },
  // A slow phone would show the newest message alone, and the others a moment later.
  drawing: { opacity: 0 },
});
