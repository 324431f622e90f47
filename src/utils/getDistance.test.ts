import { expect, test } from 'vitest';
import { getDistance } from './getDistance';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });

test.each([
  // The pair of places that Vincenty published his formula with.
  [at(-37.95103342, 144.42486789), at(-37.65282114, 143.92649554), 54_972.271],
  [at(24.7136, 46.6753), at(24.7136, 46.6753), 0],
  // A degree is shorter to the north of the equator than along it.
  [at(0, 10), at(0, 11), 111_319.491],
  [at(0, 10), at(1, 10), 110_574.389],
])('from %o to %o', (from, to, metres) => {
  expect(getDistance(from, to)).toBeCloseTo(metres, 1);
});

test('opposite sides of the earth are half a round apart', () => {
  expect(getDistance(at(0, 0), at(0.5, 179.7)) / 19_900_000).toBeCloseTo(1, 1);
});
