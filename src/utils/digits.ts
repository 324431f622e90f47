/** Numbers and addresses copied from Arabic texts bring invisible marks that keep their direction. */
export const withoutDirectionMarks = (text: string): string =>
  text.replace(/[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '');

/** Arabic keyboards write their own digits and decimal sign; the service reads Western ones. */
export const toWesternDigits = (text: string): string =>
  withoutDirectionMarks(text)
    .replace(/[٠-٩۰-۹]/g, (digit) => String((digit.codePointAt(0) ?? 0) % 16))
    .replace('٫', '.');

/**
 * An amount as people type or paste it: "1,000" is a thousand. A comma that parts no thousands stays, for
 * it may have been meant as a point, as the one of "0,500" surely was.
 */
export const readAmount = (text: string): string =>
  toWesternDigits(text)
    .replace(/\s/g, '')
    .replace(/^\D*[1-9][\d,٬]*/, (whole) => whole.replace(/(\d)[,٬](?=\d{3}(?!\d))/g, '$1'));
