import { GROUND, illustration, PAPER, SHADE, SUN, sparkle, writing } from './illustration';

/** Two rows of a list, with room for a badge over the lower edge. */
export const emptyList = illustration(
  152,
  118,
  `<circle cx="76" cy="56" r="52" fill="${GROUND}" stroke="none"/>
<rect x="28" y="16" width="96" height="34" rx="8" fill="${PAPER}" stroke="${SHADE}"/>
<rect x="14" y="38" width="124" height="42" rx="9" fill="${PAPER}"/>
<circle cx="34" cy="59" r="9" fill="${SUN}"/>
${writing(54, 53, 58)}${writing(54, 66, 36)}
${sparkle(138, 22, 6)}${sparkle(14, 26, 4.5, SHADE)}`,
);
