import { StyleSheet, View } from 'react-native';
import type { AttendanceTabDay } from '@/data/attendance/AttendanceRecordsData';
import { type AttendancePeriod, manageMonth } from '@/data/attendance/attendancePeriod';
import type { CalendarDetailsAnswer } from '@/data/attendance/CompanyCalendarDetails';
import { appColors } from '@/design-system/palette/appColors';
import { CalendarDaysRow } from './CalendarDaysRow';
import { CalendarRows } from './CalendarRows';
import { CalendarWeekView } from './CalendarWeekView';
import { MonthHeader } from './MonthHeader';
import { TeamLeaveCounters } from './TeamLeaveCounters';
import { UpcomingHolidays } from './UpcomingHolidays';

export type CalendarProps = {
  period: AttendancePeriod;
  setPeriod: (period: AttendancePeriod) => void;
  /** The data of the shown period. Both are undefined until they have loaded. */
  records?: readonly AttendanceTabDay[];
  leaveDetails?: CalendarDetailsAnswer;
  /**
   * Days for which the service has attendance transactions. They are red, whatever their status.
   */
  dayRecordStatus?: readonly string[];
  /** True while the content above the days is loading, which would move them when it appears. */
  isAwaited: boolean;
  openTeamLeaveScreen: () => void;
};

type Props = CalendarProps & {
  /** Changes when the calendar starts again with the current period. */
  start: number;
};

/**
 * The top of the attendance tab: a month of days to choose from, a single week, or only the month's
 * name.
 */
export function CalendarView({ openTeamLeaveScreen, isAwaited, start, ...calendar }: Props) {
  const { period, setPeriod, leaveDetails } = calendar;
  return (
    <View style={styles.calendar}>
      <MonthHeader
        period={period}
        manageMonth={(direction) => setPeriod(manageMonth(period, direction))}
      />
      {period.calendarType === 'Month' || isAwaited ? null : (
        <>
          <TeamLeaveCounters leaveDetails={leaveDetails?.data} onPress={openTeamLeaveScreen} />
          <UpcomingHolidays period={period} holidays={leaveDetails?.data?.upcoming_holidays} />
          <CalendarDaysRow />
          {period.calendarType === 'Day' ? (
            <CalendarRows {...calendar} />
          ) : (
            <CalendarWeekView key={`${period.year}-${period.month} ${start}`} {...calendar} />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { backgroundColor: appColors.WHITE, paddingBottom: 12, gap: 8 },
});
