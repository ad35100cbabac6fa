import { Language } from '@/localization/Language';
import type { FeedObject } from './FeedObject';

const oneLine = (text: string) => text.replaceAll(/\s*\n\s*/g, ' ');

/** The words of a post: what is emphasised, and the rest. A photo post has none. */
export function postText(post: FeedObject): { lead: string; text: string } {
  const { news_type, status_text, updated_field_name, multiple_fields, new_value } = post;
  if (news_type === 9) return { lead: '', text: '' };
  if (news_type !== 10) return { lead: '', text: oneLine(status_text) };
  const field = oneLine(updated_field_name);
  const changed = Language(
    multiple_fields ? 'my_profile_news_feed_2_1' : 'my_profile_news_feed_2_2',
  );
  return { lead: field ? `${field} ${changed}` : changed, text: ` ${oneLine(new_value)}` };
}
