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

/** Writes a record as JSON, every text of two languages in the given one. */
export function toJson(record: unknown, locale: Locale): string {
  return JSON.stringify(record ?? null, (_, value) =>
    value instanceof Words ? value[locale] : value,
  );
}
