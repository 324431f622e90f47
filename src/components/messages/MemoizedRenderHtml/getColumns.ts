import type { Block, Cell } from './readHtml';

/** Average width of a letter, and padding and border of a cell, in points. */
const LETTER = 9;
const PADDING = 13;
/** Longer words, such as addresses, are broken. */
const LONGEST_WORD = 16;
/** Points that an image or an inner table gets at least. Smaller images keep their own width. */
const PICTURE = 120;

const getText = (blocks: readonly Block[]): string =>
  blocks
    .flatMap((block) => (block.type === 'text' ? block.spans.map(({ text }) => text) : []))
    .join(' ');

/** The width of the longest word or of the largest image. */
function getMinimumWidth(blocks: readonly Block[]): number {
  const words = getText(blocks).split(/\s+/);
  const longest = Math.max(...words.map((word) => word.length));
  const pictures = blocks.map((block) => {
    if (block.type === 'table') return PICTURE;
    return block.type === 'image' ? Math.min(Number(block.width) || PICTURE, PICTURE) : 0;
  });
  return Math.max(Math.min(longest, LONGEST_WORD) * LETTER, ...pictures);
}

type Column = { start: number; width: number; flexGrow: number };

const isWithin = (start: number, { column, span }: Cell) =>
  start >= column && start < column + span;

/**
 * The minimum width of each column, and its share (`flexGrow`) of the remaining width. Columns in
 * which no cell begins are left out.
 */
export function getColumns(rows: readonly (readonly Cell[])[]): Column[] {
  const cells = rows.flat();
  const starts = [...new Set(cells.map(({ column }) => column))].sort((one, next) => one - next);
  return starts.map((start) => {
    const parts = cells
      .filter((cell) => isWithin(start, cell))
      .map((cell) => {
        const count = starts.filter((other) => isWithin(other, cell)).length;
        const { blocks } = cell;
        return { width: getMinimumWidth(blocks) / count, length: getText(blocks).length / count };
      });
    return {
      start,
      width: Math.max(...parts.map(({ width }) => width)) + PADDING,
      flexGrow: Math.max(1, ...parts.map(({ length }) => length)),
    };
  });
}

/** The size of a cell: that of all its columns together. */
export function getCellSize(columns: readonly Column[], cell: Cell) {
  const own = columns.filter(({ start }) => isWithin(start, cell));
  return {
    width: own.reduce((sum, { width }) => sum + width, 0),
    flexGrow: own.reduce((sum, { flexGrow }) => sum + flexGrow, 0),
  };
}

/** A row that ends before the last column gets an empty cell, so that the others stay in theirs. */
export function fillRow(columns: readonly Column[], cells: Cell[]): Cell[] {
  const last = cells.at(-1);
  const end = last ? last.column + last.span : Number.POSITIVE_INFINITY;
  return columns.some(({ start }) => start >= end)
    ? [...cells, { blocks: [], column: end, span: Number.POSITIVE_INFINITY }]
    : cells;
}
