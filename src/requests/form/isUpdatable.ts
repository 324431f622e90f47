import type { RequestDetails } from '@/data/requests/RequestDetails';

/** Whether the request can be updated; otherwise, it is filed as a new one. */
export const isUpdatable = (request: RequestDetails | undefined): request is RequestDetails =>
  request !== undefined && (!!request.can_update || request.status === 'pending_for_correction');
