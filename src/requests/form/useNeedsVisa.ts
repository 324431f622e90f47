import { useAnswer } from '@/core/store/useAnswer';
import { getEmployeeNationality } from '@/data/session/profileActions';

const SAUDI = 'Saudi';

/**
 * Citizens need no visa to leave the country and return. Undefined until the nationality has
 * loaded.
 */
export function useNeedsVisa(employeeId: number): boolean | undefined {
  const { isLoading, data } = useAnswer(getEmployeeNationality, { userId: employeeId });
  return isLoading ? undefined : data?.data?.[0]?.nationality !== SAUDI;
}
