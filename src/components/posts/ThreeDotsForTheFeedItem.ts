import { api } from '@/api/api';
import { askToRemoveFromMatches } from '@/components/profile/head/removeFromMatches';
import { Language } from '@/localization/Language';
import { blockUser } from '@/member/blockUser';
import { NavigateToDetailedAction } from '@/navigation/NavigationFunctions';
import { showActionSheet, showAlert } from '@/platform/screen/dialogs';
import { GetUserId } from '@/store/session';
import { dispatchWithPromise } from '@/store/store';
import type { FeedObject } from './FeedObject';

type Option = { title: string; run: () => void };

async function deletePost({ news_feed_id }: FeedObject, refreshNewsFeed: () => void) {
  const viewer = GetUserId();
  try {
    await api.newsFeeds.delete.MeNewsFeedNewsFeedId(news_feed_id);
  } catch {
    // The member has been told.
    return;
  }
  if (GetUserId() !== viewer) return;
  showAlert({
    title: Language('ui_deleted'),
    message: Language('popup_delete_own_share_success'),
    buttons: [{ text: Language('ui_ok'), style: 'cancel' }],
  });
  await dispatchWithPromise({ type: 'ClearNewsFeedStore' });
  refreshNewsFeed();
}

const askToDelete = (post: FeedObject, refreshNewsFeed: () => void) =>
  showAlert({
    title: Language('page_title_sms_notifications_text_9'),
    message: Language('are_you_sure_to_delete_share'),
    buttons: [
      { text: Language('acc_quit'), style: 'cancel' },
      {
        text: Language('my_profile_dialog_button_2'),
        onPress: () => void deletePost(post, refreshNewsFeed),
      },
    ],
  });

function report(post: FeedObject, isContent: boolean) {
  const { user_id: userId, userName, profile_picture_url, news_feed_id: feedItemId } = post;
  const about = { userId, userName, userPhoto: profile_picture_url, feedItemId, isContent };
  NavigateToDetailedAction(about, 'ReportNewsFeed');
}

function optionsOf(post: FeedObject, refreshNewsFeed: () => void): Option[] {
  const { user_id, get_profile_pointer, userName } = post;
  if (user_id === GetUserId()) {
    const run = () => askToDelete(post, refreshNewsFeed);
    return [{ title: Language('my_profile_delete_shared'), run }];
  }
  return [
    {
      title: Language('my_profile_block_person'),
      run: () => blockUser(user_id, get_profile_pointer, userName),
    },
    { title: Language('chat_report'), run: () => report(post, false) },
    { title: Language('my_profile_report_share'), run: () => report(post, true) },
    {
      title: Language('ui_edit_dropdown_unmatch_selected'),
      run: () => askToRemoveFromMatches(user_id),
    },
  ];
}

/** What can be done about a post besides answering it. */
export function ThreeDotsForTheFeedItem(
  feedItem: FeedObject,
  refreshNewsFeed: () => void = () => {},
): void {
  const options = optionsOf(feedItem, refreshNewsFeed);
  showActionSheet({
    options: options.map(({ title }) => title),
    cancelText: Language('acc_quit'),
    onSelect: (index) => options[index]?.run(),
  });
}
