/*
 * Offers the owner a menu for a report, whose content depends on the report's state: reminding or
 * recalling while it is in review, otherwise editing and, for a draft, deleting. One set of named
 * sheets holds the menu, the reminder and the two confirmations, so a menu option leads on by
 * opening another name. Recalling and deleting run after their confirmation. A recall closes the
 * sheets and stays on the report, whereas a deletion leaves the screens that show it.
 */
import { useEffect, useEffectEvent } from 'react';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { toastFailure } from '@/components/messages/toastFailure';
import { ConfirmSheet } from '@/components/sheets/ConfirmSheet/ConfirmSheet';
import { MenuSheet } from '@/components/sheets/MenuSheet/MenuSheet';
import { useSheets } from '@/components/sheets/useSheets';
import { closeScreens } from '@/core/navigation/closeScreens';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useFormExit } from '@/core/navigation/useFormExit';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useCancelReport, useDeleteExpenseReport } from '@/data/spend/reportWrites';
import { hasReportStatus, isReminderAllowed } from '@/data/spend/spendRules';
import { ReportStatus } from '@/data/spend/spendStatuses';
import { useSpendEvent } from '@/data/spend/useSpendEvent';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { ReportReminderBottomSheet } from '../../ReportReminderBottomSheet';
import { sayDone } from '../../shared/sayDone';
import { useOpenReport } from './OpenReportContext';

/**
 * `menu` is the entry point; its options open the other three by name.
 */
type Sheet = 'menu' | 'reminder' | 'recall' | 'deletion';

/**
 * The screens to close after a deletion, because both can be open for the report that no longer
 * exists. They are matched by their `report_id` param.
 */
const REPORT_SCREENS = ['ReportDetailScreen', 'ExpenseReportsFormScreen'] as const;

/** The owner's actions for a report, besides sending it. */
export function ReportMenu() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const userId = useCurrentUser((user) => user?.id);
  const sendEvent = useSpendEvent('ExpenseReportsDetails');
  const { report, isEditable, isSending } = useOpenReport();
  const leave = useFormExit(false);
  const sheets = useSheets<Sheet>();
  // Decides which of the two option lists the menu shows, and takes precedence over `isEditable`.
  const isInReview = isReminderAllowed(report, userId);

  // An effect event sees the current `sheets` without making it a dependency. As a dependency, a
  // new `sheets` object would run the effect again and close a sheet that the user has just
  // opened. The effect also runs on mount.
  const closeSheets = useEffectEvent(() => sheets.close());
  // biome-ignore lint/correctness/useExhaustiveDependencies: what a sheet offers was for the last status
  useEffect(() => closeSheets(), [report.status]);

  // The sheet closes on success alone. After a failure, the confirmation stays open behind the
  // toast, so that the user can try again.
  const recall = useCancelReport(report.id, {
    onSuccess: (answer) => {
      sendEvent('expense_report_cancel_app');
      sheets.close();
      sayDone(answer);
    },
    onError: toastFailure,
  });
  // Leaving goes through `leave`, the form exit, with the closing of the screens as its callback.
  // The report's id limits this to screens of this report, so those of another one stay open.
  const deletion = useDeleteExpenseReport(report.id, {
    onSuccess: (answer) => {
      sayDone(answer);
      leave(() =>
        closeScreens(navigation, { names: REPORT_SCREENS, param: 'report_id', id: report.id }),
      );
    },
    onError: toastFailure,
  });

  // Closes the menu first, because it would otherwise still be open when the user returns from the
  // form. The title is passed as a translation key, not as translated text.
  const edit = () => {
    sheets.close();
    const title = 'spend.label.edit_expense_report';
    navigation.navigate('ExpenseReportsFormScreen', { title, report_id: report.id });
  };
  // Shown when the report isn't in review. A draft gets both options; a report that is editable in
  // another status can be edited but not deleted.
  const changes = [
    { icon: IconEnum.PenLine, label: t('spend.label.edit_report_details'), onPress: edit },
    ...(hasReportStatus(report, ReportStatus.DRAFT)
      ? [
          {
            icon: IconEnum.TrashCan,
            label: t('spend.action.delete'),
            isDangerous: true,
            onPress: () => sheets.open('deletion'),
          },
        ]
      : []),
  ];
  const reviewActions = [
    {
      icon: IconEnum.BellRing,
      label: t('spend.action.send_reminder'),
      onPress: () => sheets.open('reminder'),
    },
    {
      icon: IconEnum.Ban,
      label: t('spend.action.cancel'),
      isDangerous: true,
      onPress: () => sheets.open('recall'),
    },
  ];
  // The menu button is disabled when neither list applies, and also while the report is being sent
  // or recalled, since the outcome changes what can be offered. For example, a report in review
  // that isn't editable still enables it once nothing is running.
  return (
    <>
      <TopBarButton
        icon={IconEnum.EllipsisVertical}
        accessibilityLabel={t('spend.label.manage')}
        disabled={(!isEditable && !isInReview) || isSending || recall.isBusy}
        onPress={() => sheets.open('menu')}
      />
      <MenuSheet
        {...sheets.getProps('menu')}
        title={t('spend.label.manage')}
        options={isInReview ? reviewActions : changes}
      />
      <ReportReminderBottomSheet {...sheets.getProps('reminder')} report={report} />
      <ConfirmSheet
        {...sheets.getProps('recall')}
        title={t('spend.communication.confirmation.cancel_submitted_report')}
        text={t('spend.description.cancel_submitted_request')}
        isBackFirst
        cancelText={t('spend.action.go_back')}
        isBusy={recall.isBusy}
        confirm={{
          text: t('spend.action.cancel_report'),
          appearance: 'danger',
          onPress: () => recall.mutate(),
        }}
      />
      <ConfirmSheet
        {...sheets.getProps('deletion')}
        title={t('spend.communication.confirmation.delete_expense_report_draft')}
        text={t('spend.description.delete_expense_draft')}
        isBackFirst
        cancelText={t('spend.action.go_back')}
        isBusy={deletion.isBusy}
        confirm={{
          text: t('spend.action.delete'),
          appearance: 'danger',
          onPress: () => deletion.mutate(),
        }}
      />
    </>
  );
}
