import { StyleSheet, View } from 'react-native';
import type { LeaveSection } from '@/data/attendance/getLeaveSections';
import { Typography } from '@/design-system/Typography/Typography';
import { HolidayCardView } from './HolidayCardView';
import { LeaveCard } from './LeaveCard';
import { WeeklyEmptyCardView } from './WeeklyEmptyCardView';

type Props = { sections: readonly LeaveSection[]; onOpenLeave: (id: number) => void };

/** Holidays and leaves under the day or week to which they belong. */
export function LeaveSections({ sections, onOpenLeave }: Props) {
  return sections.map(({ title = '', holidays, leaves }) => (
    <View key={title} style={styles.section}>
      {title ? <Typography variant="titleSmall">{title}</Typography> : null}
      {holidays.map((holiday) => (
        <HolidayCardView key={`${holiday.name_i18n} ${holiday.from_date}`} holiday={holiday} />
      ))}
      {leaves.map((leave) => (
        <LeaveCard key={leave.id} leave={leave} onPress={() => onOpenLeave(leave.id)} />
      ))}
      {holidays.length + leaves.length === 0 ? <WeeklyEmptyCardView /> : null}
    </View>
  ));
}

const styles = StyleSheet.create({ section: { gap: 8 } });
