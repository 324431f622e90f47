import {
  dot,
  INK,
  illustration,
  PAPER,
  SUN,
  SUNLIGHT,
  sparkle,
} from '@/design-system/images/illustrations/illustration';

/** Browsers animate the drawings. Phones ignore this CSS and show them still. */
const MOTION = `<style>@media (prefers-reduced-motion:no-preference){.turn{animation:turn 32s linear infinite;transform-origin:40px 40px}.blink{animation:blink 4s ease-in-out infinite alternate}}@keyframes turn{to{transform:rotate(360deg)}}@keyframes blink{to{opacity:.3}}</style>`;

const scene = (shapes: string) => illustration(80, 80, MOTION + shapes);

const RAYS = Array.from(
  { length: 8 },
  (_, index) => `<path d="M40 12v7" transform="rotate(${index * 45} 40 40)" stroke="${SUN}"/>`,
).join('');

const cloud = (x: number, y: number) =>
  `<path d="M${x} ${y}a8 8 0 0 1-1-16 12 12 0 0 1 23-2 9 9 0 0 1 3 18z" fill="${PAPER}"/>`;

/** The sun behind a cloud. */
export const morning = scene(
  `<g class="turn">${RAYS}</g><circle cx="40" cy="40" r="14" fill="${SUNLIGHT}"/>${cloud(38, 62)}`,
);

/** The sun alone. */
export const afternoon = scene(
  `<g class="turn">${RAYS}</g><circle cx="40" cy="40" r="15" fill="${SUN}"/>`,
);

/** Moon and stars, light enough for a dark card. */
export const evening = scene(
  `<path d="M52 50a20 20 0 1 1-18-30 16 16 0 0 0 18 30z" fill="${SUNLIGHT}" stroke="${INK}"/><g class="blink">${sparkle(58, 24, 7)}${sparkle(66, 44, 4, PAPER)}</g>${dot(48, 14, 2, PAPER)}${dot(70, 30, 1.5, PAPER)}`,
);
