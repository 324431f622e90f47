import { direction } from '@/platform/direction';

const [LEFT_TO_RIGHT, RIGHT_TO_LEFT] = ['\u200e', '\u200f'];
const [LATIN, ANY, END] = ['\u2066', '\u2068', '\u2069'];

/**
 * In an Arabic text, the parts of a Latin one, such as an English date, would be reordered. These
 * marks keep them in order.
 */
export const keepLeftToRight = (text: string): string =>
  direction.isRTL && text ? `${LATIN}${text}${END}` : text;

/**
 * For a text that may begin with a signed number, "-8 days". In an Arabic text, the sign would
 * otherwise move behind its number.
 */
export const keepSign = (text: string): string =>
  text.replace(/^[+-] ?[\d.:]+/, (number) => keepLeftToRight(number));

/** "-8 hrs" of "8 hrs" */
export const writeSigned = (sign: '+' | '-', duration: string): string =>
  keepSign(`${sign}${duration}`);

/**
 * For several lines whose first one isn't Arabic: a browser would lay out all of them from left to
 * right.
 */
export const startRightToLeft = (text: string): string =>
  direction.isRTL && text ? `${RIGHT_TO_LEFT}${text}` : text;

/** For a name within a sentence, which may be written in the other script. */
export const isolate = (text: string): string => `${ANY}${text}${END}`;

/**
 * For a sentence that may begin with a name in the other script, whose first letter would decide
 * the direction.
 */
export const startInAppDirection = (text: string): string =>
  `${direction.isRTL ? RIGHT_TO_LEFT : LEFT_TO_RIGHT}${text}`;

/**
 * Invisible marks for lines put together from texts of both scripts. `start` goes first: without it
 * a line runs from left to right when its first letter is Latin. `open` and `close` go around each
 * part.
 */
export const getTextMarks = () =>
  direction.isRTL
    ? { start: RIGHT_TO_LEFT, open: ANY, close: END }
    : { start: '', open: '', close: '' };
