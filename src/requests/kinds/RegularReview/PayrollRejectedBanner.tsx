/*
 * Turns the rejection of a payroll into an error banner; with a null or empty reason, it shows the
 * title alone, without a dangling label.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { ExpenseAlertBanner } from '@/components/messages/ExpenseAlertBanner/ExpenseAlertBanner';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { reason?: string | null; style?: StyleProp<ViewStyle> };

/** Says that the payroll was rejected, and why. */
export function PayrollRejectedBanner({ reason, style }: Props) {
  const { t } = useTranslation();
  return (
    <ExpenseAlertBanner
      status="error"
      title={t('communication.this_payroll_is_rejected')}
      message={reason ? `${t('label.reason_of_recording')} : ${reason}` : undefined}
      style={style}
    />
  );
}
