/*
 * Labels the columns of the calendar's days and highlights the current weekday, whichever month is
 * shown.
 */
import { StyleSheet, View } from 'react-native';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { Typography } from '@/design-system/Typography/Typography';
import { weekDays } from '@/utils/calendarWeeks';

/** The letters of the weekdays above the days. Today's weekday is bold. */
export function CalendarDaysRow() {
  // Counts from 0 for Sunday and is compared with an index, so weekDays has to begin with Sunday.
  const today = useTodayDate().day();
  return (
    <View aria-hidden style={styles.row}>
      {weekDays.map((letter, weekday) => (
        <Typography
          key={weekday}
          variant={weekday === today ? 'titleSmall' : 'bodyMedium'}
          appearance={weekday === today ? 'primary' : 'tertiary'}
          align="center"
          style={styles.letter}
        >
          {letter}
        </Typography>
      ))}
    </View>
  );
}

/**
 * Padding and equal widths match the grid in CalendarRows, which keeps each letter above its
 * column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 16 },
  letter: { flex: 1 },
});
