/*
 * Shows the month's weeks in a carousel whose position is kept in the period. The period's week
 * sets the carousel's index, and a swipe reports the week that has become visible, which setPeriod
 * writes back. Each day is joined with its record by date, as in the month's grid, but gets no
 * press handler.
 */
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/lists/Carousel/Carousel';
import { CAROUSEL_GAP } from '@/components/lists/Carousel/homeSharedStyles';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { getDateKey, startPeriod } from '@/data/attendance/attendancePeriod';
import { filterCalendarStatus } from '@/data/attendance/filterCalendarStatus';
import { layoutWidth } from '@/design-system/layout/layoutConstants';
import { getWeeks } from '@/utils/calendarWeeks';
import { CalendarRowItem } from './CalendarRowItem';
import type { CalendarProps } from './CalendarView';

type Props = Omit<CalendarProps, 'openTeamLeaveScreen' | 'isAwaited' | 'dayRecordStatus'>;

/** The weeks of a month, one at a time. A swipe shows the next or previous one. */
export function CalendarWeekView({ period, setPeriod, records = [], leaveDetails }: Props) {
  const today = startPeriod(useTodayDate()).selectedDate;
  const byDate = new Map(records.map((record) => [record.date, record]));
  // The index counts from 0, as period.week does, and also serves as the key of the week.
  const weeks = getWeeks(period.month, period.year).map((days, index) => ({ days, index }));
  // The snap interval is one CAROUSEL_GAP more than the width of a week, which already contains
  // one gap as padding. Interval and week style have to change together, or the weeks would stop
  // off their place.
  return (
    <Carousel
      data={weeks}
      keyExtractor={({ index }) => String(index)}
      snapToInterval={layoutWidth + 2 * CAROUSEL_GAP}
      index={period.week}
      onFirstVisibleChange={(week) => setPeriod({ ...period, week })}
      renderItem={({ days }) => (
        <View style={styles.week}>
          {days.map((day, weekday) => {
            const date = day === null ? undefined : getDateKey(period, day);
            // For a null day this looks up undefined, but the result isn't used, because the next
            // line returns an empty cell.
            const record = byDate.get(date);
            if (!date) return <View key={weekday} style={styles.cell} />;
            return (
              <CalendarRowItem
                key={date}
                date={date}
                isToday={date === today}
                status={record && filterCalendarStatus(record)}
                leaveDetails={leaveDetails}
              />
            );
          })}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  // Week and gap together are as wide as the screen, so that nothing of the next week is visible.
  week: { flexDirection: 'row', width: layoutWidth + CAROUSEL_GAP, paddingEnd: CAROUSEL_GAP },
  cell: { flex: 1 },
});
