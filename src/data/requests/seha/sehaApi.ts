import { useQuery } from '@tanstack/react-query';
import { ApiFailure } from '@/core/http/ApiFailure';
import { apiGet, apiPut } from '@/core/http/handleApi';
import { FIVE_MINUTES } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { shouldRetry } from '@/core/query/queryClient';
import type { SehaBeneficiaryIdentification } from './sehaBeneficiaryRules';

type Leave = { employeeId: number; leaveRequestId: number };

const addressOf = ({ employeeId, leaveRequestId }: Leave) =>
  `/employees/${employeeId}/leave_requests/${leaveRequestId}`;

/** Has the service check a leave against the report with this ID. */
export const updateSehaId = ({ sehaId, ...leave }: Leave & { sehaId: string }) =>
  apiPut<{ message?: string }>(`${addressOf(leave)}/update_seha_id`, {
    leave_request: { seha_id: sehaId },
  });

/** Present when a check was refused because there were too many; with the time when they go on. */
export function getSehaLimit(failure: unknown): { resetsAt?: string } | undefined {
  if (!(failure instanceof ApiFailure)) return undefined;
  const { data } = failure.fields as { data?: { retry_after?: string | null } | null };
  const resetsAt = data?.retry_after ?? undefined;
  return resetsAt || failure.status === 429 ? { resetsAt } : undefined;
}

type RawIdentification = {
  document_number?: string | null;
  document_type?: string | null;
  is_saudi_national?: boolean | null;
};

async function fetchSehaEmployeeIdentification(
  leave: Leave,
): Promise<SehaBeneficiaryIdentification> {
  const { data } = await apiGet<{ data?: RawIdentification | null }>(
    `${addressOf(leave)}/seha_beneficiary_identification`,
  );
  return {
    documentNumber: data?.document_number?.trim() || undefined,
    documentType: data?.document_type?.trim() || undefined,
    isSaudiNational: data?.is_saudi_national ?? undefined,
  };
}

/** The identity under which Seha would look for the employee's report now. */
export function useSehaEmployeeIdentification(
  { employeeId = 0, leaveRequestId = 0 }: Partial<Leave>,
  isNeeded: boolean,
) {
  return useQuery({
    queryKey: QueryKeys.requests.sehaIdentification(employeeId, leaveRequestId),
    queryFn: () => fetchSehaEmployeeIdentification({ employeeId, leaveRequestId }),
    enabled: isNeeded && employeeId > 0 && leaveRequestId > 0,
    staleTime: FIVE_MINUTES,
    retry: (count, failure) => count < 1 && shouldRetry(count, failure),
  });
}
