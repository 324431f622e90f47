import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { useWrite, type WriteReactions } from '@/core/query/useWrite';
import { sendPunch } from './sendPunch';

export const PUNCH_WRITE = {
  name: ['punch'],
  changes: () => {
    const { attendance, location } = QueryKeys;
    void queryClient.invalidateQueries({ queryKey: location.punchRestriction() });
    // The calendar reloads its days when it is shown again.
    for (const queryKey of [attendance.allMonthlyRecords(), attendance.allWeeklyRecords()]) {
      void queryClient.invalidateQueries({ queryKey, refetchType: 'none' });
    }
  },
  // The punch may have been refused because the day's rules have changed.
  isReadAfterRefusal: true,
};

export const useGeofencePunchMutation = (reactions: WriteReactions) =>
  useWrite({ ...PUNCH_WRITE, send: sendPunch }, reactions);
