import { useAnswer } from '@/core/store/useAnswer';
import { getEmployeeNationality } from '@/data/session/profileActions';

const SAUDI = 'Saudi';

/** Citizens leave the country and come back without a visa. */
export function useNeedsVisa(employeeId: number): boolean {
  const { isLoading, data } = useAnswer(getEmployeeNationality, { userId: employeeId });
  return !isLoading && data?.data?.[0]?.nationality !== SAUDI;
}
