/*
 * Checks that the gallery keeps its position when it is rendered again with equal photos, and
 * returns to the first when the photos differ.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { ProfilePhotoAreaGallery } from './ProfilePhotoAreaGallery';

const photos = (...names: string[]) =>
  names.map((name, id) => ({ id, url: `${name}.jpg`, thumbnail: `${name}s.jpg`, caption: '' }));

test("a reload keeps the photo in view, another member's photos begin with the first", () => {
  const gallery = (...names: string[]) => (
    <ProfilePhotoAreaGallery pictures={photos(...names)} isFirstPictureLoaded />
  );
  const { rerender } = render(gallery('a', 'b', 'c'));
  // An offset of 400 at a page width of 200 is page index 2, read out as "3 / 3".
  const nativeEvent = { contentOffset: { x: 400, y: 0 }, layoutMeasurement: { width: 200 } };
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent });
  expect(screen.getByRole('img', { name: '3 / 3' })).toBeTruthy();
  // The array is new but its contents are equal, which is what a reload delivers.
  rerender(gallery('a', 'b', 'c'));
  expect(screen.getByRole('img', { name: '3 / 3' })).toBeTruthy();
  rerender(gallery('d', 'e', 'f'));
  expect(screen.getByRole('img', { name: '1 / 3' })).toBeTruthy();
});
