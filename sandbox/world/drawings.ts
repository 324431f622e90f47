/**
 * Draws portraits, a loudspeaker and logos as SVG text. Nothing is random or remembered: the seed
 * picks the colours through `pick`, so the same input gives the same picture. Changing the length
 * or order of a palette recolours existing people and companies.
 */
const SKINS = ['#f2cfb0', '#e3b48d', '#c98f65', '#a06a45'];
const CLOTHES = ['#2f6f73', '#7a4b8c', '#b5523b', '#3c5a99', '#5c7a3a'];
const WALLS = ['#dfeeee', '#efe6f3', '#f7e8e2', '#e4eaf6', '#edf2e4'];

/**
 * The remainder wraps large seeds around: seed 12 with five colours gives index 2. A negative or
 * fractional seed can miss the list and falls back to grey.
 */
const pick = (colors: string[], seed: number) => colors[seed % colors.length] ?? '#888';

/** A friendly face that stays the same for a person. */
export function drawPortrait(seed: number, gender: 'male' | 'female'): string {
  // Seed 5 gives 35 % 4 = 3, the last skin, while its clothes use 5 % 5 = 0. As 7 and 4 share no
  // factor, consecutive seeds still reach all four skins.
  const skin = pick(SKINS, seed * 7);
  const cloth = pick(CLOTHES, seed);
  const head =
    gender === 'female'
      ? `<path d="M26 54c0-20 10-32 24-32s24 12 24 32c0 12-3 24-8 30H34c-5-6-8-18-8-30z" fill="${cloth}"/><ellipse cx="50" cy="50" rx="15" ry="18" fill="${skin}"/>`
      : `<ellipse cx="50" cy="48" rx="17" ry="20" fill="${skin}"/><path d="M32 46c-2-16 8-24 18-24s20 8 18 24c-3-8-8-11-18-11s-15 3-18 11z" fill="#3b2b24"/><path d="M36 56c2 12 8 15 14 15s12-3 14-15c-4 5-8 6-14 6s-10-1-14-6z" fill="#3b2b24"/>`;
  // SVG paints in order, so the wall comes first and the eyes and mouth last, or the head would
  // cover them.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><rect width="100" height="100" fill="${pick(WALLS, seed)}"/><path d="M14 100c2-20 16-28 36-28s34 8 36 28z" fill="${cloth}"/>${head}<circle cx="44" cy="48" r="1.8" fill="#2b211c"/><circle cx="56" cy="48" r="1.8" fill="#2b211c"/><path d="M45 58q5 4 10 0" fill="none" stroke="#2b211c" stroke-width="1.6" stroke-linecap="round"/></svg>`;
}

/** A loudspeaker, beside every announcement. */
export const drawLoudspeaker = (): string =>
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="#2f6f73" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"><path d="M3 10v4h4l10 5V5L7 10zM8 14l1.5 5.5h3L11 15.5M20.5 10v4"/></svg>';

/** A leaf in a circle, in the company's own colour. */
export function drawLogo(seed: number): string {
  const color = pick(CLOTHES, seed);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><circle cx="50" cy="50" r="46" fill="${color}"/><path d="M50 20c18 12 24 30 0 60-24-30-18-48 0-60z" fill="#fff"/><path d="M50 34v46" stroke="${color}" stroke-width="4" stroke-linecap="round"/></svg>`;
}
