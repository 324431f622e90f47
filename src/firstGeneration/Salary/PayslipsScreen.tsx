/*
 * Lists the payslips of the employee in the route, or of the signed-in user when the route names
 * none. Pressing view on a row passes its id to `usePayslipViewer`, whose `viewer` element is
 * rendered next to the list.
 */
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { usePayslipsQuery } from '@/data/finance/payQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { FirstGenerationListScreen } from '../widgets/FirstGenerationListScreen/FirstGenerationListScreen';
import { PayslipItem } from './PayslipItem';
import { usePayslipViewer } from './usePayslipViewer';

export default function PayslipsScreen({ route }: ScreenProps<'PaySlipsScreen'>) {
  const { t } = useTranslation();
  const signedIn = useCurrentUser();
  const user = route.params?.user ?? signedIn;
  // The viewer and the rows need a number, so 0 is used as long as no user is known.
  const userId = user?.id ?? 0;
  const payslips = usePayslipsQuery(user, { asksWithoutPayGroup: true });
  // Called once for the screen, so all rows share one viewer instead of each having its own.
  const { view, viewer } = usePayslipViewer(userId);
  return (
    <>
      <FirstGenerationListScreen
        title={t('payslips')}
        query={payslips}
        rows={payslips.data}
        getKey={({ id }) => String(id)}
        renderRow={(payslip) => (
          <PayslipItem userId={userId} item={payslip} hideHeader onView={() => view(payslip.id)} />
        )}
        placeholder={<Skeleton borderRadius="l" style={{ height: 150 }} />}
        empty={{ title: t('description.no_results_found'), icon: IconEnum.FileLines }}
      />
      {viewer}
    </>
  );
}
