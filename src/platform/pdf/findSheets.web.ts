export type Span = { top: number; bottom: number };

/** `offset` is the distance from the sheet's upper edge to its content. */
export type Sheet = Span & { offset: number };

/** Divides a document that was laid out in one piece into sheets. */
export function findSheets(
  /** Lines of text and images, which must not be cut in two. */
  lines: readonly Span[],
  /** Positions of the document's own page breaks. */
  breaks: readonly number[],
  fullHeight: number,
  sheetHeight: number,
  /** Blank space above and below a cut, because printers leave out the edge of the paper. */
  margin: number,
): Sheet[] {
  const starts = [...new Set([0, ...breaks])].sort((one, other) => one - other);
  return starts.flatMap((start, index) => {
    const end = starts[index + 1] ?? fullHeight;
    const sheets: Sheet[] = [];
    let top = start;
    // A remainder of less than a point comes from rounding.
    while (end - top > 1) {
      const offset = top > start ? margin : 0;
      const room = sheetHeight - offset;
      const bottom = end - top <= room + 1 ? end : findCut(lines, top, top + room - margin);
      sheets.push({ top, bottom, offset });
      top = bottom;
    }
    return sheets;
  });
}

/**
 * The lowest position above `limit` that cuts no line or image. One that is higher than a sheet is
 * cut all the same.
 */
function findCut(lines: readonly Span[], top: number, limit: number): number {
  let cut = limit;
  for (;;) {
    const crossing = lines.filter((line) => line.top < cut && line.bottom > cut && line.top > top);
    if (crossing.length === 0) return cut;
    cut = Math.min(...crossing.map((line) => line.top));
  }
}
