/*
 * Lists an employee's payslips as cards, with loading and empty states left to RecordListScreen.
 * Each card gets the employee's id along with its payslip, because opening and downloading need
 * both.
 */
import { RecordListScreen } from '@/components/frames/EmployeeRecordScreen/RecordListScreen';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { usePayslipsQuery } from '@/data/finance/payQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { PayslipItemCard } from './PayslipItemCard';
import { PayslipPlaceholder } from './placeholders';

export default function PayslipsV2({ route }: ScreenProps<'PaySlipsScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  // The employee given by the route comes first, then the signed-in user. The query and the cards
  // must use this same user, or a card would pair a payslip with the wrong employee.
  const user = route.params?.user ?? signedIn;
  const payslips = usePayslipsQuery(user);
  return (
    <RecordListScreen
      title={t('payslips')}
      query={payslips}
      rows={payslips.data}
      getKey={({ id }) => String(id)}
      renderRow={(payslip) => <PayslipItemCard userId={user?.id ?? 0} item={payslip} />}
      placeholder={<PayslipPlaceholder />}
      gap={12}
      empty={{ title: t('description.no_results_found'), icon: IconEnum.FileLines }}
    />
  );
}
