import { RecordListScreen } from '@/components/frames/EmployeeRecordScreen/RecordListScreen';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLoansQuery } from '@/data/finance/payQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { LoanItem } from './LoanItem';

export default function LoanScreenV2({ route }: ScreenProps<'LoansScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  const user = route.params?.user ?? signedIn;
  const loans = useLoansQuery(user);
  return (
    <RecordListScreen
      title={t('loans')}
      query={loans}
      rows={loans.data}
      getKey={({ id }) => String(id)}
      renderRow={(loan) => <LoanItem user={user} item={loan} />}
      placeholder={<Skeleton borderRadius="l" style={{ height: 336 }} />}
      gap={12}
      empty={{ title: t('description.no_results_found'), icon: IconEnum.MoneyBill }}
    />
  );
}
