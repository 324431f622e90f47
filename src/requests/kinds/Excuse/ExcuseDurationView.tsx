/*
 * Lets the employee choose how many minutes of the recorded absence to excuse. The time picker
 * hands back a clock time, which is read as a duration, cut to what the absence and the limits
 * allow, and stored through `set`. The field shows `filed` from the parent, not the raw pick, so a
 * shortened choice appears as its capped value.
 */
import { useState } from 'react';
import { TimeView } from '@/components/fields/TimeView/TimeView';
import { useHint } from '@/components/messages/useHint';
import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import type { ExcuseRequestLimits } from '@/data/requests/excuse/useExcuseRequest';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { durationByMinutes, minutes_to_hhmm } from '@/utils/durations';
import type { ExcuseFieldsProps } from './ExcuseValues';
import { capExcuseMinutes, isCappedByDailyLimit } from './excuseMinutes';
import { getCaps, getRecordedAbsence } from './excuseRules';
import { getCapHelper } from './getCapHelper';
import { dailyLimitMessageValues } from './getLimitTexts';

type Props = ExcuseFieldsProps & {
  /** Minutes that will be excused. */
  filed: number;
  shift: EmployeeShift;
  limits: ExcuseRequestLimits | null | undefined;
};

/** How much of the recorded absence is to be excused. */
export function ExcuseDurationView({ excuse, set, filed, shift, limits }: Props) {
  const { t } = useTranslation();
  const sayHint = useHint();
  const [isOpen, setIsOpen] = useState(false);
  const recorded = getRecordedAbsence(excuse, shift);
  const { monthly, daily } = getCaps(excuse, limits);

  const pick = (time: Date) => {
    // The hours and minutes of the `Date` stand for a length, not a time of day: 01:30 is 90
    // minutes.
    const picked = time.getHours() * 60 + time.getMinutes();
    // The smallest of the three wins, and a missing limit doesn't count: 90 recorded minutes with
    // 20 left in the month and 30 on the day allow 20.
    const allowed = capExcuseMinutes(recorded, monthly, daily);
    set({ minutes: Math.min(picked, allowed) });
    // A pick beyond the recorded absence is cut without a hint when no limit lies below it.
    // Otherwise the hint names the daily limit if that is the tighter one, also on a tie such as
    // 30 and 30.
    if (picked <= allowed || allowed === recorded) return;
    sayHint(
      isCappedByDailyLimit(daily, Math.min(recorded, monthly ?? recorded))
        ? t(
            'common.excuse_request.daily_limit_duration_exceeded',
            dailyLimitMessageValues(t, excuse, limits),
          )
        : t('requests.my_requests.submit_excuse_request.excuse_duration.increase.tooltip'),
    );
  };

  return (
    <>
      <TimeView
        noIcon
        label={t('requests.my_requests.submit_excuse_request.excuse_duration')}
        title={t('ExcuseDuration')}
        selectedTime={String(durationByMinutes(filed))}
        showTimeModal={isOpen}
        setShowTimeModal={setIsOpen}
        onConfirmTime={pick}
      />
      <Typography variant="bodySmall" appearance="secondary">
        {getCapHelper(t, excuse, limits, recorded) ??
          t('requests.my_requests.submit_excuse_request.excuse_duration.absence_duration', {
            time_in_minutes: minutes_to_hhmm(recorded).trim(),
          })}
      </Typography>
    </>
  );
}
