import { ExpenseAlertBanner } from '@/components/messages/ExpenseAlertBanner/ExpenseAlertBanner';
import { usePayrunSummary } from '@/data/finance/payrunQueries';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { getNestedRequest } from '@/data/spend/requestAssociation';
import { useTranslation } from '@/i18n/useTranslation';
import { LoadedSection } from '../../details/blocks/LoadedSection';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { withDashes } from '../../details/properties/withValues';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { usePayrunId } from '../../details/usePayrunId';
import { PayrollOverview } from './PayrollOverview';

/** A month's salaries, before they are paid. */
export default function PayrollDetails() {
  const { t } = useTranslation();
  const { details, openedWith } = useOpenRequest();
  const { comment }: RequestDetails & { comment?: string | null } = details;
  const payrun = usePayrunSummary(usePayrunId());
  const { payrun_amount, fund_date } = getNestedRequest(openedWith) ?? details;
  return (
    <RequestViewFrame
      page="PayrollDetails"
      notice={
        details.status === 'rejected' ? (
          <ExpenseAlertBanner
            status="error"
            title={t('communication.this_payroll_is_rejected')}
            message={comment ? `${t('label.reason_of_recording')} : ${comment}` : undefined}
          />
        ) : undefined
      }
      typeLabels={[t('label.payroll_capital')]}
      isPayrun
      facts={[
        {
          type: 'money',
          labelKey: 'label.payroll_amount',
          value: payrun_amount,
          currencyCode: payrun.data?.currency?.code,
        },
        ...withDashes([{ type: 'day', labelKey: 'label.fund_date', value: fund_date }]),
      ]}
    >
      <LoadedSection query={payrun}>{(data) => <PayrollOverview {...data} />}</LoadedSection>
    </RequestViewFrame>
  );
}
