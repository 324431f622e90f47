/*
 * Draws a card for each date, with the total duration at the top and a row for each shift below.
 * `getDayRows` does the grouping and adding up, so nothing is kept in state here. A press hands
 * the whole entry back to the caller, which decides what to do with it.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { formatDayAs } from '@/utils/dateFormats';
import type { OvertimeDayEntry } from './OvertimeValues';
import { getDayRows } from './overtimeDays';

/**
 * Used for both the visible date and the row's accessibility label, so the two cannot drift apart.
 */
const formatDay = (day: string) => formatDayAs(day, 'DD MMM, YYYY');

type Props = {
  /**
   * The cards follow the order of `getDayRows`, not that of the first entries: 9, 8 and 9 March
   * give the card of 8 March first.
   */
  days: readonly OvertimeDayEntry[];
  /** Absent when the days are read-only. */
  onPress?: (day: OvertimeDayEntry) => void;
};

/** The days of a request, each with its shifts. */
export function OvertimeDays({ days, onPress }: Props) {
  const { theme } = useAppContext();
  // `date` can be the key because grouping returns each date once. Shifts of 01:00 and 23:30 on
  // one date give one card with 24:30, and their own durations appear only because there are two
  // of them.
  return getDayRows(days).map(({ date, shifts, duration }) => (
    <View key={date} style={[styles.card, { borderColor: theme.BORDER }]}>
      <View style={styles.row}>
        <IconCreator Icon={drawings.calendar} size={18} color={theme.GRAY500} />
        <Typography variant="labelLarge" style={styles.grow}>
          {formatDay(date)}
        </Typography>
        <Typography variant="labelLarge">{duration}</Typography>
      </View>
      {shifts.map((shift) => (
        <Pressable
          key={`${shift.employee_shift_id} ${shift.shift_title}`}
          role="button"
          aria-label={`${formatDay(date)}, ${shift.shift_title}`}
          disabled={!onPress}
          onPress={() => onPress?.(shift)}
          style={({ pressed }) => [styles.row, styles.shift, pressed && styles.pressed]}
        >
          <IconCreator Icon={drawings.clock} size={18} color={theme.GRAY500} />
          <Typography appearance="secondary" style={styles.grow}>
            {shift.shift_title}
          </Typography>
          {shifts.length > 1 ? (
            <Typography appearance="secondary">{shift.duration}</Typography>
          ) : null}
          {onPress ? (
            <IconCreator Icon={drawings.manual} size={18} color={theme.PRIMARY600} />
          ) : null}
        </Pressable>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  // Fills the height of the fields that a first day replaces.
  card: {
    flexGrow: 1,
    justifyContent: 'space-evenly',
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shift: { minHeight: 36 },
  grow: { flex: 1 },
  pressed: { opacity: 0.6 },
});
