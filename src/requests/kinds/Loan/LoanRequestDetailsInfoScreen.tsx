/*
 * Shows a loan request: a summary of its facts, the reason, the active loans and the tasks. Loans
 * and tasks come from the record that `getRequestSource` picks, the same source that
 * `getLoanSummaryProperties` uses for the summary.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useRequestDetailsPermissions } from '@/data/requests/rights/useRequestDetailsPermissions';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsRecentLoans } from '../../details/blocks/RequestsV2DetailsRecentLoans';
import { RequestsV2DetailsTasksSection } from '../../details/blocks/RequestsV2DetailsTasksSection';
import { getRequestReasonSectionProps } from '../../details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestDetailsFrame } from '../../details/RequestDetailsFrame';
import { getLoanSummaryProperties, type LoanFacts } from './getLoanSummaryProperties';

export default function LoanRequestDetailsInfoScreen() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // The right is asked for the employee of the request, since it is that person's loans that would
  // be shown.
  const { viewLoans } = useRequestDetailsPermissions(details.employee?.id);
  const { active_loans, tasks } = getRequestSource<LoanFacts>(details);
  // Without the right the section of loans is left out altogether; with it, missing loans are
  // passed as an empty list.
  return (
    <RequestDetailsFrame summary={getLoanSummaryProperties(details, t)}>
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
      {viewLoans ? <RequestsV2DetailsRecentLoans loans={active_loans ?? []} /> : null}
      <RequestsV2DetailsTasksSection tasks={tasks} />
    </RequestDetailsFrame>
  );
}
