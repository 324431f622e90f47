/*
 * Shows the approval steps and comments of the open request as one list, with a composer below it.
 * The details come from the context of the open request and are turned into typed items, which
 * `renderItem` maps to components. Decisions start from a step in the list: a reminder goes out
 * directly, while approving in someone's place first passes through a modal. The sheet for sick
 * leave takes its whole state from `useConfirmedDecisions`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PagedList } from '@/components/PagedList/PagedList';
import { BypassApprovalModal } from '@/components/RequestWorkflow/BypassApprovalModal';
import { RequestWorkflowListItem } from '@/components/RequestWorkflow/RequestWorkflowListItem';
import { ReturnForCorrectionSteps } from '@/components/RequestWorkflow/ReturnForCorrectionSteps';
import { ScreenLayout } from '@/components/ScreenLayout/ScreenLayout';
import { SickLeaveApprovalSheet } from '@/components/SickLeaveApprovalSheet/SickLeaveApprovalSheet';
import { useTranslation } from '@/i18n/useTranslation';
import { useConfirmedDecisions } from '../actions/useConfirmedDecisions';
import { useOpenRequest } from '../OpenRequestContext';
import { CommentComposer } from './CommentComposer';
import { getRequestActivityItems } from './getRequestActivityItems';
import { RequestActivityCommentItem } from './RequestActivityCommentItem';
import { RequestActivityDateSeparator } from './RequestActivityDateSeparator';
import type { RequestActivityItem } from './RequestActivityItem';

/** Where the request stands, and what people said about it. */
export function RequestsV2DetailsActivitiesScreen() {
  const { t } = useTranslation();
  const { details, refetch, commentSentAt } = useOpenRequest();
  const decisions = useConfirmedDecisions();
  // Kept apart from `isAsking`, so the modal still has the name to show while it closes.
  const [approver, setApprover] = useState('');
  const [isAsking, setIsAsking] = useState(false);

  function renderItem(item: RequestActivityItem) {
    // A new item type needs its own case here; without one, the function returns undefined and the
    // row stays empty.
    switch (item.type) {
      case 'date-separator':
        return <RequestActivityDateSeparator label={item.label} />;
      case 'comment':
        return <RequestActivityCommentItem comment={item.comment} />;
      case 'auto-flow':
        return <RequestWorkflowListItem approval={item.approval} requestData={details} />;
      // These steps get the handlers for bypassing and reminding, which 'auto-flow' steps above do
      // without. Corrections are placed under the step that is marked with `withCorrections`,
      // inside the same row.
      case 'approval':
        return (
          <View style={styles.step}>
            <RequestWorkflowListItem
              approval={item.approval}
              requestData={details}
              isBypassApproveLoading={decisions.isBypassing}
              isBypassNotifyLoading={decisions.isReminding}
              onPressBypassApprove={(name) => {
                // Nothing is sent yet: this stores whom the question is about and opens the modal.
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

  // The composer's key changes with `commentSentAt`, so React mounts it anew after a comment was
  // sent with a file, and the text in its local state is gone. While the time stays the same, so
  // does the composer, and a half-written comment survives other renders.
  return (
    <ScreenLayout topBarElement={false}>
      <PagedList
        // The screen around the tabs shows what is loading or has failed.
        query={{ isLoading: false, error: null, refetch }}
        rows={getRequestActivityItems(details, t)}
        getKey={({ key }) => key}
        renderRow={renderItem}
        gap={12}
        placeholder={<View />}
        empty={{ title: t('empty_state.no_results_found') }}
        contentContainerStyle={styles.list}
      />
      {/* A comment that was sent with a file is no draft any more. */}
      <CommentComposer key={commentSentAt} />
      <BypassApprovalModal
        visible={isAsking}
        approver={approver}
        closeModal={() => setIsAsking(false)}
        onPressApprove={() => {
          // The modal closes before the call starts; progress then shows on the step, through
          // `isBypassing`.
          setIsAsking(false);
          decisions.bypassApproval();
        }}
      />
      <SickLeaveApprovalSheet {...decisions.sickLeaveSheet} />
    </ScreenLayout>
  );
}

/**
 * The gap within a step equals the gap between rows, so corrections are spaced like rows of their
 * own.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingVertical: 12 },
  step: { gap: 12 },
});
