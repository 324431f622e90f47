/*
 * Loads the employees who can be chosen for a delegation and sends the request for it. The load
 * and both submissions have the employee's id in their path.
 */
import { apiGet } from '@/core/http/handleApi';
import { createRequestLoad, createRootedPair } from '../slices/createRequestAction';

/** An employee who may act for another one. */
export type Delegator = { id: number; full_name_i18n: string };

export const getDelegators = createRequestLoad(
  'delegationRequest/Delegators',
  ({ employee_id }: { employee_id: number }) =>
    apiGet<{ data?: { employees?: Delegator[] } }>(
      `/employees/${employee_id}/applicable_delegators`,
    ),
  { isQuiet: true },
);

/**
 * Here the root key and the name of the id field are passed as values, not as a body type.
 */
export const [submitDelegationRequest, updateDelegationRequest] = createRootedPair(
  {
    create: 'DelegationRequest/submitDelegationRequest',
    update: 'DelegationRequest/updateDelegationRequest',
  },
  { root: 'delegation_request', idName: 'employee_id' },
  (employeeId) => `employees/${employeeId}/delegation_requests`,
  { confirmed: 'plain', refused: 'plain' },
);
