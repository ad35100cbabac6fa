/*
 * Checks what the app hands to outside services, by the recorded calls to native modules and the
 * recorded network requests. The first walk starts a phone with keys and waits for each expected
 * call or request; the second starts one without and asserts that both records hold nothing for
 * those services. Both log in first.
 */
import assert from 'node:assert/strict';
import { logIn, walk } from './walk';

const sixButtons = { 'navigation-six-buttons': { defaultValue: 'six-buttons' } };

walk("with the operator's keys each outside service gets what is meant for it", async (walking) => {
  const { platform, start } = walking;
  const web = { 'cdn.growthbook.io': { status: 200, features: sixButtons } };
  const phone = start({ hasKeys: true, web });
  const { screen, network } = phone;
  // Address and body are joined by a space, so one wanted text can be found in either.
  const isSent = (wanted: string) =>
    screen.until(wanted, () =>
      network.requests.some(({ url, body }) => `${url} ${body}`.includes(wanted)),
    );
  // Looks in the arguments as JSON, so the quotes in '"1001"' ask for that whole string and the
  // number 1001 wouldn't do. An empty wanted text fits whatever was given and asks only that the
  // call was made.
  const gets = (name: string, wanted: string) =>
    screen.until(`${name} with ${wanted}`, () =>
      phone.asked(name).some((given) => JSON.stringify(given).includes(wanted)),
    );

  await logIn(phone, 1001);
  await screen.answer('Bildirimleri Aç');
  await gets('Adjust.initSdk', `"adjust-${platform}"`);
  await gets('Adjust.trackEvent', `"${platform}-login"`);
  await gets('Adjust.setPushToken', '"push-token"');
  await gets('FBSettings.initializeSDK', '');
  await gets('NativeRNFBTurboAnalytics.setUserId', '"1001"');
  await gets('NativeRNFBTurboAnalytics.logEvent', '"App_Home"');
  await gets('NativeRNFBTurboCrashlytics.log', '');
  await gets('NativeRNFBTurboPerf.stopHttpMetric', '"httpResponseCode":200');
  // The session replay is for Android alone.
  if (platform === 'android') await gets('Clarity.setCustomUserId', '"1001"');
  else assert.deepEqual(phone.asked('Clarity.initialize'), []);
  await isSent('https://sessions.bugsnag.com');
  await isSent('/app/pusher-key');
  await screen.sees('Ziyaretler');
});

walk('without keys no outside service hears of anything', async ({ start }) => {
  const phone = start();
  await logIn(phone, 1001);
  const services = /^(Adjust|FB|Clarity|NativeRNFB)/;
  // Calls to getConstants don't count here, whichever module they go to.
  const asked = phone.calls.filter(
    ({ name }) => services.test(name) && !/getConstants$/.test(name),
  );
  assert.deepEqual(asked, []);
  const others = phone.network.requests.filter(
    ({ url }) => !/^https:\/\/api\.example|pusher\.com/.test(url),
  );
  assert.deepEqual(others, []);
});
