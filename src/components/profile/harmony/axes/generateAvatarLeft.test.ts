/*
 * Checks the offsets of two markers on a chart 288 wide, including ties, both ends and a missing
 * second member.
 */
import { generateAvatarLeft, noMarker } from './generateAvatarLeft';

// Values 20 and 30 would stand at 172.8 and 187.2, closer than 16.667, so the right one moves to
// 189.467.
test.each([
  [0, 0, 144, 160.667],
  [-100, -100, 0, 16.667],
  [20, 30, 172.8, 189.467],
  [30, 20, 189.467, 172.8],
  [50, 45, 225.467, 208.8],
  [100, 100, 251.333, 268],
  [100, 90, 251.333, 268],
  [-50, 60, 72, 230.4],
  [90, noMarker, 268, noMarker],
])('values %d and %d stand at %d and %d', (me, them, left, otherLeft) => {
  const { avatarLeftMe, avatarLeftThem } = generateAvatarLeft(me, them, 288);
  expect(avatarLeftMe).toBeCloseTo(left, 3);
  expect(avatarLeftThem).toBeCloseTo(otherLeft, 3);
});
