/*
 * Shows the inbox from two sources, the routed list of conversations and the record of matches.
 * The list's rows pass through `useLiveInbox`, which returns the items to draw and the
 * conversations in which somebody is typing. `refreshMessageList` reloads both sources and is the
 * one refresh handed to the live updates, the delivery of sent messages, the rows and the list
 * itself. The open tab is read from the list's place and is not kept in state here.
 */
import type { ListRenderItemInfo } from '@shopify/flash-list';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/api/api';
import { ListScreen } from '@/components/lists/ListScreen';
import { useRecord } from '@/components/lists/useRecord';
import { useReturn } from '@/components/lists/useReturn';
import { useRoutedList } from '@/components/lists/useRoutedList';
import { SwipeHeaderBoostIndicator } from '@/components/swipe/SwipeHeaderBoostIndicator';
import { Colors } from '@/components/user-interface/Colors';
import { VVGenericHeaderV2 } from '@/components/user-interface/header/VVGenericHeaderV2';
import { VVGenericTabs } from '@/components/user-interface/header/VVGenericTabs';
import { Language } from '@/localization/Language';
import { NavigateToMessages } from '@/navigation/NavigationFunctions';
import { useFocusEffect } from '@/navigation/router';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { sessionReplay } from '@/platform/services/sessionReplay';
import type { ConversationListItem } from './ConversationObject';
import { onDelivered } from './conversation/sending';
import { EmptyMessageListComponent } from './inbox/EmptyMessageListComponent';
import { inboxTabs, placeOf, requestConversations, tabTitles } from './inbox/inboxTabs';
import { MessageListingItemV2 } from './inbox/MessageListingItemV2';
import { PreviousMatchesComponent } from './inbox/PreviousMatchesComponent';
import { useLiveInbox } from './inbox/useLiveInbox';

/**
 * Built from the conversation's id and not its position, so a row keeps its identity when new
 * messages reorder the list.
 */
const keyOf = ({ conversation_id }: ConversationListItem) => `key_for_listing${conversation_id}`;

/** The inbox: the member's conversations in four tabs, a page at a time. */
export function MessagesComp() {
  const list = useRoutedList(placeOf, requestConversations);
  const matches = useRecord('matches', () => api.swipe.get.SwipeMatches());
  const { tab } = list.place;

  // Taken out of their objects so that the callback below depends on the two functions alone, not
  // on objects that may be new at each render.
  const { reload: reloadList } = list;
  const { reload: reloadMatches } = matches;
  /** The matches follow, too: somebody may have been unmatched or blocked, or be new among them. */
  const refreshMessageList = useCallback(async () => {
    // Both reloads start at once, and the promise settles when both are done or as soon as one
    // fails.
    await Promise.all([reloadList(), reloadMatches()]);
  }, [reloadList, reloadMatches]);
  // While the list is still loading, only the matches are asked for again, which spares a second
  // request for the same page.
  useReturn(() => (list.phase === 'loading' ? reloadMatches() : refreshMessageList()));

  // Drawing must use these items, not `list.items`, or the live changes would not show.
  const { items, typingIn } = useLiveInbox(tab, list.items, refreshMessageList);

  useScreenInFront('Message', tab, 'hideTop');
  useFocusEffect(sessionReplay.pause);

  // What was sent right before the chat was left arrives now.
  useFocusEffect(
    useCallback(() => onDelivered(() => void refreshMessageList()), [refreshMessageList]),
  );

  // Remade only when the tab, the refresh or the typing set changes. `typingIn` has to be among
  // the dependencies, or rows would go on showing who was typing before.
  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<ConversationListItem>) => (
      <MessageListingItemV2
        content={item}
        index={index}
        currentTab={tab}
        refreshList={refreshMessageList}
        isTyping={typingIn.has(item.conversation_id)}
      />
    ),
    [tab, refreshMessageList, typingIn],
  );

  // The matches appear above the tabs only once their answer holds items. `ListScreen` gets the
  // list with two parts replaced: the live items, and the reload that also fetches the matches.
  return (
    <View style={styles.screen}>
      <VVGenericHeaderV2
        title={Language('page_title_messages')}
        preferredOptions={{ backButton: true, boostIndicator: <SwipeHeaderBoostIndicator /> }}
      />
      {matches.answer?.items && <PreviousMatchesComponent {...matches.answer} />}
      <VVGenericTabs
        elements={inboxTabs.map((value) => ({
          title: Language(tabTitles[value]),
          isSelected: value === tab,
          // Changes the tab by navigating; the selected one then follows from `list.place`.
          onPress: () => NavigateToMessages(value),
        }))}
      />
      <ListScreen
        list={{ ...list, items, reload: refreshMessageList }}
        routeName="Message"
        testID="messages"
        keyOf={keyOf}
        renderItem={renderItem}
        empty={<EmptyMessageListComponent currentTab={tab} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
});
