import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomTab, CustomTabView } from '@/components/frames/CustomTabView/CustomTabView';
import { RefreshControl } from '@/components/lists/RefreshControl/RefreshControl';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getDateRange, startPeriod } from '@/data/attendance/attendancePeriod';
import {
  type CalendarType,
  type DrawerItem,
  useLeaveRecordDetails,
} from '@/data/attendance/attendanceQueries';
import type { RecordFilter } from '@/data/attendance/recordFilters';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';
import { useAboveTabBarThemedStyles } from '@/design-system/layout/useAboveTabBarThemedStyles';
import { appColors } from '@/design-system/palette/appColors';
import { AttendanceHeader } from './AttendanceHeader';
import { CalendarView } from './Calendar/CalendarView';
import { CalendarModal } from './CalendarModal';
import { DrawerModal } from './DrawerModal';
import { getAttendanceTabs } from './getAttendanceTabs';
import { RecordsView } from './RecordsView';
import { AttendanceReport } from './Report/AttendanceReport';
import { useAttendancePageView } from './useAttendancePageView';
import { useAttendanceRefresh } from './useAttendanceRefresh';
import { useCurrentRecords } from './useCurrentRecords';
import { useDayActions } from './useDayActions';

type Props = {
  employee: ViewedEmployee & { id: number };
  /** From a profile, which lies below. */
  isOpened: boolean;
};

/** Somebody's attendance by day, week or month, and the report on it. */
export function AttendanceOf({ employee, isOpened }: Props) {
  const { id } = employee;
  useAttendancePageView(id);
  const refresh = useAttendanceRefresh();
  const navigation = useAppNavigation();
  const { themedStyles } = useAboveTabBarThemedStyles();
  const [period, setPeriod] = useState(() => startPeriod());
  const [drawerItem, setDrawerItem] = useState<DrawerItem>('attendance');
  const [tab, setTab] = useState<number>(CustomTab.Tab1);
  const [recordFilterText, setRecordFilterText] = useState<RecordFilter>('');
  const [openMenu, setOpenMenu] = useState<'drawer' | 'calendarTypes'>();
  const { actions, overlays } = useDayActions(id);

  const range = getDateRange(period);
  const records = useCurrentRecords(id, range);
  const calendar = useLeaveRecordDetails(id, { from_date: range.fromDate, to_date: range.toDate });
  const leaveDetails = calendar.data?.data;
  const isReport = drawerItem === 'report';

  const changeType = (calendarType: CalendarType) => {
    setPeriod({ ...period, calendarType, week: 0 });
    setTab(CustomTab.Tab1);
  };
  const openItem = (item: DrawerItem) => {
    // There is no report on a single day.
    if (item === 'report' && period.calendarType === 'Day') changeType('Month');
    setDrawerItem(item);
  };
  const openTeamLeaves = () => {
    const { fromDate: from, toDate: to } = range;
    navigation.navigate('TeamLeavesScreen', { from, to, leaveDetails: calendar.data });
  };

  return (
    <View style={styles.screen}>
      <AttendanceHeader
        drawerItem={drawerItem}
        calendarType={period.calendarType}
        openedFor={isOpened ? employee : undefined}
        onOpenDrawer={() => setOpenMenu('drawer')}
        onOpenCalendarTypes={() => setOpenMenu('calendarTypes')}
      />
      <ScrollView
        stickyHeaderIndices={isReport ? undefined : [1]}
        refreshControl={<RefreshControl onRefresh={refresh} />}
        contentContainerStyle={themedStyles.aboveTabBar}
      >
        <CalendarView
          period={period}
          setPeriod={setPeriod}
          records={records.data?.data?.records}
          dayRecordStatus={records.data?.data?.days_with_transctions}
          leaveDetails={leaveDetails}
          onOpenTeamLeaves={openTeamLeaves}
        />
        {isReport ? (
          <AttendanceReport
            employee={employee}
            period={period}
            filterRecords={(filter) => {
              setRecordFilterText(filter);
              setTab(CustomTab.Tab1);
              setDrawerItem('attendance');
            }}
          />
        ) : (
          <CustomTabView
            tabs={getAttendanceTabs(period, leaveDetails)}
            selectedTab={tab}
            setSelectedTab={setTab}
          />
        )}
        {isReport ? null : (
          <RecordsView
            tab={tab}
            employeeId={id}
            period={period}
            records={records}
            calendar={calendar}
            recordFilterText={recordFilterText}
            setRecordFilterText={setRecordFilterText}
            onOpenTeamLeaves={openTeamLeaves}
            {...actions}
          />
        )}
      </ScrollView>
      {overlays}
      <DrawerModal
        showDrawer={openMenu === 'drawer'}
        selectDrawerItem={drawerItem}
        setSelectDrawerItem={openItem}
        onClose={() => setOpenMenu(undefined)}
      />
      <CalendarModal
        showCalendar={openMenu === 'calendarTypes'}
        calendarType={period.calendarType}
        fromReport={isReport}
        selectedDayType={changeType}
        onClose={() => setOpenMenu(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.DESERT_GRAY },
});
