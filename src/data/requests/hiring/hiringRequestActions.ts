/*
 * Loads employees filtered by a permission for a hiring request, and provides the actions that
 * create and update such requests under the employee's address.
 */
import { apiGet } from '@/core/http/handleApi';
import { createRequestLoad, createRootedPair } from '../slices/createRequestAction';

/** Employees who may hold the permission in `params`. */
export const getHiringManagerList = createRequestLoad(
  'HiringRequest/getHiringManagerList',
  ({ params }: { params: { filter: { permission_name: string } } }) =>
    apiGet<{ data?: { employees?: { id: number; name_i18n: string }[] } }>(
      '/employees/get_all',
      params,
    ),
  { isQuiet: true },
);

/**
 * The pair is taken apart by position: the creating action comes first, the updating one second.
 */
export const [createHiringRequestAPI, updateHiringRequestAPI] = createRootedPair(
  {
    create: 'HiringRequest/createHiringRequestAPI',
    update: 'HiringRequest/updateHiringRequestAPI',
  },
  { root: 'hiring_request', idName: 'userId' },
  (employeeId) => `/employees/${employeeId}/hiring_requests`,
  { confirmed: 'plain' },
);
