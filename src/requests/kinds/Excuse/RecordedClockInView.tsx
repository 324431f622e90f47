/*
 * Shows the recorded clock-in or clock-out of a shift with the minutes of delay or shortage, and
 * places the duration fields under them. `type` selects both the wording and the pair of shift
 * values to read, so the drawing code below is shared by the two kinds. A success note appears
 * when the record gives nothing to excuse; the children are drawn either way.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import type { TranslationKey } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { minutes_to_hhmm } from '@/utils/durations';
import { FormSection } from '../../form/FormSection';
import { NoticeCard } from '../../form/NoticeCard';

/**
 * Serves both as a key of its own, for the heading, and as the prefix of the longer keys.
 */
const LOG = 'requests.my_requests.submit_excuse_request.punch_absence_log';
/**
 * `as const` keeps the exact keys, from which `Props` takes the allowed types, while `satisfies`
 * checks that each text is a known translation key. A plain annotation would lose the first.
 */
const TEXTS = {
  late_arrival: {
    heading: 'RecordedClockIn',
    time: 'ClockInTime',
    duration: 'delayDuration',
    nothing: 'NoDelayWasRecordedForThisShiftTheresNoNeedForAnExcuseRequest',
  },
  early_departure: {
    heading: LOG,
    time: `${LOG}.punch_out_time`,
    duration: `${LOG}.absence_duration`,
    nothing: 'NoShortageWasRecordedForThisShiftTheresNoNeedForAnExcuseRequest',
  },
} as const satisfies Record<string, Record<string, TranslationKey>>;

const NONE = '--:--';

type Props = {
  type: keyof typeof TEXTS;
  shift: EmployeeShift;
  /** The fields for the excused duration. */
  children: ReactNode;
};

/** The recorded time of a late arrival or an early departure. */
export function RecordedClockInView({ type, shift, children }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const texts = TEXTS[type];
  // Time and minutes have to come from the same side of the shift: `delay` goes with `in_time`,
  // `shortage` with `out_time`.
  const [time, minutes] =
    type === 'late_arrival' ? [shift.in_time, shift.delay] : [shift.out_time, shift.shortage];
  // With a recorded time, the minutes decide: a clock-in with a delay of 0 shows the note. Without
  // one, the end of the shift decides, so an employee who hasn't clocked out of a running shift
  // isn't told that there is no shortage.
  const isNothingToExcuse = time ? !minutes : !!shift.is_shift_got_ended;
  // Zero minutes look like missing ones: dashes in grey. Other values are written as a duration in
  // the error colour.
  const rows = [
    { icon: drawings.clock, label: t(texts.time), value: time || NONE, color: theme.GRAY700 },
    {
      icon: drawings.timer,
      label: t(texts.duration),
      value: minutes ? minutes_to_hhmm(minutes).trim() : NONE,
      color: minutes ? theme.Error700 : theme.GRAY700,
    },
  ];
  // The translated label is the React key of a row, so the two labels of a type must differ.
  return (
    <FormSection title={t(texts.heading)}>
      <View style={styles.rows}>
        {rows.map(({ icon, label, value, color }) => (
          <View key={label} style={styles.row}>
            <IconCreator Icon={icon} size={18} color={theme.GRAY500} />
            <Typography appearance="secondary" style={styles.grow}>
              {label}
            </Typography>
            <Typography variant="labelMedium" style={{ color }}>
              {value}
            </Typography>
          </View>
        ))}
      </View>
      {isNothingToExcuse ? <NoticeCard kind="success" description={t(texts.nothing)} /> : null}
      {children}
    </FormSection>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
});
