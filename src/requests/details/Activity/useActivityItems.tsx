/*
 * Turns the open request into a list of history entries, a function that draws each entry, and the
 * overlays that the entries can open. The entries are computed again on each render from the
 * request in the context, so they follow it when it is reloaded. Buttons on an approval step
 * either act at once through the shared `decisions` object or set local state that shows the
 * bypass dialog. That state lives in the hook and not in a row, so one dialog serves all steps.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTodayDate } from '@/core/clock/todayDateClock';
import type { DecisionReactions } from '@/data/requests/useRequestCancelAction';
import { useTranslation } from '@/i18n/useTranslation';
import { SickLeaveApprovalSheet } from '../../seha/SickLeaveApprovalSheet';
import { BypassApprovalModal } from '../../workflow/BypassApprovalModal';
import { RequestWorkflowListItem } from '../../workflow/RequestWorkflowListItem';
import { ReturnForCorrectionSteps } from '../../workflow/ReturnForCorrectionSteps';
import { useRequestDecisions } from '../actions/useRequestDecisions';
import { useOpenRequest } from '../OpenRequestContext';
import { getRequestActivityItems } from './getRequestActivityItems';
import { RequestActivityCommentItem } from './RequestActivityCommentItem';
import { RequestActivityDateSeparator } from './RequestActivityDateSeparator';
import type { RequestActivityItem } from './RequestActivityItem';

type Settings = {
  withComments?: boolean;
  /** Callbacks for decisions that are taken at a step. */
  reactions?: DecisionReactions;
};

/**
 * Returns the history of the open request and a function that renders its entries. The caller also
 * has to render `sheets`, which the buttons of the steps open.
 */
export function useActivityItems({ withComments = true, reactions }: Settings = {}) {
  const { t } = useTranslation();
  // Decides which date line reads "today" instead of a formatted date.
  const today = useTodayDate();
  const { details } = useOpenRequest();
  const decisions = useRequestDecisions(reactions);
  // Only shown in the dialog: `bypassApproval` is called without it. It keeps its value after
  // closing, and the next press overwrites it.
  const [approver, setApprover] = useState('');
  const [isAsking, setIsAsking] = useState(false);

  // The declared return type makes the compiler reject a new item type that has no case here.
  function renderItem(item: RequestActivityItem): ReactElement {
    switch (item.type) {
      case 'date-separator':
        return <RequestActivityDateSeparator label={item.label} />;
      case 'comment':
        return <RequestActivityCommentItem comment={item.comment} />;
      case 'auto-flow':
        // Here `approval` is the text 'auto-approval' or 'auto-reject', not a step as in the case
        // below.
        return <RequestWorkflowListItem approval={item.approval} requestData={details} />;
      case 'approval':
        return (
          <View style={styles.step}>
            <RequestWorkflowListItem
              approval={item.approval}
              requestData={details}
              isBypassApproveLoading={decisions.isBypassing}
              isBypassNotifyLoading={decisions.isReminding}
              onPressBypassApprove={(name) => {
                setApprover(name);
                setIsAsking(true);
              }}
              onPressBypassNotify={decisions.remind}
            />
            {item.withCorrections ? (
              <ReturnForCorrectionSteps requestCorrection={details.request_corrections} />
            ) : null}
          </View>
        );
    }
  }

  // Without comments, a request that has neither approvals nor an automatic decision yields an
  // empty list, even if people have commented on it.
  return {
    items: getRequestActivityItems(withComments ? details : { ...details, comments: [] }, t, today),
    renderItem,
    sheets: (
      <>
        <BypassApprovalModal
          visible={isAsking}
          approver={approver}
          isBusy={decisions.cannotApprove}
          closeModal={() => setIsAsking(false)}
          onPressApprove={() => {
            setIsAsking(false);
            decisions.bypassApproval();
          }}
        />
        <SickLeaveApprovalSheet {...decisions.sickLeaveSheet} />
      </>
    ),
  };
}

const styles = StyleSheet.create({ step: { gap: 12 } });
