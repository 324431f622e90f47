import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomTab, CustomTabView } from '@/components/frames/CustomTabView/CustomTabView';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import {
  getRequestRowKey,
  useRequestsInfiniteQuery,
} from '@/data/requests/lists/useRequestsInfiniteQuery';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestsListItem } from '@/requests/lists/RequestsListItem/RequestsListItem';
import { RequestsListItemSkeleton } from '@/requests/lists/RequestsListItem/RequestsListItemSkeleton';
import { ROW_DECISIONS } from '@/requests/lists/ROW_DECISIONS';

type Period = { from: string; to: string };

/** The leaves of everybody whom one may act for, within a period. */
const useTeamLeaves = ({ from, to }: Period, status: 'Pending' | 'Approved') =>
  useRequestsInfiniteQuery(
    {
      params: {
        type: 'permitted_requests',
        'filter[request_type][]': ['LeaveRequest'],
        'filter[duration][from]': from,
        'filter[duration][to]': to,
        'filter[status][]': [status],
      },
    },
    true,
    true,
  );

/** Who of the team asks for leave, and who has it. */
export default function TeamLeavesScreen({ route }: ScreenProps<'TeamLeavesScreen'>) {
  const { t } = useTranslation();
  const { paddingBottom } = useSafeAreaStyles();
  const { leaveDetails, ...period } = route.params;
  const counts = leaveDetails?.data?.team_leave_requests_status_count;
  const pending = useTeamLeaves(period, 'Pending');
  const approved = useTeamLeaves(period, 'Approved');
  const [tab, setTab] = useState<number>(
    Number(counts?.approved) > 0 && !(Number(counts?.pending) > 0)
      ? CustomTab.Tab2
      : CustomTab.Tab1,
  );
  const query = tab === CustomTab.Tab1 ? pending : approved;
  return (
    <ScreenLayout topBarLabel={t('label.team_leaves')}>
      <CustomTabView
        tabs={[
          // The calendar has counted them before a decision changed the lists.
          { title: 'label.leave_requests', count: pending.data?.length ?? Number(counts?.pending) },
          { title: 'label.on_leave', count: approved.data?.length ?? Number(counts?.approved) },
        ]}
        selectedTab={tab}
        setSelectedTab={setTab}
      />
      <PagedList
        key={tab}
        query={query}
        rows={query.data}
        getKey={getRequestRowKey}
        renderRow={(item) => <RequestsListItem item={item} isTeamRequest />}
        decisions={ROW_DECISIONS}
        placeholder={<RequestsListItemSkeleton isTeamRequest />}
        empty={{ title: t('no_leaves_request_yet'), icon: IconEnum.UmbrellaBeachDuotone }}
        contentContainerStyle={[styles.rows, paddingBottom]}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  rows: { paddingTop: 12, paddingHorizontal: layoutPadding },
});
