import { getAppLocale } from '@/i18n/i18n';

/** Picks the client's language for the windows that replace a vendor's in tests. */
export const say = (en: string, ar: string) => (getAppLocale() === 'ar' ? ar : en);
