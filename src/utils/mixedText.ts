import { isLocaleIsAR } from './isLocaleIsAR';

const RIGHT_TO_LEFT = '\u200f';
const [LATIN, ANY, END] = ['\u2066', '\u2068', '\u2069'];

/**
 * Keeps a text in Latin letters, such as a date, in one piece within an Arabic line. Otherwise the
 * numbers at its ends change places with their neighbours.
 */
export const isolateLatin = (text: string): string =>
  text && isLocaleIsAR() ? `${LATIN}${text}${END}` : text;

/**
 * Invisible marks for lines put together from texts of both scripts. `start` goes first: without it
 * a line runs from left to right when its first letter is Latin. `open` and `close` go around each
 * part.
 */
export const getTextMarks = () =>
  isLocaleIsAR()
    ? { start: RIGHT_TO_LEFT, open: ANY, close: END }
    : { start: '', open: '', close: '' };
