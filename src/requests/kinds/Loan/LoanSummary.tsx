import { View } from 'react-native';
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getInstalments, getLoanPeriod, type LoanPlan } from './loanPlan';

type Props = { plan: LoanPlan; issueDay: string; currencyCode: string };

/** What the loan costs a month, and from when to when. */
export function LoanSummary({ plan, issueDay, currencyCode }: Props) {
  const { t } = useTranslation();
  const instalments = getInstalments(plan);
  if (!instalments) return null;
  const { monthly } = instalments;
  const amount = formatAmountWithCurrencySymbol(
    // What was typed stays as it was typed.
    plan.plan === 'months' || plan.isStored ? Number(monthly) : monthly,
    currencyCode,
  );
  const { start, end, months } = getLoanPeriod(issueDay, instalments.months);
  const [first, last] = [start, end].map((day) => day.format('MMMM, YYYY'));
  return (
    <View style={{ gap: 4 }}>
      <Typography variant="titleSmall">{`${amount}/${t('month')}.`}</Typography>
      <Typography appearance="tertiary">
        {`${t('from')} ${first} ${t('to')} ${last} ( ${months} ${t('months')} )`}
      </Typography>
    </View>
  );
}
