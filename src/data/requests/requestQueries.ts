import { queryOptions, useQuery } from '@tanstack/react-query';
import { HALF_AN_HOUR } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { withoutNulls } from '@/utils/collections';
import { REQUEST_DETAILS_REWORKED_TYPES } from './navigateToRequestDetailsScreen';
import type { RequestDetails, RequestDetailsParams } from './RequestDetails';
import { fetchApplicableRequestTypes, fetchRequestDetails } from './requestsApi';
import { withStatusText } from './withStatusText';

const FRESHNESS = { staleTime: HALF_AN_HOUR };

/** Fields of a profile before and after a change. There null says something: the field is empty. */
type Changesets = { changeset?: object | null; old_changeset?: object | null };

function toRequestDetails(answer: RequestDetails & Changesets): RequestDetails {
  const { changeset, old_changeset } = answer;
  return {
    // A day of overtime outside any shift says null; one that is silent has the request's own.
    ...withStatusText(withoutNulls(answer, { employee_shift: null })),
    ...(changeset && { changeset }),
    ...(old_changeset && { old_changeset }),
  };
}

type Options = { enabled?: boolean; staleTime?: number; kind?: string };

/** `kind` is that of the screen: another kind may have a request with the same number. */
export const getRequestDetailsQueryOptions = (
  { request_type, ...params }: RequestDetailsParams,
  kind?: string,
) =>
  queryOptions({
    ...FRESHNESS,
    queryKey: QueryKeys.requests.details(params),
    queryFn: async ({ client, queryKey }) => {
      // These kinds are only found with their class name, which some callers don't know.
      const known = kind ?? client.getQueryData<RequestDetails>(queryKey)?.request_type;
      const type = known && !REQUEST_DETAILS_REWORKED_TYPES.has(known) ? known : undefined;
      const { data } = await fetchRequestDetails({ ...params, request_type: request_type ?? type });
      return toRequestDetails(data ?? {});
    },
  });

/** One request; without an `id` there is none. */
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

/** The kinds that an employee may file. */
export const useApplicableRequestTypesQuery = (
  employeeId: number | string | undefined,
  options: Options = {},
) =>
  useQuery({
    ...getApplicableRequestTypesQueryOptions(employeeId),
    enabled: !!employeeId,
    ...options,
  });
