import { apiGet, apiPost } from '@/core/http/handleApi';
import {
  createRequestLoad,
  createRequestSubmission,
  type Submission,
  type SubmissionAnswer,
} from '../slices/createRequestAction';
import type { FlightTicketOffer, LinkableLeave } from './FlightTicketOffer';

const TICKETS = '/benefits_management/flight_tickets';
const getAddress = (employeeId: number | string) =>
  `${TICKETS}/employees/${employeeId}/flight_ticket_requests`;

export const getNewFlightTicketRequest = createRequestLoad(
  'flightTicketRequest/getNewFlightTicketRequest',
  (employeeId: number) => apiGet<{ data?: FlightTicketOffer }>(`${getAddress(employeeId)}/new`),
  { isQuiet: true },
);

/** Countries. */
export const getTravelDestinationsRequest = createRequestLoad(
  'flightTicketRequest/getTravelDestinationsRequest',
  (params: { template: 'public' }) =>
    apiGet<{ data?: { travel_destinations?: { id: number; name_i18n: string }[] } }>(
      `${TICKETS}/travel_destinations`,
      params,
    ),
  { isQuiet: true },
);

export const getLeaveRequestData = createRequestLoad(
  'flightTicketRequest/getLeaveRequestData',
  (employeeId: number) =>
    apiGet<{ data?: { requests?: LinkableLeave[] } }>(
      `${TICKETS}/employees/${employeeId}/requests/applicable_to_link`,
    ),
  { isQuiet: true },
);

export type FlightTicketBody = { flight_ticket_request: object };

/** Tickets are filed, never changed. */
export const createNewFlightRequest = createRequestSubmission(
  'flightTicketRequest/createNewFlightRequest',
  ({ attribute, body }: Submission<FlightTicketBody>) =>
    apiPost<SubmissionAnswer>(getAddress(attribute.employee_id), body),
);
