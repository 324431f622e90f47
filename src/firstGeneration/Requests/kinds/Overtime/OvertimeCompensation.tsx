/*
 * Shows the kind of compensation for an overtime request, the hours of each day, the hourly rate
 * and the cost. The values shown come from the source record of the open request, while the
 * changes go through the object that the parent passes in. The choice and the rate share that
 * object but have separate conditions for being editable.
 */
import dayjs from 'dayjs';
import { View } from 'react-native';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { OvertimeFacts } from '@/data/requests/overtime/OvertimeFacts';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { globalStyles } from '@/design-system/layout/globalStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { useOpenRequest } from '@/requests/details/OpenRequestContext';
import { CompensationChoice } from '@/requests/kinds/Overtime/CompensationChoice';
import type { Compensation } from '@/requests/kinds/Overtime/OvertimeValues';
import { writeTimeOff } from '@/requests/kinds/Overtime/overtimeProperties';
import { hasCost } from '@/requests/kinds/Overtime/TotalRow';
import { useOffers } from '@/requests/kinds/Overtime/useOffers';
import { DetailSubItemView } from '../../details/DetailSubItemView';
import { DetailsSection } from '../../details/DetailsSection';
import { writeMinutes } from '../../details/writeMinutes';
import { HourRate } from './HourRate';
import type { useOvertimeChange } from './useOvertimeChange';

/**
 * Created by the parent and not here, so that a typed rate survives when this section is
 * unmounted.
 */
type Props = { change: ReturnType<typeof useOvertimeChange> };

/** The compensation for overtime. Approvers with the right to do so can change it here. */
export function OvertimeCompensation({ change }: Props) {
  const { t } = useTranslation();
  const { formatAmountWithCurrencySymbol } = useOrganizationCurrency();
  const { details, employeeId } = useOpenRequest();
  const overtime = getRequestSource<OvertimeFacts>(details);
  // The comparison with true also turns a missing user or a missing flag into false.
  const isSuperAdmin = useCurrentUser((user) => user?.is_super_admin) === true;
  const { status, view_only, is_cancellation_request } = details;
  // A cancellation has no compensation of its own to change.
  const canChoose = isSuperAdmin && status === 'pending' && !view_only && !is_cancellation_request;
  const { offers } = useOffers({ employeeId, request: details });
  const { approved_compensation, compensation, request_days, total_cost_of_hours: cost } = overtime;
  // An approved kind wins over the requested one. If time off was approved where pay was
  // requested, time off is shown as chosen and pay is still marked as preferred. With neither,
  // nothing is chosen.
  const chosen = (approved_compensation || compensation || '') as Compensation;
  const days = request_days ?? [];

  // The same number has a different meaning for each kind: time off for 'time_off_in_lieu', money
  // for 'paid_overtime', and a bare number for any other kind. A missing currency is passed on as
  // null.
  function writeCost(): string {
    if (!hasCost(cost)) return '--';
    if (chosen === 'time_off_in_lieu') return writeTimeOff(cost, t);
    if (chosen !== 'paid_overtime') return String(cost);
    return formatAmountWithCurrencySymbol(cost, details.employee?.currency?.code ?? null);
  }

  // Days are listed one by one only if there are at least two. A day without overtime_hours falls
  // back to its duration, and one without an id uses its index as the key.
  return (
    <DetailsSection
      title={t('be.letter_templates.compensation')}
      subtitle={t('label.modal.compensation.employee_preference')}
    >
      <CompensationChoice
        chosen={chosen}
        offers={offers}
        isDisabled={!canChoose || change.isBusy}
        preferred={compensation}
        onChoose={change.choose}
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
      <HourRate {...change.rate} rate={overtime.hour_rate} />
      <View style={globalStyles.borderView} />
      <DetailSubItemView Icon="coins" label={t('cost')} value={writeCost()} />
    </DetailsSection>
  );
}
