/*
 * Checks the scaling of font sizes and the two sets of text styles, which share some names but not
 * their looks.
 */
import { expect, it } from 'vitest';
import { KELVO } from '../palette/KELVO';
import { TextStyles as PresetStyles } from './fontPresets/TextStyles';
import { TextStyles as SizeStyles } from './fontSizes/TextStyles';
import { normalize, scaleSize } from './normalize';

// At width 390 and density 3, 14 becomes 14.56, snaps to 14.667, rounds to 15 and ends as 13 after
// the correction.
it.each([
  [375, 2, 14, 12],
  [390, 3, 12, 10],
  [390, 3, 14, 13],
  [390, 3, 16, 15],
  [414, 3, 36, 38],
  [360, 3, 14, 11],
])('at width %i and density %i, the size %i becomes %i', (width, density, size, expected) => {
  expect(scaleSize(size, width / 375, density)).toBe(expected);
});

it('names that exist in both sets of text styles keep the style of their own set', () => {
  const first = PresetStyles(KELVO);
  const second = SizeStyles(KELVO);
  expect([Object.keys(first).length, Object.keys(second).length]).toEqual([184, 177]);
  expect(first.textRegular12Gray500.fontFamily).toBe('AeonikArabic-Regular');
  expect(second.textRegular12Gray500.fontFamily).toBe('AeonikArabic-Medium');
  expect(first.textRegular12PRIMARY500.fontSize).toBe(normalize(12));
  // The number in a name isn't always the design size: in this set, the style named 12 is built
  // from 14.
  expect(second.textRegular12PRIMARY500.fontSize).toBe(normalize(14));
});

it('only styles without a colour in their name have no colour', () => {
  for (const sheet of [PresetStyles(KELVO), SizeStyles(KELVO)]) {
    // This finds styles without a colour and also those whose colour is neither hex nor `rgba(`,
    // such as an unresolved name.
    const colorless = Object.entries(sheet).filter(
      ([, style]) => !/^(#|rgba\()/.test(String(style.color)),
    );
    expect(colorless.map(([name]) => name)).toEqual(['align', 'textMedium14', 'textRegular14']);
  }
});
