import { useEffect, useEffectEvent, useState } from 'react';
import { LoadedPart } from '@/components/LoadedPart/LoadedPart';
import { ScreenLayout } from '@/components/ScreenLayout/ScreenLayout';
import { TopBarButton } from '@/components/ScreenLayout/TopBarButton';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useEditExpenseReportData } from '@/data/spend/reportReads';
import type { ExpenseReportRecord } from '@/data/spend/SpendRecords';
import { getRequesterId, isReportEditable } from '@/data/spend/spendRules';
import { ExpenseScope } from '@/data/spend/spendStatuses';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { type Obstacles, OpenReportProvider } from './OpenReportContext';
import { ReportMenu } from './ReportMenu';
import { ReportTabs } from './ReportTabs';

/** One expense report: its facts, its claims, what has happened to it, and what the viewer may do. */
export default function ReportDetailScreen({ route }: ScreenProps<'ReportDetailScreen'>) {
  const { report_id, scope = ExpenseScope.MYSELF } = route.params;
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const userId = useCurrentUser((user) => user?.id);
  const query = useEditExpenseReportData(report_id);
  const [obstacles, setObstacles] = useState<Obstacles>({});
  const { data, refetch } = query;

  const sendEvent = useSpendEvent('ExpenseReportsDetails');
  const sayVisit = useEffectEvent(() => sendEvent('expense_report_details_page_visit_app'));
  useEffect(() => sayVisit(), []);

  const show = (report: ExpenseReportRecord) => (
    <OpenReportProvider
      value={{
        report,
        scope,
        isEditable: isReportEditable(report) && getRequesterId(report) === userId,
        refetch,
        obstacles,
        setObstacles,
      }}
    >
      <ScreenLayout
        topBarLabel={report.title}
        topBarChildren={
          <>
            <ReportMenu />
            <TopBarButton
              icon={IconEnum.Bars}
              accessibilityLabel={t('label.more')}
              onPress={() => navigation.push('MoreScreen')}
            />
          </>
        }
      >
        <ReportTabs />
      </ScreenLayout>
    </OpenReportProvider>
  );
  if (data) return show(data);
  return (
    <ScreenLayout>
      <LoadedPart query={query}>{show}</LoadedPart>
    </ScreenLayout>
  );
}
