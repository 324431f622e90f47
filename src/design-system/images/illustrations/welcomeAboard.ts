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
  writing,
} from './illustration';

/** The badge of a new employee, on a ribbon. */
export const welcomeAboard = illustration(
  280,
  240,
  `<circle cx="140" cy="126" r="96" fill="${GROUND}" stroke="none"/>
<path d="M104 4l28 60h16l28-60" fill="${SUNLIGHT}"/>
<path d="M104 4l28 60M176 4l-28 60"/>
<rect x="128" y="58" width="24" height="20" rx="5" fill="${SUN}"/>
<rect x="82" y="74" width="116" height="142" rx="14" fill="${PAPER}"/>
<path d="M126 88h28" stroke="${SHADE}" stroke-width="6"/>
<path d="M108 160c0-18 14-27 32-27s32 9 32 27z" fill="${SUN}"/>
<circle cx="140" cy="122" r="15" fill="${PAPER}"/>
<path d="M134 125q6 5 12 0"/>
${writing(112, 178, 56)}${writing(122, 194, 36)}
<circle cx="196" cy="204" r="19" fill="${LEAF}"/>
<path d="M187 204l6 7 12-13"/>
${sparkle(228, 84, 10)}${sparkle(52, 108, 8, INK)}${sparkle(66, 190, 7)}${dot(236, 132, 4)}${dot(48, 152, 3, SUN)}${dot(210, 44, 3, INK)}`,
);
