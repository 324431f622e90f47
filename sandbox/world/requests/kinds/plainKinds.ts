import { subordinatesOf } from '../../people.ts';
import { words } from '../../words.ts';
import type { RequestKind } from '../RequestKind.ts';

const kind = (
  type: string,
  en: string,
  ar: string,
  more: Omit<RequestKind, 'type' | 'name'> = {},
): RequestKind => ({ type, name: words(en, ar), ...more });

/** Payroll files these itself. */
const nobody = { isOffered: () => false };

const weighty = { hasSecondApproval: true };

/** Kinds that only keep what was filed. One that does more has a file of its own. */
export const PLAIN_KINDS: readonly RequestKind[] = [
  kind('BusinessTripRequest', 'Business trip', 'رحلة عمل', weighty),
  kind('ExitReentryVisaRequest', 'Exit and re-entry visa', 'تأشيرة خروج وعودة', {
    isOffered: (_, person) => person.nationality !== 'Saudi',
  }),
  kind('FlightTicketRequest', 'Flight ticket', 'تذكرة سفر'),
  kind('LoanRequest', 'Loan', 'سلفة', weighty),
  kind('ExpenseClaimRequest', 'Expense claim', 'مطالبة مصروفات'),
  kind('ExpenseReportRequest', 'Expense report', 'تقرير مصروفات', nobody),
  kind('CashAdvanceRequest', 'Cash advance', 'سلفة نقدية', nobody),
  kind('BusinessTravelRequest', 'Business travel', 'سفر عمل', nobody),
  kind('LetterRequest', 'Letter', 'خطاب'),
  kind('DocumentRequest', 'Document', 'مستند'),
  kind('AssetRequest', 'Asset', 'عهدة'),
  kind('AssetClearRequest', 'Return of assets', 'إخلاء عهدة'),
  kind('DelegationRequest', 'Delegation', 'تفويض', {
    isOffered: (world, person) => subordinatesOf(world, person).length > 0,
  }),
  kind('HiringRequest', 'Hiring', 'توظيف', {
    ...weighty,
    isOffered: (world, person) => subordinatesOf(world, person).length > 0,
  }),
  kind('ResignationRequest', 'Resignation', 'استقالة', weighty),
  kind('OffboardingRequest', 'Offboarding', 'إنهاء خدمة', nobody),
  kind('EwaRequest', 'Earned salary', 'الراتب المكتسب', {
    isOffered: (_, person) => person.wageAccess.isOffered,
  }),
  kind('RegularReviewRequest', 'Payroll review', 'مراجعة الرواتب', nobody),
  kind('VacationSettlementRequest', 'Vacation settlement', 'تصفية إجازة', nobody),
  kind('FinalSettlementRequest', 'Final settlement', 'تصفية نهائية', nobody),
  // Kinds that a company defined itself are offered by their own names.
  kind('Request', 'Request', 'طلب', nobody),
];
