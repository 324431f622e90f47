import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { TranslationKey } from '@/i18n/i18n';

export type QuickActionEntry = {
  icon: string;
  titleI18nKey: TranslationKey;
  /** The service's name for the kind of request whose form is opened. */
  requestType?: string;
  action?: 'new_request' | 'add_new_action';
};

const request = (
  requestType: string,
  icon: string,
  titleI18nKey: TranslationKey,
): QuickActionEntry & { requestType: string } => ({ icon, titleI18nKey, requestType });

/**
 * All shortcuts to request forms. Their order here is the order in which they are offered and
 * stored.
 */
export const QUICK_ACTIONS_DICT = {
  General: {
    icon: IconEnum.PlusDuotone,
    titleI18nKey: 'label.new_request',
    action: 'new_request',
  } as QuickActionEntry,
  /** Shown when no shortcut has been chosen. */
  EditQuickActions: {
    icon: IconEnum.StarDuotone,
    titleI18nKey: 'add_new_action',
    action: 'add_new_action',
  } as QuickActionEntry,
  MissingPunchRequest: request(
    'MissingPunchRequest',
    IconEnum.FingerprintDuotone,
    'label.punch_correction',
  ),
  LeaveRequest: request(
    'LeaveRequest',
    IconEnum.UmbrellaBeachDuotone,
    'be.admin_request.LeaveRequest',
  ),
  OvertimeRequest: request('OvertimeRequest', IconEnum.CalendarClockDuotone, 'label.overtime'),
  HiringRequest: request('HiringRequest', IconEnum.PeopleLineDuotone, 'label.hiring'),
  LoanRequest: request('LoanRequest', IconEnum.LandmarkDuotone, 'be.admin_request.LoanRequest'),
  ExcuseRequest: request(
    'ExcuseRequest',
    IconEnum.CalendarCircleExclamationDuotone,
    'label.excuse',
  ),
  ExpenseClaimRequest: request(
    'ExpenseClaimRequest',
    IconEnum.ReceiptDuotone,
    'label.expense_claim',
  ),
};
