import type { TranslationKey } from '@/i18n/i18n';
import type { RequestKind } from './REQUEST_TYPES';
import type { RequestDrawing } from './RequestDrawing';

/** One kind in a chooser. */
export type RequestKindItem = {
  /** Class name that must be among the kinds open to the employee. */
  check: string;
  icon: RequestDrawing;
  /** Shown translated, and handed to the form's route as the kind of request. */
  label: string;
  isChecked?: boolean;
  /** Identifier of a kind that the company defined. */
  id?: number;
};

export type RequestKindSection = {
  title: TranslationKey;
  icon: 'clock' | 'calendar_icon' | 'finance_icon' | 'mail_icon';
  isNewSection?: boolean;
  requests: readonly RequestKindItem[];
};

const kind = (
  check: RequestKind,
  label: TranslationKey,
  icon: RequestDrawing,
): RequestKindItem => ({
  check,
  icon,
  label,
  isChecked: false,
});

/** The kinds that the first-generation chooser offers. Hosts copy it, they never change it. */
export const TEAM_REQUEST_DATA: readonly RequestKindSection[] = [
  {
    title: 'label.earned_salary',
    icon: 'clock',
    isNewSection: true,
    requests: [kind('EwaRequest', 'label.earned_salary', 'coins')],
  },
  {
    title: 'attendance',
    icon: 'calendar_icon',
    requests: [
      kind('OvertimeRequest', 'overtime', 'clockPlus'),
      kind('ExcuseRequest', 'excuse', 'hand'),
      kind('MissingPunchRequest', 'correction', 'fingerprint'),
    ],
  },
  {
    title: 'finance',
    icon: 'finance_icon',
    requests: [
      kind('LoanRequest', 'loan', 'banknote'),
      kind('ExpenseClaimRequest', 'expense_claim', 'cardArrowUp'),
    ],
  },
  {
    title: 'hr',
    icon: 'mail_icon',
    requests: [
      kind('LeaveRequest', 'leave', 'palm'),
      kind('FlightTicketRequest', 'label.flight_ticket', 'plane'),
      kind('AssetRequest', 'asset', 'laptop'),
      kind('AssetClearRequest', 'asset_clearance', 'laptopCheck'),
      kind('BusinessTripRequest', 'business_trip', 'plane'),
      kind('DelegationRequest', 'delegation', 'usersArrowUp'),
      kind('ExitReentryVisaRequest', 'exitReentryVisa', 'passport'),
      kind('HiringRequest', 'hiring', 'userGroup'),
      kind('ResignationRequest', 'resignation', 'doorExit'),
      kind('OffboardingRequest', 'action.offboarding_request', 'doorExit'),
      kind('LetterRequest', 'letter', 'letter'),
      kind('InfoChangeRequest', 'info_changes', 'file'),
      kind('DocumentRequest', 'document', 'file'),
    ],
  },
];
