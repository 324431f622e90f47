import { isLocaleIsAR } from './isLocaleIsAR';

/**
 * Keeps a text in Latin letters, such as a date, in one piece within an Arabic line. Otherwise the
 * numbers at its ends change places with their neighbours.
 */
export const isolateText = (text: string): string =>
  text && isLocaleIsAR() ? `\u2066${text}\u2069` : text;
