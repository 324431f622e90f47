export type RingSlice = { name: string; value: number; color: string };

/** Side of the square that holds the whole ring. */
export const SIZE = 200;
export const STROKE = 16;

const CENTRE = SIZE / 2;
const RADIUS = CENTRE - STROKE / 2;

/** Gap between two slices, as a share of the half ring. */
const GAP = 0.008;

const at = (share: number) => {
  const x = CENTRE - RADIUS * Math.cos(Math.PI * share);
  const y = CENTRE - RADIUS * Math.sin(Math.PI * share);
  return `${x.toFixed(2)} ${y.toFixed(2)}`;
};

const getArc = (from: number, to: number) => `M${at(from)}A${RADIUS} ${RADIUS} 0 0 1 ${at(to)}`;

/**
 * Divides a half ring among the slices in proportion to their values. The service sends some
 * amounts as text.
 */
export function getArcs(slices: readonly RingSlice[]) {
  const shown = slices
    .map((slice) => ({ ...slice, value: Number(slice.value) }))
    .filter(({ value }) => value > 0);
  const total = shown.reduce((sum, { value }) => sum + value, 0);
  let reached = 0;
  return shown.map(({ name, value, color }, index) => {
    const from = reached / total;
    reached += value;
    const to = index < shown.length - 1 ? Math.max(from, reached / total - GAP) : 1;
    return { name, color, path: getArc(from, to) };
  });
}

/**
 * The path of a rounded cap below one end of the ring. It overlaps the ring by half a point, so
 * that no hairline shows between them.
 */
export const getCap = (share: 0 | 1) => {
  const x = share * (SIZE - STROKE);
  return `M${x} ${CENTRE - 0.5}v.5a${STROKE / 2} ${STROKE / 2} 0 0 0 ${STROKE} 0v-.5z`;
};
