/*
 * Shows a single payslip: net salary and payment method on top, then earnings, additions and
 * deductions, with download and e-mail buttons in the footer. One query supplies it all, and its
 * loading and error state goes to the surrounding screen. Until a report exists there is no title
 * and no footer.
 */
import { StyleSheet, View } from 'react-native';
import { EmployeeRecordScreen } from '@/components/frames/EmployeeRecordScreen/EmployeeRecordScreen';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { formatAmountWithCurrencyCode } from '@/data/finance/currencies';
import { usePayslipDetails } from '@/data/finance/payslipDetails';
import { Badge } from '@/design-system/Badge/Badge';
import { EmptyState } from '@/design-system/Empty/EmptyState';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { PayslipFooter } from './PayslipFooter';
import { PayslipSection } from './PayslipSection';

/** One month's salary: what was paid, and what it was made of. */
export default function PayslipDetailsScreen({ route }: ScreenProps<'PayslipDetailsScreen'>) {
  const { t } = useTranslation();
  // Without route params both ids are undefined, rather than the destructuring throwing.
  const { userId, payslipID } = route.params ?? {};
  // The report is split off from the rest of the query result, which the screen frame receives as
  // its query.
  const { data: report, ...query } = usePayslipDetails(userId, payslipID);
  // The currency comes from the employee stored in the report, not from the current salary or the
  // organization.
  const { currency, payment_method } = report?.employee ?? {};
  // Binds the report's currency once, so the net salary and the three sections are formatted
  // alike. It also accepts null and undefined, because a section's total may be missing.
  const format = (amount: number | null | undefined) =>
    formatAmountWithCurrencyCode(amount, currency?.code);

  // The title joins the parts that exist: "May 2024" and "Payslip" give "May 2024 Payslip", and
  // without a month just "Payslip" remains, with no stray space.
  return (
    <EmployeeRecordScreen
      title={report ? [report.month_year, t('payslip')].filter(Boolean).join(' ') : ''}
      query={query}
      footer={report && <PayslipFooter userId={userId} payslipId={payslipID} />}
    >
      {report ? (
        <>
          <View style={styles.header}>
            <Typography variant="headlineMedium">{format(report.net_salary)}</Typography>
            <Typography variant="bodySmall" appearance="secondary">
              {t('net_salary')}
            </Typography>
            {payment_method && (
              <Badge
                appearance="success"
                variant="secondary"
                text={`${t('paid_by')} ${payment_method}`}
                style={styles.badge}
              />
            )}
          </View>
          <PayslipSection title={t('label.earnings')} part={report.earnings} format={format} />
          <PayslipSection title={t('label.additions')} part={report.additions} format={format} />
          <PayslipSection
            title={t('label.deductions')}
            part={report.deductions}
            format={format}
            isTaken
          />
        </>
      ) : (
        <EmptyState
          title={t('label.404_title')}
          description={t('label.please_try_again')}
          avatarIcon={IconEnum.TriangleExclamation}
          avatarColor="red"
        />
      )}
    </EmployeeRecordScreen>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingTop: 8, paddingBottom: 24 },
  badge: { marginTop: 12 },
});
