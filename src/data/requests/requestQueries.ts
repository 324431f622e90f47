import { queryOptions } from '@tanstack/react-query';
import { HALF_AN_HOUR } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import { REQUEST_DETAILS_REWORKED_TYPES } from './navigateToRequestDetailsScreen';
import type { RequestDetails, RequestDetailsParams } from './RequestDetails';
import { fetchApplicableRequestTypes, fetchRequestDetails } from './requestsApi';

const FRESHNESS = { staleTime: HALF_AN_HOUR };

type Options = { enabled?: boolean; staleTime?: number; kind?: string };

/**
 * `kind` is the class name that the screen expects, because a request of another kind may have the
 * same id.
 */
export const getRequestDetailsQueryOptions = (
  { request_type, ...params }: RequestDetailsParams,
  kind?: string,
) =>
  queryOptions({
    ...FRESHNESS,
    queryKey: QueryKeys.requests.details(params),
    queryFn: async ({ client, queryKey }) => {
      // The service finds requests of these kinds only with their class name, which some callers
      // don't know.
      const known = kind ?? client.getQueryData<RequestDetails>(queryKey)?.request_type;
      const type = known && !REQUEST_DETAILS_REWORKED_TYPES.has(known) ? known : undefined;
      const { data } = await fetchRequestDetails({ ...params, request_type: request_type ?? type });
      return data ?? {};
    },
  });

/** One request. When it doesn't exist, the result has no `id`. */
export const useRequestDetailsQuery = (
  params: RequestDetailsParams,
  { kind, ...options }: Options = {},
) => useQuery({ ...getRequestDetailsQueryOptions(params, kind), ...options });

export const getApplicableRequestTypesQueryOptions = (employeeId: number | string | undefined) =>
  queryOptions({
    ...FRESHNESS,
    queryKey: QueryKeys.requests.applicableTypes(employeeId),
    queryFn: () => fetchApplicableRequestTypes(employeeId ?? 0),
  });

/** The kinds of request that an employee may file. */
export const useApplicableRequestTypesQuery = (
  employeeId: number | string | undefined,
  options: Options = {},
) =>
  useQuery({
    ...getApplicableRequestTypesQueryOptions(employeeId),
    enabled: !!employeeId,
    ...options,
  });
