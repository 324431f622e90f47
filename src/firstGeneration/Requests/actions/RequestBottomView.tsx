/*
 * Builds the footer of an open request and the sheets that its buttons lead to. `getBarButtons`
 * and `getMenuRows` name what is offered, and the records `buttons` and `menu` turn each name into
 * an element or an action. Decisions with a reason pass a reason check, then a sheet, then `send`;
 * the others go straight to `decisions`. The menu, comment and share sheets follow the single
 * `open` value, while the rejection and correction sheets are moved through refs. One busy flag
 * covers both ways of deciding, so that a second decision can't start from the bar during the
 * first.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { FooterBar } from '@/components/frames/KeyboardFooter/FooterBar';
import type { BottomSheetModalRef } from '@/components/sheets/BottomSheetModal/BottomSheetModal';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useDecisionAlerts } from '@/data/requests/useRequestActions';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { askToCancel } from '@/requests/details/actions/askToCancel';
import type { ReasonFlow } from '@/requests/details/actions/ReasonFlow';
import { useEditRequest } from '@/requests/details/actions/useEditRequest';
import { useReasonedDecision } from '@/requests/details/actions/useReasonedDecision';
import { useRequestDecisions } from '@/requests/details/actions/useRequestDecisions';
import { useOpenRequest, useSaidChanges } from '@/requests/details/OpenRequestContext';
import { SickLeaveApprovalSheet } from '@/requests/seha/SickLeaveApprovalSheet';
import { clearReasons } from '../../widgets/ReasonSheet/reasonDrafts';
import { RejectionReasonModal } from '../RejectionReasonModal';
import { BarTextButton } from './BarTextButton';
import { CommentModal } from './CommentModal';
import { type BarButton, getBarButtons, getMenuRows, type MenuRow } from './getBarButtons';
import { MoreMenu } from './MoreMenu';
import { ReturnCorrectionReasonModal } from './ReturnCorrectionReasonModal';
import { ShareRequestModal } from './ShareRequestModal';
import { SquareButton } from './SquareButton';
import { useOpenSheet } from './useOpenSheet';

/**
 * The buttons for what the viewer may do with the open request. After a successful decision, the
 * client returns to the lists.
 */
