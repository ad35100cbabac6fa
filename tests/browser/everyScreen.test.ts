/*
 * Opens one screen after another in German in a 320 x 568 window and gathers what is wrong with
 * each. The list of screens pairs a route with a test id that shows up once the screen is filled.
 * The road waits for that id, then repeats a check inside the page until it finds no fault. All
 * screens share one page and one member, whose language is set before the window opens.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { LanguageTableGerman } from '../../src/localization/german';
import { isInside } from './doors';
import { eventually, openRoute, road } from './harness';

/** What no screen may have, wherever its texts and buttons stand: empty when all is well. */
function faultsOf(page: Page, ownTexts: string[]) {
  // The function runs in the browser and can use nothing from this module, so its helpers are
  // defined inside it and the texts come in as a plain array.
  return page.evaluate((texts) => {
    const own = new Set(texts);
    const faults: string[] = [];
    const controls = '[role=button],[role=tab],[role=checkbox],[role=radio],[role=switch],input';
    const isInFront = (element: Element) =>
      element.checkVisibility({ opacityProperty: true }) && !element.closest('[inert]');
    const nameOf = (element: Element) =>
      (element.getAttribute('aria-label') ?? element.textContent ?? '').trim();

    for (const element of document.querySelectorAll<HTMLElement>('[dir=auto], [role=heading]')) {
      const text = element.textContent?.trim() ?? '';
      // Whole texts of the given table are judged; one that a member wrote, or that has a number
      // put into it, doesn't match and may be cut.
      if (!own.has(text) || !isInFront(element)) continue;
      // Half a unit is rounding.
      if (element.scrollWidth > element.clientWidth + 1) faults.push(`cut: ${text}`);
    }

    for (const control of document.querySelectorAll<HTMLElement>(controls)) {
      if (!isInFront(control)) continue;
      const name = nameOf(control);
      if (!name) faults.push(`without a name: ${control.dataset.testid ?? control.outerHTML}`);
      const { left, top, width, height } = control.getBoundingClientRect();
      if (control.matches('input')) continue;
      const [x, y] = [left + width / 2, top + height / 2];
      // A touch at this distance from the middle counts if it lands on the control or something
      // inside it. A point beyond the window, or one covered by another element, doesn't.
      const takes = (dx: number, dy: number) => {
        const [toX, toY] = [x + dx, y + dy];
        const isOutside = toX < 0 || toY < 0 || toX >= innerWidth || toY >= innerHeight;
        return !isOutside && control.contains(document.elementFromPoint(toX, toY));
      };
      // One that is scrolled half out of view can't be judged.
      if (!takes(0, 2 - height / 2) || !takes(0, height / 2 - 2)) continue;
      // Steps run from 4 to 44, and the index of the first miss times 4 is the last distance that
      // was hit. A button from 80 to 120 has its middle at 100: it is hit 20 to the left but just
      // 16 to the right, as 120 is already outside. That makes 36, which is enough.
      const steps = Array.from({ length: 11 }, (_, step) => (step + 1) * 4);
      /** How far a touch may be from the middle to both sides, to four units. */
      const span = (dx: number, dy: number) =>
        [-1, 1]
          .map((side) => steps.findIndex((step) => !takes(side * dx * step, side * dy * step)))
          .reduce((sum, missed) => sum + 4 * (missed < 0 ? steps.length : missed), 0);
      if (Math.min(span(1, 0), span(0, 1)) < 36) faults.push(`too small for a finger: ${name}`);
    }

    if (![...document.querySelectorAll('h1,[role=heading]')].some(isInFront))
      faults.push('no heading');
    if (document.documentElement.scrollWidth > innerWidth) faults.push('wider than the window');
    return [...new Set(faults)];
  }, ownTexts);
}

const account = (screen: string) => ({ screen: 'Account', params: { screen } });
const complaint = { action: 'ReportUser', content: { userId: 1002 } };
/** Each with something that is there once it is filled. */
const screens: [route: { screen: string; params?: object }, filledWith: string | RegExp][] = [
  [{ screen: 'Home' }, /^feed_item_\d+_like_button$/],
  [{ screen: 'Message' }, 'messages_list_item_0'],
  [{ screen: 'Chat', params: { userId: 1002 } }, 'chat_screen_header_user_button'],
  [{ screen: 'SwipeMatches' }, 'swipe_match_harmony'],
  [{ screen: 'Match' }, 'listing_item_button'],
  [{ screen: 'Notifications' }, 'notification_item'],
  [{ screen: 'Preferences' }, 'preferences_distance'],
  [{ screen: 'Search' }, 'listing_item_button'],
  [{ screen: 'AccountMenu' }, 'account_menu_row_visits'],
  [{ screen: 'ProfileEdit' }, 'profile_edit_row_income'],
  [account('AccountMain'), 'generic_tabs_item_logout'],
  [account('AccountChangePassword'), 'account_new_password_input'],
  [{ screen: 'DetailedAction', params: complaint }, 'user_report_select_reason'],
];

road(
  'on the smallest phone German words fit, and all that can be pressed has a name and room for a finger',
  async ({ backend, open }) => {
    await backend.changeMember(1001, { language: 'german' });
    const page = await open({ member: 1001, width: 320, height: 568 });
    await isInside(page);
    // If the page stood in another language, few of its texts would match the German ones, and cut
    // texts would go unnoticed.
    assert.equal(await page.evaluate(() => document.documentElement.lang), 'de');
    const german = Object.values(LanguageTableGerman).filter((text) => text.length > 2);
    for (const [route, filledWith] of screens) {
      await openRoute(page, 'App', route);
      await page.getByTestId(filledWith).filter({ visible: true }).first().waitFor();
      // It may still be gliding in.
      const faults = await eventually(
        () => faultsOf(page, german),
        ({ length }) => length === 0,
      ).catch(({ message }: Error) => message);
      // A wait that gives up becomes its message, and a string can't equal an empty list, so the
      // failure shows both message and route.
      assert.deepEqual(faults, [], JSON.stringify(route));
    }
  },
);
