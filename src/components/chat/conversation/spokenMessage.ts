import type { ViewProps } from 'react-native';
import type { ChatBubbleMessage } from './messages';

/** Says whose message it is, which others see by its side. A photo can be opened, so it speaks for itself. */
export const spokenMessage = ({ image, text, user }: ChatBubbleMessage): ViewProps =>
  image ? {} : { accessible: true, accessibilityLabel: `${user.name}: ${text}` };
