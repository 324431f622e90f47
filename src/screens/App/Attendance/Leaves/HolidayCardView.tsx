/*
 * Draws a holiday as a card with a green bar, its name, its employee groups and its dates. Unlike
 * LeaveCard it can't be pressed, and unlike the banner in the calendar it doesn't cut the names of
 * the groups.
 */
import { StyleSheet, View } from 'react-native';
import type { CalendarHoliday } from '@/data/attendance/CompanyCalendarDetails';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { formatDayRange } from '../formatDayRange';
import { HolidayGroups } from '../HolidayGroups';
import { leaveCardStyles } from './leaveCardStyles';

export function HolidayCardView({ holiday }: { holiday: CalendarHoliday }) {
  return (
    <View style={leaveCardStyles.card}>
      <View style={styles.bar} />
      <View style={leaveCardStyles.texts}>
        <Typography variant="titleSmall">{holiday.name_i18n}</Typography>
        <HolidayGroups groups={holiday.group_names} />
      </View>
      <Typography appearance="tertiary">
        {formatDayRange(holiday.from_date, holiday.to_date)}
      </Typography>
    </View>
  );
}

/**
 * The card centres its children, so the bar stretches itself to match the height of the texts.
 */
const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', width: 4, borderRadius: 4, backgroundColor: appColors.FILL_GREEN },
});
