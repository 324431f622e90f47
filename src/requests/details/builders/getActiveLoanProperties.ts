/*
 * Turns one loan into four rows: type, status badge, amounts, and the month in which the
 * installments end.
 */
import dayjs from 'dayjs';
import type { ActiveLoan } from '@/data/requests/ActiveLoan';
import { MONTH_YEAR_FORMAT } from '@/utils/dateFormats';
import { getStatusBadgeAppearance } from '../properties/getStatusBadgeAppearance';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';

/**
 * A missing amount counts as 0, so 300 pending of 1200 reads '300/1200'. A missing `return_date`
 * is passed on unformatted, because `dayjs(undefined)` would give the current month.
 */
export const getActiveLoanProperties = (loan: ActiveLoan): RequestDetailsProperty[] => [
  { type: 'text', labelKey: 'label.type', value: loan.loan_type?.name },
  {
    type: 'badge',
    labelKey: 'label.status',
    badgeText: loan.status_i18n,
    badgeAppearance: getStatusBadgeAppearance(loan.status),
  },
  {
    type: 'text',
    labelKey: 'label.loan_amount',
    value: `${loan.pending_amount ?? 0}/${loan.amount ?? 0}`,
  },
  {
    type: 'text',
    labelKey: 'label.installments_end',
    value: loan.return_date && dayjs(loan.return_date).format(MONTH_YEAR_FORMAT),
  },
];
