/*
 * Shows the leave record of one employee under three tabs. The inner component holds the selected
 * tab and the applied filters; the filter sheet changes those filters through `onApply`, and the
 * history reads them. The top bar opens the sheet through a ref, and only while the history tab is
 * selected.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { RecordScroll } from '@/components/frames/EmployeeRecordScreen/RecordScroll';
import { RecordTopBar } from '@/components/frames/EmployeeRecordScreen/RecordTopBar';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { FilterTopBarButton } from '@/components/lists/FilterOptions/FilterTopBarButton';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getLeavesFiltersFormDefaultValues } from '@/data/leaves/leaveFilters';
import { useLeavesRecord } from '@/data/leaves/useLeavesRecord';
import type { ViewedEmployee } from '@/data/profile/ViewedEmployee';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { SegmentedTabs } from '@/design-system/SegmentedTabs/SegmentedTabs';
import { useTranslation } from '@/i18n/useTranslation';
import { getActiveFiltersCount } from '@/utils/getActiveFiltersCount';
import { AnnualLeaveBreakdown } from './AnnualLeaveBreakdown';
import { CurrentAndScheduled } from './CurrentAndScheduled';
import { getLeaveTabs, type LeaveTabId } from './getLeaveTabs';
import { History } from './History';
import { LeavesScreenV2FilterModal } from './LeavesScreenV2FilterModal';

/**
 * An employee's leave balance, current and scheduled leaves, and history. The key resets tab and
 * filters when another employee is opened.
 */
export default function LeavesScreenV2({ route }: ScreenProps<'LeavesScreen'>) {
  const user = route.params?.user;
  return <Leaves key={user?.id} user={user} />;
}

function Leaves({ user }: { user: ViewedEmployee | undefined }) {
  const { t } = useTranslation();
  // Until `isReady`, nothing is requested here with `id` or `entity`: the tab contents aren't
  // mounted and the queries of the sheet are disabled.
  const { id, entity, isReady, summary } = useLeavesRecord(user);
  const [tab, setTab] = useState<LeaveTabId>('all');
  // The function itself is passed, not its result, so React calls it for the initial state and not
  // on every render.
  const [filters, setFilters] = useState(getLeavesFiltersFormDefaultValues);
  const sheet = useRef<BottomSheetModalRef>(null);
  // Controls the filter button, the history list and the loading of the filter options together.
  const isHistory = tab === 'history';

  // One body is shown at a time. Before the record is ready, `isLoading` is forced to true,
  // whatever the summary reports. The sheet stays mounted on all tabs, so its form keeps its
  // values when the user leaves the history and returns, in step with `filters`.
  return (
    <ScreenLayout
      topBarElement={
        <RecordTopBar title={t('leaves')}>
          {isHistory && (
            <FilterTopBarButton
              count={getActiveFiltersCount([filters.year, filters.type])}
              onPress={() => sheet.current?.present()}
            />
          )}
        </RecordTopBar>
      }
    >
      <SegmentedTabs
        tabs={getLeaveTabs(t)}
        activeTabId={tab}
        onChange={setTab}
        style={styles.tabs}
      />
      {!isReady && <RecordScroll query={{ ...summary, isLoading: true }} />}
      {isReady && tab === 'all' && <AnnualLeaveBreakdown userId={id} summary={summary} />}
      {isReady && tab === 'current' && <CurrentAndScheduled summary={summary} />}
      {isReady && isHistory && <History userId={id} filters={filters} entity={entity} />}
      <LeavesScreenV2FilterModal
        ref={sheet}
        userId={id}
        entity={entity}
        isNeeded={isReady && isHistory}
        onApply={setFilters}
        onClose={() => sheet.current?.dismiss()}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ tabs: { marginHorizontal: layoutPadding, marginVertical: 4 } });
