/*
 * Maps the class name of a request to the record that describes its kind, and finds the record for
 * a type string. The key type of the table makes the compiler demand an entry for each member of
 * RequestKind, plus two names added by hand. A new member therefore needs a line here before the
 * code compiles. findRequestKind takes any string and copes with names that the table doesn't
 * hold.
 */
import { type RequestKind, splitRequestType } from '@/data/requests/REQUEST_TYPES';
import { asset } from './Asset/kind';
import { assetClearance } from './AssetClearance/kind';
import { businessTravel } from './BusinessTravel/kind';
import { businessTrip } from './BusinessTrip/kind';
import { cashAdvance } from './CashAdvance/kind';
import { custom } from './Custom/kind';
import { delegation } from './Delegation/kind';
import { deviceRegistration } from './DeviceRegistration/kind';
import { document } from './Document/kind';
import { earnedWage } from './EarnedWage/kind';
import { excuse } from './Excuse/kind';
import { exitReentryVisa } from './ExitReentryVisa/kind';
import { expenseClaim } from './ExpenseClaim/kind';
import { expenseReport } from './ExpenseReport/kind';
import { finalSettlement } from './FinalSettlement/kind';
import { flightTicket } from './FlightTicket/kind';
import { hiring } from './Hiring/kind';
import { infoChange } from './InfoChange/kind';
import { leave } from './Leave/kind';
import { leaveResumption } from './LeaveResumption/kind';
import { letter } from './Letter/kind';
import { loan } from './Loan/kind';
import { offboarding } from './Offboarding/kind';
import { overtime } from './Overtime/kind';
import { punchCorrection } from './PunchCorrection/kind';
import { regularReview } from './RegularReview/kind';
import type { RequestKindRecord } from './RequestKindRecord';
import { resignation } from './Resignation/kind';
import { vacationSettlement } from './VacationSettlement/kind';

/**
 * Every kind of request under its class name. Forms, details and rows of lists are looked up here,
 * so nothing that a form or the details of a kind import may import this table.
 */
export const REQUEST_KINDS: Readonly<
  Record<RequestKind | 'DeviceRegistrationRequest' | 'ewa_requests', RequestKindRecord>
> = {
  OvertimeRequest: overtime,
  LeaveRequest: leave,
  LeaveResumptionRequest: leaveResumption,
  MissingPunchRequest: punchCorrection,
  AssetRequest: asset,
  LoanRequest: loan,
  BusinessTripRequest: businessTrip,
  ResignationRequest: resignation,
  OffboardingRequest: offboarding,
  ExpenseClaimRequest: expenseClaim,
  ExpenseReportRequest: expenseReport,
  BusinessTravelRequest: businessTravel,
  CashAdvanceRequest: cashAdvance,
  LetterRequest: letter,
  AssetClearRequest: assetClearance,
  ExitReentryVisaRequest: exitReentryVisa,
  DelegationRequest: delegation,
  ExcuseRequest: excuse,
  HiringRequest: hiring,
  DocumentRequest: document,
  InfoChangeRequest: infoChange,
  Request: custom,
  FlightTicketRequest: flightTicket,
  RegularReviewRequest: regularReview,
  EwaRequest: earnedWage,
  VacationSettlementRequest: vacationSettlement,
  FinalSettlementRequest: finalSettlement,
  DeviceRegistrationRequest: deviceRegistration,
  // The name of an EwaRequest in notifications.
  ewa_requests: earnedWage,
};

/** A request that cancels another one is shown like that one. */
export function findRequestKind(requestType = ''): RequestKindRecord | undefined {
  // Only the kind part of the type is used, so what else the type says doesn't affect which record
  // is found.
  const { kind } = splitRequestType(requestType);
  // The own-property test keeps inherited names out: for "toString" a plain lookup would return a
  // function of Object.prototype, not undefined. It also makes the cast below hold, since kind is
  // then one of the table's keys. An unknown kind gives undefined, which callers must handle.
  return Object.hasOwn(REQUEST_KINDS, kind)
    ? REQUEST_KINDS[kind as keyof typeof REQUEST_KINDS]
    : undefined;
}
