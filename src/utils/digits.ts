/** Numbers and addresses copied from Arabic texts contain invisible direction marks. */
export const withoutDirectionMarks = (text: string): string =>
  text.replace(/[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '');

/** Arabic keyboards write their own digits and decimal sign; the service reads Western ones. */
export const toWesternDigits = (text: string): string =>
  withoutDirectionMarks(text)
    .replace(/[٠-٩۰-۹]/g, (digit) => String((digit.codePointAt(0) ?? 0) % 16))
    .replace('٫', '.');

/**
 * Removes thousands separators from a typed or pasted amount: "1,000" becomes "1000". Other commas
 * are kept, since they may be meant as a decimal point, like the one in "0,500".
 */
export const readAmount = (text: string): string =>
  toWesternDigits(text)
    .replace(/\s/g, '')
    .replace(/^\D*[1-9][\d,٬]*/, (whole) => whole.replace(/(\d)[,٬](?=\d{3}(?!\d))/g, '$1'));
