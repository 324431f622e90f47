import { useState } from 'react';
import { CustomTab, type CustomTabItem } from '@/components/frames/CustomTabView/CustomTabView';
import type { EmptyRowsProps } from '@/components/lists/PagedList/EmptyRows';
import type { TeamLeavesRouteParams } from '@/core/navigation/RouteParams';
import { useRenewedRows } from '@/core/query/useRenewedRows';
import { useRequestsInfiniteQuery } from '@/data/requests/lists/useRequestsInfiniteQuery';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { images } from '@/design-system/images/images';
import { useTranslation } from '@/i18n/useTranslation';

type Period = Pick<TeamLeavesRouteParams, 'from' | 'to'>;

/** Queries the leaves of all employees whom the user may see, within a period. */
const useLeaves = ({ from, to }: Period, status: 'Pending' | 'Approved') =>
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
    false,
    // Others may have filed or decided leaves since the screen was last open. Without a cache its
    // rows appear when they are loaded, instead of moving then.
    { gcTime: 0 },
  );

/**
 * The team's requested and approved leaves, in two tabs. Selecting a tab reloads its list and shows
 * placeholders meanwhile, so that no row moves while somebody presses it.
 */
export function useTeamLeaves({ leaveDetails, ...period }: TeamLeavesRouteParams) {
  const { t } = useTranslation();
  const counts = leaveDetails?.data?.team_leave_requests_status_count;
  const pending = useLeaves(period, 'Pending');
  const approved = useLeaves(period, 'Approved');
  const [selectedTab, setTab] = useState<number>(
    Number(counts?.approved) > 0 && !(Number(counts?.pending) > 0)
      ? CustomTab.Tab2
      : CustomTab.Tab1,
  );
  const [reloadedTab, setReloadedTab] = useState<number>();
  const getQuery = (tab: number) => (tab === CustomTab.Tab1 ? pending : approved);
  const query = useRenewedRows(getQuery(selectedTab), true);
  // The calendar's counts may be older than the latest decision. The length of a list is up to
  // date, but known only once its last page has loaded.
  const count = ({ data, hasNextPage }: typeof pending, counted: unknown) =>
    data && !hasNextPage ? data.length : Number(counted);
  const tabs: CustomTabItem[] = [
    { title: 'label.leave_requests', count: count(pending, counts?.pending) },
    { title: 'label.on_leave', count: count(approved, counts?.approved) },
  ];
  const setSelectedTab = async (tab: number) => {
    if (tab === selectedTab) return;
    setTab(tab);
    setReloadedTab(tab);
    await getQuery(tab).refetch();
    setReloadedTab((last) => (last === tab ? undefined : last));
  };
  const empty: EmptyRowsProps =
    selectedTab === CustomTab.Tab1
      ? { title: t('no_leaves_request_yet'), icon: IconEnum.UmbrellaBeachDuotone }
      : { title: t('label.nobody_on_leave'), picture: images.todayInsightEN };
  return {
    tabs,
    selectedTab,
    setSelectedTab: (tab: number) => void setSelectedTab(tab),
    query:
      reloadedTab === selectedTab
        ? { ...query, isLoading: true, hasNextPage: false, data: undefined }
        : query,
    empty,
  };
}
