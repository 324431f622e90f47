import { getAppLocale } from '@/i18n/i18n';

/** What stands in for a vendor's window speaks the client's language, as that would. */
export const say = (en: string, ar: string) => (getAppLocale() === 'ar' ? ar : en);
