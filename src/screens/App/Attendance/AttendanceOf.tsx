/*
 * Holds the state of one employee's attendance and hands it to a header, a calendar, tabs and the
 * content below them. The period is the centre: the date range is derived from it, records and
 * calendar details are requested for it, and the calendar changes it through setPeriod. Another
 * state chooses between the records and the report. What stands below the month's name is held
 * back until the parts that could move it have loaded, and the period can be started again after
 * an error.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomTab, CustomTabView } from '@/components/frames/CustomTabView/CustomTabView';
import { RefreshControl } from '@/components/lists/RefreshControl/RefreshControl';
import { useReloadFailure } from '@/components/messages/useReloadFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getDateRange, startPeriod } from '@/data/attendance/attendancePeriod';
import type { CalendarType, DrawerItem } from '@/data/attendance/attendanceQueries';
import type { RecordFilter } from '@/data/attendance/recordFilters';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';
import { useAboveTabBarThemedStyles } from '@/design-system/layout/useAboveTabBarThemedStyles';
import { appColors } from '@/design-system/palette/appColors';
import { AttendanceHeader } from './AttendanceHeader';
import { AwaitedPeriod } from './AwaitedPeriod';
import { CalendarView } from './Calendar/CalendarView';
import { CalendarModal } from './CalendarModal';
import { DrawerModal } from './DrawerModal';
import { getAttendanceTabs } from './getAttendanceTabs';
import { usePunchRestrictionReminder } from './Records/usePunchRestrictionReminder';
import { RecordsView } from './RecordsView';
import { AttendanceReport } from './Report/AttendanceReport';
import { useAttendancePageView } from './useAttendancePageView';
import { useAttendancePeriod } from './useAttendancePeriod';
import { useAttendanceRefresh } from './useAttendanceRefresh';
import { useCalendarDetails } from './useCalendarDetails';
import { useCurrentRecords } from './useCurrentRecords';
import { useDayActions } from './useDayActions';
import { useRefusal } from './useRefusal';

/**
 * The index of the sticky tabs. It is the same in every state, because a browser mounts all content
 * again when it changes.
 */
const TABS_PLACE = [1];

type Props = {
  employee: ViewedEmployee & { id: number };
  /** The screen was opened from a profile, which is the previous screen. */
  isOpened: boolean;
};

