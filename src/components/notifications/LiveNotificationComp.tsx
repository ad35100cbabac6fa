import { useEffect } from 'react';
import { openLiveChannel } from '@/platform/services/liveChannel';
import { GetUserPusherChannel } from '@/store/session';
import { useStore } from '@/store/store';
import { catchUp, handleLiveEvent, type InAppNotification } from './liveEvents';

/** Takes the banners once there is a place that draws them. */
const addNotification = (_notification: InAppNotification) => {};

/** Follows the member's live channel for as long as the logged-in area stands. */
export function LiveNotificationComp() {
  // Empty until a session carries it.
  const channelName = useStore(GetUserPusherChannel);
  useEffect(() => {
    if (!channelName) return;
    const channel = openLiveChannel(
      channelName,
      (event, data) => handleLiveEvent(event, data, addNotification),
      catchUp,
    );
    return channel.close;
  }, [channelName]);
  return null;
}
