/*
 * Requests an employee's leave summary, handing `options` to `apiGet` as the fourth argument after
 * an undefined third.
 */
import { apiGet } from '@/core/http/handleApi';
import type { LeaveSummary } from './LeaveSummary';

export const fetchLeavesByEmployeeId = (
  employeeId: number | string,
  params?: { organization_entity_id?: number },
  options?: { isUnasked?: boolean },
) =>
  apiGet<{ data?: LeaveSummary }>(
    `/employees/${employeeId}/leaves/summary`,
    params,
    undefined,
    options,
  );
