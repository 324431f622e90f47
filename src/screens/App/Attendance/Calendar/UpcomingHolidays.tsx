import { View } from 'react-native';
import { Carousel } from '@/components/lists/Carousel/Carousel';
import {
  getCarouselItemStyle,
  homeCarouselToInterval,
} from '@/components/lists/Carousel/homeSharedStyles';
import type { AttendancePeriod } from '@/data/attendance/attendancePeriod';
import { type CalendarHoliday, getHolidayKey } from '@/data/attendance/CompanyCalendarDetails';
import { UpcomingLeaveBanner } from './UpcomingLeaveBanner';

type Props = { period: AttendancePeriod; holidays: readonly CalendarHoliday[] | null | undefined };

/** A holiday belongs to the month in which it begins. */
const isOf = ({ month }: AttendancePeriod, { from_date = '' }: CalendarHoliday) =>
  Number(from_date.slice(5, 7)) === month;

export function UpcomingHolidays({ period, holidays: given }: Props) {
  const holidays = given ?? [];
  const ofMonth = holidays.filter((holiday) => isOf(period, holiday));
  if (ofMonth.length === 0) return null;
  // The day view has room for all holidays, including those that began in the previous month or
  // begin in the next one.
  const shown = period.calendarType === 'Day' ? holidays : ofMonth;
  return (
    <View>
      <Carousel
        data={shown}
        keyExtractor={getHolidayKey}
        snapToInterval={homeCarouselToInterval}
        renderItem={(holiday) => (
          <View style={getCarouselItemStyle(shown.length)}>
            <UpcomingLeaveBanner holiday={holiday} />
          </View>
        )}
      />
    </View>
  );
}
