import type { TranslationKey } from '@/i18n/i18n';
import type { FilterSegment } from './filterCounts';

/** The segments of a filter sheet, in the order in which they are shown. */
export const filterCategorySegments: readonly { key: FilterSegment; label: TranslationKey }[] = [
  { key: 'status', label: 'spend.label.status' },
  { key: 'details', label: 'spend.label.details' },
  {
    key: 'submitter',
    label: 'spend.set_up_invoice_management.permissions.access_invoice_management.submitter',
  },
  { key: 'sort', label: 'spend.label.sort' },
];
