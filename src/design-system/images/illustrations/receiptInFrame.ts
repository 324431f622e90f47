import { GROUND, INK, illustration, LEAF, PAPER, SUN, sparkle, writing } from './illustration';

/** How to photograph a receipt: flat and completely in the frame. */
export const receiptInFrame = illustration(
  343,
  198,
  `<rect width="343" height="198" rx="12" fill="${GROUND}" stroke="none"/>
<path d="M98 46v-14q0-10 10-10h14M221 22h14q10 0 10 10v14M245 152v14q0 10-10 10h-14M122 176h-14q-10 0-10-10v-14" stroke="${SUN}" stroke-width="5"/>
<path d="M128 36h87v122l-10.9-8-10.9 8-10.9-8-10.8 8-10.9-8-10.9 8-10.9-8-10.8 8z" fill="${PAPER}"/>
<circle cx="171.5" cy="56" r="9" fill="${SUN}"/>
${writing(142, 80, 34)}${writing(190, 80, 11)}${writing(142, 96, 26)}${writing(190, 96, 11)}
<path d="M142 111h59" stroke-dasharray="1 6"/>
${writing(142, 127, 20, INK)}${writing(184, 127, 17, INK)}
<circle cx="215" cy="150" r="15" fill="${LEAF}"/>
<path d="M208 150l5 6 9-11"/>
${sparkle(62, 66, 8)}${sparkle(284, 118, 10)}${sparkle(70, 140, 6)}`,
);
