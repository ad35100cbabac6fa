/*
 * Decides from stored counters and times whether the question may be asked, reading neither clock
 * nor store itself. Without an earlier answer, a new photo or enough sessions will do; after one,
 * both new activity and a pause are needed.
 */
import type { State } from '@/store/store';
import { isEnoughTimePassed } from '@/store/time';

type Persisted = Pick<
  State['persisted'],
  'firstOpenTime' | 'sessionLaunch' | 'postLoginData' | 'postLoginDataInSessionLaunch'
>;
type Rate = Pick<State['persistedRate'], 'rateUsDecision' | 'lastRateUsTime'>;

/** Whether the member, who has been asked before or not, may be asked now how they like the app. */
export function isRateUsDue(persisted: Persisted, rate: Rate, now: number): boolean {
  const { firstOpenTime, sessionLaunch, postLoginData, postLoginDataInSessionLaunch } = persisted;
  // Growth is measured against the copy kept for the session launch, so 7 against 5 gives 2.
  const grown = (
    counter: 'messages_sent_count' | 'profiles_visited_count' | 'photo_upload_count',
  ) => postLoginData[counter] - postLoginDataInSessionLaunch[counter];
  const hasUploaded = grown('photo_upload_count') > 0;

  if (rate.rateUsDecision === 'notShown') {
    const { sessionLaunchCount } = sessionLaunch;
    return (
      hasUploaded ||
      sessionLaunchCount > 2 ||
      (sessionLaunchCount > 1 && isEnoughTimePassed(now, firstOpenTime, 8, 'hour'))
    );
  }
  // One photo or message is enough, but it takes two visits.
  const isActive =
    hasUploaded || grown('messages_sent_count') > 0 || grown('profiles_visited_count') > 1;
  // The pause is three months after 'yes_yes' and two weeks after other answers.
  const hasRested =
    rate.rateUsDecision === 'yes_yes'
      ? isEnoughTimePassed(now, rate.lastRateUsTime, 3, 'month')
      : isEnoughTimePassed(now, rate.lastRateUsTime, 2, 'week');
  return isActive && hasRested;
}
