/*
 * Shows a paged list of requests below a filter, either the employee's own or the team's. The
 * applied filter results are turned into query filters, the query's rows pass through
 * useRenewedRows, and PagedList draws them. Team rows can also be rejected: the row asks for a
 * rejection, and the modal below the list collects the reason and sends it. One flag, isTeam,
 * selects the filters, the query, the row and the modal.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { useRenewedRows } from '@/core/query/useRenewedRows';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { getRequestsStatistics } from '@/data/attendance/attendanceRequestActions';
import { useFiledAt, useIsNewRequestAwaited } from '@/data/requests/lists/useIsNewRequestAwaited';
import {
  getRequestRowKey,
  useRequestsInfiniteQuery,
} from '@/data/requests/lists/useRequestsInfiniteQuery';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { ROW_DECISIONS } from '@/requests/lists/ROW_DECISIONS';
import { onRejectAction } from '../../data/requests/requestsListActions';
import { aboveFloatingAction } from '../../widgets/aboveFloatingAction';
import { Filter } from '../../widgets/Filter/Filter';
import type { FilterResults } from '../../widgets/Filter/SELECT_TYPE';
import { floatingActionScroll } from '../../widgets/FloatingAction/useFloatingActionStore';
import { useOpenRow } from '../../widgets/RequestRows/useOpenRow';
import { useRequestsPageView } from '../../widgets/RequestRows/useRequestsPageView';
import { useRowRejection } from '../../widgets/RequestRows/useRowRejection';
import { RequestListRow } from '../card/RequestListRow';
import { RejectionReasonModal } from '../RejectionReasonModal';
import { getListFilters } from './getListFilters';
import { TeamRequestRow } from './TeamRequestRow';
import { useRequestFilters } from './useRequestFilters';

/** The employee's own requests or those of the team, below the filters. */
export function RequestList({ isTeam }: { isTeam: boolean }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // What the filter last applied. An empty object means that nothing is filtered, and the awaited
  // row below depends on that.
  const [results, setResults] = useState<FilterResults>({});
  const filters = getListFilters(isTeam, results);
  const query = useRequestsInfiniteQuery(filters, true, isTeam);
  // Looks at the query itself, whereas the list gets the rows from useRenewedRows.
  const isNewAwaited = useIsNewRequestAwaited(query);
  const filedAt = useFiledAt(isTeam);
  const open = useOpenRow(isTeam);
  // Called for the employee's own list too, because a hook can't be conditional; only the team's
  // rows and the modal use it.
  const rejection = useRowRejection(onRejectAction);
  useRequestsPageView(isTeam);
  const shown = useRenewedRows(query, isTeam);
  // The placeholder for an awaited request appears only in the employee's own, unfiltered list,
  // since a filter might exclude the new request. The filters are passed as JSON text, so equal
  // filters compare as equal even if the object was built anew. A refresh also asks for the
  // statistics again, because they are loaded apart from the rows.
  return (
    <View style={styles.screen}>
      <View style={styles.filters}>
        <Filter {...useRequestFilters(isTeam, filters.approvers)} onFilterApplied={setResults} />
      </View>
      <PagedList
        query={shown}
        isRowAwaited={isNewAwaited && !isTeam && Object.keys(results).length === 0}
        addedAt={filedAt}
        rows={shown.data}
        getKey={getRequestRowKey}
        renderRow={(item) =>
          isTeam ? (
            <TeamRequestRow
              item={item}
              isReasonSent={rejection.isReasonSent(item)}
              onPress={() => open(item)}
              onReject={() => rejection.ask(item)}
            />
          ) : (
            <RequestListRow isTeam={false} item={item} onPress={() => open(item)} />
          )
        }
        decisions={ROW_DECISIONS}
        placeholder={<Skeleton borderRadius="m" style={styles.awaited} />}
        filters={JSON.stringify(filters)}
        empty={{
          title: t('youDidntCreateAnyRequestsYet'),
          description: t('youCanCreateRequestForYourManagerHREtc'),
          icon: IconEnum.Inbox,
        }}
        gap={12}
        onRefresh={() => dispatch(getRequestsStatistics())}
        onScroll={floatingActionScroll.onScroll}
        contentContainerStyle={styles.rows}
      />
      {isTeam ? (
        <RejectionReasonModal
          sheetRef={rejection.sheetRef}
          requestId={rejection.requestId}
          isLoading={rejection.isLoading}
          dismissModal={rejection.dismiss}
          onDismiss={rejection.onDismiss}
          onReject={(reason) => void rejection.reject(reason)}
        />
      ) : null}
    </View>
  );
}

/**
 * With flexGrow, the content fills the height of the list even if there are few rows or none. The
 * spread comes last, so its values win over the ones before it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  filters: { paddingVertical: 12, paddingHorizontal: 16 },
  awaited: { height: 200 },
  // Room for the cards' shadows at the sides.
  rows: { flexGrow: 1, paddingHorizontal: 16, ...aboveFloatingAction },
});
