/*
 * Checks the widths of all column spans at several screen densities, including a grid without
 * columns.
 */
import { PixelRatio } from 'react-native';
import { expect, it, vi } from 'vitest';
import { getGridStyles } from './gridStyles';

// First row: 390 - 2 * 16 - 3 * 16 leaves 310, so a column is 77.5, snapped to 77.667 at density
// 3. Two columns and their gap are 171.333.
it.each([
  [3, 16, 16, 390, 4, [77.667, 171.333, 265, 358.667]],
  [3, 0, 24, 343, 2, [159.667, 343.333]],
  [2, 16, 16, 375, 4, [74, 164, 254, 344]],
  [2, 16, 16, 375, 0, []],
])(
  'column widths at density %i, inset %i, gap %i and width %i with %i columns',
  (density, inset, gap, width, columns, widths) => {
    vi.spyOn(PixelRatio, 'roundToNearestPixel').mockImplementation(
      (size) => Math.round(size * density) / density,
    );
    // With the row styles taken out, only the spans remain, from one column upwards.
    const {
      rowWithPaddingGap: _padding,
      rowWithMarginGap: _margin,
      ...spans
    } = getGridStyles(inset, gap, width, columns);
    expect(
      Object.values(spans).map((style) => Math.round(Number(style?.width) * 1000) / 1000),
    ).toEqual(widths);
  },
);
