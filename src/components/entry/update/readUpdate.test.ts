/*
 * Checks what the update page is given for route parameters that are absent, partial or complete.
 */
import { readUpdate } from './readUpdate';

const release = { version_number: '2', release_date: 'today', change_log: [] };
/**
 * Matches any text, because the fallback address comes from the settings.
 */
const shop = expect.any(String);

test.each([
  ['nothing', undefined, { releases: [], link: shop, isRequired: false }],
  [
    'the defaults of the route',
    { latestRelease: false, allReleases: false, isRequired: true, storeLink: 'x' } as const,
    { releases: undefined, link: shop, isRequired: false },
  ],
  [
    'a required update without a list',
    { latestRelease: undefined, allReleases: [], isRequired: true, storeLink: 'market://x' },
    { releases: [], link: 'market://x', isRequired: true },
  ],
  [
    'an optional update without an address',
    { latestRelease: release, allReleases: [release], isRequired: false, storeLink: '' },
    { releases: [release], link: shop, isRequired: false },
  ],
])('the update page opened with %s', (_name, parameters, shown) => {
  expect(readUpdate(parameters)).toEqual(shown);
  // `shop` would accept an empty text too, so this separate check proves that a link is there,
  // even when `storeLink` is empty.
  expect(readUpdate(parameters).link).not.toBe('');
});
