import { settings } from '@/platform/settings';
import { baseUrlOf, offeredEnvironments } from './environments';

test('only environments with an address of their own are offered beside production', () => {
  expect(offeredEnvironments()).toEqual(['production']);
  settings.apiEnvironments.dev2 = 'https://dev2.example.test';
  expect(offeredEnvironments()).toEqual(['production', 'dev2']);
  expect(baseUrlOf('dev2')).toBe('https://dev2.example.test');
});
