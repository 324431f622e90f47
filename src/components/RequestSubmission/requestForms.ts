/*
 * Maps the type names under which callers ask for a request form to the screen component that
 * draws it. Each entry pairs its names with a lazily loaded view and may ask for an add button in
 * the header. `findRequestForm` searches this table in order, after first deciding whether the
 * request is of a kind that the company defined.
 */
import { type LazyView, lazyView } from '@/core/loading/lazyView';
import type { RequestSubmissionScreenParams } from '@/core/navigation/RouteParams';
import { ScreenFallback } from '../ScreenFallback/ScreenFallback';
import type { RequestFormProps } from './RequestFormSettings';

/**
 * Fixes the props and the fallback for the whole table, so an entry only has to give its import.
 * The import stands inside a function: building the table loads no form, and a direct import here
 * would pull in all of them at once.
 */
const lazy = (load: Parameters<typeof lazyView<RequestFormProps>>[0]) =>
  lazyView(load, ScreenFallback);

/**
 * One form may answer to several names, as callers don't agree on one: 'leave' and 'LeaveRequest'
 * both open the leave form. A new form needs each name its callers use, because names are compared
 * exactly, including upper and lower case.
 */
type RequestFormEntry = {
  /** Short names and class names under which callers ask for the form. */
  types: readonly string[];
  /**
   * Created once, when the table is built, and not during a render. React tells components apart
   * by identity, so a view made anew on each render would be mounted again and lose what was
   * typed.
   */
  form: LazyView<RequestFormProps>;
  /** The header ends with a button that adds something to the form. */
  hasAddButton?: boolean;
};

/** Every form, loaded when it is first opened. */
const REQUEST_FORMS: readonly RequestFormEntry[] = [
  {
    types: ['letter', 'LetterRequest'],
    form: lazy(() => import('./Letter/LetterRequestSubmission')),
  },
  {
    types: ['business_trip', 'BusinessTripRequest'],
    form: lazy(() => import('./BusinessTrip/BusinessTripRequestSubmission')),
  },
  {
    types: ['asset_clearance', 'AssetClearRequest'],
    form: lazy(() => import('./AssetClearance/AssetsClearReqSubmission')),
  },
  {
    types: ['hiring', 'HiringRequest'],
    form: lazy(() => import('./Hiring/HiringRequestSubmission')),
  },
  {
    types: ['asset', 'AssetRequest'],
    form: lazy(() => import('./Asset/AssetsRequest')),
  },
  {
    types: ['overtime', 'OvertimeRequest'],
    form: lazy(() => import('./Overtime/OvertimeRequestSubmission')),
    hasAddButton: true,
  },
  {
    types: ['exitReentryVisa', 'ExitReentryVisaRequest'],
    form: lazy(() => import('./ExitReentryVisa/ExitReEntryRequestSubmission')),
  },
  {
    types: ['expense_claim', 'ExpenseClaimRequest'],
    form: lazy(() => import('./ExpenseClaim/ExpenseClaimRequestSubmission')),
    hasAddButton: true,
  },
  {
    types: ['label.earned_salary', 'EwaRequest'],
    form: lazy(() => import('./EarnedWage/EWARequestSubmission')),
  },
  {
    types: ['correction', 'MissingPunchRequest'],
    form: lazy(() => import('./PunchCorrection/PunchCorrectionRequestSubmission')),
  },
  {
    types: ['excuse', 'ExcuseRequest', 'late_in', 'early_out', 'early_departure', 'late_arrival'],
    form: lazy(() => import('./Excuse/ExcuseRequestSubmission')),
  },
  {
    types: ['delegation', 'DelegationRequest'],
    form: lazy(() => import('./Delegation/DelegationRequestSubmission')),
  },
  {
    types: ['leave', 'LeaveRequest'],
    form: lazy(() => import('./Leave/LeaveRequestSubmission')),
  },
  {
    types: ['leave_resumption', 'LeaveResumptionRequest'],
    form: lazy(() => import('./LeaveResumption/LeaveResumptionRequestSubmission')),
  },
  {
    types: ['resignation', 'ResignationRequest'],
    form: lazy(() => import('./Resignation/ResignationRequestSubmission')),
  },
  {
    types: [
      'offboarding',
      'offboarding_request',
      'action.offboarding_request',
      'OffboardingRequest',
    ],
    form: lazy(() => import('./Offboarding/OffboardingRequestSubmission')),
  },
  {
    types: ['loan', 'LoanRequest'],
    form: lazy(() => import('./Loan/LoanRequestSubmission')),
  },
  {
    types: ['info_changes', 'InfoChangeRequest'],
    form: lazy(() => import('./InfoChange/InfoChangeRequestSubmission')),
  },
  {
    types: ['flightTicket', 'FlightTicketRequest', 'label.flight_ticket'],
    form: lazy(() => import('./FlightTicket/FlightTicketRequestSubmission')),
  },
  {
    types: ['document', 'DocumentRequest'],
    form: lazy(() => import('./DocumentRequestEntry')),
  },
  // Kinds that a company made itself.
  {
    types: ['Request'],
    form: lazy(() => import('./Custom/CustomReqSubmission')),
  },
];

/** A kind that the company defined is told by its id: its name may be that of any other kind. */
export function findRequestForm({
  request_type,
  request_id,
}: Pick<RequestSubmissionScreenParams, 'request_type' | 'request_id'>) {
  // With `request_type` 'leave' and a `request_id` of 7 the lookup goes for 'Request' and finds
  // the custom form; with the same type and no id it finds the leave form. An empty or zero id
  // counts as no id.
  const type = request_id ? 'Request' : request_type;
  // The first entry with the name wins, so a name listed twice would never reach the later one.
  // 'late_in', for example, finds the excuse form. An unknown type gives undefined, which the
  // caller has to handle.
  return REQUEST_FORMS.find(({ types }) => types.includes(type));
}
