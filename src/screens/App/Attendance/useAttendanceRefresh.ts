import { useQueryClient } from '@tanstack/react-query';
import { toastReloadFailure } from '@/components/messages/useReloadFailure';
import type { DrawerItem } from '@/data/attendance/attendanceQueries';

/** The second parts of the query keys that belong to each view. */
const SHOWN: Record<DrawerItem, readonly unknown[]> = {
  attendance: ['weekly', 'monthly', 'leaveRecords'],
  report: ['stats'],
};

/** Reloads the data of the open view. If that fails, the previous data stays. */
export function useAttendanceRefresh(item: DrawerItem): () => Promise<void> {
  const queryClient = useQueryClient();
  return async () => {
    const shown = {
      type: 'active',
      predicate: ({ queryKey: [subject, kind] }: { queryKey: readonly unknown[] }) =>
        subject === 'attendance' && SHOWN[item].includes(kind),
    } as const;
    try {
      await queryClient.refetchQueries(shown, { throwOnError: true });
    } catch (failure) {
      toastReloadFailure(failure);
    }
  };
}
