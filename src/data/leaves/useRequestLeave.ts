import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { FIVE_MINUTES } from '@/core/query/freshness';
import { useApplicableRequestTypesQuery } from '../requests/requestQueries';

/** Opens the leave form for an employee. Undefined when no leave can be requested for them. */
export function useRequestLeave(userId: number): (() => void) | undefined {
  const navigation = useAppNavigation();
  const { data } = useApplicableRequestTypesQuery(userId, { staleTime: FIVE_MINUTES });
  if (!data?.data?.request_types?.some(({ type }) => type === 'LeaveRequest')) return undefined;
  return () =>
    navigation.navigate('RequestSubmissionScreen', { request_type: 'leave', user_id: userId });
}
