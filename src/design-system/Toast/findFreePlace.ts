export type Band = { top: number; height: number };

/** Of a message with one line, and a little air. */
const LEAST_HEIGHT = 48;
const GAP = 4;

/** From `top` on, the first place that leaves all these free. */
export function findFreePlace(top: number, bands: readonly Band[]): number {
  const covered = bands.filter((band) => band.height > 0).sort((one, other) => one.top - other.top);
  return covered.reduce(
    (place, band) =>
      band.top < place + LEAST_HEIGHT && band.top + band.height > place
        ? band.top + band.height + GAP
        : place,
    top,
  );
}
