/*
 * Shows the final settlement of an employee. The payrun is looked up first, and its id feeds three
 * queries: the settlement, the end of service details and the manual remarks. The settlement
 * supplies the headline amount, the summary and the reasons for leaving; the other two fill their
 * own sections. The frame is told to wait while any of the four is on its first load.
 */
import {
  type PayrunSettlement,
  useEndOfServiceDetails,
  useManualRemarks,
  usePayrunRemarks,
} from '@/data/finance/payrunQueries';
import { useTranslation } from '@/i18n/useTranslation';
import { ManualRemarks } from '../../details/blocks/ManualRemarks';
import { PayrunSection } from '../../details/blocks/PayrunSection';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { isFirstLoad, usePayrun } from '../../details/usePayrun';
import { EndOfServiceDetails } from './EndOfServiceDetails';
import { SummaryComponent } from './SummaryComponent';

/**
 * Only the first transaction is looked at. If any step on the way is missing, the result is
 * undefined, which differs from an empty list of reasons.
 */
const getLeavingReasons = ({ earnings }: PayrunSettlement) =>
  earnings?.breakdown?.eos_settlement?.transactions?.[0]?.leaving_reason;

/** The last payment to somebody who leaves the company. */
export default function FinalSettlementRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // The lookup must be passed on along with each query: the queries depend on its id, so their
  // sections need its state too.
  const { id: payrunId, lookup } = usePayrun();
  const settlement = usePayrunRemarks(payrunId, details.employee?.id);
  const service = useEndOfServiceDetails(payrunId);
  const remarks = useManualRemarks(payrunId);
  // The lookup counts as well, since the other three can't have their data before it provides the
  // id.
  const isAwaited = [lookup, settlement, service, remarks].some(isFirstLoad);
  // There is no data before the first answer, so the fallback keeps the destructuring from
  // throwing.
  const { net_salary, currency } = settlement.data ?? {};
  return (
    <RequestViewFrame
      typeLabels={[t('status.final_settlement')]}
      isPayrun
      isAwaited={isAwaited}
      amounts={[settlement]}
      facts={[
        {
          type: 'money',
          labelKey: 'status.final_settlement',
          // Undefined until it has loaded; 0 when nothing is to be paid.
          value: settlement.data && (net_salary ?? 0),
          currencyCode: currency?.code,
        },
      ]}
    >
      <PayrunSection title={t('label.tabs.summary')} query={settlement} lookup={lookup}>
        {(data) => {
          // Undefined reasons leave out the end of service section. An empty list still shows it,
          // only without a reason.
          const reasons = getLeavingReasons(data);
          const parts = data.earnings?.breakdown;
          // Anything that isn't text becomes an empty string, and `find(Boolean)` below takes the
          // first one left with content: "  " and "Resigned" give "Resigned".
          const texts = reasons?.map(({ text }) => (typeof text === 'string' ? text.trim() : ''));
          return (
            <>
              {texts ? (
                <EndOfServiceDetails
                  reason={texts.find(Boolean) ?? ''}
                  query={service}
                  lookup={lookup}
                />
              ) : null}
              <SummaryComponent
                currencyCode={data.currency?.code}
                totalEosEarnings={parts?.eos_earnings?.total_amount}
                totalLeaveSettlement={parts?.leave_settlement?.total_amount}
                totalLoanSettlement={parts?.loan_settlements?.total_amount}
                totalEosSettlement={parts?.eos_settlement?.total_amount}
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
