/*
 * Checks how a member's gender and age choose their analytics group, which names the milestones
 * carry for each service, and how a route with nested screens becomes one screen name. The group
 * cases log a member in first, because the group is read from the session and not passed in.
 */
import { logIn } from '@/store/testMember';
import { DecideUserAnalyticsGroup } from './AnalyticsSenders';
import { screenName } from './screenViews';
import { FacebookSDKSettings, FireBaseSettings, milestoneKeys } from './trackerSettings';

// Above 24 means from 25 on. An age that is no number parses to NaN, and NaN > 24 is false, so
// "young" lands in the younger group.
test.each([
  ['0', '25', 'male_25andover'],
  ['0', '24', 'male_under25'],
  ['0', '-1', 'male_under25'],
  ['0', 'young', 'male_under25'],
  ['1', '40', 'female'],
  ['-1', '40', 'female'],
])('gender %s and age %s belong to %s', (gender, age, group) => {
  logIn(1001, { gender, age });
  expect(DecideUserAnalyticsGroup()).toBe(group);
});

test('milestones have the names that each service knows', () => {
  // Two ungrouped keys plus seven prefixes times three groups make 23.
  expect(milestoneKeys).toHaveLength(23);
  expect(FireBaseSettings.events).toMatchObject({
    ev_login: 'ev_login',
    ev_registration_start: 'registration_start',
    ev_signup_female: 'signup_female',
    ev_second_unique_login_male_under25: 'second_unique_login_male_under25',
    ev_first_swipe_female: 'ev_first_swipe_female',
  });
  expect(FacebookSDKSettings.events).toMatchObject({
    ev_signup_male_under25: '',
    ev_signup_female: 'CompletedRegistration',
    ev_tenth_swipe_female: 'AchievedLevel',
    ev_registration_start: undefined,
  });
});

test.each([
  ['Landing', { params: { screen: 'X' } }, 'Landing'],
  ['App', { screen: 'Chat' }, 'App_Chat'],
  ['App', { screen: 'Account', params: { screen: 'AccountMain' } }, 'App_Account_AccountMain'],
])('%s with %j is the screen %s…', (route, params, name) => {
  expect(screenName(route, params)).toBe(name);
});
