import { Signal } from '@/platform/shared/Signal';
import type { RowChange } from '../requests/decisions';
import type { ExpenseReportRecord } from './SpendRecords';

/**
 * Emits reports that were found changed when somebody opened them or wanted to decide on them, so that
 * their cards show the new values even in a list that stays as it is.
 */
export const reportChanges = new Signal<[RowChange<ExpenseReportRecord>]>();
