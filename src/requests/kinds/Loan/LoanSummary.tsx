import { View } from 'react-native';
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getDurationSummary, getInstalments, type LoanPlan } from './loanPlan';

type Props = { plan: LoanPlan; issueDay: string; currencyCode: string };

/** The monthly instalment and the period in which it is paid. */
export function LoanSummary({ plan, issueDay, currencyCode }: Props) {
  const { t } = useTranslation();
  const instalments = getInstalments(plan);
  if (!instalments) return null;
  const { monthly } = instalments;
  const amount = formatAmountWithCurrencySymbol(
    // A monthly amount that was typed is shown as typed, a calculated one as a number.
    plan.plan === 'months' || plan.isStored ? Number(monthly) : monthly,
    currencyCode,
  );
  return (
    <View style={{ gap: 4 }}>
      <Typography variant="titleSmall">{`${amount}/${t('month')}.`}</Typography>
      <Typography appearance="tertiary">
        {getDurationSummary(instalments.months, issueDay, t)}
      </Typography>
    </View>
  );
}
