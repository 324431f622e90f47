/*
 * Loads one report and provides it, with the viewer's rights and the state of checking and
 * sending, to the tabs and the menu. The outer component reports the visit and keys the inner one
 * by id; the inner one holds the query, the two writes and the obstacles. Their results are
 * gathered into a single context value, which exists only once there is a record. After each
 * visit's answer, the record is also compared with the lists.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { ScreenFallback } from '@/components/frames/ScreenFallback/ScreenFallback';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { useReloadFailure } from '@/components/messages/useReloadFailure';
import { isMissing } from '@/core/http/ApiFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useVisitAnswer } from '@/core/query/useVisitAnswer';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { refreshOutdatedReport } from '@/data/spend/refreshOutdatedReport';
import { useEditExpenseReportData } from '@/data/spend/reportReads';
import { useCheckReportCompliance, useReportExpensSubmission } from '@/data/spend/reportWrites';
import { getRequesterId, isReportEditable } from '@/data/spend/spendRules';
import { ExpenseScope } from '@/data/spend/spendStatuses';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import type { SpendId } from '@/data/spend/useSpendWrite';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { type Obstacles, type OpenReport, OpenReportProvider } from './OpenReportContext';
import { ReportMenu } from './ReportMenu';
import { ReportTabs } from './ReportTabs';

/** One expense report: its facts, its claims, what has happened to it, and what the viewer may do. */
export default function ReportDetailScreen({ route }: ScreenProps<'ReportDetailScreen'>) {
  const { report_id, scope } = route.params;
  const sendEvent = useSpendEvent('ExpenseReportsDetails');
  // As an effect event it isn't a dependency, so the visit is reported once per mount, even if the
  // route later changes to another report.
  const sayVisit = useEffectEvent(() => sendEvent('expense_report_details_page_visit_app'));
  useEffect(() => sayVisit(), []);
  // The key resets the state, with its error messages, when this screen opens another report.
  return <Report key={report_id} id={report_id} scope={scope} />;
}

type Props = { id: SpendId; scope?: ExpenseScope };

/**
 * A route without a scope is treated as the viewer's own report.
 */
function Report({ id, scope = ExpenseScope.MYSELF }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const userId = useCurrentUser((user) => user?.id);
  const [obstacles, setObstacles] = useState<Obstacles>({});
  const query = useEditExpenseReportData(id);
  const { data: report, error, refetch } = query;
  const answer = useVisitAnswer(query, id);
  useReloadFailure(error, Boolean(report));
  // The state of the report is settled when this visit's answer has arrived or when the server
  // says that the report is missing. Other errors don't count, since they tell nothing about it.
  const isKnown = !answer.isAwaited || isMissing(error);
  const compareWithLists = useEffectEvent(() => void refreshOutdatedReport(id, userId, report));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => {
    // Reruns when another visit begins, even if isKnown stays true. The effect event reads the
    // report of that moment, so later changes to the record don't trigger a comparison by
    // themselves.
    if (isKnown) compareWithLists();
  }, [isKnown, answer.visit]);
  // The route may contain the id as a string, but writes are named with the number.
  const check = useCheckReportCompliance(report?.id ?? id);
  const submission = useReportExpensSubmission(report?.id ?? id);
  // False until the report has loaded. Afterwards both the state of the report and the requester
  // must fit, so a report of somebody else is never editable here.
  const isEditable = Boolean(
    report && isReportEditable(report) && getRequesterId(report) === userId,
  );
  // A busy write only counts while the report is editable. Once a sent report arrives with a
  // status that rules out editing, the loading modal goes away even if the write hasn't finished.
  const isSending = isEditable && (check.isBusy || submission.isBusy);
  // Stays undefined without a record. useOpenReport throws in that case, so the tabs and the menu
  // are rendered only when this value exists.
  const open: OpenReport | undefined = report
    ? {
        report,
        scope,
        refetch,
        ...answer,
        isEditable,
        isSending,
        obstacles,
        setObstacles,
      }
    : undefined;
  // The order matters: a loaded report stays visible even when a reload fails. Without one,
  // undefined and no error means that it is still loading, whereas null counts as a failure even
  // if there is no error.
  function getContent() {
    if (open) return <ReportTabs />;
    if (!error && report !== null) return <ScreenFallback />;
    return <LoadFailure error={error} onRetry={() => void refetch()} />;
  }

  // The layout is the same before and after loading. Otherwise a press on the back button would be
  // lost when the report arrives in that moment.
  return (
    <OpenReportProvider value={open}>
      <ScreenLayout
        topBarLabel={report?.title}
        topBarChildren={
          open && (
            <>
              <ReportMenu />
              <TopBarButton
                icon={IconEnum.Bars}
                accessibilityLabel={t('label.more')}
                disabled={isSending}
                onPress={() => navigation.push('MoreScreen')}
              />
            </>
          )
        }
      >
        <View style={layoutSharedStyles.flex}>
          {getContent()}
          {/* Doesn't cover the back button. */}
          <LoadingModal loading={isSending} />
        </View>
      </ScreenLayout>
    </OpenReportProvider>
  );
}
