import { FlashList, type ListRenderItemInfo } from '@shopify/flash-list';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/lists/LoadFailed';
import { PaginationComp } from '@/components/lists/pageControl/PaginationComp';
import { SwipeHeaderBoostIndicator } from '@/components/swipe/SwipeHeaderBoostIndicator';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { VVGenericHeaderV2 } from '@/components/user-interface/header/VVGenericHeaderV2';
import { VVGenericTabs } from '@/components/user-interface/header/VVGenericTabs';
import { Language } from '@/localization/Language';
import {
  NavigateToMessages,
  NavigationHeaderAndFooterStatusChange,
  SetCurrentRouteIdentifier,
} from '@/navigation/NavigationFunctions';
import { useFocusEffect, useRoute } from '@/navigation/router';
import { TransitionView } from '@/platform/screen/TransitionView';
import type { ConversationListItem } from './ConversationObject';
import { EmptyMessageListComponent } from './inbox/EmptyMessageListComponent';
import { createInbox, emptyInbox } from './inbox/inbox';
import { inboxTabs, placeOf, tabTitles } from './inbox/inboxTabs';
import { MessageListingItemV2 } from './inbox/MessageListingItemV2';
import { PreviousMatchesComponent } from './inbox/PreviousMatchesComponent';

const keyOf = ({ conversation_id }: ConversationListItem) => `key_for_listing${conversation_id}`;

/** The inbox: the member's conversations in four tabs, a page at a time. */
export function MessagesComp() {
  const { tab, page } = placeOf(useRoute().params);
  const [state, setState] = useState(emptyInbox);
  const [inbox] = useState(() => createInbox(setState));
  const { currentTab, phase, conversationList, typingIn, paginationObject } = state;

  useEffect(() => inbox.close, [inbox]);
  // Runs when the screen comes to the front, and for each other tab or page while it is there.
  useFocusEffect(
    useCallback(() => {
      SetCurrentRouteIdentifier('Message', tab);
      NavigationHeaderAndFooterStatusChange('showBoth');
      NavigationHeaderAndFooterStatusChange('hideTop');
      inbox.loadCurrentTab({ tab, page });
    }, [inbox, tab, page]),
  );

  const renderItem = useCallback(
    ({ item, index }: ListRenderItemInfo<ConversationListItem>) => (
      <MessageListingItemV2
        content={item}
        index={index}
        currentTab={currentTab}
        refreshList={inbox.refreshMessageList}
        isTyping={typingIn.has(item.conversation_id)}
      />
    ),
    [inbox, currentTab, typingIn],
  );
  const pages = paginationObject.showPagination ? (
    <PaginationComp
      paginationObject={paginationObject}
      navigationInformation={{ routeName: 'Message', tabName: currentTab }}
    />
  ) : null;

  return (
    <View style={styles.screen}>
      <VVGenericHeaderV2
        title={Language('page_title_messages')}
        preferredOptions={{ backButton: true, boostIndicator: <SwipeHeaderBoostIndicator /> }}
      />
      <PreviousMatchesComponent />
      <VVGenericTabs
        elements={inboxTabs.map((value) => ({
          title: Language(tabTitles[value]),
          isSelected: value === currentTab,
          onPress: () => NavigateToMessages(value),
        }))}
      />
      <View style={styles.content}>
        {conversationList.length > 0 && (
          <FlashList
            testID="messages_list_scroll_area"
            data={conversationList}
            keyExtractor={keyOf}
            renderItem={renderItem}
            ListFooterComponent={pages}
            // A conversation that moves to the top would take the reader along.
            maintainVisibleContentPosition={{ disabled: true }}
          />
        )}
        {phase === 'loaded' && conversationList.length === 0 && (
          <ScrollView testID="messages_list_scroll_area" contentContainerStyle={styles.notice}>
            <EmptyMessageListComponent currentTab={currentTab} />
            {pages}
          </ScrollView>
        )}
        {phase === 'failed' && (
          <ScrollView style={StyleSheet.absoluteFill} contentContainerStyle={styles.notice}>
            <LoadFailed
              testID="messages_load_failed"
              onTryAgain={() => inbox.loadCurrentTab({ tab, page })}
            />
          </ScrollView>
        )}
        {phase === 'loading' && (
          <TransitionView
            testID="messages_loading_area"
            // A quick answer comes before the indicator.
            pose={{ opacity: 1 }}
            from={{ opacity: 0 }}
            delay={200}
            duration={200}
          >
            <LoadingIndicatorComp />
          </TransitionView>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  content: { flex: 1 },
  notice: { flexGrow: 1 },
});
