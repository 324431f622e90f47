/*
 * Builds the rows that summarise a loan request. Header, type and status are built from the
 * details as they are, while the loan's own facts come from the record that `getRequestSource`
 * picks. The start of the deductions isn't a field of the loan: it is counted back from the last
 * deduction.
 */
import dayjs from 'dayjs';
import type { ActiveLoan } from '@/data/requests/ActiveLoan';
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { RequestTask } from '@/data/requests/RequestTask';
import type { Translate } from '@/i18n/i18n';
import { formatInEnglish } from '@/utils/dateFormats';
import { getAmountProperties } from '../../details/builders/getAmountProperties';
import {
  getRequestHeaderProperties,
  getRequestTypeAndStatusProperties,
} from '../../details/builders/headerProperties';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withValues } from '../../details/properties/withValues';

export type LoanFacts = {
  loan_type: { name?: string | null } | null;
  amount: number | string | null;
  number_of_installments: number | null;
  monthly_deduction: number | string | null;
  issue_date: string | null;
  /** The day of the last deduction. */
  return_date: string | null;
  guarantor_names: string | null;
  active_loans: ActiveLoan[] | null;
  tasks: RequestTask[] | null;
};

/** The months in which instalments are deducted from the salary. */
function getDeductionPeriod(loan: Partial<LoanFacts>): RequestDetailsProperty[] {
  const { return_date: to, number_of_installments: count, issue_date } = loan;
  // Without the last day there is nothing to count back from and no end to show, so the row is
  // left out.
  if (!to) return [];
  // The last month is itself an instalment, so the start lies `count - 1` months earlier: 6
  // instalments up to 2026-06-30 begin on 2026-01-30. A missing or zero count, or a date that
  // dayjs can't read, makes the issue date the start.
  const last = dayjs(to);
  const from =
    count && count > 0 && last.isValid()
      ? formatInEnglish(last.subtract(count - 1, 'month'), 'YYYY-MM-DD')
      : issue_date;
  // `to` is passed on as received, even if dayjs couldn't read it. With no issue date to fall back
  // on, the row is left out.
  return from ? [{ type: 'month-range', labelKey: 'label.deduction_period', from, to }] : [];
}

export function getLoanSummaryProperties(
  details: RequestDetails,
  t: Translate,
): RequestDetailsProperty[] {
  const loan = getRequestSource<LoanFacts>(details);
  const { amount, number_of_installments, monthly_deduction, guarantor_names } = loan;
  // Filtering drops a missing or empty name, so that no separator is left dangling after the
  // label.
  const type = [t('label.loan'), loan.loan_type?.name].filter(Boolean).join(' | ');
  return [
    ...getRequestHeaderProperties(details),
    ...getRequestTypeAndStatusProperties(details, type),
    ...getAmountProperties(details, 'label.loan_amount', amount),
    ...withValues([
      { type: 'text', labelKey: 'label.number_of_installments', value: number_of_installments },
    ]),
    ...getAmountProperties(details, 'label.monthly_deduction', monthly_deduction),
    ...getDeductionPeriod(loan),
    ...withValues([{ type: 'text', labelKey: 'label.guarantors', value: guarantor_names?.trim() }]),
  ];
}
