export type Band = { top: number; height: number };

/** Height of a toast with one line, and some space. */
const LEAST_HEIGHT = 48;
const GAP = 4;

/** The first position from `top` on at which a toast covers none of the bands. */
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
