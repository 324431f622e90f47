export type PieEntry = { name: string; population: number; color: string };

export const RADIUS = 100;

/** A point of the rim, from its top clockwise. */
const at = (share: number) => {
  const angle = 2 * Math.PI * share;
  const x = RADIUS + RADIUS * Math.sin(angle);
  const y = RADIUS - RADIUS * Math.cos(angle);
  return `${x.toFixed(2)} ${y.toFixed(2)}`;
};

/**
 * Each entry's share of the whole as a path; what is taken away or nothing has none. The service may
 * write an amount as text.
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
