import type { TranslationKey } from '@/i18n/i18n';
import type { SpendSort } from './ExpenseFilters';

type SortFilter = { value: SpendSort; label: TranslationKey };

/** The service names the amount of a report differently from that of a claim. */
const getSortFilters = (amount: string): readonly SortFilter[] => [
  { value: { sort_by: 'created_at', order: 'desc' }, label: 'spend.communication.new_to_old' },
  { value: { sort_by: 'created_at', order: 'asc' }, label: 'spend.communication.old_to_new' },
  { value: { sort_by: amount, order: 'desc' }, label: 'spend.label.highest_amount_to_lowest' },
  { value: { sort_by: amount, order: 'asc' }, label: 'spend.label.lowest_amount_to_highest' },
];

/** For claims, and for the reports that wait for a review. */
export const SORT_FILTERS = getSortFilters('amount');
export const REPORT_SORT_FILTERS = getSortFilters('requested_amount');
