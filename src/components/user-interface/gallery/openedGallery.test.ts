/*
 * Runs openedGallery on a list of five photos and checks the order and the starting index it
 * returns, for both ways of opening.
 */
import { openedGallery } from './openedGallery';

const imageList = [1, 2, 3, 4, 5].map((id) => ({ id, url: `${id}.jpg` }));

// A 9 is clamped to the last photo, index 4; undefined and 0 both count as photo 1.
test.each([
  { asked: 3, opensAtStart: false, order: [1, 2, 3, 4, 5], firstIndex: 2 },
  { asked: 3, opensAtStart: true, order: [3, 4, 5, 1, 2], firstIndex: 0 },
  { asked: undefined, opensAtStart: false, order: [1, 2, 3, 4, 5], firstIndex: 0 },
  { asked: 0, opensAtStart: true, order: [1, 2, 3, 4, 5], firstIndex: 0 },
  { asked: 9, opensAtStart: false, order: [1, 2, 3, 4, 5], firstIndex: 4 },
])('photo $asked of 5, starting at the list’s start: $opensAtStart', (sample) => {
  const { photos, firstIndex } = openedGallery(
    { type: 'regularImageGallery', imageList, currentImage: sample.asked },
    sample.opensAtStart,
  );
  expect(photos.map(({ id }) => id)).toEqual(sample.order);
  expect(firstIndex).toBe(sample.firstIndex);
});
