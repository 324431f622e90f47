/*
 * Talks to the service about the Seha check of one leave: it submits a report's ID, explains why
 * that failed, and fetches the identity used for the search. Both requests address the leave
 * through its employee, so neither works without both IDs. The hook caches the identity and waits
 * until it is needed and both IDs are known.
 */
import { ApiFailure } from '@/core/http/ApiFailure';
import { apiGet, apiPut } from '@/core/http/handleApi';
import { FIVE_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { shouldRetry } from '@/core/query/queryClient';
import { useQuery } from '@/core/query/useQuery';
import type { SehaBeneficiaryIdentification } from './sehaBeneficiaryRules';

type Leave = { employeeId: number; leaveRequestId: number };

const addressOf = ({ employeeId, leaveRequestId }: Leave) =>
  `/employees/${employeeId}/leave_requests/${leaveRequestId}`;

/** Has the service check a leave against the report with this ID. */
export const updateSehaId = ({ sehaId, ...leave }: Leave & { sehaId: string }) =>
  apiPut<{ message?: string }>(`${addressOf(leave)}/update_seha_id`, {
    leave_request: { seha_id: sehaId },
  });

export type SehaSubmitError = {
  /** Too many verifications were requested. */
  rateLimited: boolean;
  /** When the next verification is possible. */
  retryAfter?: string;
  message?: string;
};

export function parseSehaSubmitError(failure: unknown): SehaSubmitError {
  // Anything but an `ApiFailure` with a status yields neither a limit nor a message, so the caller
  // needs words of its own.
  if (!(failure instanceof ApiFailure) || failure.status === undefined) {
    return { rateLimited: false };
  }
  // The cast checks nothing at run time, and `data` may be null or absent, hence the optional
  // access below.
  const { data, message } = failure.fields as {
    data?: { retry_after?: string | null } | null;
    message?: string;
  };
  const retryAfter = data?.retry_after ?? undefined;
  // Either sign is enough: a 422 with `retry_after` counts as limited, and so does a 429 without
  // it, which then has no time to show.
  return {
    rateLimited: failure.status === 429 || !!retryAfter,
    retryAfter,
    // In this response, `error` may be a code, with the reason in `message`.
    message: message || failure.message || undefined,
  };
}

type RawIdentification = {
  document_number?: string | number | null;
  document_type?: string | null;
  is_saudi_national?: boolean | null;
};

export async function fetchSehaEmployeeIdentification(
  employeeId: number | undefined,
  leaveRequestId: number | undefined,
): Promise<SehaBeneficiaryIdentification> {
  // Zero is refused as well; the hook puts it into its query key in place of a missing ID.
  if (!employeeId || !leaveRequestId) throw new Error('employeeId and leaveRequestId are required');
  const { data } = await apiGet<{ data?: RawIdentification | null }>(
    `${addressOf({ employeeId, leaveRequestId })}/seha_beneficiary_identification`,
  );
  // A blank type or an unknown nationality is left out, so that `getSehaBeneficiary` falls back to
  // what the request has stored. A missing number becomes null instead and isn't replaced by the
  // stored one, so it is reported as missing.
  const documentType = data?.document_type?.trim();
  const isSaudiNational = data?.is_saudi_national ?? undefined;
  return {
    documentNumber: String(data?.document_number ?? '').trim() || null,
    ...(documentType && { documentType }),
    ...(isSaudiNational !== undefined && { isSaudiNational }),
  };
}

/** The identity under which Seha would look for the employee's report now. */
export function useSehaEmployeeIdentification(
  employeeId: number | undefined,
  leaveRequestId: number | undefined,
  isNeeded = false,
) {
  return useQuery({
    queryKey: QueryKeys.requests.sehaIdentification(employeeId ?? 0, leaveRequestId ?? 0),
    queryFn: () => fetchSehaEmployeeIdentification(employeeId, leaveRequestId),
    enabled: isNeeded && !!employeeId && !!leaveRequestId,
    staleTime: FIVE_MINUTES,
    // The count is 0 after the first failure, so there is at most one more attempt, and only if
    // `shouldRetry` agrees.
    retry: (count, failure) => count < 1 && shouldRetry(count, failure),
  });
}
