const NAMES = [
  'OvertimeRequest',
  'OvertimeCancellationRequest',
  'LeaveRequest',
  'LeaveCancellationRequest',
  'LeaveResumptionRequest',
  'LeaveResumptionCancellationRequest',
  'MissingPunchRequest',
  'MissingPunchCancellationRequest',
  'AssetRequest',
  'AssetCancellationRequest',
  'LoanRequest',
  'LoanCancellationRequest',
  'BusinessTripRequest',
  'BusinessTripCancellationRequest',
  'ResignationRequest',
  'ResignationCancellationRequest',
  'OffboardingRequest',
  'OffboardingCancellationRequest',
  'ExpenseClaimRequest',
  'ExpenseClaimCancellationRequest',
  'ExpenseReportRequest',
  'BusinessTravelRequest',
  'CashAdvanceRequest',
  'LetterRequest',
  'AssetClearRequest',
  'AssetClearCancellationRequest',
  'ExitReentryVisaRequest',
  'ExitReentryVisaCancellationRequest',
  'DelegationRequest',
  'DelegationCancellationRequest',
  'ExcuseRequest',
  'ExcuseCancellationRequest',
  'HiringRequest',
  'HiringCancellationRequest',
  'DocumentRequest',
  'InfoChangeRequest',
  // A kind that a company defined itself.
  'Request',
  'FlightTicketRequest',
  'FlightTicketCancellationRequest',
  'RegularReviewRequest',
  'EwaRequest',
  'VacationSettlementRequest',
  'FinalSettlementRequest',
] as const;

export type RequestType = (typeof NAMES)[number];

/** The service's class names of requests, as records carry them in `request_type`. */
export const REQUEST_TYPES = Object.fromEntries(NAMES.map((name) => [name, name])) as {
  readonly [Name in RequestType]: Name;
};

export const isRequestType = (name: string | undefined): name is RequestType =>
  Object.hasOwn(REQUEST_TYPES, name ?? '');

/** The class name of a kind; cancellation requests belong to the kind that they cancel. */
export type RequestKind = Exclude<RequestType, `${string}CancellationRequest`>;

/** The class names of a kind: its own and, if there are any, that of its cancellation requests. */
export const withCancellationType = (kind: RequestKind): RequestType[] =>
  [kind, kind.replace(/Request$/, 'CancellationRequest')].filter(isRequestType);

/** "LeaveCancellationRequest" cancels a "LeaveRequest". */
export function splitRequestType(type: string): { kind: string; isCancellation: boolean } {
  const kind = type.replace(/CancellationRequest$/, 'Request');
  return { kind, isCancellation: kind !== type };
}
