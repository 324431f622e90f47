import type { RequestDetails } from '@/data/requests/RequestDetails';
import { getRequestUses } from '@/data/requests/rights/getRequestUses';

/**
 * The form of a flight ticket only files new ones, which would take another ticket from the balance.
 * People cancel the one that they have.
 */
export const isEditOffered = (details: RequestDetails): boolean =>
  getRequestUses(details).canEdit && details.request_type !== 'FlightTicketRequest';
