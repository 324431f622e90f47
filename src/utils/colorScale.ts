const parse = (color: string) =>
  [1, 3, 5].map((place) => Number.parseInt(color.slice(place, place + 2), 16));

const toHex = (value: number) => Math.round(value).toString(16).padStart(2, '0');

/**
 * Returns `count` colours, evenly spread from the first to the last of the given ones ("#rrggbb").
 */
export function getColorScale(through: readonly [string, ...string[]], count: number): string[] {
  const stops = through.map(parse);
  return Array.from({ length: count }, (_, index) => {
    const place = count > 1 ? (index / (count - 1)) * (stops.length - 1) : 0;
    const from = stops[Math.floor(place)] ?? [];
    const to = stops[Math.ceil(place)] ?? [];
    const share = place % 1;
    return `#${from.map((value, part) => toHex(value + ((to[part] ?? 0) - value) * share)).join('')}`;
  });
}
