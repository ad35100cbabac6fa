import { useEffect } from 'react';
import { PushNotificationSoftRequest } from '@/member/pushPermission';
import { useFocusEffect, useRoute } from '@/navigation/router';
import { isIOS } from '@/platform/platform';
import { sessionReplay } from '@/platform/services/sessionReplay';
import { store } from '@/store/store';
import { ConversationScreen } from './conversation/ConversationScreen';

/** Someone who has just declined messages on the phone is asked again where they matter, not too soon. */
function askForPushMessages() {
  const { pushPermissionStatus, pushPermissionAskNextTime } = store.getState().persisted;
  if (isIOS() && pushPermissionStatus === 'softDeny' && Date.now() > pushPermissionAskNextTime) {
    PushNotificationSoftRequest('chat');
  }
}

/** The chat with the member whom the route names. */
export function ChatComp() {
  const { userId, getMessagePointer } = useRoute<'Chat'>().params ?? {};
  useEffect(askForPushMessages, []);
  useFocusEffect(sessionReplay.pause);
  const otherUserId = Number.parseInt(String(userId), 10) || 0;
  return (
    <ConversationScreen
      key={otherUserId}
      otherUserId={otherUserId}
      getMessagePointer={String(getMessagePointer || '')}
    />
  );
}
