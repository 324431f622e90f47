import dayjs from 'dayjs';
import english from 'dayjs/locale/en';
import postFormat from 'dayjs/plugin/preParsePostFormat';
import { ARABIC_DATES } from './arabicDates';
import { findTexts, type TranslationKey } from './dictionaries';
import { fillPlaceholders } from './fillPlaceholders';
import { cardinalCategory, type Locale, ordinalCategory } from './plurals';

export type { TranslationKey } from './dictionaries';
export type { Locale } from './plurals';

export const DEFAULT_LOCALE: Locale = 'en';
export const SUPPORTED_LOCALES: readonly Locale[] = ['en', 'ar'];

export type TranslationOptions = {
  /** A number selects the plural form; a text only fills `{{count}}`. */
  count?: number | string | null;
  /** Selects an ordinal form ("1st") instead of a cardinal one. */
  isOrdinal?: boolean;
  /** Looks the text up in this language, whatever the language of the app. */
  language?: Locale;
  /** Shown when no dictionary holds the key. */
  defaultText?: string;
  [placeholder: string]: unknown;
};

export type Translate = (key: TranslationKey, options?: TranslationOptions) => string;
export type TranslateText = (
  text: string | null | undefined,
  options?: TranslationOptions,
) => string;
type Listener = (language: string) => void;

export function isSupportedLocale(code: unknown): code is Locale {
  return SUPPORTED_LOCALES.includes(code as Locale);
}

function candidates(text: string, locale: Locale, options: TranslationOptions): string[] {
  const { count, isOrdinal } = options;
  if (typeof count !== 'number') return [text];
  if (isOrdinal) return [`${text}_ordinal_${ordinalCategory(locale, count)}`, text];
  const form = `${text}_${cardinalCategory(locale, count)}`;
  return count === 0 ? [`${text}_zero`, form, text] : [form, text];
}

function find(text: string, language: string, options: TranslationOptions): string | undefined {
  const requested = options.language ?? language;
  const chain = requested === 'ar' ? (['ar', 'en'] as const) : (['en'] as const);
  for (const locale of chain) {
    for (const candidate of candidates(text, locale, options)) {
      const found = findTexts(candidate)?.[locale];
      if (found !== undefined) return found;
    }
  }
  return undefined;
}

function lookUp(language: string, text: string | null | undefined, options: TranslationOptions) {
  if (!text) return '';
  return fillPlaceholders(find(text, language, options) ?? options.defaultText ?? text, options);
}

class TranslationRuntime {
  /** The code that was set last; empty until `initI18n` has run. */
  language = '';
  private listeners = new Set<Listener>();

  /** The supported language in which texts are looked up. */
  get resolvedLanguage(): Locale {
    return isSupportedLocale(this.language) ? this.language : DEFAULT_LOCALE;
  }

  t: Translate = (key, options = {}) => lookUp(this.language, key, options);

  /** For texts that come from the service: some are keys, the others are shown as they are. */
  tText: TranslateText = (text, options = {}) => lookUp(this.language, text, options);

  async changeLanguage(code: string): Promise<void> {
    this.language = code;
    for (const listener of [...this.listeners]) listener(code);
  }

  addListener(listener: Listener): () => void {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }
}

export const i18n = new TranslationRuntime();

/** Shown for an invalid date instead of the library's "Invalid Date". */
const invalidDate = '--';
const ENGLISH_DATES = { ...english, invalidDate };
dayjs.extend(postFormat);
// Registers the English locale even if the app starts in Arabic, in which some dates are English as
// well.
dayjs.locale(ENGLISH_DATES, undefined, true);

// First listener, so that every later one already formats dates in the new language.
i18n.addListener((code) => {
  // Passes the locale itself, not its name: bundlers remove an import that isn't used.
  dayjs.locale(code === 'ar' ? { ...ARABIC_DATES, invalidDate } : ENGLISH_DATES);
});

export function initI18n(locale: string | null | undefined): Promise<void> {
  return i18n.changeLanguage(isSupportedLocale(locale) ? locale : DEFAULT_LOCALE);
}

export function getAppLocale(): Locale {
  return i18n.resolvedLanguage;
}

/** For code outside components; a component takes `t` from `useTranslation`. */
export const t: Translate = i18n.t;
export const tText: TranslateText = i18n.tText;
