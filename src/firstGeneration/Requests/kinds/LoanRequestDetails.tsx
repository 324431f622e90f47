/*
 * Lays out a loan request: the amounts and the period of deduction as facts, then the reason, then
 * the employee's active loans. The loan's own values come from the source record, while the
 * employee, the currency and the reason are taken from the opened details. The list of active
 * loans appears only if the permissions for that employee allow it.
 */
import dayjs from 'dayjs';
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useRequestDetailsPermissions } from '@/data/requests/rights/useRequestDetailsPermissions';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '@/requests/details/blocks/RequestsV2DetailsReasonSection';
import { getRequestReason } from '@/requests/details/builders/getRequestReason';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { RequestViewFrame } from '@/requests/details/RequestViewFrame';
import type { LoanFacts } from '@/requests/kinds/Loan/getLoanSummaryProperties';
import { ActiveLoansView } from '../details/ActiveLoansView';

/**
 * A missing or unreadable date becomes '-', so a loan from March 2026 without a return date reads
 * "Mar 2026 - -".
 */
const writeMonth = (date: string | null | undefined) =>
  date && dayjs(date).isValid() ? dayjs(date).format('MMM YYYY') : '-';

export default function LoanRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // The facts may be incomplete, which is why a missing list of active loans is replaced by an
  // empty one below.
  const loan = getRequestSource<LoanFacts>(details);
  const { viewLoans } = useRequestDetailsPermissions(details.employee?.id);
  const currencyCode = details.employee?.currency?.code;
  return (
    <RequestViewFrame
      typeLabels={[t('loan'), loan.loan_type?.name]}
      facts={[
        { type: 'money', labelKey: 'loan_amount', value: loan.amount, currencyCode },
        { type: 'text', labelKey: 'number_of_installment', value: loan.number_of_installments },
        {
          type: 'money',
          labelKey: 'monthly_deduction',
          value: loan.monthly_deduction,
          currencyCode,
        },
        {
          type: 'text',
          labelKey: 'period_of_deduction',
          value: `${writeMonth(loan.issue_date)} - ${writeMonth(loan.return_date)}`,
        },
      ]}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
      {viewLoans ? <ActiveLoansView active_loans={loan.active_loans ?? []} /> : null}
    </RequestViewFrame>
  );
}
