/*
 * Lists an employee's past leaves under a year and a type filter. Two queries supply the choices
 * of the filter; the applied choice is kept in `results`, turned into query parameters and passed
 * to the history query. Applying a filter therefore changes the parameters, and the list follows
 * from them. The choices and the list load independently, so a failure of the choices replaces the
 * filter but leaves the list in place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { ALWAYS_STALE } from '@/core/query/freshness';
import { useEmployeeYearsQuery } from '@/data/leaves/employeeYearsQueries';
import { getLeavesHistoryParamsFromFormValues } from '@/data/leaves/leaveFilters';
import { useEmployeeLeaveTypesQuery, useLeavesHistoryQuery } from '@/data/leaves/leavesQueries';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { Filter } from '../widgets/Filter/Filter';
import {
  type FilterResults,
  type FilterSelection,
  SELECT_TYPE,
} from '../widgets/Filter/SELECT_TYPE';
import { LeaveCards } from './LeaveCards';
import { LeaveItem } from './LeaveItem';

type Props = { userId: number; organizationEntityParams: { organization_entity_id?: number } };

/**
 * Shared by both filters: one choice at a time, no entry for selecting everything, and nothing
 * chosen at the start.
 */
const ONE_OF = {
  type: SELECT_TYPE.SINGLE_SELECTION,
  includeSelectAll: false,
  noInitialSelected: true,
};

/**
 * No choice becomes null rather than the text "undefined"; a year of 2024 becomes "2024".
 */
const toText = (selection: FilterSelection | undefined) =>
  selection === undefined ? null : String(selection);

/** Past leaves, which can be filtered by year and type. */
export function History({ userId, organizationEntityParams: entity }: Props) {
  const { t } = useTranslation();
  // Starts empty, so the first load has neither a year nor a type.
  const [results, setResults] = useState<FilterResults>({});
  const years = useEmployeeYearsQuery(userId, entity);
  const types = useEmployeeLeaveTypesQuery(userId, entity);
  const params = getLeavesHistoryParamsFromFormValues({
    filtersSearch: '',
    year: toText(results.year),
    type: toText(results.type),
  });
  // `entity` is spread last, so its `organization_entity_id` would win over a parameter of the
  // same name.
  const history = useLeavesHistoryQuery(
    userId,
    { ...params, ...entity },
    { staleTime: ALWAYS_STALE },
  );

  const filters = [
    { filterConst: 'year', title: t('Year') },
    { filterConst: 'type', title: t('type') },
  ];
  // The keys must match the `filterConst` values above, and the same names are read back from
  // `results`. Until the choices have loaded, the lists are empty.
  const extraData = {
    year: { ...ONE_OF, selections: years.data?.data?.employee_years ?? [] },
    type: {
      ...ONE_OF,
      selections: (types.data?.data ?? []).map(({ id, name_i18n }) => ({
        value: id,
        label: name_i18n ?? '',
        isCustom: true,
      })),
    },
  };
  // Holds the queries whose first load failed. If both did, the error of the years is shown.
  const missing = [years, types].filter(({ isLoadingError }) => isLoadingError);

  return (
    <View style={styles.page}>
      <View style={styles.filters}>
        {missing[0] ? (
          <LoadFailure
            isSmall
            error={missing[0].error}
            onRetry={() => {
              // One press retries what failed and nothing else: with the years missing and the
              // types loaded, just the years are fetched again.
              for (const { refetch } of missing) void refetch();
            }}
          />
        ) : (
          <Filter filters={filters} extraData={extraData} onFilterApplied={setResults} />
        )}
      </View>
      <LeaveCards
        query={history}
        rows={history.data?.data?.leave_history}
        renderRow={(leave) => <LeaveItem item={leave} leaveType="HISTORY" />}
        emptyText={t('no_leaves_history_yet')}
        filters={`${params.year} ${params.leave_type_id}`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  filters: { paddingHorizontal: layoutPadding, paddingTop: 12 },
});
