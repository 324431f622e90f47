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

/** A calendar and a cup of coffee: no shift today. */
export const noShift = illustration(
  180,
  140,
  `<circle cx="90" cy="68" r="60" fill="${GROUND}" stroke="none"/>
<ellipse cx="92" cy="118" rx="66" ry="6" fill="${SHADE}" stroke="none"/>
<rect x="28" y="28" width="78" height="88" rx="10" fill="${PAPER}"/>
<path d="M28 50V38a10 10 0 0 1 10-10h58a10 10 0 0 1 10 10v12z" fill="${INK}"/>
<path d="M47 20v14M87 20v14"/>
<path d="M46 70h43M46 88h30" stroke="${SHADE}" stroke-width="5" stroke-dasharray="0.1 12"/>
<path d="M138 92h6a9 9 0 0 1 0 18h-8"/>
<path d="M96 84h42v20a12 12 0 0 1-12 12h-18a12 12 0 0 1-12-12z" fill="${SUN}"/>
<path d="M105 94v9" stroke="${SUNLIGHT}" stroke-width="4"/>
<path d="M116 75c-3-5 3-7 0-12M129 75c-3-5 3-7 0-12"/>
${sparkle(148, 34, 7)}${sparkle(14, 66, 5, INK)}${dot(154, 62, 3)}${dot(16, 38, 2.5)}`,
);
