import { apiGet } from '@/core/http/handleApi';
import { createRequestLoad, createSubmissionPair } from '../slices/createRequestAction';

/** Somebody who may act for the employee. */
export type Delegator = { id: number; full_name_i18n: string };

export const getDelegators = createRequestLoad(
  'delegationRequest/Delegators',
  ({ employee_id }: { employee_id: number }) =>
    apiGet<{ data?: { employees?: Delegator[] } }>(
      `/employees/${employee_id}/applicable_delegators`,
    ),
  { isQuiet: true },
);

export const [submitDelegationRequest, updateDelegationRequest] = createSubmissionPair<{
  delegation_request: object;
}>(
  {
    create: 'DelegationRequest/submitDelegationRequest',
    update: 'DelegationRequest/updateDelegationRequest',
  },
  (employeeId) => `employees/${employeeId}/delegation_requests`,
);
