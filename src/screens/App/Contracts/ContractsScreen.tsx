import { StyleSheet, View } from 'react-native';
import { DetailRowSkeleton } from '@/components/DetailRowItem/DetailRowSkeleton';
import { RecordTopBar } from '@/components/EmployeeRecordScreen/RecordTopBar';
import { PagedList } from '@/components/PagedList/PagedList';
import { ScreenLayout } from '@/components/ScreenLayout/ScreenLayout';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getPath } from '@/core/telemetry/getPath';
import { useContractsInfiniteQuery, useProbationPeriodQuery } from '@/data/profile/contractQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { Separator } from '@/design-system/Separator/Separator';
import { useTranslation } from '@/i18n/useTranslation';
import { ContractItem } from './ContractItem';
import { ProbationNote } from './ProbationNote';

export default function ContractsScreen({ route }: ScreenProps<'ContractsScreen'>) {
  const { t } = useTranslation();
  usePageView('ContractsScreen', getPath.ContractsScreen);
  const signedIn = useCurrentUser();
  const { id } = route.params?.user ?? signedIn ?? {};
  const contracts = useContractsInfiniteQuery(id);
  const probation = useProbationPeriodQuery(id);
  const { paddingBottom } = useSafeAreaStyles();
  const rows = contracts.data?.pages.flatMap(({ employee_contracts }) => employee_contracts ?? []);
  return (
    <ScreenLayout topBarElement={<RecordTopBar title={t('contracts')} />}>
      <PagedList
        query={contracts}
        rows={rows}
        getKey={(contract) => String(contract.id)}
        renderRow={(contract, index) => (
          <View>
            {index > 0 && <Separator style={styles.separator} />}
            <ContractItem contract={contract} />
          </View>
        )}
        header={rows?.length ? <ProbationNote probation={probation.data} /> : undefined}
        placeholder={<DetailRowSkeleton />}
        gap={0}
        empty={{ title: t('no_contracts_yet'), icon: IconEnum.FileLines }}
        onRefresh={probation.refetch}
        contentContainerStyle={[styles.content, paddingBottom]}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: layoutPadding, paddingTop: 12 },
  separator: { marginVertical: 24 },
});
