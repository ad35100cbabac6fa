import type { ViewProps } from 'react-native';
import type { ChatBubbleMessage } from './messages';

/**
 * Says whose message it is, which others see by its side. Photos and quotes speak for themselves: some of them
 * can be opened.
 */
export const spokenMessage = ({ image, quote, text, user }: ChatBubbleMessage): ViewProps =>
  image || quote?.CanBeShown
    ? {}
    : { accessible: true, accessibilityLabel: `${user.name}: ${text}` };
