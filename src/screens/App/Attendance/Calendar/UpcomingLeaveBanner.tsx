/*
 * Draws one holiday as a bordered banner, with its name and employee groups in one column and its
 * dates beside them. Long names stop after two lines and each group's text after one.
 */
import { StyleSheet, View } from 'react-native';
import type { CalendarHoliday } from '@/data/attendance/CompanyCalendarDetails';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { formatDayRange } from '../formatDayRange';
import { HolidayGroups } from '../HolidayGroups';

export function UpcomingLeaveBanner({ holiday }: { holiday: CalendarHoliday }) {
  return (
    <View style={styles.banner}>
      <View style={styles.texts}>
        <Typography variant="titleSmall" numberOfLines={2}>
          {holiday.name_i18n}
        </Typography>
        <HolidayGroups isCut groups={holiday.group_names} />
      </View>
      <Typography variant="labelMedium" appearance="secondary">
        {formatDayRange(holiday.from_date, holiday.to_date)}
      </Typography>
    </View>
  );
}

/**
 * The texts column takes the width that the dates leave over, so a long name wraps within it
 * instead of pushing the dates out of the banner.
 */
const styles = StyleSheet.create({
  banner: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: appColors.LightGreen,
    borderRadius: 12,
    backgroundColor: appColors.Success25,
  },
  texts: { flex: 1, gap: 2 },
});
