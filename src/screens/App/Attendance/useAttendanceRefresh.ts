import { useQueryClient } from '@tanstack/react-query';
import { toastFailure } from '@/components/messages/toastFailure';
import { QueryKeys } from '@/core/query/QueryKeys';

/** Loads anew whatever the screen shows; what it showed before stays when that fails. */
export function useAttendanceRefresh(): () => Promise<void> {
  const queryClient = useQueryClient();
  return async () => {
    const shown = { queryKey: QueryKeys.attendance.all(), type: 'active' } as const;
    try {
      await queryClient.refetchQueries(shown, { throwOnError: true });
    } catch (failure) {
      toastFailure(failure);
    }
  };
}
