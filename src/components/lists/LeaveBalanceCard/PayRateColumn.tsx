/*
 * Shows a pay rate above the number of days paid at it. `LeaveBalanceCard` sets these columns side
 * by side, one for each entry of its breakdown, and passes the rate 0 for unpaid leave.
 */
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { roundDays } from '@/utils/roundDays';

/** Number of days paid at the same rate, which is in percent. */
export type PayRate = { rate: number; days: number };

const FULL = appColors.SUCCESS_DEFAULT;
/**
 * Used for every rate other than exactly 100, including 0.
 */
const REDUCED = '#EF681F';

export function PayRateColumn({ rate, days }: PayRate) {
  const { t } = useTranslation();
  return (
    <>
      <Typography variant="bodySmall" appearance="tertiary" align="center">
        {t('label.used_payrate', { paymentPercent: `${rate}%` })}
      </Typography>
      <Typography
        variant="labelMedium"
        appearance={null}
        align="center"
        style={{ color: rate === 100 ? FULL : REDUCED }}
      >
        {t('label.count_of_days', { count: roundDays(days) })}
      </Typography>
    </>
  );
}
