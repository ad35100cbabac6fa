/*
 * Brings two sources of banners together in one queue: push messages, handed over through the
 * store, and events of the live channel. The queue decides what is shown and reports it through
 * setShown; the banner in turn tells the queue when it is held or put away.
 */
import { useEffect, useState } from 'react';
import { openLiveChannel } from '@/platform/services/liveChannel';
import { GetUserPusherChannel } from '@/store/session';
import { store, useStore } from '@/store/store';
import { Banner } from './banners/Banner';
import { bannerFromPush } from './banners/bannerFromPush';
import { createBannerQueue, type ShownBanner } from './banners/bannerQueue';
import { readBannerSettings } from './banners/bannerSettings';
import { catchUp, handleLiveEvent } from './liveEvents';

/** Follows the member's live channel for as long as the logged-in area stands, and shows its banners. */
export function LiveNotificationComp() {
  // Empty until a session carries it.
  const channelName = useStore(GetUserPusherChannel);
  const [shown, setShown] = useState<ShownBanner>();
  // Created once, so both effects and the banner work on the same queue.
  const [banners] = useState(() => createBannerQueue(setShown));

  useEffect(() => {
    const getLocalNotificationSettings = () =>
      void readBannerSettings().then((settings) => banners.applySettings(settings));
    // Applied at once, then published so that the settings can be read again later.
    getLocalNotificationSettings();
    store.dispatch({
      type: 'SaveGetLocalNotificationSettingsFunction',
      object: getLocalNotificationSettings,
    });
    store.dispatch({
      type: 'AddNewNotificationFromPushNotification',
      object: (data, mode) => {
        const banner = bannerFromPush(data);
        // In the "initial" mode the target opens directly, with no banner in between.
        if (mode === 'initial') banner?.clickPath();
        else if (banner) banners.addNotification(banner);
      },
    });
    return banners.stop;
  }, [banners]);

  useEffect(() => {
    // When the name changes, the cleanup closes the old channel before the next one opens.
    if (!channelName) return;
    const channel = openLiveChannel(
      channelName,
      (event, data) => handleLiveEvent(event, data, banners.addNotification),
      catchUp,
    );
    return channel.close;
  }, [channelName, banners]);

  // A new id mounts a fresh banner, so no offset or drag is carried over from the last one.
  return (
    shown && <Banner key={shown.id} shown={shown} onHold={banners.hold} onHide={banners.hide} />
  );
}
