/*
 * Checks the whole way from a listed reason to the query string, with the network layer replaced
 * by a stub that answers with success.
 */
import { network } from '@/api/httpClient';
import { deleteMembership } from './deleteMembership';
import { generateDeleteMeParameters } from './generateDeleteMeParameters';

// "constructor" is a name that every plain object inherits, so it must set no flag; its expected
// part is empty and `filter(Boolean)` drops it below.
test.each([
  ['togetherness_find_here', 'togetherness_find_here=true'],
  ['togetherness_find_mysocial', 'togetherness_find_my_social=true'],
  ['togetherness_find_other_site', 'togetherness_find_other_site=true'],
  ['cancel_my_search', 'cancel_my_search=true'],
  ['toomuch_user_invite', 'too_much_user_invite=true'],
  ['slightly_user_invite', 'slightly_user_invite=true'],
  ['toomuch_get_email', 'too_much_get_email=true'],
  ['constructor', ''],
])('the reason %s reaches the server as "%s"', async (reason, sent) => {
  const send = jest.spyOn(network, 'send').mockImplementation(async (config) => ({
    status: 200,
    data: { result_code: 1 },
    headers: {},
    config,
  }));
  await deleteMembership(generateDeleteMeParameters('hunter2', reason, { reason_text: ' ' }));
  // The single space given as text is not empty, so it is sent, and form encoding writes it as
  // "+".
  const query = send.mock.lastCall?.[0].url.split('?')[1];
  expect(query).toBe(['password=hunter2', sent, 'reason_text=+'].filter(Boolean).join('&'));
});
