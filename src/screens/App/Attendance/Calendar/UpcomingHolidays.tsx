import { View } from 'react-native';
import { Carousel } from '@/components/lists/Carousel/Carousel';
import {
  getCarouselItemStyle,
  homeCarouselToInterval,
} from '@/components/lists/Carousel/homeSharedStyles';
import type { AttendancePeriod } from '@/data/attendance/attendancePeriod';
import type { CalendarHoliday } from '@/data/attendance/CompanyCalendarDetails';
import { UpcomingLeaveBanner } from './UpcomingLeaveBanner';

type Props = { period: AttendancePeriod; holidays: readonly CalendarHoliday[] | null | undefined };

/** Holidays belong to the month in which they begin. */
const isOf = ({ month }: AttendancePeriod, { from_date = '' }: CalendarHoliday) =>
  Number(from_date.slice(5, 7)) === month;

export function UpcomingHolidays({ period, holidays: given }: Props) {
  const holidays = given ?? [];
  const ofMonth = holidays.filter((holiday) => isOf(period, holiday));
  if (ofMonth.length === 0) return null;
  // Beside a month, there is room for what reaches into it and for what follows.
  const shown = period.calendarType === 'Day' ? holidays : ofMonth;
  return (
    <View>
      <Carousel
        data={shown}
        keyExtractor={({ name_i18n, from_date }) => `${name_i18n} ${from_date}`}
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
