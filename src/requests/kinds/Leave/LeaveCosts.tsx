/*
 * Shows the days that a leave would cost, in one of four states: a placeholder while loading, a
 * failure with a retry, the preview, or nothing when no preview is there. The placeholder and the
 * real preview are both drawn by `Costs`, the former from a made-up sample, so that the layout
 * changes little when the answer arrives.
 */
import { StyleSheet, View } from 'react-native';
import { LeaveBalanceCard } from '@/components/lists/LeaveBalanceCard/LeaveBalanceCard';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import type { LeaveRequestPreview } from '@/data/requests/leave/ApplicableLeave';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { SkeletonOf } from '@/design-system/Skeleton/SkeletonOf';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { roundDays } from '@/utils/roundDays';
import { getCostCards } from './getCostCards';
import type { LeaveValues } from './LeaveValues';
import type { useLeavePreview } from './useLeavePreview';

type Props = {
  /** The leave as it would be filed. */
  leave: LeaveValues;
  costs: ReturnType<typeof useLeavePreview>;
  hasSummary: boolean;
  /** False for an edited annual leave, whose time off in lieu is already booked. */
  hasToilCard: boolean;
  /** The balance of time off in lieu covers all days of the leave. */
  isToilEnough: boolean;
};

/** Sample for the placeholder, as high as most previews. */
const getSample = (balanceDays: 0 | 1): LeaveRequestPreview => ({
  applied_days: 1,
  total_deducted_and_reserved_balance: balanceDays,
  pay_rates: [{ rate: 100, days: 1, employee_leave: { from: '2027-01-01' } }],
});

/** The days that the service would deduct for the leave. */
export function LeaveCosts({
  costs: { preview, isLoading, error, onRetry },
  isToilEnough,
  ...others
}: Props) {
  // Loading is tested first, so it hides an error or preview that is still held from before.
  if (isLoading) {
    // With time off in lieu used first and enough of it, the sample takes 0 days from the balance,
    // otherwise 1. `getCostCards` thus gets a sample close to the expected answer.
    return (
      <SkeletonOf>
        <View style={styles.awaited}>
          <Costs
            {...others}
            preview={getSample(others.leave.usesToilFirst && isToilEnough ? 0 : 1)}
          />
        </View>
      </SkeletonOf>
    );
  }
  if (error) return <LoadFailure isSmall error={error} onRetry={onRetry} />;
  return preview ? <Costs {...others} preview={preview} /> : null;
}

/**
 * Without the loading state, so `Costs` can rely on having a preview.
 */
type CostsProps = Omit<Props, 'costs' | 'isToilEnough'> & { preview: LeaveRequestPreview };

function Costs({ leave, preview, hasSummary, hasToilCard }: CostsProps) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  // The summary is left out when `applied_days` is 0 or missing. The year is part of the key
  // because cards with the same leave name can belong to different years. `half` must be null for
  // a leave of whole days: any other value, even undefined, marks the card as a half day.
  return (
    <>
      {hasSummary && preview.applied_days ? (
        <View style={styles.summary}>
          <Typography appearance="secondary">{t('You_will_be_off_for')}</Typography>
          <Typography variant="titleLarge">
            {`${roundDays(preview.applied_days)} ${t('create_label.days')}`}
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
  awaited: { gap: 16 },
  summary: { alignItems: 'center', gap: 4 },
});
