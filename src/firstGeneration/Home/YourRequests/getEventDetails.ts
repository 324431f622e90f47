import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';

/**
 * The data of an analytics event about a pressed request: the decision if there was one, otherwise
 * the request's status.
 */
export const getEventDetails = (
  { request, request_type }: RequestApprovalItem,
  actionTaken?: 'approved' | 'rejected',
) => ({
  requestId: request?.sequential_id,
  requestType: request_type,
  ...(actionTaken ? { actionTaken } : { requestStatus: request?.status }),
});
