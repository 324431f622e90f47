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

/** A cloud with an unplugged cable. */
export const offline = illustration(
  240,
  190,
  `<circle cx="120" cy="88" r="76" fill="${GROUND}" stroke="none"/>
<circle cx="158" cy="54" r="22" fill="${SUN}"/>
<path d="M158 20v-8M182 30l6-6M192 54h8M182 78l6 6" stroke="${SUN}"/>
<path d="M82 112a25 25 0 0 1-3-50 36 36 0 0 1 69-8 29 29 0 0 1 10 58z" fill="${PAPER}"/>
<path d="M78 76a22 22 0 0 1 9-2" stroke="${SUNLIGHT}" stroke-width="5"/>
<path d="M106 82v5M136 82v5M113 97c4-5 12-5 16 0"/>
<path d="M120 112v14c0 10-8 14-18 14H88"/>
<path d="M88 131v18h-8a9 9 0 0 1 0-18z" fill="${INK}"/>
<path d="M71 136h-8M71 144h-8"/>
<path d="M40 131h8a9 9 0 0 1 0 18h-8z" fill="${PAPER}"/>
<path d="M40 140H26c-8 0-12 5-12 12v14"/>
${sparkle(202, 116, 7)}${sparkle(44, 48, 6, INK)}${dot(208, 88, 3)}${dot(60, 26, 3)}${dot(176, 142, 3, SHADE)}`,
);
