import { StyleSheet, View } from 'react-native';
import type { AttendanceTabDay } from '@/data/attendance/AttendanceRecordsData';
import { type AttendancePeriod, turnMonth } from '@/data/attendance/attendancePeriod';
import type { CompanyCalendarDetails } from '@/data/attendance/CompanyCalendarDetails';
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
  /** Of the period on show; both absent until they have loaded. */
  records?: readonly AttendanceTabDay[];
  leaveDetails?: CompanyCalendarDetails;
  /** Days that cost something, whatever else is known about them. */
  dayRecordStatus?: readonly string[];
  onOpenTeamLeaves: () => void;
};

/** Heads the attendance tab: a month of days to choose from, one week of it, or its name alone. */
export function CalendarView({ onOpenTeamLeaves, ...calendar }: CalendarProps) {
  const { period, setPeriod, leaveDetails } = calendar;
  return (
    <View style={styles.calendar}>
      <MonthHeader period={period} onTurn={(by) => setPeriod(turnMonth(period, by))} />
      {period.calendarType === 'Month' ? null : (
        <>
          <TeamLeaveCounters leaveDetails={leaveDetails} onPress={onOpenTeamLeaves} />
          <UpcomingHolidays period={period} holidays={leaveDetails?.upcoming_holidays} />
          <CalendarDaysRow />
          {period.calendarType === 'Day' ? (
            <CalendarRows {...calendar} />
          ) : (
            <CalendarWeekView key={`${period.year}-${period.month}`} {...calendar} />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { backgroundColor: appColors.WHITE, paddingBottom: 12, gap: 8 },
});
