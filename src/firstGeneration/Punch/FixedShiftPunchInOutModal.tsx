/*
 * Reads the day's record against the time at which the dialog was first rendered, and fills
 * `PunchDialog` with the result. The moment returned by `readFixedShift` selects the caption, the
 * large time and the hints below it, while `useRangeStatus` feeds both the badge and the dialog's
 * choice of buttons. A press travels back through `onPunchRequest` to the parent, and an analytics
 * event follows it.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { HOMESCREENV2_EVENTS } from '@/core/telemetry/HOMESCREENV2_EVENTS';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { formatInEnglish } from '@/utils/dateFormats';
import { convertNumberToDisplayTime, diffStringHoursMins } from '@/utils/durations';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { readFixedShift } from '../data/punch/readPunchMoment';
import { useRangeStatus } from '../data/punch/useRangeStatus';
import { getActualTimeWorked } from '../data/punch/workingShifts';
import { PunchDialog, type PunchDialogProps } from './PunchDialog';
import { CLOCK_TEXT, formatRecordDay } from './punchDialogTexts';
import { RangeBadge } from './RangeBadge';
import { ShiftPlace } from './ShiftPlace';

/** The punch dialog for a day with fixed working hours. */
export function FixedShiftPunchInOutModal({ day, onPunchRequest, ...others }: PunchDialogProps) {
  const { t } = useTranslation();
  const { trackEvent } = useAnalytics();
  const userId = useCurrentUser((employee) => employee?.id);
  const range = useRangeStatus();
  // Taken once, on the first render, and kept through later ones. The time on display, the reading
  // of `day` and the later reading of a fresh record therefore all use the same clock text.
  const [now] = useState(() => formatInEnglish(dayjs(), CLOCK_TEXT));
  // Handed over as a function and not as a result, because `PunchDialog` applies it again to a
  // newly loaded record to see whether the same punch is still on offer.
  const readMoment = (record: typeof day) => readFixedShift(record, now);
  const moment = readMoment(day);
  // If `isEarly` is set, `minutes` is the work still to do and takes the place of the clock time.
  const { shift, isInWindow, isEarly, isOver, minutes } = moment;
  return (
    <PunchDialog
      {...others}
      day={day}
      readMoment={readMoment}
      range={range}
      header={
        <>
          {shift?.location ? <ShiftPlace address={shift.location.address_i18n} /> : null}
          <RangeBadge status={range} />
        </>
      }
      caption={isEarly ? t('you_still_have_to_work_for') : formatRecordDay(day)}
      time={isEarly ? diffStringHoursMins(minutes) : now}
      onPunchRequest={(...request) => {
        // The punch request goes first and the event isn't awaited, so tracking doesn't hold up
        // the punch. Label and hours come from the record as rendered, before this punch.
        onPunchRequest(...request);
        void trackEvent(HOMESCREENV2_EVENTS.CLOCK_IN_AND_OUT_CLICKED, {
          userId,
          clockStatus: t(moment.label),
          screen: 'HomeScreen',
          hoursWorked: convertNumberToDisplayTime(getActualTimeWorked(day?.employee_shifts)),
        });
      }}
    >
      {isInWindow ? null : (
        <Typography align="center">{t('you_are_out_of_the_clocking_window')}</Typography>
      )}
      {isEarly ? <Typography align="center">{t('sure_you_want_to_clock_out')}</Typography> : null}
      {isOver ? (
        <Typography align="center">
          {`${t('you_clocked_in_at')} `}
          <Typography variant="titleSmall">{keepLeftToRight(shift?.in_time ?? '')}</Typography>
        </Typography>
      ) : null}
    </PunchDialog>
  );
}
