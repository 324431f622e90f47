/*
 * Puts together the details of a leave request from the request that is open in the context. The
 * builders turn it into rows for the summary, ticket, visa and reason, while loans, overlapping
 * leaves and assets come from the facts of its source. The screen loads no request itself, so it
 * must be rendered inside the provider of the open request.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { LeaveFacts } from '@/data/requests/leave/LeaveFacts';
import { useRequestDetailsPermissions } from '@/data/requests/rights/useRequestDetailsPermissions';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsPropertiesSection } from '../../details/blocks/RequestsV2DetailsPropertiesSection';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsRecentLoans } from '../../details/blocks/RequestsV2DetailsRecentLoans';
import { getExitReEntryVisaProperties } from '../../details/builders/getExitReEntryVisaProperties';
import { getRequestReasonSectionProps } from '../../details/builders/getRequestReasonSectionProps';
import { getRequestTicketInfoProperties } from '../../details/builders/ticketProperties';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestDetailsFrame } from '../../details/RequestDetailsFrame';
import { SehaVerification } from '../../seha/SehaVerification';
import { useSehaRequest } from '../../seha/useSehaRequest';
import { getLeaveRequestSummaryProperties } from './getLeaveRequestSummaryProperties';
import { RequestsV2DetailsAssetsSection } from './RequestsV2DetailsAssetsSection';
import { RequestsV2DetailsOverlappingRequests } from './RequestsV2DetailsOverlappingRequests';

export default function LeaveRequestDetailsScreen() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // The rights concern the employee of the request, not the signed-in user. They decide whether
  // the loans and assets are rendered at all.
  const { viewLoans, viewAssets } = useRequestDetailsPermissions(details.employee?.id);
  // The type argument is a promise to the compiler and checks nothing at run time. The lists may
  // be missing, hence the empty ones below.
  const { active_loans, team_on_leave, assets } = getRequestSource<LeaveFacts>(details);
  // Also decides about the summary: when there is such a request, the summary omits the ID and the
  // verification block is shown below it.
  const seha = useSehaRequest();
  return (
    <RequestDetailsFrame
      summary={getLeaveRequestSummaryProperties(details, t, { omitSehaId: !!seha })}
    >
      {seha ? <SehaVerification request={seha} /> : null}
      <RequestsV2DetailsPropertiesSection
        title={t('label.flight_ticket')}
        items={getRequestTicketInfoProperties(details)}
      />
      <RequestsV2DetailsPropertiesSection
        title={t('exit_reEntry_visa')}
        items={getExitReEntryVisaProperties(details)}
      />
      {viewLoans ? <RequestsV2DetailsRecentLoans loans={active_loans ?? []} /> : null}
      <RequestsV2DetailsReasonSection {...getRequestReasonSectionProps(details)} />
      <RequestsV2DetailsOverlappingRequests items={team_on_leave ?? []} />
      {viewAssets ? <RequestsV2DetailsAssetsSection assets={assets ?? []} /> : null}
    </RequestDetailsFrame>
  );
}
