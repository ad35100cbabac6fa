/*
 * Checks the log of requests and answers that a developer can look at in the app. The tests write
 * through the two logging functions and read the result from the real store. They cover when
 * something is noted, that secrets stay out, how an answer gets its status, and that a logout
 * empties the log.
 */
import { defaultPersisted } from '@/store/persistedRecords';
import { store } from '@/store/store';
import { logIn, logOut } from '@/store/testMember';
import { DeveloperAddToStoreRequests, DeveloperAddToStoreResponses } from './developerRequests';
import { HttpError, type HttpRequest } from './httpClient';

const log = () => {
  const { developerRequests, developerResponses } = store.getState().temporaryAppState;
  return { developerRequests, developerResponses };
};
/**
 * Starts from the default developer settings and changes only the menu switch, which decides
 * whether anything is noted.
 */
const look = (showDevMenu: boolean) => {
  const value = { ...defaultPersisted('').developerSettings, showDevMenu };
  store.dispatch({ type: 'ChangePersistedValue', object: [{ key: 'developerSettings', value }] });
};

const request = (id: string, changes: Partial<HttpRequest> = {}): HttpRequest => ({
  method: 'POST',
  url: 'https://api.example.test/login',
  headers: { 'x-uuid': id, Authorization: 'Bearer geheim' },
  timeout: 0,
  ...changes,
});
/**
 * The status is 200 throughout, so whether an answer counts as a success can't come from it.
 */
const answer = (config: HttpRequest, data: unknown) => ({ status: 200, headers: {}, data, config });

// The store is shared by the tests, so the switch has to be turned back for the next one.
afterEach(() => look(false));

test('nothing is noted unless a developer looks, and no secret ever is', () => {
  DeveloperAddToStoreRequests(request('before'));
  look(true);
  // The same secret hides in a JSON body, in the query of an address, under a neutral key beside a
  // password, and in a nested object that was never turned into text.
  const sent = [
    request('a', { data: JSON.stringify({ email: 'x@example.test', password: 'geheim' }) }),
    request('b', { method: 'DELETE', url: 'https://api.example.test/me?password=geheim&a=1' }),
    request('c', { data: JSON.stringify({ old_password: 'geheim', new_value: 'geheim' }) }),
    request('d', { data: { profile_parameters: { password: 'geheim' } } }),
  ];
  for (const each of sent) DeveloperAddToStoreRequests(each);
  const [first] = sent;
  // Narrows the type: an element taken from an array may be undefined for the compiler.
  if (!first) throw new Error();
  DeveloperAddToStoreResponses(
    answer(first, { result_code: 1, data: { jwt: 'geheim', refresh_token: 'geheim' } }),
    'a',
    'success',
  );
  // A failed call carries its answer inside the error, and the token in there must stay out of the
  // log as well.
  const refused = new HttpError('Status 400', first, answer(first, { access_token: 'geheim' }));
  DeveloperAddToStoreResponses(refused, 'b', 'error');

  expect(log().developerRequests.map(({ headers }) => headers['x-uuid'])).toEqual([
    'a',
    'b',
    'c',
    'd',
  ]);
  // One search through the whole log covers headers, addresses, bodies and answers at once.
  expect(JSON.stringify(log())).not.toContain('geheim');
  expect(log().developerRequests[1]).toMatchObject({ method: 'delete', data: undefined });
  // The secrets are removed from a copy. The request itself must keep its token, or the call would
  // go out without it.
  expect(first.headers.Authorization).toBe('Bearer geheim');
});

test('an answer counts as a success by its result code, and the first one stays until it is sent again', () => {
  look(true);
  const status = (id: string) => log().developerResponses[id]?.status;
  for (const id of ['x', 'y']) DeveloperAddToStoreRequests(request(id));
  // Reported as 'success' by the caller, but result code 0 makes it an error. The later answer
  // with code 1 doesn't replace it.
  DeveloperAddToStoreResponses(answer(request('x'), { result_code: 0 }), 'x', 'success');
  DeveloperAddToStoreResponses(answer(request('x'), { result_code: 1 }), 'x', 'success');
  DeveloperAddToStoreResponses(answer(request('y'), { result_code: 1 }), 'y', 'success');
  expect([status('x'), status('y')]).toEqual(['error', 'success']);

  // Sending 'x' again clears its old answer and leaves the number of requests unchanged. The count
  // is compared with the one before, because requests from earlier tests may still be in the
  // store.
  const before = log().developerRequests.length;
  DeveloperAddToStoreRequests(request('x'));
  expect(status('x')).toBeUndefined();
  DeveloperAddToStoreResponses(answer(request('x'), { result_code: 1 }), 'x', 'success');
  expect(status('x')).toBe('success');
  expect(log().developerRequests).toHaveLength(before);
});

test('nothing of a member stays after they have left, nor comes later', () => {
  logIn();
  look(true);
  DeveloperAddToStoreRequests(request('early'));
  DeveloperAddToStoreResponses(
    answer(request('early'), { items: ['Merhaba'] }),
    'early',
    'success',
  );
  // Still without an answer when the member logs out. Its answer then arrives with the developer
  // menu on, and must not bring anything back into the emptied log.
  DeveloperAddToStoreRequests(request('late'));
  logOut();
  DeveloperAddToStoreResponses(answer(request('late'), { items: ['Merhaba'] }), 'late', 'success');
  expect(log()).toEqual({ developerRequests: [], developerResponses: {} });
});
