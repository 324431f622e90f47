/*
 * Composes the drawing as SVG text from the shared shapes. Later shapes cover earlier ones, so the
 * people come after the calendar to stand in front of it.
 */
import {
  dot,
  GROUND,
  INK,
  illustration,
  LEAF,
  PAPER,
  SHADE,
  SUN,
  SUNLIGHT,
  sparkle,
} from './illustration';

/**
 * `y` is the centre of the head, while the body's lower edge stays at 158. With `y` 112 the sides
 * rise by 8 and the shoulders peak at 127 instead of 135. Keep `y` at 120 or less, or the sides
 * would run below that edge.
 */
const person = (x: number, y: number, color: string): string =>
  `<path d="M${x - 22} 158v${y - 120}c0-14 9-23 22-23s22 9 22 23v${120 - y}z" fill="${color}"/><circle cx="${x}" cy="${y}" r="12" fill="${PAPER}"/>`;

/** A calendar and a complete team: nobody is absent today. */
export const everyoneIsIn = illustration(
  280,
  190,
  `<circle cx="140" cy="88" r="78" fill="${GROUND}" stroke="none"/>
<rect x="86" y="26" width="108" height="96" rx="10" fill="${PAPER}"/>
<path d="M86 50V36a10 10 0 0 1 10-10h88a10 10 0 0 1 10 10v14z" fill="${SUN}"/>
<path d="M112 18v15M168 18v15"/>
${[0, 1, 2, 3].map((column) => dot(108 + column * 21, 66, 4, column === 2 ? INK : SHADE)).join('')}
<ellipse cx="140" cy="160" rx="98" ry="7" fill="${SHADE}" stroke="none"/>
${person(92, 120, SUNLIGHT)}${person(188, 120, LEAF)}${person(140, 112, SUN)}
${sparkle(226, 46, 8)}${sparkle(50, 62, 6, INK)}${dot(232, 84, 3)}${dot(58, 32, 3)}`,
);
