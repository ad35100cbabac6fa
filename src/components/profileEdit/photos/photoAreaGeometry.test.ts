/*
 * Checks the geometry of the photo mosaic with numbers that can be worked out by hand. With tiles
 * of 104 and gaps of 8, a step from one tile to the next is 112, which is where 112, 224 and 336
 * come from.
 */
import {
  CalculateImageSizes,
  CalculateNewIndexOfPhotoItem,
  CalculateNewPositionOfSinglePhoto,
  CalculatePhotoAreaSizes,
  CalculateSinglePhotoPosition,
  tileGap,
  tileSizeIn,
} from './photoAreaGeometry';

/**
 * A window of 360 leaves 360 - 32 - 16 = 312 for three tiles, so a small one measures 104.
 */
const tileSize = tileSizeIn(360);

const places = (indexes: number[]) =>
  indexes.map((index) => {
    const { left, top } = CalculateNewPositionOfSinglePhoto(index, 104, 8);
    return [left, top];
  });

test('the first tile is large, two stand beside it, the rest below', () => {
  expect(places([0, 1, 2, 3, 4, 5, 6])).toEqual([
    [0, 0],
    [224, 0],
    [224, 112],
    [0, 224],
    [112, 224],
    [224, 224],
    [0, 336],
  ]);
  // Only the length is read, so an array of holes will do. Six photos fill three rows, 3 * 112 - 8
  // = 328; the seventh opens a fourth, 440.
  const heightOf = (length: number) =>
    CalculatePhotoAreaSizes({ Pictures: Array(length) }, tileSize).height;
  expect(heightOf(6)).toBeCloseTo(3 * tileSize + 2 * tileGap);
  expect(heightOf(7)).toBeCloseTo(4 * tileSize + 3 * tileGap);
});

// Columns are index, x, y and target. For 'up', tile 5 starts at 224, 224; its probe lands at 276,
// 52, beside the large tile in the first row, which is place 1.
test.each([
  ['one to the right', 3, 120, 0, 4],
  ['the large one to the right', 0, 230, 0, 1],
  ['up', 5, 0, -224, 1],
  ['a trembling finger', 1, -3, 3, 1],
  ['a trembling finger', 4, -3, -3, 4],
  ['the large one, a little', 0, 40, 40, 0],
  ['beyond the left edge', 4, -500, 0, 3],
  ['beyond the right edge', 4, 500, 0, 5],
  ['above the top', 4, 0, -900, 0],
])('dropped: %s', (_, index, x, y, target) => {
  expect(CalculateNewIndexOfPhotoItem(x, y, 104, 8, index)).toBe(target);
});

test('tiles between the carried one and its target make room', () => {
  // Turns a drawn position back into the index of the place that has it.
  const placeOf = (index: number, held: number, target: number) => {
    const drawn = CalculateSinglePhotoPosition(index, held, target, tileSize);
    const all = [0, 1, 2, 3, 4, 5];
    return all.find((place) => {
      const { left, top } = CalculateNewPositionOfSinglePhoto(place, tileSize, tileGap);
      return left === drawn.left && top === drawn.top;
    });
  };
  // The carried tile keeps its own place here, as its finger offset is added elsewhere; hence 1
  // appears twice.
  expect([0, 1, 2, 3, 4, 5].map((index) => placeOf(index, 1, 3))).toEqual([0, 1, 1, 2, 4, 5]);
  expect([0, 1, 2, 3, 4, 5].map((index) => placeOf(index, 4, 0))).toEqual([1, 2, 3, 4, 4, 5]);
  expect(CalculateImageSizes(0, 4, 0, tileSize).width).toBe(tileSize);
  expect(CalculateImageSizes(0, 0, 0, tileSize).width).toBe(2 * tileSize + tileGap);
});
