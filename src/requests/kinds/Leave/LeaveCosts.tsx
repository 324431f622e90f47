import { StyleSheet, View } from 'react-native';
import { LeaveBalanceCard } from '@/components/lists/LeaveBalanceCard/LeaveBalanceCard';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getCostCards } from './getCostCards';
import type { LeaveValues } from './LeaveValues';
import type { useLeavePreview } from './useLeavePreview';

type Props = {
  /** As it would be filed. */
  leave: LeaveValues;
  costs: ReturnType<typeof useLeavePreview>;
  hasSummary: boolean;
  /** Who changes an annual leave has its time off in lieu booked already. */
  hasToilCard: boolean;
};

/** What the service says that the leave costs. */
export function LeaveCosts({ leave, costs, hasSummary, hasToilCard }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { preview, isLoading, error, onRetry } = costs;
  if (isLoading) return <Skeleton borderRadius="l" style={styles.awaited} />;
  if (error) return <LoadFailure isSmall error={error} onRetry={onRetry} />;
  if (!preview) return null;
  return (
    <>
      {hasSummary && preview.applied_days ? (
        <View style={styles.summary}>
          <Typography appearance="secondary">{t('You_will_be_off_for')}</Typography>
          <Typography variant="titleLarge">
            {`${preview.applied_days} ${t('create_label.days')}`}
          </Typography>
        </View>
      ) : null}
      {getCostCards(t, leave, preview, hasToilCard).map((card) => (
        <LeaveBalanceCard
          key={`${card.leaveName} ${card.year}`}
          {...card}
          leaveType={leave.type?.leave_type}
          isHalfDayLeave={leave.half !== null}
          backgroundColor={theme.WHITE}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  awaited: { height: 200 },
  summary: { alignItems: 'center', gap: 4 },
});
