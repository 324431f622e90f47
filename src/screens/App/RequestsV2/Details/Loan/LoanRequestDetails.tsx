/*
 * Shows a loan request: summary, reason, recent loans if the viewer may see them, and tasks. The
 * facts come from the open request, the right to see loans from a permission hook.
 */
import { RequestsV2DetailsReasonSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsRecentLoans } from '@/components/Requests/Details/blocks/RequestsV2DetailsRecentLoans';
import { RequestsV2DetailsTasksSection } from '@/components/Requests/Details/blocks/RequestsV2DetailsTasksSection';
import { getRequestReasonSectionProps } from '@/components/Requests/Details/builders/getRequestReasonSectionProps';
import { useOpenRequest } from '@/components/Requests/Details/OpenRequestContext';
import { RequestDetailsFrame } from '@/components/Requests/Details/RequestDetailsFrame';
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useRequestDetailsPermissions } from '@/data/requests/rights/useRequestDetailsPermissions';
import { useTranslation } from '@/i18n/useTranslation';
import { getLoanSummaryProperties, type LoanFacts } from './getLoanSummaryProperties';

export default function LoanRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // Rights are asked for the employee of the request, not for the viewer. The id is undefined when
  // the record has no employee.
  const { viewLoans } = useRequestDetailsPermissions(details.employee?.id);
  const { loan_type, active_loans, tasks } = getRequestSource<LoanFacts>(details);
  // Without `viewLoans` the loans section isn't mounted at all. With it, null `active_loans`
  // become an empty list, so the section still stands there.
  return (
    <RequestDetailsFrame
      page="LoanRequestDetails"
      pageVariant={loan_type?.name ?? ''}
      summary={getLoanSummaryProperties(details, t)}
    >
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
      {viewLoans ? <RequestsV2DetailsRecentLoans loans={active_loans ?? []} /> : null}
      <RequestsV2DetailsTasksSection tasks={tasks} />
    </RequestDetailsFrame>
  );
}