/** An employee's attendance by day, week or month, and the report on it. */
export function AttendanceOf({ employee, isOpened }: Props) {
  // AttendanceScreen uses this id as the key, so another employee gets a new instance and none of
  // the states below carry over.
  const { id } = employee;
  useAttendancePageView(id);
  const navigation = useAppNavigation();
  const { themedStyles } = useAboveTabBarThemedStyles();
  const [period, setPeriod] = useAttendancePeriod();
  const [drawerItem, setDrawerItem] = useState<DrawerItem>('attendance');
  const refresh = useAttendanceRefresh(drawerItem);
  const [tab, setTab] = useState<number>(CustomTab.Tab1);
  // Kept here and not in RecordsView, because the report sets it while RecordsView isn't mounted.
  const [recordFilterText, setRecordFilterText] = useState<RecordFilter>('');
  // One value serves both menus, so they can't be open together. Undefined means that both are
  // closed.
  const [openMenu, setOpenMenu] = useState<'drawer' | 'calendarTypes'>();
  // The actions go to the records, while the overlays are rendered beside the ScrollView and so
  // don't scroll with it.
  const { actions, overlays } = useDayActions(id);

  const range = getDateRange(period);
  const records = useCurrentRecords(id, range);
  // The calendar query itself is split off, because its error and data are used separately; the
  // rest holds the details for the month and for the period, and whether they are still awaited.
  const { calendar, ...details } = useCalendarDetails(id, period);
  const isReport = drawerItem === 'report';
  const { calendarType } = period;
  const reminder = usePunchRestrictionReminder(id, calendarType === 'Day');
  // Counters, holidays, a third tab and a banner would push down the content that somebody may be
  // about to press, so the content waits for them.
  const isAwaited = details.isAwaited || reminder.isAwaited;

  // Counts the restarts. CalendarWeekView has this number in its key, so a restart mounts the
  // carousel again even if year and month stay the same.
  const [start, setStart] = useState(0);
  const beginAnew = () => {
    // The calendar type comes after the spread, so it survives while the rest of the period is
    // reset.
    setPeriod({ ...startPeriod(), calendarType });
    setStart(start + 1);
  };
  // The records' error takes precedence; the calendar's error is passed on only when the records
  // have none.
  useRefusal(records.error ?? calendar.error, beginAnew);
  // The second argument tells whether earlier data is still there to show in spite of the error.
  useReloadFailure(records.error, records.data !== undefined);
  useReloadFailure(calendar.error, calendar.data !== undefined);

  const changeType = (chosen: CalendarType) => {
    // Choosing the current type again must not reset the week or the tab.
    if (chosen === calendarType) return;
    // The week is an index into the month's weeks, so it returns to 0, while month and selected
    // date stay. The tabs depend on the period, so the first one is selected along with it.
    setPeriod({ ...period, calendarType: chosen, week: 0 });
    setTab(CustomTab.Tab1);
  };
  const openItem = (item: DrawerItem) => {
    if (item === drawerItem) return;
    // A single day has no report.
    const isWithoutDays = item === 'report' && calendarType === 'Day';
    // Either item begins with a new period but keeps the calendar type if it can. From 'Day' the
    // report opens with 'Month'; from 'Week' it stays with 'Week'.
    setPeriod({ ...startPeriod(), calendarType: isWithoutDays ? 'Month' : calendarType });
    setTab(CustomTab.Tab1);
    setDrawerItem(item);
  };
  const openTeamLeaveScreen = () => {
    // The range is passed on under other names, together with the calendar data, which is
    // undefined if it hasn't loaded.
    const { fromDate: from, toDate: to } = range;
    navigation.navigate('TeamLeavesScreen', { from, to, leaveDetails: calendar.data });
  };

  function getContent() {
    if (isReport) {
      return (
        <AttendanceReport
          employee={employee}
          period={period}
          onRefused={beginAnew}
          filterRecords={(filter) => {
            // Leads from the report to the matching records. The item is set directly and not
            // through openItem, which would start a new period and so lose the one that the report
            // was about.
            setRecordFilterText(filter);
            setTab(CustomTab.Tab1);
            setDrawerItem('attendance');
          }}
        />
      );
    }
    return (
      <RecordsView
        tab={tab}
        employeeId={id}
        period={period}
        records={records}
        calendar={calendar}
        recordFilterText={recordFilterText}
        setRecordFilterText={setRecordFilterText}
        openTeamLeaveScreen={openTeamLeaveScreen}
        {...actions}
      />
    );
  }

  // The ScrollView has three children in every state: the calendar at 0, the tabs at 1 and the
  // content at 2. The empty View keeps the tabs' place while there are none; with null instead,
  // the content would move up to index 1 and become sticky.
  return (
    <View style={styles.screen}>
      <AttendanceHeader
        drawerItem={drawerItem}
        calendarType={calendarType}
        openedFor={isOpened ? employee : undefined}
        onOpenDrawer={() => setOpenMenu('drawer')}
        onOpenCalendarTypes={() => setOpenMenu('calendarTypes')}
      />
      <ScrollView
        stickyHeaderIndices={TABS_PLACE}
        refreshControl={<RefreshControl onRefresh={refresh} />}
        contentContainerStyle={themedStyles.aboveTabBar}
      >
        <CalendarView
          period={period}
          setPeriod={setPeriod}
          records={records.data?.data?.records ?? undefined}
          dayRecordStatus={records.data?.data?.days_with_transctions ?? undefined}
          leaveDetails={{ data: details.ofMonth }}
          isAwaited={isAwaited}
          start={start}
          openTeamLeaveScreen={openTeamLeaveScreen}
        />
        {isAwaited || isReport ? (
          <View />
        ) : (
          <CustomTabView
            tabs={getAttendanceTabs(period, {
              ...details.ofPeriod,
              // While the team's tab is open it stays, so that it can show that the month failed to
              // load.
              ...(tab === CustomTab.Tab3 && { can_show_team_leaves: true }),
            })}
            selectedTab={tab}
            setSelectedTab={setTab}
          />
        )}
        {isAwaited ? <AwaitedPeriod calendarType={calendarType} /> : getContent()}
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
        calendarType={calendarType}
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
