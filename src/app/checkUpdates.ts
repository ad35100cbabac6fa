/*
 * Decides at the start whether this version may go on. CheckUpdates waits a limited time for the
 * server's releases, then either opens the page of a required update, offers an optional one, or
 * lets the start continue. An answer that misses the limit is kept in lateAnswer, which stopLate
 * reads, so stopLate has to be called after CheckUpdates has resolved.
 */
import { api } from '@/api/api';
import { Language } from '@/localization/Language';
import { noteStep } from '@/member/noteStep';
import { openStore } from '@/member/openStore';
import { GetLastKnownUserId } from '@/member/postLogin';
import { afterUpdatePage } from '@/member/updatePage';
import {
  NavigateToAppInit,
  NavigateToUpdateRequired,
  NavigateWithReset,
} from '@/navigation/NavigationFunctions';
import { showAlert } from '@/platform/screen/dialogs';
import { storage } from '@/platform/storage/storage';

const lastAlertKey = 'lastDateIShowUpdateAlert';
/**
 * In milliseconds, 48 hours: the least time between two offers of an optional update.
 */
const alertPause = 172_800_000;
const longestWait = 5000;

type Releases = Awaited<ReturnType<typeof api.app.get.AppReleases>>;

const openUpdatePage = (
  { data, items }: Releases,
  isRequired: boolean,
  open = NavigateToUpdateRequired,
) =>
  open({
    latestRelease: items[0],
    allReleases: items,
    isRequired,
    storeLink: data.store_link_or_package_name,
  });

async function wasAskedLately(now: number): Promise<boolean> {
  // Nothing stored, or a failed read, becomes NaN, which fails the test for greater than 0 and so
  // counts as not asked. Asked 24 hours ago gives 86,400,000, below the pause, so no offer; 72
  // hours gives 259,200,000 and the offer is made.
  const lastTime = Number((await storage.get(lastAlertKey).catch(() => null)) ?? Number.NaN);
  return lastTime > 0 && now - lastTime < alertPause;
}

type Choice = 'later' | 'changes' | 'now';

const askAboutUpdate = () =>
  new Promise<Choice>((resolve) => {
    const choose = (choice: Choice) => () => resolve(choice);
    showAlert({
      title: Language('app_update_there_is_new_update'),
      message: Language('app_update_there_is_new_update_desc'),
      buttons: [
        { text: Language('app_update_not_now'), style: 'cancel', onPress: choose('later') },
        { text: Language('app_update_see_changes'), onPress: choose('changes') },
        { text: Language('app_update_update_now'), onPress: choose('now') },
      ],
    });
  });

/** Resolves when the member leaves the page, back on the splash. */
const showChanges = (releases: Releases) =>
  new Promise<void>((resolve) => {
    // Registered before the page opens, so that leaving it can't go unnoticed. The start-up waits
    // on this promise.
    afterUpdatePage(() => {
      NavigateToAppInit();
      resolve();
    });
    openUpdatePage(releases, false);
  });

async function offerUpdate(releases: Releases, now: number): Promise<void> {
  const choice = await askAboutUpdate();
  // Any of the three choices starts the pause. If the write fails, the member is merely asked
  // again at the next start.
  void storage.set(lastAlertKey, String(now)).catch(() => {});
  if (choice === 'changes') {
    noteStep('Güncelleme Opsiyonel', 'AuthloadingScreen 3');
    await showChanges(releases);
  } else if (choice === 'now') {
    noteStep('Güncelleme Opsiyonel - Store Açıldı', 'AuthloadingScreen 4');
    openStore(releases.data.store_link_or_package_name).catch(() => {});
  }
}

/**
 * When open is left out, the undefined passed on lets openUpdatePage use its default,
 * NavigateToUpdateRequired.
 */
function stopsHere(releases: Releases, open?: typeof NavigateToUpdateRequired): boolean {
  if (!releases.data.is_update_needed) return false;
  noteStep('Güncelleme Gerekiyor', 'AuthloadingScreen 2');
  openUpdatePage(releases, true, open);
  return true;
}

/**
 * Stays undefined when the answer came in time, and stopLate then does nothing.
 */
let lateAnswer: Promise<Releases> | undefined;

/**
 * A version that may no longer be used is stopped by a late answer too: once the first screen stands, which
 * would take the update page's place, and with nothing behind the page that a link could open.
 */
export const stopLate = () =>
  lateAnswer?.then(
    (releases) => stopsHere(releases, (params) => NavigateWithReset('UpdateRequired', params)),
    () => {},
  );

/**
 * Asks the server for app releases. Resolves with whether the start-up goes on: never behind a required
 * update's page.
 */
export async function CheckUpdates(): Promise<boolean> {
  const request = api.app.get.AppReleases(GetLastKnownUserId());
  const tooLate = new Promise<undefined>((resolve) => {
    setTimeout(resolve, longestWait);
  });
  // A failed request and the timeout both end as undefined here, so neither holds up the start. A
  // failure ends the wait at once, without using up the 5 seconds.
  const releases = await Promise.race([request, tooLate]).catch(() => undefined);
  if (!releases) {
    // The request itself is kept, not the race, as it may still resolve. If it has failed,
    // stopLate swallows the rejection.
    lateAnswer = request;
    return true;
  }
  if (stopsHere(releases)) return false;
  const now = Date.now();
  if (releases.data.is_there_an_update && !(await wasAskedLately(now)))
    await offerUpdate(releases, now);
  return true;
}
