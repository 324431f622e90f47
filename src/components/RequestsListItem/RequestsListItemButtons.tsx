/*
 * Puts a reject and an approve button under a request in a list. Approving sends one of two
 * mutations, chosen by whether the request is an expense report, while rejecting sends nothing
 * here and only opens a screen with the ids it needs. The busy state of the chosen mutation blocks
 * both buttons, and failures of either path end in the same toast.
 */
import { View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { useRequestApproveMutation } from '@/data/requests/requestMutations';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { useApproveReport } from '@/data/spend/reportDecisions';
import { EXPENSE_REPORT_REQUEST_TYPE } from '@/data/spend/spendRequests';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Toast } from '@/design-system/Toast/Toast';
import { useTranslation } from '@/i18n/useTranslation';
import { getErrorMessage } from '@/utils/errorMessages';

type Props = {
  item: RequestApprovalItem;
  onApprovePress?: () => void;
  onRejectPress?: () => void;
};

const { flex, gap12, mt8, row } = layoutSharedStyles;

/** Lets a manager decide from the list: approve at once, or give a reason on the next screen. */
export function RequestsListItemButtons({ item, onApprovePress, onRejectPress }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const userId = useCurrentUser((user) => user?.id);
  const { request, employee, assignee } = item;

  const isReport = item.request_type === EXPENSE_REPORT_REQUEST_TYPE;
  // Only an expense report takes its id from the association. An association id of 42 becomes '42'
  // and 0 becomes '0', which still counts as an id in the checks below; null leaves it undefined.
  const associationId = isReport ? request?.association_id : undefined;
  const reportId = associationId == null ? undefined : String(associationId);
  const sayFailure = (failure?: unknown) =>
    void Toast.danger({ title: getErrorMessage(failure, t('something_went_wrong_try_again')) });
  const approval = useRequestApproveMutation(item.id, { onError: sayFailure });
  // Hooks must run on every render, so this one also gets a value when there is no report id.
  // `approve` calls its mutation only if `reportId` is set.
  const reportApproval = useApproveReport(reportId ?? '', {
    onSuccess: onApprovePress,
    onError: sayFailure,
  });
  const { isBusy } = reportId ? reportApproval : approval;
  const isInCorrection = request?.status?.toLowerCase() === 'pending_for_correction';

  // Stays below the hooks, whose number must not change between renders. An item without an
  // assignee id keeps its buttons.
  if (assignee?.id && assignee.id !== userId) return null;

  // For an ordinary request `onApprovePress` runs as soon as the mutation has started; for a
  // report it runs only after success.
  const approve = () => {
    if (!isReport) {
      approval.mutate();
      onApprovePress?.();
    } else if (reportId) {
      reportApproval.mutate();
    } else sayFailure();
  };

  const reject = () => {
    // The next screen needs both ids, and for a report its id too, so a missing one gives the
    // toast instead of navigating.
    if (!request?.id || !employee?.id || (isReport && !reportId)) return sayFailure();
    navigation.navigate('RequestRejectScreen', {
      employeeId: employee.id,
      requestId: request.id,
      ...(reportId && { expenseReportId: reportId }),
    });
    onRejectPress?.();
  };

  return (
    <>
      <Separator style={mt8} />
      <View style={[row, gap12, mt8]}>
        {isInCorrection ? null : (
          <Button
            variant="secondary"
            appearance="danger"
            iconLeading={IconEnum.Xmark}
            accessibilityLabel={t('label.reject_task')}
            disabled={isBusy}
            onPress={reject}
          />
        )}
        <Button
          variant="secondary"
          iconLeading={isInCorrection ? undefined : IconEnum.Check}
          text={isInCorrection ? (request?.status_i18n ?? '') : t('action.approve')}
          loading={isBusy}
          disabled={isInCorrection || isBusy}
          onPress={approve}
          style={flex}
        />
      </View>
    </>
  );
}
