import type { TranslationKey } from '@/i18n/i18n';
import type { RequestKind } from './REQUEST_TYPES';
import type { RequestDrawing } from './RequestDrawing';

type Facts = {
  /** The screen for the details of this kind; null for kinds that the spend screens show. */
  detailsRoute: 'RequestsV2DetailsScreen' | 'RequestDetailScreen' | null;
  /**
   * The service doesn't report whether such a request can be cancelled: it can while it is pending.
   */
  isCancellableWhilePending?: true;
  /** Once approved, a request of this kind can't be cancelled. */
  isFinalOnceApproved?: true;
  /** The form only creates new requests. To change one, people cancel it and file another. */
  isNeverChanged?: true;
};

type NamedFacts = Facts & {
  /** The name in the catalogue and in the filter of the lists. */
  label: TranslationKey;
  /** The section in the catalogue. Within a section, kinds have the order of this table. */
  section?: 'wages' | 'attendance' | 'finance' | 'hr';
  /**
   * Name and icon in small pickers, such as that of the calendar. The request form accepts `name`
   * as the kind as well.
   */
  choice?: { name: TranslationKey; icon: RequestDrawing };
  /** The option in the filter of the lists. `place` is its position there. */
  filter?: { place: number; value: string; label?: TranslationKey };
};

/** For these kinds, rows and details show the name that the service sends. */
type UnnamedFacts = Facts & { label: null; section?: never; choice?: never; filter?: never };

export type RequestKindFacts = NamedFacts | UnnamedFacts;

/**
 * What the client knows of each kind of request, except how it is displayed: that is defined in
 * `src/requests/kinds/<Kind>/kind.ts`. Other tables of kinds are derived from this one.
 */
