import type { RequestSubmissionScreenParams } from '@/core/navigation/RouteParams';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useApplicableRequestTypesQuery } from '@/data/requests/requestQueries';

/** A leave with a flight goes on in the ticket's form, where both are filed at once. */
export function useTicketForm(employeeId: number, wantsTicket: boolean) {
  const navigation = useAppNavigation();
  const kinds = useApplicableRequestTypesQuery(employeeId, { enabled: wantsTicket });
  const isOffered = kinds.data?.data?.request_types?.some(
    ({ type }) => type === 'FlightTicketRequest',
  );
  return {
    isPending: kinds.isLoading,
    /** Where the company has no ticket requests, the leave itself says that it needs one. */
    isAskedFor: wantsTicket && !!isOffered,
    open: (leaveToFile: RequestSubmissionScreenParams['leaveToFile']) => {
      if (!leaveToFile) return;
      navigation.push('RequestSubmissionScreen', {
        request_type: 'flightTicket',
        user_id: employeeId,
        leaveToFile,
      });
    },
  };
}
