import { type PayrunSettlement, usePayrunRemarks } from '@/data/finance/payrunQueries';
import { useTranslation } from '@/i18n/useTranslation';
import { AmountsSection } from '../../details/blocks/AmountsSection';
import { LoadedSection } from '../../details/blocks/LoadedSection';
import { ManualRemarks } from '../../details/blocks/ManualRemarks';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { usePayrunId } from '../../details/usePayrunId';
import { EndOfServiceDetails } from './EndOfServiceDetails';

const getLeavingReasons = ({ earnings }: PayrunSettlement) =>
  earnings?.breakdown?.eos_settlement?.transactions?.[0]?.leaving_reason;

/** The last payment to somebody who leaves the company. */
export default function FinalSettlementRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const settlement = usePayrunRemarks(usePayrunId(), details.employee?.id);
  const { net_salary, currency } = settlement.data ?? {};
  return (
    <RequestViewFrame
      typeLabels={[t('status.final_settlement')]}
      isPayrun
      facts={[
        {
          type: 'money',
          labelKey: 'status.final_settlement',
          // Nothing is known of it, or nothing is to be paid.
          value: settlement.data && (net_salary ?? 0),
          currencyCode: currency?.code,
        },
      ]}
    >
      <LoadedSection title={t('label.tabs.summary')} query={settlement}>
        {(data) => {
          const reasons = getLeavingReasons(data);
          const parts = data.earnings?.breakdown;
          const texts = reasons?.map(({ text }) => (typeof text === 'string' ? text.trim() : ''));
          return (
            <>
              {texts ? <EndOfServiceDetails reason={texts.find(Boolean) ?? ''} /> : null}
              <AmountsSection
                title={t('label.tabs.summary')}
                currencyCode={data.currency?.code}
                amounts={[
                  { labelKey: 'label.earnings', value: parts?.eos_earnings?.total_amount },
                  {
                    labelKey: 'label.leave_balance_amount',
                    value: parts?.leave_settlement?.total_amount,
                  },
                  { labelKey: 'loan_amount', value: parts?.loan_settlements?.total_amount },
                  {
                    labelKey: 'label.end_of_service_reward',
                    value: parts?.eos_settlement?.total_amount,
                  },
                  { labelKey: 'label.additions', value: data.additions_total },
                  { labelKey: 'label.deduction', value: data.deductions_total },
                ]}
                total={{ labelKey: 'label.final_settelment', value: data.net_salary }}
              />
            </>
          );
        }}
      </LoadedSection>
      <ManualRemarks />
    </RequestViewFrame>
  );
}
