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
  writing,
} from './illustration';

/** Finished requests. The lower part stays empty for the text that is laid over it. */
export const emptyRequests = illustration(
  343,
  190,
  `<path d="M0 0h343v190H0z" fill="${GROUND}" stroke="none"/>
<ellipse cx="171" cy="112" rx="96" ry="7" fill="${SHADE}" stroke="none"/>
<rect x="104" y="42" width="54" height="66" rx="7" fill="${PAPER}" transform="rotate(-9 131 75)"/>
<rect x="185" y="42" width="54" height="66" rx="7" fill="${SUNLIGHT}" transform="rotate(9 212 75)"/>
<rect x="138" y="26" width="66" height="84" rx="8" fill="${PAPER}"/>
<path d="M159 26v-2a5 5 0 0 1 5-5h14a5 5 0 0 1 5 5v2a5 5 0 0 1-5 5h-14a5 5 0 0 1-5-5z" fill="${INK}"/>
${writing(152, 48, 38)}${writing(152, 62, 26)}${writing(152, 76, 16)}
<circle cx="196" cy="94" r="17" fill="${SUN}"/>
<path d="M188 95l5.5 5.5 10-11"/>
${sparkle(86, 38, 8)}${sparkle(262, 30, 6, INK)}${dot(250, 58, 3)}${dot(78, 78, 3)}${dot(104, 22, 2.5, INK)}`,
);
