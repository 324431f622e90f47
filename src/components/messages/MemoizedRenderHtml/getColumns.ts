import type { Block } from './readHtml';

/** Average width of a letter, and padding and border of a cell, in points. */
const LETTER = 9;
const PADDING = 13;
/** Longer words, such as addresses, are broken. */
const LONGEST_WORD = 16;
/** Points that an image or an inner table gets at least. Smaller images keep their own width. */
const PICTURE = 120;

const getText = (cell: readonly Block[] = []): string =>
  cell
    .flatMap((block) => (block.type === 'text' ? block.spans.map(({ text }) => text) : []))
    .join(' ');

const getPictureWidth = (cell: readonly Block[] = []): number =>
  Math.max(
    0,
    ...cell.map((block) => {
      if (block.type === 'table') return PICTURE;
      return block.type === 'image' ? Math.min(Number(block.width) || PICTURE, PICTURE) : 0;
    }),
  );

/** The minimum width of each column, and its share (`flexGrow`) of the remaining width. */
export function getColumns(rows: readonly (readonly Block[][])[]) {
  const count = Math.max(0, ...rows.map((cells) => cells.length));
  return Array.from({ length: count }, (_, column) => {
    const texts = rows.map((cells) => getText(cells[column]));
    const words = texts.flatMap((text) => text.split(/\s+/));
    const longest = Math.max(...words.map((word) => word.length));
    const pictures = rows.map((cells) => getPictureWidth(cells[column]));
    return {
      width: Math.max(Math.min(longest, LONGEST_WORD) * LETTER, ...pictures) + PADDING,
      flexGrow: Math.max(1, ...texts.map((text) => text.length)),
    };
  });
}
