export type Span = { top: number; bottom: number };

/** `offset` is how far below the sheet's edge it begins. */
export type Sheet = Span & { offset: number };

/** Where each sheet begins and ends, in a document that was laid out in one piece. */
export function findSheets(
  /** What must not be cut in two: lines of text and pictures. */
  lines: readonly Span[],
  /** Where the document wants a new sheet. */
  breaks: readonly number[],
  fullHeight: number,
  sheetHeight: number,
  /** Kept free above and below a cut: printers leave out the edge of the paper. */
  margin: number,
): Sheet[] {
  const starts = [...new Set([0, ...breaks])].sort((one, other) => one - other);
  return starts.flatMap((start, index) => {
    const end = starts[index + 1] ?? fullHeight;
    const sheets: Sheet[] = [];
    let top = start;
    // Less than a point is a matter of rounding.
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

/** The last place above `limit` that cuts nothing; what is higher than a sheet is cut all the same. */
function findCut(lines: readonly Span[], top: number, limit: number): number {
  let cut = limit;
  for (;;) {
    const crossing = lines.filter((line) => line.top < cut && line.bottom > cut && line.top > top);
    if (crossing.length === 0) return cut;
    cut = Math.min(...crossing.map((line) => line.top));
  }
}