export function RequestBottomView() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { details, requestParams, employeeId, hasFailed, refetch } = useOpenRequest();
  const reactions = useDecisionAlerts();
  // Used instead of `reactions` when a cancellation request was filed, so its success is reported
  // by a different `onDone`.
  const filed = useDecisionAlerts(true);
  const decisions = useRequestDecisions(reactions);
  // The reason sheets get this same number for their drafts, so `clearReasons` must get it too, or
  // it would miss what was typed.
  const requestId = Number(requestParams.request_id);
  // The flow given here is only the starting one: `decide` gets the actual flow with each call in
  // `send`, which may also be a correction or a cancellation.
  const reasoned = useReasonedDecision({ requestId, employeeId, flow: 'rejection' }, details);
  const edit = useEditRequest();
  const rejection = useRef<BottomSheetModalRef>(null);
  const correction = useRef<BottomSheetModalRef>(null);
  const { open, setOpen, afterMenu } = useOpenSheet();
  // Plain decisions and decisions with a reason are sent by different hooks, so either one alone
  // would leave buttons enabled while the other is at work.
  const isBusy = decisions.loading || reasoned.isSending;
  // The sheet of "Reject" can also return the request, so the flow alone doesn't tell.
  const [isFromReject, setIsFromReject] = useState(false);
  const { employee, request_type, sequential_id, status } = details;
  // The comparison ignores case, so "Approved" counts too. Without a status the result is false,
  // and cancelling takes the direct way without a comment.
  const isApproved = status?.toLowerCase() === 'approved';

  // The typed reason is kept for the next attempt.
  useSaidChanges(() => {
    // These two sheets don't depend on `open`, so clearing `open` alone would leave them on
    // screen.
    rejection.current?.dismiss();
    correction.current?.dismiss();
    setOpen(undefined);
  });

  // The sheet opens only from the callback of the reason check, so a check that doesn't call back
  // leaves it closed. The ref is read at that moment, not when the button is pressed.
  const ask = (flow: ReasonFlow, sheet: typeof rejection) =>
    void decisions.afterReasonCheck(flow, () => sheet.current?.present());

  // Last step of every decision that carries a reason. `decide` calls it after the reason check,
  // but the comment sheet for cancelling calls it directly.
  function send(flow: ReasonFlow, reason: string, isRejectPressed = false) {
    // Set on each send, also to false, so that an earlier press in the rejection sheet doesn't
    // make "Reject" spin for a later decision made elsewhere.
    setIsFromReject(isRejectPressed);
    reasoned.decide(flow, reason, details, {
      onSuccess: (answer) => {
        correction.current?.dismiss();
        setOpen(undefined);
        // Drafts are dropped only on success. After a failure the typed text is still there to be
        // sent again.
        clearReasons(requestId);
        // A cancellation with a reason arises only for an approved request, where it files a new
        // request instead of deciding on this one.
        (flow === 'cancellation' ? filed : reactions).onDone?.(answer);
      },
      onError: reactions.onFailure,
    });
  }

  // Repeats the check that `ask` ran before opening the sheet, now right before sending. The
  // rejection sheet passes true for `isRejectPressed` even when the viewer chose to return the
  // request.
  const decide = (flow: ReasonFlow, reason: string, isRejectPressed = false) =>
    void decisions.afterReasonCheck(flow, () => send(flow, reason, isRejectPressed));

  /** An approved request is cancelled by filing a cancellation request, which needs a reason. */
  const cancel = (sendNow: () => void) =>
    afterMenu(isApproved ? () => setOpen('comment') : sendNow);

  // Opens the submission form for a leave resumption, filled from this leave. Nothing is sent from
  // here; `leaveRequest` tells the form which of the two was pressed.
  const returnToWork = (leaveRequest: 'extend' | 'resume') =>
    navigation.navigate('RequestSubmissionScreen', {
      request_type: 'leave_resumption',
      leaveDetail: details,
      leaveRequest,
      user_id: employee?.id,
    });

  // Works from both places. From the menu, `open` is "menu", so the menu closes and the share
  // sheet follows 500 ms later; from the bar, it opens at once.
  const openShareSheet = () => afterMenu(() => setOpen('share'));

  // Rows that lead to another sheet go through `afterMenu`, so that it doesn't open while the menu
  // is still sliding out. The full `Record` makes the compiler ask for an action for each new row.
  const menu: Record<MenuRow, () => void> = {
    return: () => afterMenu(() => ask('correction', correction)),
    approveOnBehalf: () => {
      setOpen(undefined);
      decisions.bypassApproval(false);
    },
    share: openShareSheet,
    // The row may be hit by accident, since the menu opens where "More" was pressed.
    cancel: () => cancel(() => askToCancel(decisions.onCancel)),
  };

  // The names in display order. An empty list removes the whole footer.
  const shown = getBarButtons(details);
  // The text shrinks from four buttons on: approve, reject and more are three and keep the normal
  // size, while share, extend, resume and more are four and get the small one.
  const white = (text: string, onPress: () => void, isLoading = false) => (
    <BarTextButton
      text={text}
      isSmall={shown.length > 3}
      disabled={isBusy}
      isLoading={isLoading}
      onPress={onPress}
    />
  );
  // Functions rather than elements, so that only the buttons named in `shown` are built.
  const buttons: Record<BarButton, () => ReactNode> = {
    edit: () => (
      <CustomButton
        text={t('edit_request')}
        disabled={isBusy}
        onPress={edit}
        style={styles.button}
      />
    ),
    // Disabled by `cannotApprove` as well as by `isBusy`. The same flag takes "approveOnBehalf"
    // out of the menu below.
    approve: () => (
      <CustomButton
        text={t('approve')}
        isLoading={decisions.isApproving}
        disabled={isBusy || decisions.cannotApprove}
        onPress={decisions.onApprove}
        style={styles.button}
      />
    ),
    // Spins during the reason check and while a decision from its own sheet is sent. A return
    // chosen in that sheet has the flow "correction" but still spins here; one sent from the
    // correction sheet sets `isFromReject` to false and doesn't.
    reject: () =>
      white(
        t('reject'),
        () => ask('rejection', rejection),
        (isFromReject && reasoned.isSending) || decisions.checkedFlow === 'rejection',
      ),
    extend: () => white(t('extendLeave'), () => returnToWork('extend')),
    resume: () => white(t('resumeLeave'), () => returnToWork('resume')),
    // An approved request opens the comment sheet, and another is cancelled at once. Unlike the
    // menu row, this button doesn't ask for confirmation first.
    cancel: () => white(t('cancel'), () => cancel(decisions.onCancel), decisions.isCancelling),
    // Not tied to `isBusy`, since sharing decides nothing and can go on while a decision is sent.
    share: () => <SquareButton icon={IconEnum.Share} label={t('share')} onPress={openShareSheet} />,
    more: () => (
      <SquareButton
        icon={IconEnum.Ellipsis}
        label={t('label.more')}
        disabled={isBusy}
        onPress={() => setOpen('menu')}
      />
    ),
  };

  // If loading has failed, a retry button takes the place of the whole row, because rights from
  // old details may no longer hold. The comment sheet is mounted only while it is open, whereas
  // the others stay mounted and are told or shown through a prop or a ref. Share and more keep
  // their own width, and the remaining buttons divide what is left.
  return (
    <>
      {shown.length > 0 ? (
        <FooterBar>
          <View style={styles.row}>
            {hasFailed ? (
              <CustomButton
                text={t('start.retry')}
                onPress={() => void refetch()}
                style={styles.button}
              />
            ) : (
              shown.map((name) => (
                <View key={name} style={name !== 'share' && name !== 'more' && styles.button}>
                  {buttons[name]()}
                </View>
              ))
            )}
          </View>
        </FooterBar>
      ) : null}
      <MoreMenu
        isVisible={open === 'menu'}
        rows={getMenuRows(details).filter(
          (row) => row !== 'approveOnBehalf' || !decisions.cannotApprove,
        )}
        onClose={() => setOpen(undefined)}
        onChoose={(row) => menu[row]()}
      />
      {open === 'comment' ? (
        <CommentModal
          showCommentModal
          requestId={requestId}
          setShowCommentModal={() => setOpen(undefined)}
          isLoading={isBusy}
          onConfirm={({ comment }) => send('cancellation', comment)}
        />
      ) : null}
      <ShareRequestModal
        showShareRequestModal={open === 'share'}
        setShowShareRequestModal={() => setOpen(undefined)}
        user_id={employee?.id}
        request_type={request_type}
        sequential_id={sequential_id}
      />
      <ReturnCorrectionReasonModal
        sheetRef={correction}
        requestId={requestId}
        closeModal={() => correction.current?.dismiss()}
        isLoading={isBusy}
        onReject={(reason) => decide('correction', reason)}
      />
      <RejectionReasonModal
        sheetRef={rejection}
        requestDetails={details}
        requestId={requestId}
        isLoading={isBusy}
        dismissModal={() => rejection.current?.dismiss()}
        onReject={(reason, isReturn) => decide(isReturn ? 'correction' : 'rejection', reason, true)}
      />
      <SickLeaveApprovalSheet {...decisions.sickLeaveSheet} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  button: { flex: 1 },
});
