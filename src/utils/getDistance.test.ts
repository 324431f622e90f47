import { expect, test } from 'vitest';
import { getDistance } from './getDistance';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });

test.each([
  // The example from the publication of Vincenty's formula.
  [at(-37.95103342, 144.42486789), at(-37.65282114, 143.92649554), 54_972.271],
  [at(24.7136, 46.6753), at(24.7136, 46.6753), 0],
  // At the equator, a degree of latitude is shorter than one of longitude.
  [at(0, 10), at(0, 11), 111_319.491],
  [at(0, 10), at(1, 10), 110_574.389],
])('from %o to %o', (from, to, metres) => {
  expect(getDistance(from, to)).toBeCloseTo(metres, 1);
});

test('the distance to the opposite side of the earth is half its circumference', () => {
  expect(getDistance(at(0, 0), at(0.5, 179.7)) / 19_900_000).toBeCloseTo(1, 1);
});