export const REQUEST_KIND_FACTS: Readonly<Record<RequestKind, RequestKindFacts>> = {
  OvertimeRequest: {
    label: 'label.overtime',
    section: 'attendance',
    choice: { name: 'overtime', icon: 'clockPlus' },
    filter: { place: 4, value: 'Overtime' },
    detailsRoute: 'RequestsV2DetailsScreen',
  },
  ExcuseRequest: {
    label: 'label.excuse',
    section: 'attendance',
    choice: { name: 'excuse', icon: 'hand' },
    filter: { place: 2, value: 'Excuse' },
    detailsRoute: 'RequestsV2DetailsScreen',
  },
  MissingPunchRequest: {
    label: 'label.punch_correction',
    section: 'attendance',
    choice: { name: 'correction', icon: 'fingerprint' },
    filter: { place: 3, value: 'Correction' },
    detailsRoute: 'RequestsV2DetailsScreen',
  },
  LoanRequest: {
    label: 'be.admin_request.LoanRequest',
    section: 'finance',
    choice: { name: 'loan', icon: 'banknote' },
    filter: { place: 6, value: 'Loan' },
    detailsRoute: 'RequestsV2DetailsScreen',
  },
  ExpenseClaimRequest: {
    label: 'label.expense_claim',
    section: 'finance',
    choice: { name: 'expense_claim', icon: 'cardArrowUp' },
    filter: { place: 9, value: 'Expense Claim' },
    detailsRoute: 'RequestDetailScreen',
  },
  LeaveRequest: {
    label: 'be.admin_request.LeaveRequest',
    section: 'hr',
    choice: { name: 'leave', icon: 'palm' },
    filter: { place: 1, value: 'Leave' },
    detailsRoute: 'RequestsV2DetailsScreen',
  },
  LeaveResumptionRequest: {
    label: 'be.attendance.timesheet.requests.leave_resumption_request',
    section: 'hr',
    filter: { place: 16, value: 'Leave Resumption' },
    detailsRoute: 'RequestDetailScreen',
  },
  FlightTicketRequest: {
    label: 'label.flight_ticket',
    section: 'hr',
    choice: { name: 'label.flight_ticket', icon: 'plane' },
    filter: { place: 20, value: 'FlightTicketRequest' },
    detailsRoute: 'RequestsV2DetailsScreen',
    isNeverChanged: true,
  },
  AssetRequest: {
    label: 'asset',
    section: 'hr',
    choice: { name: 'asset', icon: 'laptop' },
    filter: { place: 11, value: 'Asset' },
    detailsRoute: 'RequestsV2DetailsScreen',
  },
  AssetClearRequest: {
    label: 'asset_clearance',
    section: 'hr',
    choice: { name: 'asset_clearance', icon: 'laptopCheck' },
    filter: { place: 12, value: 'Asset Clear', label: 'asset_clear' },
    detailsRoute: 'RequestsV2DetailsScreen',
  },
  BusinessTripRequest: {
    label: 'be.admin_request.BusinessTripRequest',
    section: 'hr',
    choice: { name: 'business_trip', icon: 'plane' },
    filter: { place: 5, value: 'Business Trip', label: 'business_trip' },
    detailsRoute: 'RequestsV2DetailsScreen',
  },
  DelegationRequest: {
    label: 'delegation',
    section: 'hr',
    choice: { name: 'delegation', icon: 'usersArrowUp' },
    filter: { place: 7, value: 'Delegation' },
    detailsRoute: 'RequestsV2DetailsScreen',
    isCancellableWhilePending: true,
    isFinalOnceApproved: true,
  },
  ExitReentryVisaRequest: {
    label: 'label.exit_re-entry_visa',
    section: 'hr',
    choice: { name: 'exitReentryVisa', icon: 'passport' },
    filter: { place: 19, value: 'Exit Ee-entry Visa' },
    detailsRoute: 'RequestDetailScreen',
  },
  HiringRequest: {
    label: 'label.hiring',
    section: 'hr',
    choice: { name: 'hiring', icon: 'userGroup' },
    filter: { place: 13, value: 'Hiring' },
    detailsRoute: 'RequestDetailScreen',
  },
  ResignationRequest: {
    label: 'label.resignation',
    section: 'hr',
    choice: { name: 'resignation', icon: 'doorExit' },
    filter: { place: 14, value: 'Resignation' },
    detailsRoute: 'RequestDetailScreen',
  },
  OffboardingRequest: {
    label: 'action.offboarding_request',
    section: 'hr',
    choice: { name: 'action.offboarding_request', icon: 'doorExit' },
    filter: { place: 15, value: 'Offboarding' },
    detailsRoute: 'RequestDetailScreen',
  },
  LetterRequest: {
    label: 'be.admin_request.LetterRequest',
    section: 'hr',
    choice: { name: 'letter', icon: 'letter' },
    filter: { place: 8, value: 'Letter' },
    detailsRoute: 'RequestDetailScreen',
    isCancellableWhilePending: true,
  },
  InfoChangeRequest: {
    label: 'info_changes',
    section: 'hr',
    choice: { name: 'info_changes', icon: 'file' },
    filter: { place: 17, value: 'Info Change', label: 'info_change' },
    detailsRoute: 'RequestDetailScreen',
    isCancellableWhilePending: true,
  },
  DocumentRequest: {
    label: 'label.document',
    section: 'hr',
    choice: { name: 'document', icon: 'file' },
    filter: { place: 18, value: 'Document' },
    detailsRoute: 'RequestDetailScreen',
    isCancellableWhilePending: true,
  },
  Request: { label: null, detailsRoute: 'RequestDetailScreen', isCancellableWhilePending: true },
  EwaRequest: {
    label: 'label.earned_salary',
    section: 'wages',
    choice: { name: 'label.earned_salary', icon: 'coins' },
    filter: { place: 22, value: 'EwaRequest' },
    detailsRoute: 'RequestDetailScreen',
    isCancellableWhilePending: true,
  },
  RegularReviewRequest: {
    label: 'label.payroll_review',
    filter: { place: 21, value: 'RegularReviewRequest' },
    detailsRoute: 'RequestDetailScreen',
  },
  FinalSettlementRequest: {
    label: 'module.payroll.final_settlement',
    filter: { place: 23, value: 'FinalSettlementRequest' },
    detailsRoute: 'RequestDetailScreen',
  },
  VacationSettlementRequest: {
    label: 'module.payroll.vacation_settlement',
    filter: { place: 24, value: 'VacationSettlementRequest' },
    detailsRoute: 'RequestDetailScreen',
  },
  ExpenseReportRequest: {
    label: 'spend.label.expense_reports',
    filter: { place: 10, value: 'Expense Report' },
    detailsRoute: null,
  },
  BusinessTravelRequest: { label: null, detailsRoute: null },
  CashAdvanceRequest: { label: null, detailsRoute: null },
};
