/*
 * Builds the full view of one shift: leave, the card with its hours, punches with their marks,
 * worked time and difference, overtime and deductions. Most of it comes from the shift, while
 * leave and overtime are read from the day's record. Pressing the card opens the rules, and its
 * option button starts a request. The smaller components turn missing values into "--", so values
 * are passed to them mostly unchecked.
 */
import { StyleSheet, View } from 'react-native';
import { ShiftCard } from '@/components/lists/ShiftCard/ShiftCard';
import type {
  AttendanceShiftRecord,
  AttendanceTabDay,
} from '@/data/attendance/AttendanceRecordsData';
import { getOvertimeRows } from '@/data/attendance/getOvertimeRows';
import { appColors } from '@/design-system/palette/appColors';
import { getColors } from '@/design-system/palette/attendanceColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { writeSigned } from '@/utils/keepLeftToRight';
import { DashedBox } from '../DashedBox';
import { getShiftLine } from '../getShiftLine';
import { DifferenceFigure } from './DifferenceFigure';
import { Figure } from './Figure';
import { FigureBox } from './FigureBox';
import { OvertimeBox } from './OvertimeBox';
import { PunchMark } from './PunchMark';
import { writeMinutes } from './writeMinutes';

type Props = {
  /**
   * Overtime is looked up in this record with the id of the shift, so both props must belong to
   * the same day.
   */
  currentDayRecord: AttendanceTabDay;
  shiftItem: AttendanceShiftRecord;
  onNewRequest: () => void;
  onShowRules: () => void;
};

/** A shift of a day with its scheduled hours, its punches and the worked time. */
export function ShiftList({ currentDayRecord, shiftItem, onNewRequest, onShowRules }: Props) {
  const { t, tText } = useTranslation();
  const { in_time, out_time, half_day_leave_type, worked_duration } = shiftItem;
  // The translated name is preferred, but the box below depends on `leave_type` alone; a name
  // without a type shows nothing. `String` is needed there because the type need not be text.
  const leave = currentDayRecord.leave_type_name_i18n || currentDayRecord.leave_type;
  // For the difference, a `work_difference` of zero or none falls back to `difference`: 0 and -15
  // give 15 minutes in red with a minus. A deduction's reflection is sent as a positive amount and
  // gets its minus here, while zero becomes an empty text and so "--". Missing deductions add no
  // boxes.
  return (
    <View style={styles.block}>
      {currentDayRecord.leave_type ? <DashedBox text={String(leave)} /> : null}
      <View style={styles.shift}>
        {half_day_leave_type ? (
          <View style={styles.halfDay}>
            <Typography variant="labelSmall" align="center">
              {t('half_day_off')}
            </Typography>
          </View>
        ) : null}
        <ShiftCard
          {...getColors(shiftItem.color)}
          timeDuration={getShiftLine(shiftItem, t)}
          startTime={shiftItem.shift_duration}
          onPressCard={onShowRules}
          onPressOption={onNewRequest}
          containerStyle={styles.card}
        />
      </View>
      <FigureBox>
        <Figure label={t('first_in')} value={in_time?.value}>
          {getMark(in_time?.is_late && 'late in', in_time?.message)}
        </Figure>
        <Figure label={t('last_out')} value={tText(out_time?.value ?? '')}>
          {getMark(out_time?.is_early_out && 'early out', out_time?.message)}
        </Figure>
      </FigureBox>
      <FigureBox>
        <Figure label={t('worked')} value={writeMinutes(worked_duration)} />
        <DifferenceFigure minutes={shiftItem.work_difference || shiftItem.difference} />
      </FigureBox>
      <OvertimeBox rows={getOvertimeRows(currentDayRecord, shiftItem.id)} />
      {shiftItem.deductions?.map(({ type_i18n = '', actual, allowed, reflection }, index) => (
        <FigureBox key={index}>
          <Figure label={type_i18n} value={writeMinutes(actual)} />
          <Figure label={t('allowed')} value={writeMinutes(allowed)} />
          <Figure
            label={t('reflection')}
            value={reflection ? writeSigned('-', writeMinutes(reflection)) : ''}
            color={appColors.RED}
          />
        </FigureBox>
      ))}
    </View>
  );
}

/** A message of the service without a late or early punch means that the punch is missing. */
function getMark(fault: 'late in' | 'early out' | false | undefined, message?: string | null) {
  // The fault is checked first, so a late punch that also has a message is marked "late in". With
  // no fault, any non-empty message gives "no record", and an empty or missing one gives
  // undefined.
  const status = fault || (message ? 'no record' : undefined);
  // Undefined renders nothing, so the value then stands alone in its Figure.
  return status && <PunchMark status={status} />;
}

/**
 * The half-day box keeps its width of 72 and the card takes the rest of the row. The bottom margin
 * of 12 adds to the gap of 12 in RecordsTab, which puts 24 between two shifts.
 */
const styles = StyleSheet.create({
  block: { gap: 8, marginBottom: 12 },
  shift: { flexDirection: 'row', gap: 8 },
  card: { flex: 1 },
  halfDay: {
    width: 72,
    padding: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: appColors.GRAY100,
  },
});
