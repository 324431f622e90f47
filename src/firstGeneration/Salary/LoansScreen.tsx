/*
 * Lists the loans of the employee given in the route, or of the signed-in user when the route
 * names none. The loans query supplies both the loading state and the rows to
 * `FirstGenerationListScreen`, which draws each loan as a `LoanItem` without its header.
 */
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLoansQuery } from '@/data/finance/payQueries';
import { usePayCurrency } from '@/data/finance/usePayCurrency';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { FirstGenerationListScreen } from '../widgets/FirstGenerationListScreen/FirstGenerationListScreen';
import { LoanItem } from './LoanItem';

export default function LoansScreen({ route }: ScreenProps<'LoansScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  // The query and the currency must both use this user; otherwise an employee's loans could be
  // labelled with the viewer's currency.
  const user = route.params?.user ?? signedIn;
  const loans = useLoansQuery(user);
  const currencyCode = usePayCurrency(user);
  return (
    <FirstGenerationListScreen
      title={t('loans')}
      query={loans}
      rows={loans.data}
      getKey={({ id }) => String(id)}
      renderRow={(loan) => <LoanItem item={loan} currencyCode={currencyCode} hideHeader />}
      placeholder={<Skeleton borderRadius="l" style={{ height: 280 }} />}
      empty={{ title: t('description.no_results_found'), icon: IconEnum.MoneyBill }}
    />
  );
}
