/*
 * Describes the flight ticket to the app as a kind of request: its form and details screens,
 * imported only on demand, and its route, dates and look in lists.
 */
import { appColors } from '@/design-system/palette/appColors';
import { writeRange } from '../../lists/RequestsListItem/RequestItemFacts';
import type { RequestKindRecord } from '../RequestKindRecord';
import { drawFlightRoute } from './drawFlightRoute';

export const flightTicket: RequestKindRecord = {
  form: {
    load: () => import('./FlightTicketRequestSubmission'),
    names: ['flightTicket'],
  },
  details: {
    load: () => import('./FlightTicketRequestDetailsInfoScreen'),
    page: 'FlightTicketRequestDetails',
  },
  keyInfo: drawFlightRoute,
  // A return date without a departure date shows nothing.
  additionalInfo: ({ request: { departure_date, return_date } }) =>
    departure_date ? writeRange(departure_date, return_date) : '',
  look: ['plane', appColors.OrangeDark600, appColors.UtilityOrange50],
};
