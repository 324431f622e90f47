import { getCancellationType, type RequestKind } from './REQUEST_TYPES';
import type { REQ_TYPE_FILTER } from './requestFilters';

type TypeFilterValue = (typeof REQ_TYPE_FILTER)[number]['value'];

const KINDS: Record<TypeFilterValue, RequestKind> = {
  Leave: 'LeaveRequest',
  Excuse: 'ExcuseRequest',
  Correction: 'MissingPunchRequest',
  Overtime: 'OvertimeRequest',
  'Business Trip': 'BusinessTripRequest',
  Loan: 'LoanRequest',
  Delegation: 'DelegationRequest',
  Letter: 'LetterRequest',
  'Expense Claim': 'ExpenseClaimRequest',
  'Expense Report': 'ExpenseReportRequest',
  'Exit Ee-entry Visa': 'ExitReentryVisaRequest',
  Asset: 'AssetRequest',
  'Asset Clear': 'AssetClearRequest',
  Hiring: 'HiringRequest',
  Resignation: 'ResignationRequest',
  Offboarding: 'OffboardingRequest',
  'Leave Resumption': 'LeaveResumptionRequest',
  'Info Change': 'InfoChangeRequest',
  Document: 'DocumentRequest',
  FlightTicketRequest: 'FlightTicketRequest',
  RegularReviewRequest: 'RegularReviewRequest',
  EwaRequest: 'EwaRequest',
  FinalSettlementRequest: 'FinalSettlementRequest',
  VacationSettlementRequest: 'VacationSettlementRequest',
};

/**
 * The class names that the chosen filter values stand for, each kind followed by its cancellation.
 * Identifiers of kinds that the company defined go to the service apart and add nothing here.
 */
export function selectedRequestTypes(values: readonly string[] | null | undefined): string[] {
  return (values ?? []).flatMap((value) => {
    if (!Object.hasOwn(KINDS, value)) return [];
    const kind = KINDS[value as TypeFilterValue];
    return [kind, getCancellationType(kind) ?? []].flat();
  });
}
