import { dot, illustration, PAPER, SUN, SUNLIGHT, sparkle, writing } from './illustration';

/** A tray with letters. It reaches to the end of the card on which it is shown. */
export const inboxBanner = illustration(
  76,
  84,
  `<circle cx="52" cy="40" r="32" fill="${SUNLIGHT}" stroke="none"/>
<path d="M18 10h52a6 6 0 0 1 6 6v34H18z" fill="${PAPER}"/>
${writing(28, 22, 22, SUN)}${writing(28, 33, 40)}
<path d="M10 44h18c2 0 3 1 4 3 3 7 10 9 17 9h27v24H16a6 6 0 0 1-6-6z" fill="${PAPER}"/>
${sparkle(8, 22, 6)}${dot(10, 34, 2.5)}`,
);
