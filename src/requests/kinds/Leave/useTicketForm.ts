/*
 * Decides whether a leave that includes a flight must go on to the ticket form, and opens that
 * form with the unfiled leave in its navigation parameters. Both lookups depend on the wish for a
 * ticket, and `isAskedFor` is meaningful only once `isPending` is false.
 */
import { useEffect } from 'react';
import type { RequestSubmissionScreenParams } from '@/core/navigation/RouteParams';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { clearDraft } from '@/core/session/useDraft';
import { useAnswer } from '@/core/store/useAnswer';
import { getNewFlightTicketRequest } from '@/data/requests/flightTicket/flightTicketRequestActions';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useApplicableRequestTypesQuery } from '@/data/requests/requestQueries';

type LeaveToFile = NonNullable<RequestSubmissionScreenParams['leaveToFile']>;
type LeaveForm = { name: string; employeeId: number; request?: RequestDetails };

/** A leave with a flight continues in the form for tickets, which files both together. */
export function useTicketForm({ name, employeeId, request }: LeaveForm, wantsTicket: boolean) {
  const navigation = useAppNavigation();
  const kinds = useApplicableRequestTypesQuery(employeeId, { enabled: wantsTicket });
  const tickets = useAnswer(getNewFlightTicketRequest, wantsTicket ? employeeId : undefined);
  const ticketDraft = `ticket of ${name}`;
  // Only the cleanup does anything: the ticket draft is dropped when the leave form unmounts or
  // its name changes, not when the ticket form closes.
  useEffect(() => () => clearDraft(ticketDraft), [ticketDraft]);
  // Stays undefined until the request types arrive, which counts as not offered.
  const isOffered = kinds.data?.data?.request_types?.some(
    ({ type }) => type === 'FlightTicketRequest',
  );
  // A missing ticket answer doesn't count as an empty balance; only a set `no_balance_left` rules
  // the ticket out.
  return {
    isPending: kinds.isLoading || tickets.isLoading,
    /** If the employee can't request a ticket, the leave is filed alone, with `require_ticket`. */
    isAskedFor: wantsTicket && !!isOffered && !tickets.data?.data?.no_balance_left,
    open: (leave: Pick<LeaveToFile, 'attribute' | 'body'> | undefined) => {
      if (!leave) return;
      navigation.push('RequestSubmissionScreen', {
        request_type: 'flightTicket',
        user_id: employeeId,
        leaveToFile: { ...leave, changed: request, leaveDraft: name, ticketDraft },
      });
    },
  };
}
