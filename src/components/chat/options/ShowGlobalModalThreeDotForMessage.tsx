/*
 * Puts the options of one conversation into a modal whose close function reaches the content as
 * onClose.
 */
import { showModal } from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import type { ConversationObject } from '../ConversationObject';
import { GlobalModalThreeDotForMessage } from './GlobalModalThreeDotForMessage';

/** Opens what can be done with a conversation; `refreshFunction` runs after each change. */
export function ShowGlobalModalThreeDotForMessage(
  conversationObject: ConversationObject,
  refreshFunction: () => void = () => {},
): void {
  // An empty Name is filtered out, so the label is then the options text alone, without a trailing
  // comma.
  const label = [Language('three_dot_conversation_options'), conversationObject.Name];
  showModal(label.filter(Boolean).join(', '), (close) => (
    <GlobalModalThreeDotForMessage
      conversationObject={conversationObject}
      onClose={close}
      refreshFunction={refreshFunction}
    />
  ));
}
