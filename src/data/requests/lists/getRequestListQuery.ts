import type { QueryParams } from '@/core/http/encodeQuery';
import { isNumberID } from '@/utils/texts';
import { APPROVALS_FILTER, REQ_TYPE_FILTER, SORT_FILTER } from '../requestFilters';
import { selectedRequestTypes } from '../selectedRequestTypes';

/**
 * The filters of a request list. Second-generation screens use `params`, the others the remaining
 * members.
 */
export type RequestListFilters = {
  /** Sent unchanged. */
  params?: QueryParams;
  /** Values of the type filter, and ids of kinds that the company has defined. */
  type?: readonly string[];
  /** Requests in any status when the first value is "all". */
  status?: readonly string[];
  location?: readonly string[];
  sort?: string;
  approvers?: string | null;
  search?: string;
};

export type RequestListScope = {
  isTeam?: boolean;
  /** Only requests that wait for a decision. */
  isPending?: boolean;
};

/** The parameters for one page of a list; each filter adds its own. */
export type RequestListQuery = QueryParams & {
  page: number;
  rpp: number;
  type: string;
  sort: { created_at: string };
};

export const ROWS_PER_PAGE = 20;
const TYPE_NAMES = ['filter[request_type][]', 'filter[request_type_id][]'];

function getTypeFilter({ type = [], params = {} }: RequestListFilters): QueryParams {
  if (type.length > 0) {
    return {
      'filter[request_type][]': selectedRequestTypes(type),
      'filter[request_type_id]': type.filter(isNumberID),
    };
  }
  if (TYPE_NAMES.some((name) => name in params)) return {};
  return {
    'filter[request_type][]': selectedRequestTypes(REQ_TYPE_FILTER.map(({ value }) => value)),
  };
}

export function getRequestListQuery(
  page: number,
  filters: RequestListFilters,
  scope: RequestListScope,
): RequestListQuery {
  const { search, status = [], location = [], approvers, sort, params } = filters;
  return {
    page,
    rpp: ROWS_PER_PAGE,
    type: scope.isTeam ? 'assigned_requests' : 'employee_requests',
    search,
    ...params,
    ...(scope.isTeam &&
      approvers && { type: approvers === 'self' ? 'assigned_requests' : 'permitted_requests' }),
    ...getTypeFilter(filters),
    ...(status.length > 0 && status[0] !== 'all' && { 'filter[status][]': status }),
    ...(location.length > 0 && { 'filter[location_id]': location }),
    ...(scope.isPending && { 'filter[pending_on]': approvers || APPROVALS_FILTER[0].value }),
    sort: { created_at: sort || SORT_FILTER[0].value },
  };
}
