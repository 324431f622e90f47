import { ScreenFallback } from '@/components/frames/ScreenFallback/ScreenFallback';
import { type LazyView, lazyView } from '@/core/loading/lazyView';
import type { RequestSubmissionScreenParams } from '@/core/navigation/RouteParams';
import type { RequestFormProps } from './RequestFormSettings';

const lazy = (load: Parameters<typeof lazyView<RequestFormProps>>[0]) =>
  lazyView(load, ScreenFallback);

type RequestFormEntry = {
  /** Short names and class names under which callers ask for the form. */
  types: readonly string[];
  form: LazyView<RequestFormProps>;
  /** The header ends with a button that adds something to the form. */
  hasAddButton?: boolean;
};

/** Every form, loaded when it is first opened. */
const REQUEST_FORMS: readonly RequestFormEntry[] = [
  {
    types: ['letter', 'LetterRequest'],
    form: lazy(() => import('../kinds/Letter/LetterRequestSubmission')),
  },
  {
    types: ['business_trip', 'BusinessTripRequest'],
    form: lazy(() => import('../kinds/BusinessTrip/BusinessTripRequestSubmission')),
  },
  {
    types: ['asset_clearance', 'AssetClearRequest'],
    form: lazy(() => import('../kinds/AssetClearance/AssetsClearReqSubmission')),
  },
  {
    types: ['hiring', 'HiringRequest'],
    form: lazy(() => import('../kinds/Hiring/HiringRequestSubmission')),
  },
  {
    types: ['asset', 'AssetRequest'],
    form: lazy(() => import('../kinds/Asset/AssetsRequest')),
  },
  {
    types: ['overtime', 'OvertimeRequest'],
    form: lazy(() => import('../kinds/Overtime/OvertimeRequestSubmission')),
    hasAddButton: true,
  },
  {
    types: ['exitReentryVisa', 'ExitReentryVisaRequest'],
    form: lazy(() => import('../kinds/ExitReentryVisa/ExitReEntryRequestSubmission')),
  },
  {
    types: ['expense_claim', 'ExpenseClaimRequest'],
    form: lazy(() => import('../kinds/ExpenseClaim/ExpenseClaimRequestSubmission')),
    hasAddButton: true,
  },
  {
    types: ['label.earned_salary', 'EwaRequest'],
    form: lazy(() => import('../kinds/EarnedWage/EWARequestSubmission')),
  },
  {
    types: ['correction', 'MissingPunchRequest'],
    form: lazy(() => import('../kinds/PunchCorrection/PunchCorrectionRequestSubmission')),
  },
  {
    types: ['excuse', 'ExcuseRequest', 'late_in', 'early_out', 'early_departure', 'late_arrival'],
    form: lazy(() => import('../kinds/Excuse/ExcuseRequestSubmission')),
  },
  {
    types: ['delegation', 'DelegationRequest'],
    form: lazy(() => import('../kinds/Delegation/DelegationRequestSubmission')),
  },
  {
    types: ['leave', 'LeaveRequest'],
    form: lazy(() => import('../kinds/Leave/LeaveRequestSubmission')),
  },
  {
    types: ['leave_resumption', 'LeaveResumptionRequest'],
    form: lazy(() => import('../kinds/LeaveResumption/LeaveResumptionRequestSubmission')),
  },
  {
    types: ['resignation', 'ResignationRequest'],
    form: lazy(() => import('../kinds/Resignation/ResignationRequestSubmission')),
  },
  {
    types: [
      'offboarding',
      'offboarding_request',
      'action.offboarding_request',
      'OffboardingRequest',
    ],
    form: lazy(() => import('../kinds/Offboarding/OffboardingRequestSubmission')),
  },
  {
    types: ['loan', 'LoanRequest'],
    form: lazy(() => import('../kinds/Loan/LoanRequestSubmission')),
  },
  {
    types: ['info_changes', 'InfoChangeRequest'],
    form: lazy(() => import('../kinds/InfoChange/InfoChangeRequestSubmission')),
  },
  {
    types: ['flightTicket', 'FlightTicketRequest', 'label.flight_ticket'],
    form: lazy(() => import('../kinds/FlightTicket/FlightTicketRequestSubmission')),
  },
  {
    types: ['document', 'DocumentRequest'],
    form: lazy(() => import('../kinds/Document/DocumentRequestEntry')),
  },
  // Kinds that a company made itself.
  {
    types: ['Request'],
    form: lazy(() => import('../kinds/Custom/CustomReqSubmission')),
  },
];

/** A kind that the company defined is told by its id: its name may be that of any other kind. */
export function findRequestForm({
  request_type,
  request_id,
}: Pick<RequestSubmissionScreenParams, 'request_type' | 'request_id'>) {
  const type = request_id ? 'Request' : request_type;
  return REQUEST_FORMS.find(({ types }) => types.includes(type));
}
