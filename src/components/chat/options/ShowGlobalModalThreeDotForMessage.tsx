import {
  hideGlobalModal,
  showGlobalModal,
} from '@/components/user-interface/modals/showGlobalModal';
import { Language } from '@/localization/Language';
import { GetRandomUUID } from '@/platform/random';
import type { ConversationObject } from '../ConversationObject';
import { GlobalModalThreeDotForMessage } from './GlobalModalThreeDotForMessage';

/** Opens what can be done with a conversation; `refreshFunction` runs after each change. */
export function ShowGlobalModalThreeDotForMessage(
  conversationObject: ConversationObject,
  refreshFunction: () => void = () => {},
): void {
  const modalKey = GetRandomUUID();
  const body = () => (
    <GlobalModalThreeDotForMessage
      conversationObject={conversationObject}
      onClose={() => hideGlobalModal(modalKey)}
      refreshFunction={refreshFunction}
    />
  );
  const label = [Language('three_dot_conversation_options'), conversationObject.Name];
  showGlobalModal({
    modalKey,
    fullScreen: true,
    label: label.filter(Boolean).join(', '),
    Component: body,
  });
}
