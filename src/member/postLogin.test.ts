import { network } from '@/api/httpClient';
import { currentDialog } from '@/platform/screen/dialogQueue';
import { CheckPostLogin } from './postLogin';

jest.mock('@/platform/screen/dialogs', () => jest.requireActual('@/platform/screen/dialogs.web'));

test.each([
  ['a login', 'firebase'],
  ['a completed registration', 'regComplete'],
] as const)('nobody is told of a session that cannot be refreshed after %s', async (_, mode) => {
  jest.spyOn(network, 'send').mockImplementation(async (config) => ({
    status: config.url.endsWith('/session') ? 500 : 200,
    data: { result_code: 1, data: { active_ab_test: '' } },
    headers: {},
    config,
  }));
  await CheckPostLogin(mode);
  expect(currentDialog()).toBeUndefined();
});
