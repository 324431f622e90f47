import { isSehaEligibleLeaveType, validateSehaId } from '@/data/requests/seha/sehaEligibility';
import { useSehaOrganization } from '@/data/requests/seha/useSehaOrganization';
import { useShowSehaIdField } from '@/data/requests/seha/useShowSehaIdField';
import type { LeaveValues } from './LeaveValues';
import { isSehaIdRequired, type LeaveOffers } from './leaveRules';

/**
 * Whether the form asks for the ID of the medical report, and what is wrong with the entered one.
 */
export function useSehaId(leave: LeaveValues, offers: LeaveOffers) {
  const kind = leave.type?.leave_type;
  const { isCountryPending } = useSehaOrganization();
  const isOffered = useShowSehaIdField(kind);
  const isRequired = isSehaIdRequired(leave, offers);
  return {
    isOffered,
    isRequired,
    fault: isOffered ? validateSehaId(leave.sehaId, isRequired) : undefined,
    /** The company's country decides whether the ID is asked for. */
    isPending: isCountryPending && isSehaEligibleLeaveType(kind),
  };
}
