/*
 * Draws placeholders for the days and for two records while the attendance screen waits for its
 * data, but only once useIsLong reports that the wait is long.
 */
import { StyleSheet, View } from 'react-native';
import { useIsLong } from '@/components/messages/useIsLong';
import type { CalendarType } from '@/data/attendance/attendanceQueries';
import { appColors } from '@/design-system/palette/appColors';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { weekDays } from '@/utils/calendarWeeks';

/**
 * The number of placeholder weeks for each view. The day view shows a whole month of days and gets
 * five rows, the week view gets one, and the month view has no days in its calendar.
 */
const WEEKS: Record<CalendarType, readonly number[]> = {
  Day: [0, 1, 2, 3, 4],
  Week: [0],
  Month: [],
};

/** Placeholder below the month's name until everything that surrounds the days has loaded. */
export function AwaitedPeriod({ calendarType }: { calendarType: CalendarType }) {
  // Any further hook has to stand above this return, since hooks must run in the same order on
  // every render.
  if (!useIsLong()) return null;
  return (
    <>
      <View style={styles.days}>
        {WEEKS[calendarType].map((week) => (
          <View key={week} style={styles.week}>
            {weekDays.map((_, weekday) => (
              <Skeleton key={weekday} borderRadius="s" style={styles.day} />
            ))}
          </View>
        ))}
      </View>
      <Skeleton borderRadius="l" style={styles.record} />
      <Skeleton borderRadius="l" style={styles.record} />
    </>
  );
}

const styles = StyleSheet.create({
  days: { gap: 8, paddingHorizontal: 16, paddingBottom: 16, backgroundColor: appColors.WHITE },
  week: { flexDirection: 'row', justifyContent: 'space-around' },
  day: { width: 38, height: 38 },
  record: { height: 96, marginHorizontal: 16, marginTop: 16 },
});
