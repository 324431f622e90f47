/*
 * Draws one day as a tile with its number, a bar at the top, dots for leaves and a mark for
 * holidays. The colours of the tile follow from the attendance status, while dots and mark follow
 * from the leave details, so either can be missing without the other. The parent decides what is
 * today, what is selected and whether the day can be pressed.
 */
import dayjs from 'dayjs';
import { Pressable, StyleSheet, View } from 'react-native';
import type { CalendarDetailsAnswer } from '@/data/attendance/CompanyCalendarDetails';
import {
  showMyHolidayDates,
  showMyLeaveDot,
  showTeamHolidayDates,
  showTeamLeaveDot,
} from '@/data/attendance/calendarDateUtils';
import type { AttendanceDayStatus } from '@/data/attendance/filterCalendarStatus';
import { drawings } from '@/design-system/images/drawings';
import { Picture } from '@/design-system/images/Picture';
import { appColors } from '@/design-system/palette/appColors';
import { getDayStatusColor } from '@/design-system/palette/attendanceColors';
import { Typography } from '@/design-system/Typography/Typography';
import { MY_LEAVE_COLOR, TEAM_LEAVE_COLOR } from '../leaveColors';

type Props = {
  /**
   * Has to have the form YYYY-MM-DD, because the day is cut out by its position.
   */
  date: string;
  /** Undefined on a day without a record. */
  status?: AttendanceDayStatus;
  isToday: boolean;
  /** Shows the day in red, whatever its status. */
  isCostly?: boolean;
  isSelected?: boolean;
  leaveDetails?: CalendarDetailsAnswer;
  /** Undefined in the week view, where days can't be chosen. */
  onPress?: () => void;
};

/** A day of the calendar with its status, and dots for leaves. */
export function CalendarRowItem({
  date,
  status,
  isToday,
  isCostly = false,
  isSelected = false,
  leaveDetails,
  onPress,
}: Props) {
  const { backgroundColor, textColor } = getDayStatusColor(status);
  // Only the bar is overridden. A costly day gets the bar of 'is_absent' but keeps the background
  // and text colour of its own status.
  const { topColor } = getDayStatusColor(isCostly ? 'is_absent' : status);
  // The text from index 8 on is the day: '07' becomes 7, so no leading zero is shown.
  const day = Number(date.slice(8));
  // Own and team holidays share one mark, whereas own and team leaves each have a dot, so that
  // both can be seen on the same day.
  const isHoliday =
    showMyHolidayDates(day, leaveDetails, date) || showTeamHolidayDates(day, leaveDetails, date);
  const isLeave = showMyLeaveDot(day, leaveDetails, date);
  const isTeamLeave = showTeamLeaveDot(day, leaveDetails, date);
  // Built once for two places: today it stands in a coloured box, otherwise directly in the tile.
  // Today's white wins over the status's text colour, which is meant for the tile's background.
  const number = (
    <Typography
      variant={isToday || isSelected ? 'labelMedium' : 'bodyMedium'}
      appearance={null}
      align="center"
      style={{ color: isToday ? appColors.WHITE : textColor }}
    >
      {day}
    </Typography>
  );
  // Without a handler, role, label and pressed state are undefined, so the day isn't announced as
  // a button. With one, the label gives weekday, day and month, because the bare number says too
  // little when read aloud.
  return (
    <Pressable
      role={onPress && 'button'}
      aria-label={onPress && dayjs(date).format('dddd D MMMM')}
      aria-pressed={onPress && isSelected}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [styles.area, pressed && styles.pressed]}
    >
      <View
        style={[
          styles.tile,
          !!backgroundColor && { backgroundColor },
          isSelected && styles.selected,
        ]}
      >
        {topColor ? <View style={[styles.bar, { backgroundColor: topColor }]} /> : null}
        {isToday ? <View style={styles.today}>{number}</View> : number}
        {isLeave || isTeamLeave ? (
          <View style={styles.dots}>
            {isLeave ? <View style={[styles.dot, styles.mine]} /> : null}
            {isTeamLeave ? <View style={[styles.dot, styles.team]} /> : null}
          </View>
        ) : null}
        {isHoliday ? (
          <Picture
            source={drawings.holiday}
            size={10}
            color={appColors.SUCCESS}
            style={styles.holiday}
          />
        ) : null}
      </View>
    </Pressable>
  );
}

/**
 * The transparent border reserves the room that the selected one takes, so selecting a day doesn't
 * shift its content. Hidden overflow clips the bar to the rounded corners, and start and end
 * follow the writing direction.
 */
const styles = StyleSheet.create({
  // The gaps between the days can be pressed too, because a tile alone is too small for a finger.
  area: { flex: 1, alignItems: 'center', paddingVertical: 2 },
  tile: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 2,
    borderColor: 'transparent',
    overflow: 'hidden',
  },
  selected: { borderColor: appColors.WATER_BLUE },
  pressed: { opacity: 0.5 },
  bar: { position: 'absolute', top: 0, start: 0, end: 0, height: 4 },
  today: { minWidth: 24, borderRadius: 6, backgroundColor: appColors.PRIMARY_COLOR },
  dots: { position: 'absolute', bottom: 1, flexDirection: 'row', gap: 2 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  mine: { backgroundColor: MY_LEAVE_COLOR },
  team: { backgroundColor: TEAM_LEAVE_COLOR },
  // Placed so that it doesn't touch a number with two digits.
  holiday: { position: 'absolute', top: 5, start: 0 },
});
