/*
 * Checks how a handle's position becomes a value, and how a value becomes the positions of both
 * handles.
 */
import { createArrayFromRange, positionToValue, valueToPosition } from './price-track';

const track = { valuesArray: createArrayFromRange(0, 50), sliderLength: 300, markerNumber: 1 };

// The 51 stops lie 6 apart on a length of 300, so 153 falls at 25.5 and rounds up to 26.
test.each([
  [0, 0],
  [153, 26],
  [300, 50],
  [301, undefined],
])('the position %i stands for %j', (position, value) => {
  expect(positionToValue({ ...track, position })).toBe(value);
});

test.each([
  ['a stop', track, 25, [150, 150]],
  ['no stop', track, 99, [0, 300]],
  ['the only stop', { ...track, valuesArray: createArrayFromRange(3, 3) }, 3, [0, 300]],
])('places the two handles for %s', (_, given, value, positions) => {
  expect([1, 2].map(markerNumber => valueToPosition({ ...given, value, markerNumber }))).toEqual(positions);
});
