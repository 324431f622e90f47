/*
 * Builds the cache keys for requests, for the excuse and correction forms and for public
 * templates. Optional parts are left out when missing, which turns the key into a prefix for all
 * values. The form keys list single fields of the request body instead of the whole body.
 */
import type { Id, KeyRecord } from './KeyParts';
import { whenGiven, whenNotEmpty } from './optionalParts';

export const requests = {
  all: () => ['requests'] as const,
  offboarding: {
    all: () => ['requests', 'offboarding'] as const,
    formData: (employeeId: Id) => ['requests', 'offboarding', 'form-data', employeeId] as const,
  },
  myRequests: (filters: KeyRecord = {}) => ['requests', 'myRequests', filters] as const,
  // Without the flag, the key ends in undefined and doesn't match lists stored with true or false.
  // `allTeamRequests` matches them all.
  teamRequests: (filters: KeyRecord = {}, isPendingApprovals?: boolean) =>
    ['requests', 'teamRequests', filters, isPendingApprovals] as const,
  /**
   * Match all lists of the person's own requests, and all lists of the team's, with any filters.
   */
  allMyRequests: () => ['requests', 'myRequests'] as const,
  allTeamRequests: () => ['requests', 'teamRequests'] as const,
  // An id of 0 is kept here, while `leave.types(0)` drops it and gives the general key.
  applicableTypes: (employeeId?: Id) =>
    ['requests', 'applicable-types', ...whenGiven(employeeId)] as const,
  leave: {
    types: (value?: Id) => ['requests', 'leave', 'types', ...whenNotEmpty(value)] as const,
  },
  // Has its own first part, so `requests.all()` doesn't match it.
  sehaIdentification: (employeeId: Id, leaveRequestId: Id) =>
    ['seha_employee_identification', employeeId, leaveRequestId] as const,
  /** A single request in the form that the lists contain. */
  listed: (requestId: Id | undefined) => ['requests', 'listed', requestId] as const,
  // Without a request, matches the details of all requests.
  details: (request?: KeyRecord) => ['requests', 'details', ...whenNotEmpty(request)] as const,
};

export const excuse = {
  all: () => ['excuse'] as const,
  newExcuseRequest: (
    employeeId: Id | undefined,
    body: {
      excuse_request?: {
        date?: unknown;
        excuse_type?: unknown;
        reason_type?: unknown;
        employee_shift_id?: unknown;
        id?: unknown;
      };
    },
  ) => {
    // Other fields of the body don't affect the key. A missing `excuse_request` gives undefined
    // for all five, so the positions stay the same.
    const { date, excuse_type, reason_type, employee_shift_id, id } = body.excuse_request ?? {};
    return [
      'excuse',
      'newExcuseRequest',
      employeeId,
      date,
      excuse_type,
      reason_type,
      employee_shift_id,
      id,
    ] as const;
  },
};

export const correction = {
  all: () => ['correction'] as const,
  newCorrectionReq: (
    employeeId: Id | undefined,
    body: { missing_punch_request?: { date?: unknown; employee_shift_id?: unknown; id?: unknown } },
  ) => {
    // As for excuses, a change in any of these three fields leads to a new entry.
    const { date, employee_shift_id, id } = body.missing_punch_request ?? {};
    return ['correction', 'newCorrectionReq', employeeId, date, employee_shift_id, id] as const;
  },
};

/**
 * The order of the fields in `options` doesn't matter, because the query library sorts them when
 * it hashes the key.
 */
export const publicTemplate = (options: KeyRecord) => ['public-template', options] as const;
