import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createBackend } from '../../backend/server';
import { password, type Steering, steer } from '../browser/windows';
import { Phone, type StartOptions } from './phone';
import type { PlatformName } from './surface';

export type Walk = {
  backend: Steering;
  platform: PlatformName;
  /** Starts the app on a phone of its own; `kept` of an earlier one makes it the same phone. */
  start: (options?: Partial<StartOptions>) => Phone;
};

const names = { ios: 'iPhone', android: 'Android' };

/** One walk through the app on a phone, on both platforms unless told otherwise. */
export function walk(
  name: string,
  run: (walk: Walk) => Promise<void>,
  platforms: PlatformName[] = ['ios', 'android'],
): void {
  for (const platform of platforms)
    test(`${name} (${names[platform]})`, async () => {
      const { url, close } = await createBackend();
      const phones: Phone[] = [];
      const start = (options: Partial<StartOptions> = {}) => {
        const phone = new Phone({ platform, backend: url, ...options });
        phones.push(phone);
        return phone;
      };
      try {
        await run({ backend: steer(url), platform, start });
        for (const { failures } of phones) assert.deepEqual(failures, []);
      } finally {
        for (const phone of phones) phone.end();
        await close();
      }
    });
}

/** Fills the login screen, which stands a press behind the landing page. */
export async function fillLogin({ screen }: Phone, member: number) {
  await screen.press('landing_navigate_to_login');
  await screen.type('login_mail_address_input', `m${member}@example.test`);
  await screen.type('login_password_input', password);
}
export const isInside = ({ screen }: Phone) =>
  screen.until('the tab bar', () => screen.has('home_button'));
export async function logIn(phone: Phone, member: number) {
  await fillLogin(phone, member);
  await phone.screen.press('login_login_button');
  await isInside(phone);
}

export const routeOf = ({ global }: Phone) => global.velvanoTest.currentRoute?.();
export const isAt = (phone: Phone, route: string) =>
  phone.screen.until(`the screen ${route}`, () => routeOf(phone) === route);

/** Opens a screen of the logged-in area by the app's own function. */
export async function open(phone: Phone, screen: string, params: object = {}) {
  const { velvanoTest } = phone.global;
  await phone.screen.until(`a way to ${screen}`, () =>
    velvanoTest.openRoute?.('App', phone.inside({ screen, params })),
  );
}
