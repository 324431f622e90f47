/** Arabic keyboards write their own digits and decimal sign; the service reads Western ones. */
export const toWesternDigits = (text: string): string =>
  text.replace(/[٠-٩۰-۹]/g, (digit) => String((digit.codePointAt(0) ?? 0) % 16)).replace('٫', '.');
