import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import { drawings } from '@/design-system/images/drawings';
import type { Translate } from '@/i18n/i18n';

const ICONS = new Map([
  ['manual', drawings.manual],
  ['biometric', drawings.biometric],
  ['geofencing', drawings.geofencing],
  ['correction_punch_request', drawings.biometric],
]);

/**
 * What `DeviceTypeView` shows of a punch; one recorded in an unknown way counts as entered by hand.
 */
export function getPunchMethod(
  t: Translate,
  {
    reporting_method,
    reporting_method_i18n,
  }: Pick<AttendanceLog, 'reporting_method' | 'reporting_method_i18n'>,
) {
  const icon = ICONS.get(reporting_method ?? '');
  return {
    Icon: icon ?? drawings.manual,
    typeText: (icon && reporting_method_i18n) || t('manual_entry'),
  };
}
