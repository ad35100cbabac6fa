import type { Page } from 'playwright-core';
import { openRoute, password } from './windows';

/** How members get in and out: roads go through these, so that the pages at the doors may change. */

/** Fills the login screen, from the landing page on if that is in front. */
export async function fillLogin(page: Page, contact: string, secret = password) {
  const contactField = page.getByTestId('login_mail_address_input').filter({ visible: true });
  const toLogin = page.getByTestId('landing_navigate_to_login').filter({ visible: true });
  await contactField.or(toLogin).waitFor();
  if (await toLogin.isVisible()) await toLogin.click();
  await contactField.fill(contact);
  await page.getByTestId('login_password_input').fill(secret);
}

export const pressLogIn = (page: Page) => page.getByTestId('login_login_button').click();

export async function logIn(page: Page, member: number, secret = password) {
  await fillLogin(page, `m${member}@example.test`, secret);
  await pressLogIn(page);
}

/** Asks to log out, as a member does on the account page, and answers the question that follows. */
export async function logOut(page: Page, answer: 'Evet' | 'Ja' | 'Vazgeç' = 'Evet') {
  await openRoute(page, 'App', { screen: 'Account', params: { screen: 'AccountMain' } });
  await page.getByTestId('generic_tabs_item_logout').click();
  await page.getByRole('button', { name: answer }).click();
}

/** The logged-in area stands. */
export const isInside = (page: Page) => page.getByRole('tablist').last().waitFor();

/** The login screen is in front. */
export const isAtLogin = (page: Page) => page.getByTestId('login_login_button').waitFor();

/** The landing page is in front, where somebody new signs up. */
export const isAtLanding = (page: Page) => page.getByTestId('landing_signup_button').waitFor();

/** The registration asks its questions. */
export const isInRegistration = (page: Page) =>
  page.getByTestId('registration_question_title_text').waitFor();
