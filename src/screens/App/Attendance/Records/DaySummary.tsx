/*
 * Shows leave or "unscheduled", then the first and last punch, the worked time and difference, and
 * the overtime, all read from the day's record itself. RecordsTab uses it when the record exists
 * but its shift list is empty.
 */
import { StyleSheet, View } from 'react-native';
import type { AttendanceTabDay } from '@/data/attendance/AttendanceRecordsData';
import { getOvertimeRows } from '@/data/attendance/getOvertimeRows';
import { useTranslation } from '@/i18n/useTranslation';
import { DashedBox } from '../DashedBox';
import { DifferenceFigure } from './DifferenceFigure';
import { Figure } from './Figure';
import { FigureBox } from './FigureBox';
import { OvertimeBox } from './OvertimeBox';
import { writeMinutes } from './writeMinutes';

/**
 * Anything but a string, such as null or a number, becomes an empty string, which Figure shows as
 * "--".
 */
const toText = (value: unknown) => (typeof value === 'string' ? value : '');

/** Summary of a day without shifts, on which employees may have worked nevertheless. */
export function DaySummary({ record }: { record: AttendanceTabDay }) {
  const { t } = useTranslation();
  // Without a translated name, only a textual leave type is shown; for any other the box says
  // "unscheduled".
  const leave = record.leave_type_name_i18n || toText(record.leave_type);
  return (
    <View style={styles.block}>
      <DashedBox text={leave || t('unscheduled')} />
      <FigureBox>
        <Figure label={t('first_in')} value={toText(record.in_punch)} />
        <Figure label={t('last_out')} value={toText(record.out_punch)} />
      </FigureBox>
      <FigureBox>
        <Figure label={t('worked')} value={writeMinutes(record.worked_duration)} />
        <DifferenceFigure minutes={record.difference} />
      </FigureBox>
      <OvertimeBox rows={getOvertimeRows(record)} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 8 } });
