/*
 * Loads what a form for a new flight ticket request needs and posts the finished request.
 * Everything lives under one path prefix: the loads for one person put the employee's id into the
 * address, while the destinations are asked for without one.
 */
import { apiGet, apiPost } from '@/core/http/handleApi';
import {
  createRequestLoad,
  createRequestSubmission,
  type Submission,
  type SubmissionAnswer,
} from '../slices/createRequestAction';
import type {
  LinkableLeaveRequest,
  NewFlightTicketRequestData,
} from './NewFlightTicketRequestData';

const TICKETS = '/benefits_management/flight_tickets';
/**
 * Creating posts to this address as it is, and the load for a new request appends `/new`, so a
 * change here moves both.
 */
const getAddress = (employeeId: number | string) =>
  `${TICKETS}/employees/${employeeId}/flight_ticket_requests`;

/**
 * Gives the response directly to callers that don't go through the action below, which wraps this
 * same call.
 */
export const fetchNewFlightTicket = (employeeId: number | string) =>
  apiGet<{ data?: NewFlightTicketRequestData }>(`${getAddress(employeeId)}/new`);

export const getNewFlightTicketRequest = createRequestLoad(
  'flightTicketRequest/getNewFlightTicketRequest',
  (employeeId: number) => fetchNewFlightTicket(employeeId),
  { isQuiet: true },
);

/** Countries to travel to; the same for everybody. */
export const getTravelDestinationsRequest = createRequestLoad(
  'flightTicketRequest/getTravelDestinationsRequest',
  (_?: null) =>
    apiGet<{ data?: { travel_destinations?: { id: number; name_i18n: string }[] } }>(
      `${TICKETS}/travel_destinations`,
      { template: 'public' },
    ),
  { isQuiet: true },
);

export const getLeaveRequestData = createRequestLoad(
  'flightTicketRequest/getLeaveRequestData',
  (employeeId: number) =>
    apiGet<{ data?: { requests?: LinkableLeaveRequest[] } }>(
      `${TICKETS}/employees/${employeeId}/requests/applicable_to_link`,
    ),
  { isQuiet: true },
);

/**
 * The body is posted unchanged, so the caller has to wrap the fields in `flight_ticket_request`.
 */
export type FlightTicketRequestPayload = { flight_ticket_request: object };

/** Flight ticket requests can only be created, not changed. */
export const createNewFlightRequest = createRequestSubmission(
  'flightTicketRequest/createNewFlightRequest',
  ({ attribute, body }: Submission<FlightTicketRequestPayload>) =>
    apiPost<SubmissionAnswer>(getAddress(attribute.employee_id), body),
  { titles: { confirmed: 'plain' } },
);
