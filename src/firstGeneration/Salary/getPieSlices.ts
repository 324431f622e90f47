export type PieEntry = { name: string; population: number; color: string };

export const RADIUS = 100;

/** The point on the circle at this share of its circumference, clockwise from the top. */
const at = (share: number) => {
  const angle = 2 * Math.PI * share;
  const x = RADIUS + RADIUS * Math.sin(angle);
  const y = RADIUS - RADIUS * Math.cos(angle);
  return `${x.toFixed(2)} ${y.toFixed(2)}`;
};

/**
 * Draws each entry's share of the total as an SVG path. Entries that are zero or negative get none.
 * The service may send an amount as a string.
 */
export function getPieSlices(entries: readonly PieEntry[]) {
  const shown = entries
    .map((entry) => ({ ...entry, population: Number(entry.population) }))
    .filter(({ population }) => population > 0);
  const total = shown.reduce((sum, { population }) => sum + population, 0);
  let reached = 0;
  return shown.map(({ name, population, color }) => {
    const from = reached / total;
    reached += population;
    const to = reached / total;
    const isLarge = to - from > 0.5 ? 1 : 0;
    const path = `M${RADIUS} ${RADIUS}L${at(from)}A${RADIUS} ${RADIUS} 0 ${isLarge} 1 ${at(to)}Z`;
    return { name, color, path };
  });
}
