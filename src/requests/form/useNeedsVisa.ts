import { useAnswer } from '@/core/store/useAnswer';
import { getEmployeeNationality } from '@/data/session/profileActions';

const SAUDI = 'Saudi';

/** Citizens leave the country and come back without a visa. Undefined until it is known. */
export function useNeedsVisa(employeeId: number): boolean | undefined {
  const { isLoading, data } = useAnswer(getEmployeeNationality, { userId: employeeId });
  return isLoading ? undefined : data?.data?.[0]?.nationality !== SAUDI;
}
