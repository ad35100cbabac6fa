/*
 * Follows the app through its starts: a first phone logs in and ends, and what it kept is handed
 * to later phones that must get inside without a login. The later ones vary in what they find:
 * damaged storage, a hidden app, a link or a push. Other walks count what a start asks of the
 * system, or send links and pushes to an app that already runs.
 */
import assert from 'node:assert/strict';
import type { Phone } from './phone';
import { isAt, isInside, logIn, open, routeOf, walk } from './walk';

const link = (path: string) => `https://www.example.com/${path}`;
const message = { type: 'ntf_new_message', user_id: '1002' };

/** What a phone has sent that matches. */
const sent = ({ network }: Phone, pattern: RegExp) =>
  network.requests.flatMap(({ url, body }) => pattern.exec(`${url} ${body}`) ?? []);

walk(
  'later starts: as kept, with broken storage, in the background, by a link, by a push',
  async ({ platform, start }) => {
    const first = start();
    await logIn(first, 1001);
    first.end();
    const { kept } = first;

    // Each stored value loses its last five characters, so {"id":1001} would be left as {"id": and
    // no longer parse. The start must get inside all the same.
    const broken = [...kept.storage].map(([key, value]) => [key, value.slice(0, -5)] as const);
    for (const storage of [kept.storage, new Map(broken)]) {
      const phone = start({ kept: { ...kept, storage } });
      await isInside(phone);
      phone.end();
    }
    const hidden = start({ kept });
    // The phone is hidden right after its start, and the session request must go out while it
    // still is. Only then does it come to the front.
    hidden.toBackground();
    await hidden.screen.until('its question', () => sent(hidden, /login\/session/)[0]);
    hidden.toFront();
    await isInside(hidden);
    hidden.end();
    const linked = start({ kept, link: link('visits') });
    await isAt(linked, 'Visits');
    linked.end();
    // The iPhone only opens the app for a push.
    const pushed = start({ kept, push: message });
    if (platform === 'android') await isAt(pushed, 'Chat');
    else await isInside(pushed);
  },
);

walk(
  'the shop is asked once where an install came from, and no start waits for it',
  async ({ start }) => {
    const askedShop = (phone: Phone) =>
      phone.asked('ExpoApplication.getInstallReferrerAsync').length;
    const isLogged = (phone: Phone) =>
      phone.screen.until('the install log', () => sent(phone, /post_install/).length > 0);
    // This promise never settles, so a start that waited for the shop's answer would never send
    // its install log.
    const silentShop = { getInstallReferrerAsync: () => new Promise(() => {}) };
    const unlucky = start({ deeds: { ExpoApplication: silentShop } });
    await isLogged(unlucky);
    // The patterns have no groups, so each matching request adds one text. The comparison thus
    // fixes the order of the two requests and that neither is sent twice.
    assert.deepEqual(sent(unlucky, /app_releases|post_install/), ['app_releases', 'post_install']);

    const first = start();
    await isLogged(first);
    assert.equal(sent(first, /post_install.*utm_source=google-play/).length, 1);
    assert.equal(askedShop(first), 1);
    await logIn(first, 1001);
    first.end();
    const second = start({ kept: first.kept });
    await isInside(second);
    assert.equal(askedShop(second), 0);
    assert.deepEqual(sent(second, /post_install/), []);
  },
  ['android'],
);

walk('each start reads the advertising id once', async ({ start }) => {
  const first = start();
  await logIn(first, 1001);
  first.end();
  const second = start({ kept: first.kept });
  await isInside(second);
  for (const phone of [first, second])
    assert.equal(phone.asked('ExpoTrackingTransparency.getAdvertisingId').length, 1);
});

walk('links and pushes lead to their screens while the app runs', async ({ platform, start }) => {
  const phone = start();
  await logIn(phone, 1001);
  phone.openLink(link('favorites/byThem'));
  await isAt(phone, 'Favorite');

  // Android's app acts on a push by itself; the iPhone shows it for the member to press.
  phone.pushArrives(message);
  if (platform === 'ios') phone.pushIsPressed(message);
  await isAt(phone, 'Chat');

  // The route is 'Chat' by now. Without going Home first, a push that wrongly led there again
  // would change nothing that the check below could notice.
  await open(phone, 'Home');
  await isAt(phone, 'Home');
  phone.toBackground();
  phone.pushArrives(message);
  phone.toFront();
  // What came meanwhile waits in the system's list.
  assert.equal(routeOf(phone), 'Home');
  phone.openLink(link('notifications'));
  await isAt(phone, 'Notifications');
});
