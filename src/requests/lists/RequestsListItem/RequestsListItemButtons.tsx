/*
 * Lets a manager decide on a request from its list row. RequestsListItemButtons runs useRowCheck
 * and picks the component for the request type; both components share that check, and useReject
 * for the way to the rejection screen. A decision goes ahead only if the check passes. Approval is
 * sent from here, whereas a rejection is only begun here.
 */
import { DecisionButtons } from '@/components/lists/Decisions/DecisionButtons';
import { toastFailure } from '@/components/messages/toastFailure';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { useRequestApproveMutation } from '@/data/requests/requestMutations';
import { useApproveReport } from '@/data/spend/reportWrites';
import { EXPENSE_REPORT_REQUEST_TYPE } from '@/data/spend/spendRequests';
import { offerCheck } from '../../workflow/openChecks';
import { useRowCheck } from '../useRowCheck';

type Props = {
  item: RequestApprovalItem;
  onApprovePress?: () => void;
  onRejectPress?: () => void;
};

/**
 * The case of the status doesn't matter. Undefined means that no correction is pending, so a
 * missing translation gives an empty text instead.
 */
const getCorrectionText = ({ request }: RequestApprovalItem) =>
  request?.status?.toLowerCase() === 'pending_for_correction'
    ? (request.status_i18n ?? '')
    : undefined;

type DecisionProps = Props & ReturnType<typeof useRowCheck>;

/** Returns a function that opens the screen for the rejection's reason. */
function useReject({ item, onRejectPress, check, isCurrent }: DecisionProps) {
  const navigation = useAppNavigation();
  return async (report?: { expenseReportId: string }) => {
    const { request, employee } = item;
    if (!request?.id || !employee?.id) return toastFailure();
    // Somebody may have opened another screen during the check.
    if (!(await check('reject')) || !navigation.isFocused()) return;
    // Must stay before navigate, so that the check is already on offer when the next screen opens.
    offerCheck(item.request_type, request.id, isCurrent);
    navigation.navigate('RequestRejectScreen', {
      employeeId: employee.id,
      requestId: request.id,
      requestType: item.request_type,
      ...report,
    });
    onRejectPress?.();
  };
}

function RequestDecision(props: DecisionProps) {
  const { item, onApprovePress, check, isChecking, isRejectChecked } = props;
  const { mutate, isBusy } = useRequestApproveMutation(item.id, { onError: toastFailure });
  const reject = useReject(props);
  const approve = async () => {
    if (!(await check())) return;
    // Not awaited: onApprovePress runs as soon as the approval is started, not once it has
    // succeeded. A failure is reported by onError.
    void mutate();
    onApprovePress?.();
  };
  return (
    <DecisionButtons
      correctionText={getCorrectionText(item)}
      isBusy={isBusy || isChecking}
      isRejecting={isRejectChecked}
      onApprove={() => void approve()}
      onReject={() => void reject()}
    />
  );
}

/**
 * Expense reports are decided in the spend service. A request without the report's id shows an
 * error.
 */
function ReportDecision(props: DecisionProps) {
  const { item, onApprovePress, check, isChecking, isRejectChecked } = props;
  const id = item.request?.association_id;
  // An id of 0 becomes "0", which is truthy and so still counts as an id below.
  const expenseReportId = id === null || id === undefined ? undefined : String(id);
  // Hooks must run on each render, so the mutation is set up even without an id; approve and
  // onReject then stop before using it. onApprovePress waits for success here, unlike in
  // RequestDecision.
  const { mutate, isBusy } = useApproveReport(expenseReportId ?? '', {
    place: 'list',
    onSuccess: onApprovePress,
    onError: toastFailure,
  });
  const reject = useReject(props);
  const approve = async () => {
    if (!expenseReportId) toastFailure();
    else if (await check()) void mutate();
  };
  return (
    <DecisionButtons
      correctionText={getCorrectionText(item)}
      isBusy={isBusy || isChecking}
      isRejecting={isRejectChecked}
      onApprove={() => void approve()}
      onReject={() => (expenseReportId ? void reject({ expenseReportId }) : toastFailure())}
    />
  );
}

/**
 * Buttons with which a manager approves a request in the list, or rejects it with a reason on the
 * next screen.
 */
export function RequestsListItemButtons(props: Props) {
  const check = useRowCheck(props.item);
  // Choosing a component rather than a hook keeps the order of hooks stable, since each component
  // calls its own mutation hook.
  const Decision =
    props.item.request_type === EXPENSE_REPORT_REQUEST_TYPE ? ReportDecision : RequestDecision;
  return <Decision {...props} {...check} />;
}
