/*
 * Loads the options for an employee's offboarding and creates or updates the request itself. All
 * three calls get their address from `getAddress`, which checks the ids first, so an invalid id
 * ends in a rejected promise with nothing sent. The two submissions at the end unpack the ids from
 * `attribute` and pass them on to these calls.
 */
import { apiGet, apiPost, apiPut } from '@/core/http/handleApi';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useQuery } from '@/core/query/useQuery';
import {
  createRequestSubmission,
  type Submission,
  type SubmissionAnswer,
} from '../slices/createRequestAction';
import { normalizeOffboardingFormData } from './OffboardingFormData';

type Ids = { employee_id: number; request_id?: number };
type OffboardingBody = { offboarding_request: object };

export const isValidOffboardingId = (value: unknown): value is number =>
  Number.isSafeInteger(value) && (value as number) > 0;

/** Throws for invalid ids, before anything is sent. */
function getAddress(ids: Ids): string {
  // This visits the keys that are present, so a `request_id` passed as undefined throws, while one
  // that is left out is skipped.
  for (const [name, id] of Object.entries(ids)) {
    if (!isValidOffboardingId(id)) throw new Error(`${name} must be a positive integer`);
  }
  const { employee_id, request_id } = ids;
  const address = `/employees/${employee_id}/offboarding_requests`;
  // Employee 7 with request 3 gives `/employees/7/offboarding_requests/3`; without a `request_id`
  // key, the address ends at the collection.
  return 'request_id' in ids ? `${address}/${request_id}` : address;
}

export const fetchOffboardingFormData = async (employee_id: number) =>
  normalizeOffboardingFormData(await apiGet(`${getAddress({ employee_id })}/constants`));

export const createOffboardingRequest = async ({
  employee_id,
  body,
}: {
  employee_id: number;
  body: OffboardingBody;
}) => apiPost<SubmissionAnswer>(getAddress({ employee_id }), body);

export const updateOffboardingRequest = async ({
  employee_id,
  request_id,
  body,
}: {
  employee_id: number;
  request_id: number;
  body: OffboardingBody;
}) => apiPut<SubmissionAnswer>(getAddress({ employee_id, request_id }), body);

/** The options for this employee's offboarding. Every form loads them again. */
export const useOffboardingFormDataQuery = (employeeId: number | undefined) =>
  useQuery({
    queryKey: QueryKeys.requests.offboarding.formData(employeeId ?? 0),
    // The cast holds because the query is enabled only for a valid id. The 0 in the query key
    // stands in for a missing id and cannot clash with an employee's, as 0 is invalid.
    queryFn: () => fetchOffboardingFormData(employeeId as number),
    enabled: isValidOffboardingId(employeeId),
    staleTime: ALWAYS_STALE,
  });

type Filed = Submission<OffboardingBody>;

/**
 * The cast checks nothing at runtime; a missing `employee_id` is caught by `getAddress`.
 */
export const fileOffboardingRequest = createRequestSubmission(
  'offboardingRequest/createOffboardingRequest',
  ({ attribute: { employee_id }, body }: Filed) =>
    createOffboardingRequest({ employee_id: employee_id as number, body }),
);

/**
 * A missing `request_id` is still passed on as a key, so it throws in `getAddress` and the update
 * cannot reach the address of the collection.
 */
export const changeOffboardingRequest = createRequestSubmission(
  'offboardingRequest/updateOffboardingRequest',
  ({ attribute: { employee_id, request_id }, body }: Filed) =>
    updateOffboardingRequest({
      employee_id: employee_id as number,
      request_id: request_id as number,
      body,
    }),
);
