/*
 * Reads the drawn share of the ring back from the props of the circle.
 */
import { render, screen } from '@testing-library/react-native';
import { Circle } from 'react-native-svg';
import { ProgressCircle } from './ProgressCircle';

/** The drawn part of the ring, or undefined when nothing is drawn. */
function drawnPart(progress?: number) {
  render(<ProgressCircle size={58} thickness={5} progress={progress} />);
  const circle = screen.UNSAFE_queryByType(Circle)?.props;
  // Undoes the dash offset: an offset of half the circumference gives 1 - 0.5 = 0.5.
  return circle && 1 - circle.strokeDashoffset / (2 * Math.PI * circle.r);
}

// 1.2 is cut to 1, and undefined takes the default of 0.15.
test.each([
  [0.5, 0.5],
  [1, 1],
  [1.2, 1],
  [undefined, 0.15],
  [0, undefined],
  [-0.01, undefined],
])('progress %p draws %p of the ring', (progress, part) => {
  const drawn = drawnPart(progress);
  if (part === undefined) expect(drawn).toBeUndefined();
  else expect(drawn).toBeCloseTo(part);
});
