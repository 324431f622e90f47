/*
 * Lays out an open flight ticket request: a link to the related leave in the frame, the ticket
 * itself, then the dependents who travel along. The ticket's fields are read once from the request
 * in context and handed down, and the policy limit is worked out here for each dependent.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { RequestViewFrame } from '@/requests/details/RequestViewFrame';
import type { FlightTicketFacts } from '@/requests/kinds/FlightTicket/FlightTicketFacts';
import { DetailsSection } from '../../details/DetailsSection';
import { DependentDetails } from './DependentDetails';
import { TicketDetails } from './TicketDetails';

export default function FlightTicketRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const ticket = getRequestSource<FlightTicketFacts>(details);
  const { linked_request_attributes: linked, no_of_dependents_covered } = ticket;
  const dependents = ticket.dependents ?? [];
  // Ends as 0 for a missing or unreadable number, so the comparison with index below never meets
  // NaN.
  const covered = Number(no_of_dependents_covered ?? 0) || 0;
  const isCoverLimited = ticket.exception_attributes?.exception_no_of_dependents ?? false;
  const employeeId = details.employee?.id;
  // The link needs both a sequential ID and an employee ID, otherwise the facts are empty. The
  // order of the dependents matters: with 2 covered and 3 travelling, index 2 is the first that
  // reaches the limit, so the third alone gets a mark, provided that the ticket carries the
  // exception.
  return (
    <RequestViewFrame
      typeLabels={[t('label.flight_ticket')]}
      isCancellationUnmarked
      facts={
        linked?.sequential_id && employeeId
          ? [
              {
                type: 'linked-request',
                labelKey: 'label.leave_request',
                sequentialId: linked.sequential_id,
                employeeId,
              },
            ]
          : []
      }
    >
      <TicketDetails ticket={ticket} />
      {dependents.length > 0 ? (
        <DetailsSection
          title={t('label.label.dependents_details', { employee_count: dependents.length })}
        >
          {dependents.map((dependent, index) => (
            <DependentDetails
              key={dependent.id}
              dependent={dependent}
              showException={isCoverLimited && index >= covered}
              no_of_dependents_covered={covered}
            />
          ))}
        </DetailsSection>
      ) : null}
    </RequestViewFrame>
  );
}
