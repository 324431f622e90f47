/*
 * Takes a report from the press on submit to being sent, in two requests with a confirmation
 * between them. `submit` runs the compliance check, whose findings go into the shared context.
 * Errors or an incomplete report stop there; otherwise the sheet opens, and confirming it sends
 * the report.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { toastFailure } from '@/components/messages/toastFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useCheckReportCompliance, useReportExpensSubmission } from '@/data/spend/reportWrites';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { sayDone } from '../../shared/sayDone';
import { useOpenReport } from './OpenReportContext';
import type { ReportTabParams } from './ReportTabs';

/** Checks the report against the spend policy, lets its owner confirm, and sends it for review. */
export function useReportSubmission() {
  const { t } = useTranslation();
  // `getState` and `getParent` below refer to the navigator nearest to the caller, so this hook
  // has to be used inside one of the report's tabs.
  const tabs = useNavigation<NavigationProp<ReportTabParams>>();
  const navigation = useAppNavigation();
  const sendEvent = useSpendEvent('ExpenseReportsDetails');
  const hasPolicy = useCurrentUser(
    (user) => user?.organization?.spend_management?.sub_modules?.spend_policy?.v2 === true,
  );
  const { report, obstacles, setObstacles } = useOpenReport();
  const [isAsking, setIsAsking] = useState(false);

  // Errors are handled before incompleteness. An answer without data has neither, so it leads
  // straight to the confirmation.
  const proceed = ({ errors = [], warnings = [], isIncomplete }: typeof obstacles) => {
    if (errors.length > 0) {
      setObstacles({ ...obstacles, errors, warnings, wasIncomplete: isIncomplete });
      // The errors are shown in banners, which the activity tab doesn't have.
      const { routes, index } = tabs.getState();
      if (routes[index]?.name === 'ActivityTab') tabs.navigate('DetailsTab');
      return;
    }
    // Replaces the earlier findings completely, so errors from a previous attempt disappear.
    setObstacles({ errors, warnings, isIncomplete });
    // Another screen may have been opened during the check, and the sheet would cover it.
    if (!isIncomplete) return setIsAsking(navigation.isFocused());
    Toast.danger({
      description: t('spend.expense_claim.expense_reports.toast.submit_claim_action'),
    });
    tabs.navigate('DetailsTab');
  };
  const check = useCheckReportCompliance(
    report.id,
    { onSuccess: ({ data = {} }) => proceed(data), onError: toastFailure },
    hasPolicy,
  );
  // Goes back from the screen that holds the tabs, but not if the user has moved on while the
  // report was being sent.
  const submission = useReportExpensSubmission(report.id, {
    onSuccess: (answer) => {
      sendEvent('expense_report_details_submit_app');
      sayDone(answer);
      if (navigation.isFocused()) tabs.getParent()?.goBack();
    },
    onError: toastFailure,
  });

  return {
    submit: () => check.mutate(),
    sheet: {
      isVisible: isAsking,
      onClose: () => setIsAsking(false),
      // The sheet closes before the request starts, so a failure is shown as a toast over the
      // report and the user begins again with the check.
      onSubmit: () => {
        setIsAsking(false);
        submission.mutate();
      },
    },
  };
}
