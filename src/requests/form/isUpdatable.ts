import type { RequestDetails } from '@/data/requests/RequestDetails';

/** A request that may neither be changed nor corrected is filed anew. */
export const isUpdatable = (request: RequestDetails | undefined): request is RequestDetails =>
  request !== undefined && (!!request.can_update || request.status === 'pending_for_correction');
