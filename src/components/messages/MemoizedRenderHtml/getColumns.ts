import type { Block } from './readHtml';

/** Average width of a letter, and padding and border of a cell, in points. */
const LETTER = 9;
const PADDING = 13;
/** Longer words, such as addresses, are broken. */
const LONGEST_WORD = 16;

const getText = (cell: readonly Block[] = []): string =>
  cell
    .flatMap((block) => (block.type === 'text' ? block.spans.map(({ text }) => text) : []))
    .join(' ');

/** The minimum width of each column, and its share (`flexGrow`) of the remaining width. */
export function getColumns(rows: readonly (readonly Block[][])[]) {
  const count = Math.max(0, ...rows.map((cells) => cells.length));
  return Array.from({ length: count }, (_, column) => {
    const texts = rows.map((cells) => getText(cells[column]));
    const words = texts.flatMap((text) => text.split(/\s+/));
    const longest = Math.max(...words.map((word) => word.length));
    return {
      width: Math.min(longest, LONGEST_WORD) * LETTER + PADDING,
      flexGrow: Math.max(1, ...texts.map((text) => text.length)),
    };
  });
}
