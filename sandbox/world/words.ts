export type Locale = 'en' | 'ar';

/** A text in both languages; an answer carries the one that its reader asked for. */
export class Words {
  readonly en: string;
  readonly ar: string;

  constructor(en: string, ar: string) {
    this.en = en;
    this.ar = ar;
  }
}

export const words = (en: string, ar: string) => new Words(en, ar);

/**
 * Text that a person wrote. The scenario's texts exist in both languages, so that every reader
 * understands them.
 */
export type Written = string | Words;

/** The text in all its languages and in lower case, for searching. */
export const searchable = (text: Written): string =>
  (text instanceof Words ? `${text.en} ${text.ar}` : text).toLowerCase();

/** An entry of a list, its name as the reader's language has it. */
export const translated = <Id>({ id, name }: { id: Id; name: Words }) => ({ id, name_i18n: name });

/** Writes a record as JSON, every text of two languages in the given one. */
export function toJson(record: unknown, locale: Locale): string {
  return JSON.stringify(record ?? null, (_, value) =>
    value instanceof Words ? value[locale] : value,
  );
}

/** The month and the year of a day, such as "March 2026". */
export function monthOf(day: string): Words {
  const inLanguage = (language: string) =>
    new Intl.DateTimeFormat(language, { month: 'long', year: 'numeric', timeZone: 'UTC' }).format(
      Date.parse(day),
    );
  return words(inLanguage('en'), inLanguage('ar-EG-u-nu-latn'));
}

/** A date to show, such as "5 Sep, 2026". Dates that a form reads back are not formatted. */
export function dateOf(day: string): Words {
  const write = (language: string, options: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(language, { ...options, timeZone: 'UTC' }).format(Date.parse(day));
  const year = day.slice(0, 4);
  return words(
    `${write('en-GB', { day: 'numeric' })} ${write('en-US', { month: 'short' })}, ${year}`,
    `${write('ar-EG-u-nu-latn', { day: 'numeric', month: 'long' })}، ${year}`,
  );
}

/** A moment as comments show it, such as "10 Mar, 9:05 AM". */
export function timeOf(moment: string): Words {
  const write = (language: string, options: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(language, { ...options, timeZone: 'Asia/Riyadh' }).format(
      new Date(moment),
    );
  const time = { hour: 'numeric', minute: '2-digit' } as const;
  return words(
    `${write('en', { day: 'numeric' })} ${write('en', { month: 'short' })}, ${write('en', time)}`,
    write('ar-u-nu-latn', { day: 'numeric', month: 'short', ...time }),
  );
}
