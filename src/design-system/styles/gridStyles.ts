/*
 * Computes the styles of a column grid: two rows, with the inset as padding or as margin, and one
 * width for each number of columns a cell can span. `getGridStyles` does the arithmetic, and the
 * hooks cache its result, either by its arguments or by the theme.
 */
import { PixelRatio, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '../layout/screenSize';
import { useBaseThemedStyles } from './useBaseThemedStyles';
import { useCachedStyles } from './useCachedStyles';

type ColumnName = `col${number}of${number}`;
type Row = Record<'rowWithPaddingGap' | 'rowWithMarginGap', ViewStyle>;
export type GridStyles = Row & Partial<Record<ColumnName, ViewStyle>>;

const DEFAULT_COLUMNS = 4;

export function getGridStyles(
  paddingHorizontal: number,
  gap: number,
  width: number = SCREEN_WIDTH,
  columns: number = DEFAULT_COLUMNS,
): GridStyles {
  const free = width - 2 * paddingHorizontal - gap * (columns - 1);
  // Snapped before it is multiplied, so that equal spans have equal widths. For a width of 375
  // with inset and gap 16, 295 / 4 is 73.75, which becomes 74 at density 2.
  const column = PixelRatio.roundToNearestPixel(free / columns);
  const styles: GridStyles = {
    rowWithPaddingGap: { flexDirection: 'row', paddingHorizontal, gap },
    rowWithMarginGap: { flexDirection: 'row', marginHorizontal: paddingHorizontal, gap },
  };
  for (let span = 1; span <= columns; span++) {
    // A span also covers the gaps between its columns: two columns of 74 with a gap of 16 are 164
    // wide. With zero columns the loop doesn't run, and only the rows are returned.
    styles[`col${span}of${columns}`] = { width: column * span + gap * (span - 1) };
  }
  return styles;
}

export function useGridStyles(
  paddingHorizontal: number,
  gap: number,
  width?: number,
  columns: number = DEFAULT_COLUMNS,
): GridStyles {
  // The key has to contain every argument, because a cached sheet is returned without calling the
  // function again.
  return useCachedStyles(`Custom-Grid-${width}-${paddingHorizontal}-${gap}-${columns}`, () =>
    getGridStyles(paddingHorizontal, gap, width, columns),
  );
}

export function useScreenGridStyles() {
  return useBaseThemedStyles('DS-Grid', ({ dimensions }) => {
    const space = dimensions.sys.spacing[4];
    return getGridStyles(space, space);
  });
}
