import { type DaysTransaction, usePayrunRemarks } from '@/data/finance/payrunQueries';
import type { Translate, TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { AmountsSection } from '../../details/blocks/AmountsSection';
import { LoadedSection } from '../../details/blocks/LoadedSection';
import { ManualRemarks } from '../../details/blocks/ManualRemarks';
import { RequestsV2DetailsPropertiesSection } from '../../details/blocks/RequestsV2DetailsPropertiesSection';
import { useOpenRequest } from '../../details/OpenRequestContext';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withDashes } from '../../details/properties/withValues';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { usePayrunId } from '../../details/usePayrunId';

/** "0.5 Day", "3 Days"; the unit alone when there are none. */
const getDays = (t: Translate, days: number | null = null) => {
  const isOne = days !== null && days <= 1;
  return `${days || ''} ${t(isOne ? 'label.day' : 'create_label.days')}`.trim();
};

const getPeriodRows = (
  t: Translate,
  labelKey: TranslationKey,
  period: DaysTransaction | undefined,
): RequestDetailsProperty[] =>
  withDashes([
    { type: 'text', labelKey, value: getDays(t, period?.days) },
    { type: 'day', id: `${labelKey}-from`, labelKey: 'label.from', value: period?.from },
    { type: 'day', id: `${labelKey}-to`, labelKey: 'label.to', value: period?.to },
  ]);

/** The salary that somebody gets before a long leave. */
export default function VacationSettlementRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const settlement = usePayrunRemarks(usePayrunId(), details.employee?.id);
  const { net_salary, currency } = settlement.data ?? {};
  return (
    <RequestViewFrame
      typeLabels={[t('status.vacation_settlement')]}
      isPayrun
      facts={[
        {
          type: 'money',
          labelKey: 'label.total_amount',
          value: net_salary,
          currencyCode: currency?.code,
        },
      ]}
    >
      <LoadedSection title={t('label.tabs.summary')} query={settlement}>
        {(data) => {
          const { working_days, vacation_days } = data.earnings?.breakdown ?? {};
          return (
            <>
              <RequestsV2DetailsPropertiesSection
                title={t('label.leave_details')}
                items={[
                  ...getPeriodRows(t, 'label.working_days', working_days?.transactions?.[0]),
                  ...getPeriodRows(t, 'label.leave_duration', vacation_days?.transactions?.[0]),
                ]}
              />
              <AmountsSection
                title={t('label.tabs.summary')}
                currencyCode={data.currency?.code}
                amounts={[
                  { labelKey: 'label.working_days_salary', value: working_days?.total_amount },
                  { labelKey: 'label.vacation_days_salary', value: vacation_days?.total_amount },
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
