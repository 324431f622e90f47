/*
 * Reads the day's record as an open shift and passes the result to `PunchDialog`, together with
 * the place, the kind of shift and the hints. The parent's `onPunchRequest` goes through unchanged
 * among `others`.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { formatInEnglish } from '@/utils/dateFormats';
import { diffStringHoursMins } from '@/utils/durations';
import { readOpenShift } from '../data/punch/readPunchMoment';
import { useRangeStatus } from '../data/punch/useRangeStatus';
import { PunchDialog, type PunchDialogProps } from './PunchDialog';
import { CLOCK_TEXT, formatRecordDay } from './punchDialogTexts';
import { RangeBadge } from './RangeBadge';
import { ShiftPlace } from './ShiftPlace';

/** The punch dialog for a day with an open shift, on which employees may come at any time. */
export function OpenShiftPunchInOutModal({ day, ...others }: PunchDialogProps) {
  const { t } = useTranslation();
  const range = useRangeStatus();
  // Fixed on the first render, so that the displayed time and each reading of a record agree, even
  // if the dialog stays open for minutes.
  const [now] = useState(() => formatInEnglish(dayjs(), CLOCK_TEXT));
  const readMoment = (record: typeof day) => readOpenShift(record, now);
  const { shift, isEarly, isOver, minutes } = readMoment(day);
  // Used in two places: as the large time when `isEarly` is set, and in the sentence below it when
  // `isOver` is set.
  const worked = diffStringHoursMins(minutes);
  // Any value other than 'Timeframe' counts as flexible, and so does a day without a shift.
  const type = t(shift?.open_shift_type === 'Timeframe' ? 'timeframe' : 'flexible');
  return (
    <PunchDialog
      {...others}
      day={day}
      readMoment={readMoment}
      range={range}
      header={
        <>
          <ShiftPlace address={shift?.location?.address_i18n ?? t('punch.remote')} />
          {range === 'outOfRange' ? <RangeBadge status="outOfRange" /> : null}
        </>
      }
      description={t('you_can_clock_in_anytime_between')}
      shiftText={`${type} :  `}
      caption={formatRecordDay(day)}
      time={isEarly ? worked : now}
    >
      {isEarly ? <Typography align="center">{t('sure_you_want_to_clock_out')}</Typography> : null}
      {isOver ? (
        <Typography align="center">
          {`${t('you_have_been_clocked_in_for')} `}
          <Typography variant="titleSmall">{worked}</Typography>
        </Typography>
      ) : null}
    </PunchDialog>
  );
}
