/*
 * Shows a vacation settlement from its payrun. usePayrun finds the payrun id, which goes to two
 * queries: one for this employee's settlement, one for the manual remarks. The settlement feeds
 * the total in the frame's facts as well as the leave rows and the amounts in the payrun section.
 */
import { useManualRemarks, usePayrunRemarks } from '@/data/finance/payrunQueries';
import { useTranslation } from '@/i18n/useTranslation';
import { ManualRemarks } from '../../details/blocks/ManualRemarks';
import { PayrunSection } from '../../details/blocks/PayrunSection';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { isFirstLoad, usePayrun } from '../../details/usePayrun';
import { LeaveDetails } from './LeaveDetails';
import { SummaryComponent } from './SummaryComponent';

/** The salary that somebody gets before a long leave. */
export default function VacationSettlementRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const { id: payrunId, lookup } = usePayrun();
  const settlement = usePayrunRemarks(payrunId, details.employee?.id);
  const remarks = useManualRemarks(payrunId);
  // The lookup counts too, because the other two queries take its id. The frame is told to wait
  // while any of the three is in its first load.
  const isAwaited = [lookup, settlement, remarks].some(isFirstLoad);
  // Before the settlement has data, the fallback object leaves the amount and currency undefined
  // instead of throwing.
  const { net_salary, currency } = settlement.data ?? {};
  return (
    <RequestViewFrame
      typeLabels={[t('status.vacation_settlement')]}
      isPayrun
      isAwaited={isAwaited}
      amounts={[settlement]}
      facts={[
        {
          type: 'money',
          labelKey: 'label.total_amount',
          value: net_salary,
          currencyCode: currency?.code,
        },
      ]}
    >
      <PayrunSection title={t('label.tabs.summary')} query={settlement} lookup={lookup}>
        {(data) => {
          // Without a breakdown, both lists become empty and both days totals undefined, while
          // additions, deductions and net salary still come through from data.
          const { working_days, vacation_days } = data.earnings?.breakdown ?? {};
          return (
            <>
              <LeaveDetails
                workingDaysTransaction={working_days?.transactions ?? []}
                vacationDaysTransaction={vacation_days?.transactions ?? []}
              />
              <SummaryComponent
                currencyCode={data.currency?.code}
                totalWorkingDays={working_days?.total_amount}
                totalVacationDays={vacation_days?.total_amount}
                totalAdditions={data.additions_total}
                totalDeductions={data.deductions_total}
                totalAmount={data.net_salary}
              />
            </>
          );
        }}
      </PayrunSection>
      {isAwaited ? null : <ManualRemarks query={remarks} lookup={lookup} />}
    </RequestViewFrame>
  );
}
