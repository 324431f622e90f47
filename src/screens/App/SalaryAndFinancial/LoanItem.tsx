/*
 * Shows one loan as a card of labelled rows: type, status, three amounts and two dates. The caller
 * supplies the currency code, so the card formats amounts without knowing whose loan it is.
 */
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import type { EmployeeLoan } from '@/data/finance/payQueries';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { Card } from '@/design-system/Card/Card';
import { useTranslation } from '@/i18n/useTranslation';

type Props = { item: EmployeeLoan; currencyCode: string };

export function LoanItem({ item, currencyCode }: Props) {
  const { t } = useTranslation();
  // The hook supplies the formatter, but the code passed to it is the currencyCode prop, which may
  // differ from the organization's own currency. An empty or missing status text becomes '-' in
  // the badge, while the dates are shown as they arrive.
  const { formatAmountWithCurrencyCode: format } = useOrganizationCurrency();
  return (
    <Card>
      <DetailRowItem title={t('loan_type')} value={item.loan_type?.name} />
      <DetailRowItem title={t('status')} badge={{ text: item.status_i18n || '-' }} />
      <DetailRowItem title={t('loan_amount')} value={format(item.amount, currencyCode)} />
      <DetailRowItem
        title={t('pending_amount')}
        value={format(item.pending_amount, currencyCode)}
      />
      <DetailRowItem
        title={t('monthly_deduction')}
        value={format(item.monthly_deduction, currencyCode)}
      />
      <DetailRowItem title={t('startDate')} value={item.first_instalment_date} />
      <DetailRowItem title={t('endDate')} value={item.return_date} isLast />
    </Card>
  );
}
