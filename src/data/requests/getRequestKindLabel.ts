import type { TranslationKey } from '@/i18n/i18n';
import { REQUESTS_CREATE_SECTIONS_DATA } from './REQUESTS_CREATE_SECTIONS_DATA';

/** The name of a kind in the catalogue; undefined for kinds that can't be filed there. */
export const getRequestKindLabel = (requestType: string | undefined): TranslationKey | undefined =>
  REQUESTS_CREATE_SECTIONS_DATA.flatMap(({ items }) => items).find(
    (item) => item.requestType === requestType,
  )?.labelKey;
