/*
 * Lets the employee pick a clock-in or clock-out time and shows the resulting duration, or a text
 * about the limits in its place. A picked time is checked against the shift before it is stored
 * through set; the duration comes back from the parent as filed. Only the open state of the time
 * picker is kept here.
 */
import { useState } from 'react';
import { TimeView } from '@/components/fields/TimeView/TimeView';
import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import type { ExcuseRequestLimits } from '@/data/requests/excuse/useExcuseRequest';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { alerts } from '@/platform/alerts';
import { formatInEnglish } from '@/utils/dateFormats';
import { diffStringHoursMins } from '@/utils/durations';
import type { ExcuseFieldsProps } from './ExcuseValues';
import { isEstimatePossible } from './excuseMinutes';
import { getEstimate, getRequestedMinutes } from './excuseRules';
import { getCapHelper } from './getCapHelper';

type Props = ExcuseFieldsProps & {
  /** Minutes that will be excused, once they are known. */
  filed: number | null;
  /**
   * Supplies the bounds for a picked time and is also passed along when the shown estimate and the
   * requested minutes are worked out.
   */
  shift: EmployeeShift;
  limits: ExcuseRequestLimits | null | undefined;
};

/** Asks for the expected time of arrival or departure while the shift still runs. */
export function EstimateDurationView({ excuse, set, filed, shift, limits }: Props) {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const isLate = excuse.type === 'late_arrival';
  const title = t(isLate ? 'estimated_clock_in_time' : 'estimated_clock_out_time');
  // Unknown minutes count as 0 for the text about the limits.
  const requested = getRequestedMinutes(excuse, shift) ?? 0;

  const pick = (picked: Date) => {
    // The 12-hour text is the form in which estimates are checked and stored; 2:05 in the
    // afternoon becomes '02:05 PM'.
    const time = formatInEnglish(picked, 'hh:mm A');
    const isPossible = isEstimatePossible(shift, time, isLate);
    // A time that isn't possible clears the estimate instead of keeping the previous one. The
    // minutes are reset in both cases, because a duration chosen for the earlier estimate no
    // longer belongs to the new one.
    set({ estimate: isPossible ? time : '', minutes: null });
    if (!isPossible) {
      alerts.alert('', t('selected_time_should_be_between_the_start_and_end_shift'));
    }
  };

  return (
    <>
      <TimeView
        is12Hours
        label={title}
        selectedTime={getEstimate(excuse, shift) || ''}
        placeHolder="00:00"
        showTimeModal={isOpen}
        setShowTimeModal={setIsOpen}
        onConfirmTime={pick}
      />
      <Typography variant="bodySmall" appearance="secondary">
        {getCapHelper(t, excuse, limits, requested) ?? (
          <>
            {`${t('estimated_time')} `}
            <Typography variant="labelSmall">
              {`(${(filed && diffStringHoursMins(filed)) || '00:00'})`}
            </Typography>
          </>
        )}
      </Typography>
    </>
  );
}
