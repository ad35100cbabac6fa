/*
 * Builds the options menu of a post and carries out what is chosen. The viewer's own post can only
 * be deleted, after a question; another member's post offers blocking, two kinds of report and
 * removal from the matches. Only deletion uses the refresh callback, once the server has agreed
 * and the stored feed is cleared.
 */
import { api } from '@/api/api';
import { askToRemoveFromMatches } from '@/components/profile/head/removeFromMatches';
import { type Option, showOptions } from '@/components/user-interface/dialogs/showOptions';
import { Language } from '@/localization/Language';
import { showQuestion } from '@/localization/showQuestion';
import { blockUser } from '@/member/blockUser';
import { NavigateToDetailedAction } from '@/navigation/NavigationFunctions';
import { showAlert } from '@/platform/screen/dialogs';
import { GetUserId } from '@/store/session';
import { dispatchWithPromise } from '@/store/store';
import type { FeedObject } from './FeedObject';

async function deletePost({ news_feed_id }: FeedObject, refreshNewsFeed: () => void) {
  // Remembered before the request, because another member may be logged in by the time it is
  // answered.
  const viewer = GetUserId();
  try {
    await api.newsFeeds.delete.MeNewsFeedNewsFeedId(news_feed_id);
  } catch {
    // The member has been told.
    return;
  }
  // The next member gets neither the message nor a cleared feed for a deletion they didn't ask
  // for.
  if (GetUserId() !== viewer) return;
  showAlert({
    title: Language('ui_deleted'),
    message: Language('popup_delete_own_share_success'),
    buttons: [{ text: Language('ui_ok'), style: 'cancel' }],
  });
  // Awaited, so that the refresh starts only after the clearing has gone through and the deleted
  // post isn't left in the stored feed.
  await dispatchWithPromise({ type: 'ClearNewsFeedStore' });
  refreshNewsFeed();
}

const askToDelete = (post: FeedObject, refreshNewsFeed: () => void) =>
  showQuestion(
    Language('page_title_sms_notifications_text_9'),
    Language('are_you_sure_to_delete_share'),
    () => void deletePost(post, refreshNewsFeed),
  );

/**
 * Both report options end here; `isContent` is false when the member is reported and true when the
 * post is.
 */
function report(post: FeedObject, isContent: boolean) {
  const { user_id: userId, userName, profile_picture_url, news_feed_id: feedItemId } = post;
  const about = { userId, userName, userPhoto: profile_picture_url, feedItemId, isContent };
  NavigateToDetailedAction(about, 'ReportNewsFeed');
}

function optionsOf(post: FeedObject, refreshNewsFeed: () => void): Option[] {
  const { user_id, get_profile_pointer, userName } = post;
  // Compared when the menu opens, so the choice follows whoever is logged in at that moment.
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
  showOptions(optionsOf(feedItem, refreshNewsFeed));
}
