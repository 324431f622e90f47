export type Locale = 'en' | 'ar';

type PluralCategory = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other';

/**
 * The phone's engine has no `Intl.PluralRules`, and two languages need no library:
 * these are the CLDR rules for English and Arabic.
 */
export function cardinalCategory(locale: Locale, count: number): PluralCategory {
  const n = Math.abs(count);
  if (locale === 'en') return n === 1 ? 'one' : 'other';
  if (!Number.isInteger(n)) return 'other';
  if (n === 0) return 'zero';
  if (n === 1) return 'one';
  if (n === 2) return 'two';
  const lastTwo = n % 100;
  if (lastTwo >= 3 && lastTwo <= 10) return 'few';
  return lastTwo >= 11 ? 'many' : 'other';
}

export function ordinalCategory(locale: Locale, count: number): PluralCategory {
  if (locale === 'ar') return 'other';
  const n = Math.abs(count);
  const lastTwo = n % 100;
  if (n % 10 === 1 && lastTwo !== 11) return 'one';
  if (n % 10 === 2 && lastTwo !== 12) return 'two';
  if (n % 10 === 3 && lastTwo !== 13) return 'few';
  return 'other';
}
