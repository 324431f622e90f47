/*
 * Merges two separate reads, the approval steps and the paged comments, into one timeline and
 * presents them to the list as if they were a single query. Comment pages are fetched one after
 * another without scrolling, since the order is only complete once they are all there. The report
 * itself comes from the context. The comment and reminder sheets share one sheet state and sit
 * beside the list, so the rows and the bottom bar only have to open them by name.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomStickyBlurView,
  STICKY_ROOM,
} from '@/components/frames/BottomStickyBlurView/BottomStickyBlurView';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import { useSheets } from '@/components/sheets/useSheets';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { useGetReportApprovals, useGetReportComments } from '@/data/spend/reportReads';
import { EXPENSE_REPORT_WEB_PATH, shareExpenseLink } from '@/data/spend/shareExpenseLink';
import { getDayText } from '@/data/spend/spendTexts';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestActivityDateSeparator } from '@/requests/details/Activity/RequestActivityDateSeparator';
import { ReportReminderBottomSheet } from '../../ReportReminderBottomSheet';
import { SpendCardSkeleton } from '../../SpendCardSkeleton';
import { ActivityItem } from './ActivityItem';
import { AddCommentToReportSheet } from './AddCommentToReportSheet';
import { beginsNewDay, buildActivityTimeline, getItemTime } from './buildActivityTimeline';
import { useOpenReport } from './OpenReportContext';

/** The approval steps of the report, and the comments on it. */
export function ActivityTab() {
  const { t } = useTranslation();
  const today = useTodayDate();
  const { report, refetch } = useOpenReport();
  const approvals = useGetReportApprovals(report.id, report.status);
  const comments = useGetReportComments(report.id);
  const sheets = useSheets<'comment' | 'reminder'>();

  // Comments are shown between the steps, in order of time, so all of them have to be loaded.
  const hasMore = comments.hasNextPage && !comments.isFetchingNextPage && !comments.error;
  // Reads the latest fetchNextPage when called, so a new function identity doesn't rerun the
  // effect below.
  const loadMore = useEffectEvent(() => void comments.fetchNextPage());
  // Each fetch turns hasMore to false and its end turns it back to true while pages remain, and
  // this change is what starts the next fetch. With three pages, the effect fetches page two, then
  // page three, and then stops because hasNextPage is false. An error also keeps hasMore false, so
  // a failing page isn't requested over and over.
  useEffect(() => {
    if (hasMore) loadMore();
  }, [hasMore]);

  // The list counts as loading until both reads have had their first answer.
  const isLoading = approvals.isLoading || comments.isLoading;
  // Both are shown at the same time, so that nothing moves. When one of them fails, the other is
  // still shown.
  const items = isLoading ? [] : buildActivityTimeline(approvals.data ?? [], comments.data ?? []);
  // An error of the approvals takes precedence over one of the comments. The refetch inside the
  // query reloads steps and comments, whereas onRefresh reloads the report from the context. For
  // the first row, items[index - 1] is undefined, so beginsNewDay has to cope with having no
  // previous entry.
  return (
    <ScreenLayout topBarElement={false}>
      <PagedList
        query={{
          isLoading,
          error: approvals.error ?? comments.error,
          // When only older comments are missing, the error is shown below the list.
          isFetchNextPageError: comments.isFetchNextPageError,
          isFetchingNextPage: comments.isFetchingNextPage,
          fetchNextPage: comments.fetchNextPage,
          // Both reads are repeated even if only one had failed. The result carries the first
          // error found, or null: if the approvals succeed and the comments fail, it is the
          // comments' error.
          refetch: async () => {
            const answers = await Promise.all([approvals.refetch(), comments.refetch()]);
            return { error: answers.find(({ error }) => error)?.error ?? null };
          },
        }}
        onRefresh={refetch}
        rows={items}
        // A step and a comment may have the same id.
        getKey={({ id, status }) => `${status === 'comment' ? 'comment' : 'step'}-${id}`}
        renderRow={(item, index) => (
          <View>
            {beginsNewDay(item, items[index - 1], today) ? (
              <RequestActivityDateSeparator label={getDayText(getItemTime(item))} />
            ) : null}
            <ActivityItem item={item} onRemind={() => sheets.open('reminder')} />
          </View>
        )}
        placeholder={<SpendCardSkeleton hasPerson />}
        empty={{ title: t('empty_state.no_results_found') }}
        contentContainerStyle={styles.list}
      />
      <BottomStickyBlurView>
        <View style={[layoutSharedStyles.row, layoutSharedStyles.gap8]}>
          <Button
            variant="secondary"
            iconLeading={IconEnum.Share}
            accessibilityLabel={t('spend.label.share')}
            onPress={() => void shareExpenseLink(EXPENSE_REPORT_WEB_PATH + report.id)}
          />
          <Button
            variant="secondary"
            text={t('spend.action.add_comment')}
            onPress={() => sheets.open('comment')}
            style={layoutSharedStyles.flex}
          />
        </View>
      </BottomStickyBlurView>
      <AddCommentToReportSheet {...sheets.getProps('comment')} />
      <ReportReminderBottomSheet {...sheets.getProps('reminder')} report={report} />
    </ScreenLayout>
  );
}

/**
 * The bottom padding comes from the module of the sticky bar, so the last entry can be scrolled
 * clear of it.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: layoutPadding, paddingTop: 12, paddingBottom: STICKY_ROOM },
});
