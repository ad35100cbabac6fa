/*
 * Registers calls that answer with an empty object and change nothing.
 */
import type { Calls } from '../../callTable';

/** Calls that only report something: the request log holds what they said. */
export function addLogs(calls: Calls) {
  // The handlers take no arguments, so whatever is sent along has no influence on the answer.
  calls.open('POST', 'logs/post_install_android', () => ({}));
  calls.open('POST', 'logs/post_install_ios', () => ({}));
  calls.open('POST', '/api/user/v10/reports/errors', () => ({}));
  // Makes four separate paths, /probe/1 to /probe/4; any other number stays unregistered here.
  for (const probe of [1, 2, 3, 4]) calls.open('GET', `/probe/${probe}`, () => ({}));

  for (const path of ['me/screen_visible', 'me/screen_hidden', 'logs/notification_permission'])
    calls.put(path, () => ({}));
  for (const path of [
    'swipe_scroll_down',
    'logs/fraud_warning_log',
    'logs/track_viewed_experiment',
    'references/ios',
    'rate_us_decision',
    'rate_us_negative_feedback',
  ])
    calls.post(path, () => ({}));
  calls.get('me/photos/refresh/for/instagram/connected/users', () => ({}));
}
