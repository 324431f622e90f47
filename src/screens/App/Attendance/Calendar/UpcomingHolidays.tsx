import { View } from 'react-native';
import { Carousel } from '@/components/lists/Carousel/Carousel';
import {
  getCarouselItemStyle,
  homeCarouselToInterval,
} from '@/components/lists/Carousel/homeSharedStyles';
import type { AttendancePeriod } from '@/data/attendance/attendancePeriod';
import type { CalendarHoliday } from '@/data/attendance/CompanyCalendarDetails';
import { UpcomingLeaveBanner } from './UpcomingLeaveBanner';

type Props = { period: AttendancePeriod; holidays?: readonly CalendarHoliday[] };

/** Holidays belong to the month in which they begin. */
const isOf = ({ year, month }: AttendancePeriod, { from_date = '' }: CalendarHoliday) =>
  Number(from_date.slice(5, 7)) === month && Number(from_date.slice(0, 4)) === year;

export function UpcomingHolidays({ period, holidays = [] }: Props) {
  const ofMonth = holidays.filter((holiday) => isOf(period, holiday));
  if (ofMonth.length === 0) return null;
  return (
    <View>
      <Carousel
        data={ofMonth}
        keyExtractor={({ name_i18n, from_date }) => `${name_i18n} ${from_date}`}
        snapToInterval={homeCarouselToInterval}
        renderItem={(holiday) => (
          <View style={getCarouselItemStyle(ofMonth.length)}>
            <UpcomingLeaveBanner holiday={holiday} />
          </View>
        )}
      />
    </View>
  );
}
