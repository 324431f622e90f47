import type { TranslationKey } from '@/i18n/i18n';
import type { RequestType } from './REQUEST_TYPES';

type CatalogueSection = {
  labelKey: TranslationKey;
  items: readonly { requestType: RequestType; labelKey: TranslationKey }[];
};

/** Every kind that may be filed from the catalogue, in the order of the screen. */
export const REQUESTS_CREATE_SECTIONS_DATA: readonly CatalogueSection[] = [
  {
    labelKey: 'label.earned_salary',
    items: [{ requestType: 'EwaRequest', labelKey: 'label.earned_salary' }],
  },
  {
    labelKey: 'label.attendance',
    items: [
      { requestType: 'OvertimeRequest', labelKey: 'label.overtime' },
      { requestType: 'ExcuseRequest', labelKey: 'label.excuse' },
      { requestType: 'MissingPunchRequest', labelKey: 'label.punch_correction' },
    ],
  },
  {
    labelKey: 'label.finance',
    items: [
      { requestType: 'LoanRequest', labelKey: 'be.admin_request.LoanRequest' },
      { requestType: 'ExpenseClaimRequest', labelKey: 'label.expense_claim' },
    ],
  },
  {
    labelKey: 'hr',
    items: [
      { requestType: 'LeaveRequest', labelKey: 'be.admin_request.LeaveRequest' },
      {
        requestType: 'LeaveResumptionRequest',
        labelKey: 'be.attendance.timesheet.requests.leave_resumption_request',
      },
      { requestType: 'FlightTicketRequest', labelKey: 'label.flight_ticket' },
      { requestType: 'AssetRequest', labelKey: 'asset' },
      { requestType: 'AssetClearRequest', labelKey: 'asset_clearance' },
      { requestType: 'BusinessTripRequest', labelKey: 'be.admin_request.BusinessTripRequest' },
      { requestType: 'DelegationRequest', labelKey: 'delegation' },
      { requestType: 'ExitReentryVisaRequest', labelKey: 'label.exit_re-entry_visa' },
      { requestType: 'HiringRequest', labelKey: 'label.hiring' },
      { requestType: 'ResignationRequest', labelKey: 'label.resignation' },
      { requestType: 'OffboardingRequest', labelKey: 'action.offboarding_request' },
      { requestType: 'LetterRequest', labelKey: 'be.admin_request.LetterRequest' },
      { requestType: 'InfoChangeRequest', labelKey: 'info_changes' },
      { requestType: 'DocumentRequest', labelKey: 'label.document' },
    ],
  },
];
