/*
 * Registers business trips as a request kind: screens are imported on demand, while the list row
 * gets its route and its days from two functions.
 */
import { countDays } from '@/utils/countDays';
import {
  inBrackets,
  joinWords,
  type RequestItemFacts,
  writeRange,
} from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';
import { drawTripRoute } from './drawTripRoute';

function writeTripDays({ request, t }: RequestItemFacts): string {
  const { leave_date, return_date } = request;
  if (!leave_date) return '';
  const end = return_date || leave_date;
  // Both end days count: a difference of 2, whichever its sign, gives 3 days, and a one-day trip
  // gives 1.
  const days = Math.abs(countDays(leave_date, end)) + 1;
  return joinWords(writeRange(leave_date, end), inBrackets(days, t));
}

export const businessTrip: RequestKindRecord = {
  form: { load: () => import('./BusinessTripRequestSubmission') },
  details: {
    load: () => import('./BusinessTripRequestDetailsInfoScreen'),
    isLoadedOnce: true,
    page: 'BusinessTripRequestDetails',
  },
  keyInfo: drawTripRoute,
  additionalInfo: writeTripDays,
  look: ['plane'],
};
