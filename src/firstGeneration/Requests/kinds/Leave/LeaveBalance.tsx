/*
 * Shows how long a leave lasts and when, followed by a card for each balance from getLeaveBalances
 * and, for annual leave, the deducted amount. The lengths and dates come from the request's
 * source, while the leave type and the half day come from the request itself.
 */
import { View } from 'react-native';
import { LeaveBalanceCard } from '@/components/lists/LeaveBalanceCard/LeaveBalanceCard';
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { LeaveFacts } from '@/data/requests/leave/LeaveFacts';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { DateBoxes } from '../../details/DateBoxes';
import { DetailSubItemView } from '../../details/DetailSubItemView';
import { DetailsSection } from '../../details/DetailsSection';
import { getLeaveBalances } from './getLeaveBalances';

/** The length and dates of a leave, and the balances that it is deducted from. */
export function LeaveBalance() {
  const { t } = useTranslation();
  const { details } = useOpenRequest();
  const leave = getRequestSource<LeaveFacts>(details);
  const { applied_days, requested_days } = leave;
  const { leave_type, half_day_leave } = details;
  // The type check lets in null, because typeof null is 'object', so the optional chaining is
  // still needed.
  const isAnnual = typeof leave_type === 'object' && leave_type?.name === 'Annual';
  // A length that is absent shows as "--" with the plural. A half-day leave is passed to DateBoxes
  // as one day. The id of a balance serves as the key and is kept out of the card's props.
  return (
    <DetailsSection>
      <DetailSubItemView
        Icon="clock"
        label={t('leave_duration')}
        value={`${applied_days ?? '--'} ${t(Number(applied_days) === 1 ? 'day' : 'days')}`}
      />
      <DateBoxes from={leave.from} to={leave.to} isOneDay={Boolean(half_day_leave)} />
      {getLeaveBalances(details, t).map(({ id, ...card }) => (
        <LeaveBalanceCard key={id} {...card} />
      ))}
      {isAnnual ? (
        <>
          <View style={globalStyles.borderView} />
          <DetailSubItemView
            Icon="coins"
            label={t('deducted_balance')}
            value={`${requested_days ?? '--'} ${t(requested_days === '1' ? 'day' : 'days')}`}
          />
        </>
      ) : null}
    </DetailsSection>
  );
}
