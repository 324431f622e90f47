/*
 * Lists the contracts of one employee, with a note on the probation period inside the first of
 * them. Two queries run side by side, and their states are merged into the single one that the
 * list screen takes. Because the note belongs to the row with index 0, an employee without
 * contracts gets the empty state and no note.
 */
import { RecordListScreen } from '@/components/frames/EmployeeRecordScreen/RecordListScreen';
import { DetailRowSkeleton } from '@/components/lists/DetailRowItem/DetailRowSkeleton';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getPath } from '@/core/telemetry/getPath';
import { type EmployeeContract, useProbationPeriodQuery } from '@/data/profile/contractQueries';
import { useEmployeeRecordsQuery } from '@/data/profile/useEmployeeRecordsQuery';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { ContractItem } from './ContractItem';
import { ProbationNote } from './ProbationNote';

export default function ContractsScreen({ route }: ScreenProps<'ContractsScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  // A user given by the route comes before the signed-in one. The empty object keeps the
  // destructuring from throwing when there is neither, and `id` is then undefined.
  const { id } = route.params?.user ?? signedIn ?? {};
  usePageView('ContractsScreen', getPath.ContractsScreen, id);
  const contracts = useEmployeeRecordsQuery<EmployeeContract>(id, 'employee_contracts');
  const probation = useProbationPeriodQuery(id);
  // The list waits for the probation note, which would push the contracts down if it came later,
  // but no longer than for the first attempt to load it.
  const isNoteAwaited = probation.isLoading && probation.failureCount === 0;
  // While the note is awaited, contracts that have already arrived are held back: `isLoading` is
  // true and `rows` is undefined. After the first failed attempt `failureCount` is 1, so the list
  // appears without the note even if retries go on. `onRefresh` adds the probation query, which
  // the `query` prop does not cover.
  return (
    <RecordListScreen
      title={t('contracts')}
      query={{ ...contracts, isLoading: contracts.isLoading || isNoteAwaited }}
      rows={isNoteAwaited ? undefined : contracts.data}
      getKey={(contract) => String(contract.id)}
      renderRow={(contract, index) => (
        <ContractItem contract={contract}>
          {index === 0 && <ProbationNote probation={probation.data} />}
        </ContractItem>
      )}
      hasSeparators
      placeholder={<DetailRowSkeleton />}
      empty={{ title: t('no_contracts_yet'), icon: IconEnum.FileLines }}
      onRefresh={probation.refetch}
    />
  );
}
