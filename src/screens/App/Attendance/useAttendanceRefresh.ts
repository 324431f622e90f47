import { useQueryClient } from '@tanstack/react-query';
import { toastFailure } from '@/components/messages/toastFailure';
import type { DrawerItem } from '@/data/attendance/attendanceQueries';

/** By the second part of their keys. */
const SHOWN: Record<DrawerItem, readonly unknown[]> = {
  attendance: ['weekly', 'monthly', 'leaveRecords'],
  report: ['stats'],
};

/** Loads anew what the screen is about; what it showed before stays when that fails. */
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
      toastFailure(failure);
    }
  };
}
