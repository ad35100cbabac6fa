/**
 * Calls the crash reports, analytics and performance modules once through, to show that they work
 * without the Firebase library. `phone` loads the real module and types it by its name. Nothing is
 * compared: the test passes as long as no import or call throws and the awaited conversion doesn't
 * reject.
 */
type Phone = {
  crashReports: typeof import('./crashReports');
  firebaseAnalytics: typeof import('./firebaseAnalytics');
  performance: typeof import('./performance');
};
const phone = <Service extends keyof Phone>(service: Service) =>
  jest.requireActual<Phone[Service]>(`./${service}`);

test('a build without the Firebase library starts, and reports and measures nothing', async () => {
  const { startCrashReports, leaveBreadcrumb, notifyBugsnagAboutError } = phone('crashReports');
  const { firebaseAnalytics } = phone('firebaseAnalytics');
  const { startHttpMetric, startPerformance } = phone('performance');
  startCrashReports();
  leaveBreadcrumb('here');
  notifyBugsnagAboutError(new Error('there'), 'test', {});
  firebaseAnalytics.start();
  firebaseAnalytics.logEvent('seen');
  await firebaseAnalytics.measureConversion('email', 'a@example.test');
  startPerformance();
  startHttpMetric('/', 'GET').stop(200, {});
});
