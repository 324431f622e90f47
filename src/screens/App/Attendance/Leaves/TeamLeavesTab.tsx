import { StyleSheet, View } from 'react-native';
import type { AttendancePeriod } from '@/data/attendance/attendancePeriod';
import type { CompanyCalendarDetails } from '@/data/attendance/CompanyCalendarDetails';
import { getLeaveSections } from '@/data/attendance/getLeaveSections';
import { DailyEmptyLeavesView } from '../DailyEmptyLeavesView/DailyEmptyLeavesView';
import { LeaveCountView } from './LeaveCountView';
import { LeaveSections } from './LeaveSections';

type Props = {
  period: AttendancePeriod;
  leaveDetails?: CompanyCalendarDetails;
  onOpenTeamLeaves: () => void;
};

/** The team's holidays, and how many are away: who they are stands on a screen of its own. */
export function TeamLeavesTab({ period, leaveDetails = {}, onOpenTeamLeaves }: Props) {
  const { team_leaves, team_leave_requests_status_count: counts } = leaveDetails;
  const sections = getLeaveSections(period, team_leaves);
  const holidays = sections
    .filter((section) => section.holidays.length > 0)
    .map((section) => ({ ...section, leaves: [] }));
  const hasLeaves = sections.some(({ leaves }) => leaves.length > 0);
  const hasCounts = Number(counts?.pending) > 0 || Number(counts?.approved) > 0;
  const isCounted =
    hasCounts && (hasLeaves || holidays.length > 0 || period.calendarType !== 'Day');
  if (!isCounted && holidays.length === 0) return <DailyEmptyLeavesView />;
  return (
    <View style={styles.tab}>
      {isCounted ? <LeaveCountView counts={counts} onPress={onOpenTeamLeaves} /> : null}
      <LeaveSections sections={holidays} onOpenLeave={onOpenTeamLeaves} />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { gap: 16, padding: 16 } });
