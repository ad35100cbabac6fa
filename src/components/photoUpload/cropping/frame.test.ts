/*
 * Checks the frame's arithmetic in photo pixels: its first place, moving it, and dragging a corner
 * with and without a fixed shape.
 */
import { dragCorner, firstFrame, moveFrame } from './frame';

const photo = { width: 3000, height: 2000 };
const portrait = 1080 / 1650;

test('the first frame is as large as its shape allows, in the middle', () => {
  expect(firstFrame(photo)).toEqual({ x: 0, y: 0, ...photo });
  // The height limits it: 2000 times 0.6545 is about 1309 wide, which leaves about 845 on either
  // side.
  const frame = firstFrame(photo, portrait);
  expect(frame.height).toBeCloseTo(2000);
  expect(frame.width / frame.height).toBeCloseTo(portrait);
  expect(frame.x).toBeCloseTo((3000 - frame.width) / 2);
});

test('a frame never leaves the photo', () => {
  const frame = { x: 100, y: 100, width: 1000, height: 800 };
  expect(moveFrame(frame, { x: -500, y: 5000 }, photo)).toEqual({ ...frame, x: 0, y: 1200 });
});

// In the last row the width would be -4000 and the height 1000; their mean of -1500 is raised to
// 200, and the right edge stays at 1500.
test.each([
  ['topLeft', { x: -900, y: 200 }, undefined, { x: 0, y: 700, width: 1500, height: 800 }],
  ['bottomRight', { x: -5000, y: 5000 }, undefined, { x: 500, y: 500, width: 200, height: 1500 }],
  ['topRight', { x: 500, y: -500 }, 1, { x: 500, y: 0, width: 1500, height: 1500 }],
  ['bottomLeft', { x: -5000, y: 0 }, 1, { x: 0, y: 500, width: 1500, height: 1500 }],
  ['bottomLeft', { x: 5000, y: 0 }, 1, { x: 1300, y: 500, width: 200, height: 200 }],
] as const)('the corner %s moves by %j and keeps the shape %s', (corner, way, shape, expected) => {
  const frame = { x: 500, y: 500, width: 1000, height: 1000 };
  expect(dragCorner(frame, corner, way, { photo, least: 200, shape })).toEqual(expected);
});
