/*
 * Holds the English and Arabic texts for a missing connection, retrying and skipping.
 */
import type { Dictionary } from '../Dictionary';

export const startUp = {
  'start.no_connection': { en: 'No internet connected', ar: 'لا يوجد اتصال بالإنترنت' },
  'start.retry': { en: 'Retry', ar: 'إعادة المحاولة' },
  'start.skip': { en: 'Skip', ar: 'تخطي' },
} satisfies Dictionary;
