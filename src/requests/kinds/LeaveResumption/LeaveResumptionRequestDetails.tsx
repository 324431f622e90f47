/*
 * Shows a request to return from a leave: the return date on top, then the reason and the details
 * of the leave with a balance card for each sick-leave year it took from. The request comes from
 * the open-request context, so the component takes no props, and the helpers of
 * `getResumptionFacts` derive the rows and years from it.
 */
import { LeaveBalanceCard } from '@/components/lists/LeaveBalanceCard/LeaveBalanceCard';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsV2DetailsReasonSection } from '../../details/blocks/RequestsV2DetailsReasonSection';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';
import { getRequestReason } from '../../details/builders/getRequestReason';
import { useOpenRequest } from '../../details/OpenRequestContext';
import { RequestsV2DetailsPropertiesRenderer } from '../../details/properties/RequestsV2DetailsPropertiesRenderer';
import { withDashes } from '../../details/properties/withValues';
import { RequestViewFrame } from '../../details/RequestViewFrame';
import {
  getLeaveProperties,
  getReturnDate,
  getTakenSickYears,
  type ResumptionDetails,
} from './getResumptionFacts';

/** A return from a leave on another day than planned. */
export default function LeaveResumptionRequestDetails() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  // The cast checks nothing at run time, so the leave below is read with optional chaining and its
  // labels may be undefined.
  const resumption = details as ResumptionDetails;
  const leave = resumption.leave_request?.leave_type;
  // `||` also replaces an empty name, which `??` would let through.
  const name = resumption.request_name_i18n || details.request_type_i18n;
  // Each card takes its remaining days from the first rate of its year, or 0 if that has no
  // balance. The start of the year is the key, so it has to differ between cards.
  return (
    <RequestViewFrame
      typeLabels={[name, leave?.label]}
      isCancellationUnmarked
      facts={withDashes([
        { type: 'date', labelKey: 'returnDate', value: getReturnDate(resumption) },
      ])}
    >
      <RequestsV2DetailsReasonSection {...getRequestReason(details)} />
      <RequestsV2DetailsSection title={t('label.leave_details')}>
        <RequestsV2DetailsPropertiesRenderer items={getLeaveProperties(resumption)} />
        {getTakenSickYears(resumption).map(({ from, rates }) => (
          <LeaveBalanceCard
            key={from}
            leaveType={leave?.leave_type ?? undefined}
            leaveName={leave?.label ?? undefined}
            year={from}
            payBreakdown={rates}
            remainingDays={Number(rates[0]?.employee_leave?.remaining_balance ?? 0)}
          />
        ))}
      </RequestsV2DetailsSection>
    </RequestViewFrame>
  );
}
