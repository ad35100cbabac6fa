import { useSyncExternalStore } from 'react';
import { api } from '@/api/api';
import type { Flag, NotificationSetting, NotificationSettings } from '@/api/records';
import { toldByCaller } from '@/api/services/serviceCall';
import { createListeners } from '@/platform/listeners';
import { GetUserId } from '@/store/session';
import { OfflineAPI_Fetch_MeAccount } from '../record/accountRecord';
import { createAnswerOrder } from '../record/answerOrder';

type SettingChange = { kind: string; channel: keyof NotificationSetting; isOn: boolean };

type Held = {
  /** Whose settings these are: nobody else sees them. */
  memberId: number;
  /** What the server holds, as far as it has answered. */
  settings: NotificationSettings | null;
  /** Not yet taken by the server, the oldest first. They go on when the member leaves the page. */
  waiting: readonly SettingChange[];
};

const nothing: Held = { memberId: 0, settings: null, waiting: [] };
let held = nothing;
const listeners = createListeners();
const answers = createAnswerOrder();

const own = (): Held =>
  held.memberId === GetUserId() ? held : { ...nothing, memberId: GetUserId() };

function keep(changes: Partial<Held>) {
  held = { ...own(), ...changes };
  listeners.tell();
}

export function useNotificationSettings(): Held {
  useSyncExternalStore(listeners.add, () => held);
  return own();
}

export async function loadNotificationSettings(): Promise<void> {
  const memberId = GetUserId();
  const counts = answers.ask();
  const { data } = await api.notifications.get.MeSettingsNotifications();
  if (GetUserId() === memberId && counts()) keep({ settings: data });
}

export const isOn = (
  setting: NotificationSetting | undefined,
  channel: keyof NotificationSetting,
) => setting?.[channel] === 1;

/** The whole setting of a kind with one channel changed; the server takes it in one piece. */
function changedSetting(
  setting: NotificationSetting | undefined,
  change: SettingChange,
): NotificationSetting {
  const flag = (channel: keyof NotificationSetting): Flag =>
    (channel === change.channel ? change.isOn : isOn(setting, channel)) ? 1 : 0;
  return {
    allow_app_open: flag('allow_app_open'),
    allow_app_closed: flag('allow_app_closed'),
    allow_email: flag('allow_email'),
  };
}

/** Sends the changes one after the other, each on top of what the server took before. */
async function sendInTurn(memberId: number) {
  for (;;) {
    const { settings, waiting } = own();
    const [next] = waiting;
    if (!settings || !next) break;
    const setting = changedSetting(settings[next.kind], next);
    const isTaken = await api.notifications.put
      .MeSettingsNotifications(`${next.kind}_json`, JSON.stringify(setting))
      // The member has been told.
      .catch(() => false);
    if (GetUserId() !== memberId) {
      if (held.memberId === memberId) held = nothing;
      return;
    }
    const now = own();
    if (isTaken) {
      answers.change();
      keep({ settings: { ...now.settings, [next.kind]: setting } });
    }
    keep({ waiting: own().waiting.slice(1) });
  }
  // Also after a failure: without an answer the server may have taken it all the same.
  toldByCaller(loadNotificationSettings).catch(() => {});
  toldByCaller(OfflineAPI_Fetch_MeAccount).catch(() => {});
}

/** A change waits for its turn; the same wish again, because nothing has moved yet, adds nothing. */
export function changeNotificationSetting(change: SettingChange): void {
  const { memberId, settings, waiting } = own();
  const isWaiting = waiting.some(
    ({ kind, channel }) => kind === change.kind && channel === change.channel,
  );
  if (!settings || isWaiting) return;
  keep({ waiting: [...waiting, change] });
  if (waiting.length === 0) void sendInTurn(memberId);
}
