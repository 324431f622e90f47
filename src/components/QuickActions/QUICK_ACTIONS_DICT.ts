import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { TranslationKey } from '@/i18n/i18n';

export type QuickActionEntry = {
  icon: string;
  titleI18nKey: TranslationKey;
  /** The class name of the request whose form it opens. */
  requestType?: string;
  action?: 'new_request' | 'add_new_action';
};

export const GENERAL_ACTION: QuickActionEntry = {
  icon: IconEnum.PlusDuotone,
  titleI18nKey: 'label.new_request',
  action: 'new_request',
};

export const EDIT_ACTION: QuickActionEntry = {
  icon: IconEnum.StarDuotone,
  titleI18nKey: 'add_new_action',
  action: 'add_new_action',
};

const request = (
  requestType: string,
  icon: string,
  titleI18nKey: TranslationKey,
): QuickActionEntry & { requestType: string } => ({ icon, titleI18nKey, requestType });

/** The kinds of request that can have a shortcut, in the order in which they are offered and kept. */
export const QUICK_ACTIONS_DICT = [
  request('MissingPunchRequest', IconEnum.FingerprintDuotone, 'label.punch_correction'),
  request('LeaveRequest', IconEnum.UmbrellaBeachDuotone, 'be.admin_request.LeaveRequest'),
  request('OvertimeRequest', IconEnum.CalendarClockDuotone, 'label.overtime'),
  request('HiringRequest', IconEnum.PeopleLineDuotone, 'label.hiring'),
  request('LoanRequest', IconEnum.LandmarkDuotone, 'be.admin_request.LoanRequest'),
  request('ExcuseRequest', IconEnum.CalendarCircleExclamationDuotone, 'label.excuse'),
  request('ExpenseClaimRequest', IconEnum.ReceiptDuotone, 'label.expense_claim'),
];
