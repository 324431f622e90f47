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

/** A bell. The lower part stays empty for the text that is laid over it. */
export const emptyNotifications = illustration(
  343,
  280,
  `<circle cx="171" cy="86" r="66" fill="${GROUND}" stroke="none"/>
<ellipse cx="171" cy="140" rx="52" ry="6" fill="${SHADE}" stroke="none"/>
<path d="M157 120a15 15 0 0 0 29 0z" fill="${SUN}"/>
<path d="M171 38a5 5 0 0 1 5 5v3c17 3 27 17 27 35v13c0 8 3 13 8 18 3 3 1 8-3 8h-74c-4 0-6-5-3-8 5-5 8-10 8-18v-13c0-18 10-32 27-35v-3a5 5 0 0 1 5-5z" fill="${PAPER}"/>
<path d="M151 82c0-12 6-20 15-23" stroke="${SUNLIGHT}" stroke-width="5"/>
<path d="M214 52h12l-12 14h12M233 32h9l-9 11h9"/>
${sparkle(104, 50, 8)}${sparkle(246, 104, 6, INK)}${dot(92, 96, 3)}${dot(118, 26, 2.5, INK)}${dot(258, 74, 3)}`,
);
