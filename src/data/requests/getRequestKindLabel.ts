import type { TranslationKey } from '@/i18n/i18n';
import { REQUESTS_CREATE_SECTIONS_DATA } from './REQUESTS_CREATE_SECTIONS_DATA';

/** What the catalogue calls a kind; nothing for those that aren't filed there. */
export const getRequestKindLabel = (requestType: string | undefined): TranslationKey | undefined =>
  REQUESTS_CREATE_SECTIONS_DATA.flatMap(({ items }) => items).find(
    (item) => item.requestType === requestType,
  )?.labelKey;
