/*
 * Shows the report's facts in a scrolling page, with banners on top and the footer outside the
 * scrolling part. Everything is read from the open report in the context, including the obstacles
 * that a check or an attempt to send leaves behind. New obstacles scroll the page up, which links
 * an action elsewhere in the tabs to the banners here.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { STICKY_ROOM } from '@/components/frames/BottomStickyBlurView/BottomStickyBlurView';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { FactRow } from '@/components/lists/FactRow/FactRow';
import { RefreshControl } from '@/components/lists/RefreshControl/RefreshControl';
import { getTranslatedReportStatus } from '@/data/spend/spendStatuses';
import { getAmountText, getClaimCount, getMomentText, NOTHING } from '@/data/spend/spendTexts';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { SpendPerson } from '../../SpendPerson';
import { CheckBadge } from '../../shared/CheckBadge';
import { ClaimStatusView } from '../../shared/ClaimStatusView';
import { useOpenReport } from './OpenReportContext';
import { ReportBanners } from './ReportBanners';
import { ReportFooter } from './ReportFooter';

/** The facts about a report, and its total. */
export function DetailsTab() {
  const { t } = useTranslation();
  const { report, refetch, obstacles } = useOpenReport();
  // Gives the effect below access to the scroll view. It is null until the view is mounted, hence
  // the optional call.
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  // The banners are at the top of the page, which may be scrolled out of view.
  useEffect(() => {
    // Missing details and errors scroll the page, but warnings alone don't. The effect depends on
    // the obstacles object itself, so setting a new object with the same content scrolls up again,
    // which matters when a second attempt fails for the same reason.
    if (obstacles.isIncomplete || obstacles.errors?.length)
      page.current?.scrollTo({ y: 0, animated: true });
  }, [obstacles]);
  const { status, valid, compliance, submitted_at } = report;
  // Label and date follow the same field: a report with submitted_at shows when it was submitted,
  // and one without it shows its creation time. The description uses || rather than ??, so an
  // empty text is replaced by NOTHING as well. Here the banners get hasNotice, which lets them
  // include the notice about a final rejection.
  return (
    <ScreenLayout topBarElement={false}>
      <ScrollView
        ref={page}
        refreshControl={<RefreshControl onRefresh={refetch} />}
        contentContainerStyle={styles.facts}
      >
        <ReportBanners hasNotice />
        <SpendPerson name={report.employee_name} employeeId={report.employee_id} />
        <Separator />
        <View style={layoutSharedStyles.gap16}>
          <FactRow label={t('spend.label.status')}>
            <ClaimStatusView
              statusType={status}
              statusTitleI18n={getTranslatedReportStatus(status)}
            />
            <CheckBadge valid={valid} compliance={compliance} />
          </FactRow>
          <FactRow
            label={t(submitted_at ? 'spend.label.submitted_on_report' : 'spend.label.created_on')}
            value={getMomentText(submitted_at || report.created_at)}
          />
          <FactRow label={t('spend.label.report_id')} value={report.id} />
          <FactRow
            label={t('spend.label.sum_across_x_expenses', { count: getClaimCount(report) })}
            value={getAmountText(report.requested_amount, report.currency)}
          />
        </View>
        <Separator />
        <View style={layoutSharedStyles.gap8}>
          <Typography variant="titleSmall">{t('spend.label.description')}</Typography>
          <Typography appearance="secondary">{report.description || NOTHING}</Typography>
        </View>
      </ScrollView>
      <ReportFooter />
    </ScreenLayout>
  );
}

/**
 * The larger bottom padding overrides the general one, so that the end of the page can be scrolled
 * clear of the footer.
 */
const styles = StyleSheet.create({
  facts: { gap: 24, padding: layoutPadding, paddingBottom: STICKY_ROOM },
});
