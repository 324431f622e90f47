import {
  dot,
  GROUND,
  INK,
  illustration,
  PAPER,
  SHADE,
  SUN,
  SUNLIGHT,
  sparkle,
} from './illustration';

/** An open box with nothing in it. */
export const emptyBox = illustration(
  150,
  150,
  `<circle cx="75" cy="72" r="60" fill="${GROUND}" stroke="none"/>
<ellipse cx="75" cy="124" rx="48" ry="6" fill="${SHADE}" stroke="none"/>
<path d="M36 66l39-14 39 14-39 15z" fill="${SHADE}"/>
<path d="M36 66v42l39 16V81z" fill="${PAPER}"/>
<path d="M114 66v42l-39 16V81z" fill="${SUN}"/>
<path d="M36 66L23 82l39 15 13-16z" fill="${SUNLIGHT}"/>
<path d="M114 66l13 16-39 15-13-16z" fill="${PAPER}"/>
<path d="M75 44c-5-7 7-9 2-17-3-5-9-3-9 1" stroke-dasharray="0.1 5.5"/>
${sparkle(112, 36, 7)}${sparkle(32, 42, 5, INK)}${dot(124, 56, 3)}${dot(48, 24, 2.5)}`,
);
