/*
 * Lists an employee's loans, one card per loan, and leaves the loading, empty and error handling
 * to RecordListScreen. The same employee feeds both the loans query and the currency lookup.
 */
import { RecordListScreen } from '@/components/frames/EmployeeRecordScreen/RecordListScreen';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useLoansQuery } from '@/data/finance/payQueries';
import { usePayCurrency } from '@/data/finance/usePayCurrency';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { LoanItem } from './LoanItem';
import { LoanPlaceholder } from './placeholders';

export default function LoanScreenV2({ route }: ScreenProps<'LoansScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  // A user in the route wins; opened without one, the screen shows the signed-in user's loans.
  const user = route.params?.user ?? signedIn;
  const loans = useLoansQuery(user);
  // Falls back to the organization's currency while the salary has no currency code, so amounts
  // can change their code once the salary arrives.
  const currencyCode = usePayCurrency(user);
  return (
    <RecordListScreen
      title={t('loans')}
      query={loans}
      rows={loans.data}
      getKey={({ id }) => String(id)}
      renderRow={(loan) => <LoanItem item={loan} currencyCode={currencyCode} />}
      placeholder={<LoanPlaceholder />}
      gap={12}
      empty={{ title: t('description.no_results_found'), icon: IconEnum.MoneyBill }}
    />
  );
}
