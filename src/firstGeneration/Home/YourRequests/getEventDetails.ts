import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';

/** What analytics learn of a request on which somebody pressed: its state, or what was done. */
export const getEventDetails = (
  { request, request_type }: RequestApprovalItem,
  actionTaken?: 'approved' | 'rejected',
) => ({
  requestId: request?.sequential_id,
  requestType: request_type,
  ...(actionTaken ? { actionTaken } : { requestStatus: request?.status }),
});
