import { fireEvent, render, screen } from '@testing-library/react-native';
import { useCallback, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { PhotoPager } from './PhotoPager';

const photos = ['one', 'two', 'three'];
const drawn = jest.fn((name: string) => <Text>{name}</Text>);

function Viewer() {
  const [index, setIndex] = useState(1);
  const showIndex = useCallback((next: number) => setIndex(next), []);
  return (
    <>
      <PhotoPager photos={photos} firstIndex={1} onIndexChange={showIndex} renderPhoto={drawn} />
      <Text>{`${index + 1} / 3`}</Text>
    </>
  );
}

test('dragging to the next photo moves the position and draws no photo again', () => {
  render(<Viewer />);
  const list = screen.UNSAFE_getByType(ScrollView);
  for (let x = 400; x <= 800; x += 10) {
    const nativeEvent = { contentOffset: { x, y: 0 }, layoutMeasurement: { width: 400 } };
    fireEvent.scroll(list, { nativeEvent });
  }
  expect(screen.getByText('3 / 3')).toBeTruthy();
  expect(drawn).toHaveBeenCalledTimes(photos.length);
});
