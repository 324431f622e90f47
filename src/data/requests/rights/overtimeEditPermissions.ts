/*
 * Decides how much of an overtime request's pay can be edited while the request waits for a
 * decision. The hook collects the viewer's permissions for the requester and the super admin flag,
 * then hands them to a pure function that holds the rules and can be tested without rendering.
 */
import { useCurrentUser } from '@/data/session/useCurrentUser';
import type { RequestDetails } from '../RequestDetails';
import {
  type RequestDetailsPermissions,
  useRequestDetailsPermissions,
} from './useRequestDetailsPermissions';

type Viewer = Pick<RequestDetailsPermissions, 'updateOvertimeRate' | 'sendAttendanceRequests'> & {
  isSuperAdmin: boolean;
};

/** What an approver may change about the pay of overtime before deciding. */
export function getOvertimeEditPermissions(
  details: RequestDetails | null | undefined,
  { updateOvertimeRate, sendAttendanceRequests, isSuperAdmin }: Viewer,
) {
  // Missing details make this false, and with it all three rights below.
  const isOpen =
    !!details?.can_take_action &&
    !details.is_cancellation_request &&
    details.status?.toLowerCase() === 'pending' &&
    // Without an explicit `false`, nothing may be edited.
    details.view_only === false;
  return {
    canChangeRate: isOpen && updateOvertimeRate,
    canChangeCompensation: isOpen && isSuperAdmin,
    canPreviewCompensation: isOpen && (isSuperAdmin || sendAttendanceRequests),
  };
}

export function useOvertimeEditPermissions(details: RequestDetails | null | undefined) {
  // A missing user or flag counts as no super admin, so changing the compensation stays locked.
  const isSuperAdmin = useCurrentUser((user) => user?.is_super_admin) ?? false;
  const permissions = useRequestDetailsPermissions(details?.employee?.id);
  return getOvertimeEditPermissions(details, { ...permissions, isSuperAdmin });
}
