import {
  dot,
  GROUND,
  INK,
  illustration,
  LEAF,
  PAPER,
  SUN,
  SUNLIGHT,
  sparkle,
} from './illustration';

/** A party popper. */
export const success = illustration(
  200,
  170,
  `<circle cx="100" cy="88" r="72" fill="${GROUND}" stroke="none"/>
<path d="M78 62l46 46-66 27c-5 2-9-2-7-7z" fill="${SUN}"/>
<path d="M66 92l28 28M57 113l16 16" stroke="${PAPER}" stroke-width="5"/>
<path d="M78 62l46 46-66 27c-5 2-9-2-7-7z"/>
<ellipse cx="101" cy="85" rx="32.5" ry="10" transform="rotate(45 101 85)" fill="${SUNLIGHT}"/>
<path d="M108 66c-2-12 4-16 2-28M122 78c10-8 8-18 22-22M122 92c12 0 14 8 28 4"/>
<rect x="84" y="30" width="10" height="10" rx="2" fill="${LEAF}" transform="rotate(-18 89 35)"/>
<rect x="154" y="70" width="10" height="10" rx="2" fill="${SUN}" transform="rotate(24 159 75)"/>
<rect x="130" y="28" width="8" height="8" rx="2" fill="${PAPER}" transform="rotate(30 134 32)"/>
<circle cx="148" cy="118" r="5" fill="${LEAF}"/>
${sparkle(164, 42, 8)}${sparkle(62, 44, 6, INK)}${dot(112, 22, 3, SUN)}${dot(172, 98, 3, INK)}${dot(126, 50, 3, INK)}`,
);
