import { EVERY_KIND } from '@/data/requests/lists/EVERY_KIND';
import type { RequestListFilters } from '@/data/requests/lists/getRequestListQuery';
import { APPROVALS_FILTER, SORT_FILTER } from '@/data/requests/requestFilters';
import type { FilterResults } from '../../widgets/Filter/SELECT_TYPE';

/** The filters of each list before anything is chosen. */
const START = {
  mine: { params: EVERY_KIND, type: [], sort: '', status: [] },
  team: {
    params: EVERY_KIND,
    type: [],
    sort: SORT_FILTER[0].value,
    status: ['Pending'],
    approvers: APPROVALS_FILTER[0].value,
  },
} satisfies Record<string, RequestListFilters>;

/** The filters to request a list with: its defaults, replaced by those that were applied. */
export const getListFilters = (isTeam: boolean, results: FilterResults): RequestListFilters => ({
  ...START[isTeam ? 'team' : 'mine'],
  ...(results as RequestListFilters),
});
