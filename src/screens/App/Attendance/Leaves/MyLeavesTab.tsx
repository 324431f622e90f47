import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { AttendancePeriod } from '@/data/attendance/attendancePeriod';
import type { CalendarLeaveDay } from '@/data/attendance/CompanyCalendarDetails';
import { getLeaveSections } from '@/data/attendance/getLeaveSections';
import { navigateToRequestDetailsScreen } from '@/data/requests/navigateToRequestDetailsScreen';
import { DailyEmptyLeavesView } from '../DailyEmptyLeavesView/DailyEmptyLeavesView';
import { LeaveSections } from './LeaveSections';

type Props = { period: AttendancePeriod; days?: readonly CalendarLeaveDay[]; employeeId: number };

/** The employee's own leaves and holidays. */
export function MyLeavesTab({ period, days, employeeId }: Props) {
  const navigation = useAppNavigation();
  const sections = getLeaveSections(period, days);
  if (sections.every(({ holidays, leaves }) => holidays.length + leaves.length === 0)) {
    return <DailyEmptyLeavesView />;
  }
  const open = (id: number) =>
    navigateToRequestDetailsScreen(
      { id, request_type: 'LeaveRequest', employee: { id: employeeId } },
      navigation,
    );
  return (
    <View style={styles.tab}>
      <LeaveSections sections={sections} onOpenLeave={open} />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { gap: 16, padding: 16 } });
