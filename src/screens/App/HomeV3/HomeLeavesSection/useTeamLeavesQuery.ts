/*
 * Sets up the query behind the team's leave cards. The period follows from the given day, so on 10
 * March it reaches to 10 June, and the caller decides whether the query is enabled.
 */
import type { Dayjs } from 'dayjs';
import { useRequestsInfiniteQuery } from '@/data/requests/lists/useRequestsInfiniteQuery';
import { formatInEnglish } from '@/utils/dateFormats';

const DAY = 'YYYY-MM-DD';

/** The team's approved leaves of the next three months. */
export const useTeamLeavesQuery = (today: Dayjs, isEnabled: boolean) =>
  useRequestsInfiniteQuery(
    {
      params: {
        'filter[status][]': ['Approved'],
        'filter[request_type][]': ['LeaveRequest'],
        'filter[duration][from]': formatInEnglish(today, DAY),
        'filter[duration][to]': formatInEnglish(today.add(3, 'month'), DAY),
      },
    },
    isEnabled,
    true,
  );
