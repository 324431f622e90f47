import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { OvertimeFacts } from '@/data/requests/overtime/OvertimeFacts';
import type { OvertimeChange } from '@/data/requests/overtimeApi';
import { useOvertimeCompensationUpdateMutation } from '@/data/requests/requestMutations';
import { useOvertimeEditPermissions } from '@/data/requests/rights/overtimeEditPermissions';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { CompensationChoice } from '@/requests/kinds/Overtime/CompensationChoice';
import type { Compensation } from '@/requests/kinds/Overtime/OvertimeValues';
import { toRate } from '@/requests/kinds/Overtime/readRate';
import { hasCost } from '@/requests/kinds/Overtime/TotalRow';
import { useOffers } from '@/requests/kinds/Overtime/useOffers';
import { DetailSubItemView } from '../../details/DetailSubItemView';
import { DetailsSection } from '../../details/DetailsSection';
import { writeMinutes } from '../../details/writeMinutes';
import { HourRate } from './HourRate';

/** Milliseconds without typing after which the rate is sent. */
const PATIENCE = 1000;

/** The compensation for overtime. Approvers with the right to do so can change it here. */
export function OvertimeCompensation() {
  const { t } = useTranslation();
  const { formatAmountWithCurrencySymbol } = useOrganizationCurrency();
  const { details, requestParams, employeeId, unsentChange } = useOpenRequest();
  const overtime = getRequestSource<OvertimeFacts>(details);
  const { canChangeRate } = useOvertimeEditPermissions(details);
  const isSuperAdmin = useCurrentUser((user) => user?.is_super_admin) === true;
  const { status, view_only, is_cancellation_request } = details;
  // A cancellation has no compensation of its own to change.
  const canChoose = isSuperAdmin && status === 'pending' && !view_only && !is_cancellation_request;
  const { offers } = useOffers({ employeeId, request: details });
  const [rate, setRate] = useState<string | null>(null);
  const [taken, setTaken] = useState<OvertimeChange['hourRate']>();
  const change = useOvertimeCompensationUpdateMutation(
    requestParams,
    {
      onSuccess: (_answer, { hourRate }) => {
        // After a change of the rate, the typed text stays, because the approver may still be
        // typing.
        setTaken(hourRate);
        // Each kind of compensation has a rate of its own.
        if (!hourRate) setRate(null);
      },
      onError: (failure) => {
        // Resets the field, so that a rate that was not saved doesn't look saved.
        setRate(null);
        toastFailure(failure);
      },
    },
    details,
  );
  const { isBusy } = change;
  const asked = { requestId: requestParams.request_id, employeeId };

  const sendRate = useEffectEvent(async (hourRate: string) => {
    const { status } = await change.mutate({ ...asked, hourRate });
    return status === 'taken';
  });
  const typed = toRate(rate);
  const waiting = canChangeRate && !isBusy && typed !== taken ? typed : undefined;
  useEffect(() => {
    if (!waiting) return;
    const timer = setTimeout(() => void sendRate(waiting), PATIENCE);
    unsentChange.current = () => sendRate(waiting);
    return () => {
      clearTimeout(timer);
      unsentChange.current = undefined;
    };
  }, [waiting, unsentChange]);

  const { approved_compensation, compensation, request_days, total_cost_of_hours: cost } = overtime;
  const chosen = (approved_compensation || compensation || '') as Compensation;
  const days = request_days ?? [];

  function writeCost(): string {
    if (!hasCost(cost)) return '--';
    if (chosen === 'time_off_in_lieu') return t('label.count_of_days', { count: Number(cost) });
    if (chosen !== 'paid_overtime') return String(cost);
    return formatAmountWithCurrencySymbol(cost, details.employee?.currency?.code ?? null);
  }

  return (
    <DetailsSection
      title={t('be.letter_templates.compensation')}
      subtitle={t('label.modal.compensation.employee_preference')}
    >
      <CompensationChoice
        chosen={chosen}
        offers={offers}
        isDisabled={!canChoose || isBusy}
        preferred={compensation}
        onChoose={(approvedCompensation) => void change.mutate({ ...asked, approvedCompensation })}
      />
      {days.length > 1 ? <View style={globalStyles.borderView} /> : null}
      {days.length > 1
        ? days.map(({ id, date, overtime_hours, duration }, index) => (
            <DetailSubItemView
              key={id ?? index}
              Icon="calendar"
              label={date ? dayjs(date).format('dddd, DD MMM') : '--'}
              value={String(overtime_hours ?? writeMinutes(duration))}
            />
          ))
        : null}
      <View style={globalStyles.borderView} />
      <HourRate
        typed={rate}
        rate={overtime.hour_rate}
        canChange={canChangeRate}
        onChange={setRate}
      />
      <View style={globalStyles.borderView} />
      <DetailSubItemView Icon="coins" label={t('cost')} value={writeCost()} />
    </DetailsSection>
  );
}
