/*
 * Exercises PhotoPager through the two viewers that show photos, and once directly with its own
 * callbacks. Scroll events are made by hand with pages 400 wide, so the offset divided by 400 is
 * the index of the photo in view. Counting calls of the mocked Image tells how many photos were
 * drawn.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { ScrollView, View } from 'react-native';
import { Provider } from 'react-redux';
import { Language } from '@/localization/Language';
import { providedStore } from '@/store/store';
import { GlobalModalLightbox } from '../modals/GlobalModalLightbox';
import { FullScreenImageGallery } from './FullScreenImageGallery';
import { PhotoPager } from './PhotoPager';

// The mock draws nothing and never loads by itself, so a photo stays in its loading state until a
// test calls one of its handlers.
jest.mock('expo-image', () => ({ Image: jest.fn(() => null) }));

const addresses = ['1.jpg', '2.jpg', '3.jpg'];
const photos = addresses.map((url, id) => ({ id, url }));

test.each([
  ['gallery', <FullScreenImageGallery key="" photos={photos} firstIndex={1} onClose={jest.fn()} />],
  ['lightbox', <GlobalModalLightbox key="" photos={addresses} index={1} />],
])('dragging to the next photo of the %s moves the dot and draws no photo again', (_, viewer) => {
  // Calls add up across the tests of a file, so the count has to start from zero here.
  jest.mocked(Image).mockClear();
  render(<Provider store={providedStore}>{viewer}</Provider>);
  expect(screen.getByRole('img', { name: '2 / 3' })).toBeTruthy();
  // The drag runs from the second page to the third in steps of 10. Rounding switches the index
  // once, at 600: 590 / 400 is 1.475 and gives 1, 600 / 400 is 1.5 and gives 2.
  for (let x = 400; x <= 800; x += 10) {
    const nativeEvent = { contentOffset: { x, y: 0 }, layoutMeasurement: { width: 400 } };
    fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent });
  }
  expect(screen.getByRole('img', { name: '3 / 3' })).toBeTruthy();
  expect(Image).toHaveBeenCalledTimes(photos.length);
});

test('of forty photos only those near the one in view are drawn', () => {
  const many = Array.from({ length: 40 }, (_, place) => `${place + 1}.jpg`);
  jest.mocked(Image).mockClear();
  render(
    <Provider store={providedStore}>
      <GlobalModalLightbox photos={many} index={2} />
    </Provider>,
  );
  // Two photos on each side of index 2 make places 0 to 4, hence five.
  expect(Image).toHaveBeenCalledTimes(5);
  // The offset of the last page: 39 * 400 = 15600, which gives index 39. Forty are too many for
  // dots, so the place is found as text.
  const nativeEvent = { contentOffset: { x: 39 * 400, y: 0 }, layoutMeasurement: { width: 400 } };
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent });
  expect(screen.getByText('40 / 40')).toBeTruthy();
  const last = { source: { uri: '40.jpg' } };
  expect(jest.mocked(Image).mock.lastCall?.[0]).toMatchObject(last);
});

test('the same photos in a newer record stay where they are, and others begin with the first', () => {
  const turnTo = jest.fn();
  // Each call builds a new array of new objects, so only the contents can tell the pager whether
  // the photos are the same.
  const pagerOf = (urls: string[]) => (
    <PhotoPager
      photos={urls.map((url) => ({ url }))}
      firstIndex={0}
      onIndexChange={turnTo}
      renderPhoto={() => <View />}
      width={400}
    />
  );
  render(pagerOf(addresses));
  const nativeEvent = { contentOffset: { x: 400, y: 0 }, layoutMeasurement: { width: 400 } };
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent });
  screen.rerender(pagerOf(addresses));
  expect(turnTo.mock.calls).toEqual([[1]]);
  // The added photo changes the contents, so the pager goes from index 1 back to firstIndex and
  // reports 0.
  screen.rerender(pagerOf(['4.jpg', ...addresses]));
  expect(turnTo.mock.calls).toEqual([[1], [0]]);
});

test('a photo that has not come can be asked for again', () => {
  render(
    <Provider store={providedStore}>
      <GlobalModalLightbox photos={['1.jpg']} />
    </Provider>,
  );
  // The handler sets state outside any event of the testing library, so act is needed for the
  // retry button to be drawn before it is looked for.
  act(() => jest.mocked(Image).mock.lastCall?.[0].onError?.({ error: '' }));
  jest.mocked(Image).mockClear();
  fireEvent.press(screen.getByText(Language('try_again')));
  expect(Image).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(Language('try_again'))).toBeNull();
});
