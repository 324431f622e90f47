/*
 * Checks the shape of the pictures' SVG markup and the direction of gradients. The first test runs
 * over `images` and `drawings` together, so a new entry in either is covered without a change
 * here.
 */
import { expect, it } from 'vitest';
import { getPlainDrawing } from '@/platform/svgDocument/getPlainDrawing';
import { drawings } from './drawings';
import { images } from './images';
import { getGradientPoints } from './LinearGradient';

it('every picture is a complete SVG document with a width and height', () => {
  for (const document of [...Object.values(images), ...Object.values(drawings)]) {
    // Sizes must be whole numbers, `width` directly before `height`, and only white space may
    // stand between tags, so a text node fails.
    expect(document).toMatch(/^<svg [^>]*width="\d+" height="\d+" [^>]*>(<[^<>]+>\s*)+<\/svg>$/);
    expect(document).not.toMatch(/undefined|NaN/);
    // A picture that `getPlainDrawing` can't read takes 10 ms more on a slow phone.
    expect(getPlainDrawing(document)).toBeDefined();
  }
});

// Points are fractions of the box, with y growing downwards: 135 degrees runs from the top left
// corner to the bottom right.
it.each([
  [90, { x: 0, y: 0.5 }, { x: 1, y: 0.5 }],
  [180, { x: 0.5, y: 0 }, { x: 0.5, y: 1 }],
  [135, { x: 0, y: 0 }, { x: 1, y: 1 }],
])('a gradient at %i degrees crosses the whole box', (angle, start, end) => {
  const points = getGradientPoints(angle);
  expect(points.start.x).toBeCloseTo(start.x);
  expect(points.start.y).toBeCloseTo(start.y);
  expect(points.end.x).toBeCloseTo(end.x);
  expect(points.end.y).toBeCloseTo(end.y);
});
