import { hasOpenModal } from '@/components/user-interface/modals/openModals';
import { defaultBannerSettings, type InAppNotificationSettings, isKindOn } from './bannerSettings';
import { clientSideDisturbanceDecider, type Disturbance } from './disturbance';
import type { InAppNotification } from './InAppNotification';

/** Milliseconds: how long a banner takes in or out, and how long it stays between. */
export const SLIDE_DURATION = 300;
const stay = 3_000;
/** How often a banner looks whether the sheet above it has gone. */
const glance = 300;

export type ShownBanner = { id: number; banner: InAppNotification; isShown: boolean };

/**
 * Shows banners one after another, each for its three seconds. There is only ever one countdown: what is offered
 * meanwhile waits its turn.
 */
export function createBannerQueue(draw: (shown: ShownBanner | undefined) => void) {
  const waiting: InAppNotification[] = [];
  const accepted: Disturbance[] = [];
  let settings = defaultBannerSettings;
  let shown: ShownBanner | undefined;
  let countdown: ReturnType<typeof setTimeout> | undefined;
  let isHeld = false;
  /** A sheet has lain above the banner: its time begins once that has gone. */
  let wasCovered = false;
  let lastId = 0;

  const wait = (step: () => void, time: number) => {
    countdown = setTimeout(step, time);
  };
  function change(next: ShownBanner | undefined) {
    shown = next;
    draw(next);
  }
  function showNext() {
    const banner = waiting.shift();
    lastId += 1;
    wasCovered = hasOpenModal();
    change(banner && { id: lastId, banner, isShown: true });
    if (banner) wait(decideAfterCountdown, SLIDE_DURATION + stay);
    else countdown = undefined;
  }
  function decideAfterCountdown() {
    if (hasOpenModal()) {
      wasCovered = true;
      wait(decideAfterCountdown, glance);
      return;
    }
    if (isHeld || wasCovered) {
      wasCovered = false;
      wait(decideAfterCountdown, stay);
      return;
    }
    hide();
    wait(showNext, SLIDE_DURATION);
  }
  function hide() {
    isHeld = false;
    if (shown?.isShown) change({ ...shown, isShown: false });
  }

  function decideLocalNotificationShow({ notificationType }: InAppNotification): boolean {
    if (notificationType === 'forced') return true;
    const offered = { notificationType, at: Date.now() };
    if (!isKindOn(settings, notificationType) || !clientSideDisturbanceDecider(accepted, offered))
      return false;
    accepted.push(offered);
    return true;
  }

  return {
    /** Offers a banner; one without a title is none. */
    addNotification(banner: InAppNotification): void {
      if (banner.textTop === '' || !decideLocalNotificationShow(banner)) return;
      waiting.push(banner);
      if (countdown === undefined) showNext();
    },
    applySettings(next: InAppNotificationSettings): void {
      settings = next;
    },
    /** A finger drags the banner, or has let go of it. */
    hold(next: boolean): void {
      isHeld = next;
    },
    /** Takes the banner away; the next one comes when its time would have been over. */
    hide,
    stop(): void {
      clearTimeout(countdown);
    },
  };
}
