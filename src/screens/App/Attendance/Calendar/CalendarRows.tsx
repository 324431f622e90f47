/*
 * Lays out the shown month as rows of weeks and joins each day with its record. Date strings are
 * what connects records, today and selection, so they all have to share the form that getDateKey
 * gives. A press writes the day into the period through setPeriod, and it returns from there as
 * the selection.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { getDateKey, startPeriod } from '@/data/attendance/attendancePeriod';
import { filterCalendarStatus } from '@/data/attendance/filterCalendarStatus';
import { getWeeks } from '@/utils/calendarWeeks';
import { CalendarRowItem } from './CalendarRowItem';
import type { CalendarProps } from './CalendarView';

type Props = Omit<CalendarProps, 'openTeamLeaveScreen' | 'isAwaited'>;

/** The month as a grid of days. One of them is selected. */
export function CalendarRows({
  period,
  setPeriod,
  records = [],
  leaveDetails,
  dayRecordStatus = [],
}: Props) {
  // Passing the clock's date through startPeriod gives today as a date string that can be compared
  // with the keys below. In another month no day equals it.
  const today = startPeriod(useTodayDate()).selectedDate;
  // Saves a search through the records for each day. If a date occurs twice, the later record
  // wins.
  const byDate = new Map(records.map((record) => [record.date, record]));
  // All these dates are in the shown month, so the day of the month is enough to compare their
  // various formats.
  const costlyDays = new Set(dayRecordStatus.map((date) => dayjs(date).date()));
  return (
    <View style={styles.grid}>
      {getWeeks(period.month, period.year).map((week, row) => (
        <View key={row} style={styles.row}>
          {week.map((day, weekday) => {
            // Places in a week that belong to no day of the month are null. An empty cell of the
            // same width keeps the other days below their weekdays.
            if (day === null) return <View key={weekday} style={styles.cell} />;
            const date = getDateKey(period, day);
            const record = byDate.get(date);
            return (
              <CalendarRowItem
                key={date}
                date={date}
                isToday={date === today}
                status={record && filterCalendarStatus(record)}
                isCostly={costlyDays.has(day)}
                isSelected={date === period.selectedDate}
                leaveDetails={leaveDetails}
                onPress={() => setPeriod({ ...period, selectedDate: date })}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { paddingHorizontal: 16 },
  row: { flexDirection: 'row' },
  cell: { flex: 1 },
});
