const SPACE = '\u00a0';
/** "4 Mar, 2026", also in Arabic. */
const DAY = /(\d{1,2}) (\p{L}+[,،]?) (\d{4})/gu;
/** "1,200.00 SAR", "12 days": a number and the word that it counts. */
const AMOUNT = /(\d) (?=[\p{L}\p{Sc}])/gu;

/** Zero-width space, at which a long address may continue in the next line. */
const BREAK = '\u200b';

/**
 * For display only: a line never ends between a day and its year, an amount and its currency, or
 * within the parts of an e-mail address.
 */
export const keepTogether = (text: string): string =>
  text
    .replace(DAY, `$1${SPACE}$2${SPACE}$3`)
    .replace(AMOUNT, `$1${SPACE}`)
    .replace(/(?<=\S)@(?=\S)/g, `${BREAK}@`);
