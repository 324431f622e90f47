import type { TranslationKey } from '@/i18n/i18n';
import { listKinds } from './listKinds';
import type { RequestKindFacts } from './REQUEST_KIND_FACTS';
import type { RequestType } from './REQUEST_TYPES';

type CatalogueSection = {
  labelKey: TranslationKey;
  items: readonly { requestType: RequestType; labelKey: TranslationKey }[];
};

const toSection = (
  name: RequestKindFacts['section'],
  labelKey: TranslationKey,
): CatalogueSection => ({
  labelKey,
  items: listKinds(
    (requestType, { section, label }) =>
      section === name && label !== null && [{ requestType, labelKey: label }],
  ),
});

/**
 * All kinds of request that can be filed from the catalogue, in the order in which it shows them.
 */
export const REQUESTS_CREATE_SECTIONS_DATA: readonly CatalogueSection[] = [
  toSection('wages', 'label.earned_salary'),
  toSection('attendance', 'label.attendance'),
  toSection('finance', 'label.finance'),
  toSection('hr', 'hr'),
];
