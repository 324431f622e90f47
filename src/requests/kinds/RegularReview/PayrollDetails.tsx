/*
 * Shows a payroll request with its amount, its funding date and the breakdown of its totals. Data
 * comes in two steps: `usePayrun` finds the pay run of the open request, and its id then leads to
 * the summary. The frame gets the state of both queries, while the section below hands the loaded
 * summary to `PayrollOverView`. Missing or empty totals are replaced by a zero text on the way.
 */
import { usePayrunSummary } from '@/data/finance/payrunQueries';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { useTranslation } from '@/i18n/useTranslation';
import { PayrunSection } from '../../details/blocks/PayrunSection';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { withDashes } from '../../details/properties/withValues';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import { isFirstLoad, usePayrun } from '../../details/usePayrun';
import { PayrollOverView } from './PayrollOverView';
import { PayrollRejectedBanner } from './PayrollRejectedBanner';

/** For missing totals, in the format of the service. */
const NOTHING = '0.0';

/** A month's salaries, before they are paid. */
export default function PayrollDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // Widens the type, as the comment isn't among the fields declared for all requests. It becomes
  // the reason in the banner.
  const { comment }: RequestDetails & { comment?: string | null } = details;
  const { id, payrun_amount, fund_date, lookup } = usePayrun({ isRowRead: true });
  const payrun = usePayrunSummary(id);
  // The pay run's own currency comes first, the employee's is the fallback. Below, the code is
  // held back while the summary loads, so that the fallback doesn't show first and then change.
  const currencyCode = payrun.data?.currency?.code ?? details.employee?.currency?.code;
  return (
    <RequestViewFrame
      notice={
        details.status === 'rejected' ? <PayrollRejectedBanner reason={comment} /> : undefined
      }
      typeLabels={[t('label.payroll_capital')]}
      isPayrun
      isAwaited={[lookup, payrun].some(isFirstLoad)}
      amounts={[lookup, payrun]}
      facts={[
        {
          type: 'money',
          labelKey: 'label.payroll_amount',
          value: payrun_amount,
          currencyCode: payrun.isLoading ? undefined : currencyCode,
        },
        ...withDashes([{ type: 'date', labelKey: 'label.fund_date', value: fund_date }]),
      ]}
    >
      {/* Without the amount above, the section offers to load it again. */}
      <PayrunSection
        query={lookup.isLoadingError ? { ...payrun, data: undefined } : payrun}
        lookup={lookup}
      >
        {({ summary, currency }) => (
          <PayrollOverView
            totalPayables={summary?.totals?.total_earnings || NOTHING}
            totalNetSalaries={summary?.totals?.total_net_salaries || NOTHING}
            totalAdditions={summary?.totals?.total_additions || NOTHING}
            totalDeductions={summary?.totals?.total_deductions || NOTHING}
            totalOutsourcing={summary?.totals?.outsourcing_costs || NOTHING}
            currencyCode={currency?.code}
          />
        )}
      </PayrunSection>
    </RequestViewFrame>
  );
}
