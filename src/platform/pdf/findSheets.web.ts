export type Span = { top: number; bottom: number };

/** Where each sheet begins and ends, in a document that was laid out in one piece. */
export function findSheets(
  /** What must not be cut in two: lines of text and pictures. */
  lines: readonly Span[],
  /** Where the document wants a new sheet. */
  breaks: readonly number[],
  fullHeight: number,
  sheetHeight: number,
): Span[] {
  const starts = [...new Set([0, ...breaks])].sort((one, other) => one - other);
  return starts.flatMap((start, index) => {
    const end = starts[index + 1] ?? fullHeight;
    const sheets: Span[] = [];
    let top = start;
    // Less than a point is a matter of rounding.
    while (end - top > 1) {
      const bottom = end - top <= sheetHeight + 1 ? end : findCut(lines, top, top + sheetHeight);
      sheets.push({ top, bottom });
      top = bottom;
    }
    return sheets;
  });
}

/** The last place above `limit` that cuts nothing; what is higher than a sheet is cut all the same. */
function findCut(lines: readonly Span[], top: number, limit: number): number {
  let cut = limit;
  for (;;) {
    const crossing = lines.filter((line) => line.top < cut && line.bottom > cut && line.top > top);
    if (crossing.length === 0) return cut;
    cut = Math.min(...crossing.map((line) => line.top));
  }
}
