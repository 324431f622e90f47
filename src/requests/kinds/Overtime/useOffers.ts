/*
 * Asks for the overtime policies of an employee and turns their two flags into a list of
 * compensation kinds.
 */
import { useAnswer } from '@/core/store/useAnswer';
import { getRequestPolicies } from '@/data/requests/overtime/overtimeRequestActions';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Compensation } from './OvertimeValues';

/** The kinds of compensation that the company allows: paid overtime, time off in lieu, or both. */
export function useOffers({
  employeeId,
  request,
}: {
  employeeId: number;
  request?: RequestDetails;
}) {
  const answer = useAnswer(getRequestPolicies, {
    attribute: { employee_id: employeeId },
    params: { policy_type: 'overtime', request_id: request?.id },
  });
  // Both flags are undefined until data arrives, so `offers` is empty then too. `answer` is
  // returned as well, so that callers can tell this from a policy that allows neither kind.
  const { is_overtime_enabled, is_time_off_in_lieu_enabled } = answer.data?.data ?? {};
  const offers: Compensation[] = [
    ...(is_overtime_enabled ? ['paid_overtime' as const] : []),
    ...(is_time_off_in_lieu_enabled ? ['time_off_in_lieu' as const] : []),
  ];
  return { answer, offers };
}
